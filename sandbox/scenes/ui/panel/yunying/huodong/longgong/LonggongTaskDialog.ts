import { popup } from '../../../../../frames';
import { rewardList } from '../../../../../rewards';

export const scene = popup({ title: '每日悬赏', width: 640, height: 900 }, rewardList('list', { y: 104, height: 746 }));
