/*
 * Describes a duel dialog entirely through duelDialog, giving only its title.
 */
import { duelDialog } from '../../../contests';

export const scene = duelDialog('竞猜记录');
