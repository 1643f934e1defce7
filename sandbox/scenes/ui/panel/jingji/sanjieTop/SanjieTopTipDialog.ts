import { betTip } from '../../../../contests';

export const scene = betTip('竞猜奖励');
