import { label, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { rewardList } from '../../../rewards';

export const scene = popup(
  { width: 640, height: 900, title: '全民福利' },
  upTo('奖励重置倒计时：23天23时', label('', { var: 'txtTime', y: 90, width: 640, align: 'center' })),
  rewardList('list', { y: 130, height: 720 }),
);
