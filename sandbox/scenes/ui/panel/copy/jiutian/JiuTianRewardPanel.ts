import { popup } from '../../../../frames';
import { rewardList } from '../../../../rewards';

export const scene = popup({ width: 640, height: 640, title: '星宫宝箱' }, rewardList('list', { y: 106, height: 470 }));
