import { timeLine } from '../../../../../days';
import { box, button, frame, image, page } from '../../../../../frames';
import { amount } from '../../../../../shops';
import { drawButtons, goodCount } from '../../../../../wheels';

export const scene = page(
  { title: '开服夺宝', back: 'btnBack', ground: 'res/image/com/huodong/huicui/42.jpg' },
  timeLine(),
  amount('numCard', { x: 24, y: 150 }),
  amount('numCost', { x: 24, y: 200 }),
  button('btnLog', '记录', { x: 546, y: 144 }, { small: true, color: 'green' }),
  button('btnPreview', '奖励预览', { x: 546, y: 210 }, { small: true, color: 'yellow' }),
  frame('tip', { x: -20, centerY: -30, width: 760, height: 246 }),
  // So far to the left, the prize at which it stops lies in the middle, above the arrow.
  box({ var: 'strip', x: -58, centerY: -30, width: 720, height: 170 }),
  image('ui/com/common/cm_btn_jiantou_you.png', { x: 341, centerY: 116, width: 44, height: 38, rotation: -90 }),
  goodCount({ centerX: 0, bottom: 300 }),
  ...drawButtons(150),
);
