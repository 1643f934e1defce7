import { eventPage, timeLine } from '../../../../../days';
import { windowTabs } from '../../../../../rewards';
import { amount, goodsList } from '../../../../../shops';

export const scene = eventPage(
  '年货集市',
  'ui/com/common/bg_page.jpg',
  timeLine(),
  windowTabs('tab', ['珍品', '养成', '杂货'], { x: 30, y: 146, width: 164 }),
  amount('num', { x: 545, y: 154 }),
  goodsList(212),
);
