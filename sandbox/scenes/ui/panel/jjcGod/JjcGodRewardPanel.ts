import { tierDialog } from '../../../contests';

export const scene = tierDialog('奖励');
