/*
 * Builds a rank reward popup with daily before season rewards.
 */
import { rankRewards } from '../../../../arenas';

export const scene = rankRewards({ tabs: ['每日奖励', '赛季奖励'] });
