/*
 * Shows the chest's rewards as a list in a popup.
 */
import { popup } from '../../../frames';
import { rewardList } from '../../../rewards';

export const scene = popup({ width: 640, height: 860, title: '宝箱奖励' }, rewardList('list', { y: 110, height: 700 }));
