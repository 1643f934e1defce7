import { drawPage } from '../../../../draws';
import { box, brush, button, frame, image, label, pale } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';

const look = {
  title: '灵根秘境',
  verb: '点化',
  ground: 'ui/com/assistan/linggen/bg_mijing.jpg',
  packs: '点化礼包',
} as const;

/** Around the wish, by the middle of each. */
const places = [
  [310, 300],
  [500, 420],
  [500, 670],
  [310, 800],
  [120, 670],
  [120, 420],
];

export const scene = drawPage(
  look,
  frame('field', { x: 420, y: 104, width: 260, height: 40 }),
  label('倒计时：', { x: 436, y: 104, height: 40, valign: 'middle', color: pale.faint }),
  upTo(
    '23小时59分',
    label('', { var: 'txtTime', x: 522, y: 104, width: 146, height: 40, valign: 'middle', color: pale.title }),
  ),
  ...places.map(([x, y], index) =>
    box(
      { var: `root${index + 1}`, x: x - 91, y: y - 91, width: 130, height: 130, scaleX: 1.4, scaleY: 1.4 },
      image('ui/com/assistan/linggen/frame_dizuo1.png', { x: 20, y: 80, width: 90, height: 34 }),
    ),
  ),
  box(
    { x: 215, y: 432, width: 190, height: 240 },
    frame('tip', { width: 190, height: 240 }),
    label('心愿灵根', { width: 190, y: 14, align: 'center', font: brush, fontSize: 26, color: pale.title }),
    slot({ var: 'wish', x: 40, y: 54 }),
    button('btnChange', '更换', { x: 20, y: 176, width: 150, height: 50 }, { small: true, color: 'green' }),
  ),
  box(
    { centerX: 0, bottom: 250, width: 400, height: 44 },
    frame('field', { width: 400, height: 44 }),
    label('再点化', { x: 40, width: 70, height: 44, valign: 'middle', color: pale.faint }),
    label('', { var: 'txtLeft', x: 112, width: 50, height: 44, align: 'center', valign: 'middle', color: pale.title }),
    label('次必得心愿灵根', { x: 166, width: 200, height: 44, valign: 'middle', color: pale.faint }),
  ),
);
