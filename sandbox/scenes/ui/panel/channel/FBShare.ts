/*
 * Shows the sharing rewards as a list in a popup.
 */
import { popup } from '../../../frames';
import { rewardList } from '../../../rewards';

export const scene = popup({ width: 640, height: 620, title: '分享有礼' }, rewardList('list', { y: 100, height: 470 }));
