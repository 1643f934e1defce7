import { pageTitle, redDot } from '../../../../assistants';
import { bar, box, brush, button, frame, html, image, ink, label, list, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slotRow } from '../../../../items';
import { amount, newMark } from '../../../../shops';

const heading = { font: brush, fontSize: 26, color: ink.title };

export const scene = view(
  ...pageTitle('仙班'),
  frame('tip', { x: 24, y: 100, width: 672, height: 158 }),
  upTo(
    '十五级',
    label('', {
      var: 'txtLv',
      x: 40,
      y: 148,
      width: 116,
      align: 'center',
      font: brush,
      fontSize: 36,
      color: pale.title,
    }),
  ),
  upTo(
    '再获得320仙班经验<br/>可晋升到：【仙班十五级】',
    html({ var: 'txtHint', x: 162, y: 116, width: 320, color: pale.text, lineHeight: 30 }),
  ),
  ...bar('imgBar', { x: 162, y: 194, width: 430, height: 22 }),
  upTo(
    '100000/120000',
    label('', { var: 'txtCount', x: 162, y: 222, width: 430, align: 'center', fontSize: 18, color: pale.text }),
  ),
  amount('num', { x: 466, y: 112 }),
  button(
    'btnCharge',
    '储值',
    { x: 505, y: 156, width: 100, height: 36, labelSize: 20 },
    { small: true, color: 'green' },
  ),
  box(
    { var: 'boxExp', x: 612, y: 156, width: 72, height: 90 },
    image('ui/com/vip/box_exp.png', { width: 72, height: 66 }),
    redDot('redExp', { x: 54, y: -6 }),
    upTo('23时59分', label('', { var: 'txtBox', y: 68, width: 72, align: 'center', fontSize: 16, color: pale.title })),
  ),
  list(
    { var: 'listLevels', x: 20, y: 266, width: 680, height: 56, repeatY: 1, direction: 'horizontal' },
    box(
      { width: 100, height: 56 },
      image('ui/com/common/cm_tab_yeqian1_2.png', { width: 96, height: 56 }),
      image('ui/com/common/cm_tab_yeqian1_1.png', { name: 'spSelect', width: 96, height: 56 }),
      upTo('十五级', label('', { name: 'txtName', y: 15, width: 96, align: 'center', font: brush, fontSize: 26 })),
      image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x: 72, y: -4 }),
    ),
  ),
  frame('window', { x: 0, width: 720, top: 330, bottom: 6 }),
  upTo('仙班十五级特权', label('', { var: 'txtPowers', x: 60, y: 368, width: 600, align: 'center', ...heading })),
  list(
    { var: 'listPowers', x: 60, width: 600, top: 412, bottom: 440, spaceY: 4, repeatX: 1 },
    box(
      { width: 600, height: 40 },
      newMark({ x: 0, y: 6 }),
      upTo('每日竞技场挑战次数增加二次', html({ name: 'txtDesc', x: 56, y: 8, width: 540 })),
    ),
  ),
  box(
    { x: 36, bottom: 48, width: 648, height: 382 },
    frame('row', { width: 648, height: 214 }),
    upTo('仙班15级专属礼包', label('', { var: 'txtPack', x: 26, y: 16, width: 300, ...heading })),
    slotRow('packItems', 4, { x: 22, y: 72, scaleX: 0.86, scaleY: 0.86 }),
    box(
      { var: 'boxListPrice', x: 460, y: 76, width: 170, height: 30 },
      label('原价', { x: 0, y: 4, fontSize: 20, color: ink.faint }),
      image('res/image/com/item/102.png', { x: 46, y: 0, width: 28, height: 28 }),
      upTo('99999', label('', { var: 'txtListPrice', x: 78, y: 4, width: 92, fontSize: 20, color: ink.faint })),
    ),
    upTo(
      '8折',
      label('', { var: 'txtDiscount', x: 540, y: 20, width: 88, align: 'center', ...heading, color: '#c23b2a' }),
    ),
    box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 470, y: 118 }),
    image('ui/com/common/cm_icon_suo.png', {
      var: 'imgLock',
      x: 480,
      y: 128,
      width: 34,
      height: 38,
      mouseEnabled: false,
    }),
    frame('row', { y: 222, width: 648, height: 160 }),
    label('每日礼包', { x: 26, y: 236, ...heading }),
    slotRow('giftItems', 4, { x: 22, y: 276, scaleX: 0.82, scaleY: 0.82 }),
    box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 470, y: 290 }),
  ),
);
