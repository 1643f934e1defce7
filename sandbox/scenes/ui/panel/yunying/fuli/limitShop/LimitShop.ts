import { pageTitle } from '../../../../../assistants';
import { view } from '../../../../../frames';
import { windowTabs } from '../../../../../rewards';
import { amount, packList } from '../../../../../shops';

export const scene = view(
  ...pageTitle('限时礼包'),
  windowTabs('tab', ['周礼包', '月礼包'], { x: 30, y: 112 }),
  amount('num', { x: 545, y: 120 }),
  packList(182),
);
