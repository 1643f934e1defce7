import { wishDialog } from '../../../draws';

export const scene = wishDialog('自选大奖');
