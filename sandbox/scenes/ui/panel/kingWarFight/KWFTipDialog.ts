import { betTip } from '../../../contests';

export const scene = betTip('巅峰赛');
