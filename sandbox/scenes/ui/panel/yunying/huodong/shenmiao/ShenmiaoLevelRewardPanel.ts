import { closeHint, dialog, view } from '../../../../../frames';
import { rewardList } from '../../../../../rewards';

export const scene = view(
  closeHint(),
  dialog({ title: '通关奖励', width: 640, height: 900 }, rewardList('list', { y: 104, height: 746 })),
);
