import { eventPage, goalList, timeLine } from '../../../../../days';
import { button } from '../../../../../frames';

export const scene = eventPage(
  '储值礼',
  'ui/cn/huodong/starPlan/bg1.jpg',
  timeLine(),
  button('btnDaily', '每日礼包', { x: 60, y: 300 }, { small: true, color: 'green' }),
  button('btnPay', '前往充值', { x: 454, y: 290 }),
  ...goalList(380),
);
