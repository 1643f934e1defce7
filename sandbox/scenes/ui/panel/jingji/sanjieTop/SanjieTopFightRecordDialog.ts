/*
 * Builds a dialog listing past duels under its own title.
 */
import { duelDialog } from '../../../../contests';

export const scene = duelDialog('战斗记录');
