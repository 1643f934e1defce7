import { closeHint, dialog, view } from '../../../frames';
import { rewardList } from '../../../rewards';

export const scene = view(
  closeHint(),
  dialog({ width: 640, height: 620, title: '分享有礼' }, rewardList('list', { y: 100, height: 470 })),
);
