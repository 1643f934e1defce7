import type { ReportEvent } from '../core/tables/ReportEvent';

/** What the session needs of the channel that the game runs on. */
export interface Channel {
  /** Further parameters of the login. */
  readonly param: object;
  report(event: ReportEvent, ...details: unknown[]): void;
  /** Starts the client anew; false where nothing can do that. */
  reload(): boolean;
  logout(): void;
}

/** The channel in use, and what all channels know of the login. */
export interface Platform {
  cur: Channel;
  /** That of the first login since the page was loaded; -1 before it. */
  protocolVersion: number;
  /** When the role was made, in seconds. */
  stampCreateRole: number;
}

const noChannel: Channel = { param: {}, report() {}, reload: () => false, logout() {} };

/** What the layers above lend to this folder, which imports none of them. */
export const outside = {
  platform: { cur: noChannel, protocolVersion: -1, stampCreateRole: 0 } as Platform,
  /** Lets the operator know of a login. */
  sendLogin2php(_serverID: number) {},
};
