import type { Request } from '../../../net/requests';
import type { HubPage } from './HubPage';

/** What waits for the page of its selected tab, whichever the server sends. */
interface Room {
  takes(page: HubPage, request: Request | undefined): boolean;
}

export const rooms = new Set<Room>();
