/*
 * Lays out a popup filled by one scrolling list of rewards.
 */
import { popup } from '../../../../frames';
import { rewardList } from '../../../../rewards';

export const scene = popup({ width: 640, height: 930, title: '积分成就' }, rewardList('list', { y: 100, height: 790 }));
