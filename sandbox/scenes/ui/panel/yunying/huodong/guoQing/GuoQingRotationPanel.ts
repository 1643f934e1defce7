import { eventPage, timeLine } from '../../../../../days';
import { bar, box, button, frame, image, label, pale } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slot } from '../../../../../items';
import { signButton } from '../../../../../people';
import { amount } from '../../../../../shops';
import { drawButtons, goodCount, ring } from '../../../../../wheels';

const SIZE = 540;
const RADIUS = 198;

const bubble = (name: string, text: string, x: number, y: number) =>
  box(
    { var: name, x, y, width: 152, height: 52, pivotX: 76, pivotY: 52 },
    frame('tip', { width: 152, height: 52 }),
    label(text, { y: 16, width: 152, align: 'center', fontSize: 20, color: pale.title }),
  );

export const scene = eventPage(
  '佳节轮盘',
  'res/image/com/huodong/guoQing/1.jpg',
  timeLine(),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  amount('numOne', { x: 24, y: 146 }),
  amount('numTen', { x: 24, y: 194 }),
  box(
    { var: 'wheel', x: 90, y: 196, width: SIZE, height: SIZE },
    image('ui/com/common/cm_select_yuan_da.png', { width: SIZE, height: SIZE }),
    ...ring(8, RADIUS, (x, y, index) =>
      image(`ui/com/combat/zd_btn_yuan${1 + (index % 2)}.png`, { x: x + 202, y: y + 202, width: 136, height: 136 }),
    ),
    image('ui/com/hero/image_taiji.png', { x: 180, y: 180, width: 180, height: 180 }),
    box(
      { var: 'sectors' },
      ...ring(8, RADIUS, (x, y) =>
        box(
          { x: x + 215, y: y + 215, width: 110, height: 110 },
          image('', { name: 'imgIcon', x: 14, y: 2, width: 82, height: 82 }),
          upTo('20000', label('', { name: 'txtCnt', y: 78, width: 110, align: 'center', color: '#fff3d6', stroke: 3 })),
        ),
      ),
    ),
  ),
  button('btnLog', '记录', { x: 546, y: 144 }, { small: true, color: 'green' }),
  button('btnPreview', '奖励预览', { x: 546, y: 210 }, { small: true, color: 'yellow' }),
  bubble('bubble1', '大奖就在眼前', 92, 742),
  bubble('bubble2', '快来试试手气', 628, 742),
  box(
    { var: 'boxBig', x: 60, y: 754, width: 600, height: 124 },
    frame('strip', { width: 600, height: 124 }),
    slot({ var: 'big', x: 70, y: 18, scaleX: 0.8, scaleY: 0.8 }),
    label('自选大奖', { x: 190, y: 28, color: pale.title, fontSize: 24 }),
    box({ var: 'boxBar', x: 190, y: 68, width: 220, height: 20 }, ...bar('imgBar', { width: 220, height: 20 })),
    upTo('100/100', label('', { var: 'txtBig', x: 310, y: 30, width: 100, align: 'right' })),
    button('btnChange', '更换', { x: 430, y: 34 }, { small: true, color: 'green' }),
  ),
  goodCount({ centerX: 0, bottom: 160 }),
  ...drawButtons(32),
);
