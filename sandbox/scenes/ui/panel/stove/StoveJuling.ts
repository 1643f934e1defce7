/*
 * Describes the idle income dialog. From top to bottom it shows the privilege, the time gathered
 * with its bar, the rates of production, the items waiting, and the buttons for a quick round and
 * for collecting. Parts with a var are single, while those inside the repeated product cell carry
 * a name instead.
 */
import { bar, box, brush, button, frame, html, image, ink, label, list, pale, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slotList, slotRow } from '../../../items';

/**
 * Shared by the popup and txtClan, so that line keeps spanning the whole dialog when the width
 * changes.
 */
const WIDTH = 684;
/**
 * Starts hidden, so a dot shows only after something turns it on. Both dots sit 182 right of and 6
 * above their button's corner: 110 + 182 = 292 for btnQuick and 368 + 182 = 550 for btnGet.
 */
const redDot = (name: string, x: number, y: number) =>
  image('ui/com/common/cm_icon_hongdian.png', { var: name, x, y, visible: false });

/** What comes in every ten minutes. */
const product = box(
  { width: 170, height: 44 },
  frame('field', { x: 14, width: 156, height: 40, y: 2 }),
  image('', { name: 'imgItem', y: -4, scaleX: 0.46, scaleY: 0.46 }),
  upTo(
    '1200/10分钟',
    label('', {
      name: 'txtRate',
      x: 54,
      width: 112,
      height: 44,
      valign: 'middle',
      fontSize: 20,
      color: pale.text,
      fit: true,
    }),
  ),
);

/**
 * The gifts stay in either state of the privilege, while imgActive with txtLeft and the price
 * button are alternatives for the right side. txtPrivilege is placed over boxPrivilege but is not
 * its child, so hiding or moving that box leaves the text where it is.
 */
export const scene = popup(
  { width: WIDTH, height: 990, title: '挂机收益' },
  box(
    { var: 'boxPrivilege', x: 42, y: 96, width: 600, height: 196 },
    frame('tip', { width: 600, height: 196 }),
    label('挂机特权', { x: 30, y: 18, font: brush, fontSize: 26, color: '#f0b861' }),
    ...inOnePlace(
      slotRow('gifts', 6, { x: 28, y: 138, scaleX: 0.42, scaleY: 0.42 }),
      [
        image('ui/cn/stove/yijihuo.png', { var: 'imgActive', x: 400, y: 44, width: 150, height: 70 }),
        label('', { var: 'txtLeft', x: 360, y: 130, width: 220, align: 'center', color: '#75e1a5' }),
      ],
      [box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 390, y: 66 })],
    ),
  ),
  html({ var: 'txtPrivilege', x: 72, y: 146, width: 280, height: 90 }),
  label('挂机时长', { x: 48, y: 314, color: ink.title, fontSize: 24 }),
  upTo('100:00(已满)', label('', { var: 'txtTime', x: 434, y: 314, width: 204, align: 'right', fontSize: 24 })),
  ...bar('imgBar', { x: 48, y: 361, width: 423, height: 20 }),
  button('btnLook', '查看', { x: 490, y: 342 }, { small: true, color: 'green' }),
  list({ var: 'listOut', x: 54, y: 410, width: 576, height: 44, direction: 'horizontal' }, product),
  frame('row', { x: 42, y: 470, width: 600, height: 310 }),
  slotList('list', { x: 60, y: 490, width: 564, height: 270, spaceX: 40, spaceY: 14 }),
  html({ var: 'txtClan', y: 796, width: WIDTH, height: 28 }),
  button('btnQuick', '快速挂机', { x: 110, y: 846 }, { color: 'green' }),
  redDot('redQuick', 292, 840),
  button('btnGet', '领取', { x: 368, y: 846 }),
  redDot('redGet', 550, 840),
);
