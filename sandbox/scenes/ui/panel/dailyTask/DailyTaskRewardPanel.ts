import { popup } from '../../../frames';
import { rewardList } from '../../../rewards';

export const scene = popup({ width: 640, height: 900, title: '活跃奖励' }, rewardList('list', { y: 104, height: 764 }));
