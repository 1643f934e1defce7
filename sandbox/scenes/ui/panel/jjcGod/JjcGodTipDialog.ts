import { betTip } from '../../../contests';

export const scene = betTip('赛中竞猜');
