/*
 * Builds a dialog of rank rewards by tier.
 */
import { tierDialog } from '../../../../contests';

export const scene = tierDialog('排名奖励');
