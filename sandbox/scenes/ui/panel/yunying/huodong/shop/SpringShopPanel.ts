import { eventPage, timeLine } from '../../../../../days';
import { frame } from '../../../../../frames';
import { signButton } from '../../../../../people';
import { windowTabs } from '../../../../../rewards';
import { amount, goodsList } from '../../../../../shops';

export const scene = eventPage(
  '年货集市',
  'ui/cn/huodong/springShop/bg1.jpg',
  timeLine(),
  signButton('btnHome', 'ui/com/common/cm_btn_zhuye.png', 56, { x: 648, y: 24 }),
  frame('row', { x: 22, y: 140, width: 508, height: 62 }),
  windowTabs('tab', ['珍品', '养成', '杂货'], { x: 30, y: 146, width: 164 }),
  amount('num', { x: 545, y: 154 }),
  goodsList(212),
);
