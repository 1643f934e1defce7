import { element } from '../../../../../src/engine/scene/builder';
import { pageTitle, redDot } from '../../../assistants';
import { eventButton, signButton } from '../../../draws';
import { box, brush, button, frame, html, image, ink, label, pale, tappable, view } from '../../../frames';
import { slot } from '../../../items';

const card = (_: unknown, index: number) =>
  box({
    ...{ runtime: 'module/assistan/lingshi/TotemCard', width: 116, height: 136, pivotX: 58, pivotY: 68 },
    ...{ x: 62 + 128 * (index % 5), y: 72 + 146 * Math.floor(index / 5) },
  });

/** Two stand in front of the other two. */
const spirits = [
  ['figure2', 200, 420],
  ['figure3', 520, 420],
  ['figure1', 84, 486],
  ['figure4', 636, 486],
] as const;

export const scene = view(
  image('ui/com/totemDraw/bg_tianzhao.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  ...pageTitle('灵契天召'),
  tappable({ var: 'btnRule', skin: 'ui/com/common/cm_btn_wenhao.png', x: 640, y: 30, width: 50, height: 50 }),
  box({ var: 'numCost', runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x: 40, y: 104 }),
  ...spirits.map(([name, x, y]) => element('Sprite', { var: name, runtime: 'module/comp/role/FigureView', x, y })),
  signButton('btnView', '奖励预览', 'ui/com/drawGift/icon_yulan.png', '', { x: 40, y: 934 }),
  eventButton({ x: 604, y: 100 }),
  signButton('btnPacks', '唤灵礼包', 'ui/com/drawGift/icon_libao.png', 'redPacks', { x: 584, y: 934 }),
  html({
    var: 'txtPacksTime',
    x: 476,
    y: 1050,
    width: 224,
    fontSize: 20,
    align: 'right',
    color: ink.title,
    stroke: 3,
    strokeColor: '#f3e6dc',
  }),
  box(
    { x: 275, y: 110, width: 170, height: 240 },
    frame('tip', { width: 170, height: 240 }),
    label('自选大奖', { width: 170, y: 14, align: 'center', font: brush, fontSize: 26, color: pale.title }),
    slot({ var: 'wish', x: 30, y: 54 }),
    button('btnChange', '更换', { x: 20, y: 176, width: 130, height: 48 }, { small: true, color: 'green' }),
  ),
  box({ var: 'boxCards', x: 42, y: 490, width: 640, height: 440 }, ...Array.from({ length: 15 }, card)),
  box(
    { var: 'boxLeft', centerX: 0, y: 946, width: 330, height: 44 },
    frame('field', { width: 330, height: 44 }),
    label('再唤灵', { x: 30, width: 70, height: 44, valign: 'middle', color: pale.faint }),
    label('', { var: 'txtLeft', x: 100, width: 50, height: 44, align: 'center', valign: 'middle', color: pale.title }),
    label('次必得大奖', { x: 154, width: 150, height: 44, valign: 'middle', color: pale.faint }),
  ),
  button('btnReset', '重置', { x: 40, bottom: 150, width: 150, height: 58 }, { small: true, color: 'green' }),
  button('btnDraw', '唤灵一次', { centerX: 0, bottom: 180, width: 250, height: 78 }),
  redDot('redDraw', { x: 464, bottom: 234, mouseEnabled: false }),
  image('', { var: 'imgCost', x: 316, bottom: 134, width: 40, height: 40 }),
  label('', { var: 'txtCost', x: 362, bottom: 140, width: 100, fontSize: 26, color: ink.title }),
);
