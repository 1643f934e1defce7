import { element } from '../../../../../src/engine/scene/builder';
import { drawPage, eventButton, signButton } from '../../../draws';
import { bar, box, brush, button, frame, label, pale } from '../../../frames';
import { upTo } from '../../../hints';
import { slot, slotRow } from '../../../items';

const look = {
  title: '天尊宝库',
  verb: '探宝',
  ground: 'ui/com/tianZun/bg_baoku.jpg',
  packs: '探宝礼包',
  draws: [24, 288],
} as const;

export const scene = drawPage(
  look,
  box(
    { var: 'boxTime', x: 440, y: 104, width: 240, height: 40 },
    frame('field', { width: 240, height: 40 }),
    label('剩余', { x: 18, width: 70, height: 40, valign: 'middle', color: pale.faint }),
    upTo('23时59分', label('', { var: 'txtTime', x: 92, width: 136, height: 40, valign: 'middle', color: pale.title })),
  ),
  frame('strip', { x: 150, y: 166, width: 420, height: 40 }),
  label('本期珍宝', { centerX: 0, y: 168, font: brush, fontSize: 28, color: pale.title }),
  slotRow('items', 5, { x: 60, y: 220, scaleX: 0.86, scaleY: 0.86 }),
  signButton('btnShop', '天尊坊市', 'ui/com/drawGift/icon_fangshi.png', '', { x: 604, y: 484 }),
  eventButton({ x: 604, y: 618 }),
  element('Sprite', {
    var: 'figure',
    runtime: 'module/comp/role/FigureView',
    x: 600,
    y: 1180,
    scaleX: 0.5,
    scaleY: 0.5,
  }),
  box(
    { var: 'boxTalk', x: 290, y: 830, width: 260, height: 100 },
    frame('row', { width: 260, height: 100 }),
    label('宝库之中，自有与你有缘的一件。', { x: 20, y: 22, width: 220, fontSize: 22, wordWrap: true }),
  ),
  box(
    { x: 40, y: 500, width: 190, height: 290 },
    frame('tip', { width: 190, height: 290 }),
    label('必得心愿', { width: 190, y: 16, align: 'center', font: brush, fontSize: 26, color: pale.title }),
    slot({ var: 'wish', x: 40, y: 56 }),
    ...bar('imgProgress', { x: 25, y: 182, width: 139, height: 16 }),
    upTo('100/100', label('', { var: 'txtProgress', width: 190, y: 200, align: 'center', color: pale.text })),
    button('btnChange', '更换', { x: 20, y: 228, width: 150, height: 50 }, { small: true, color: 'green' }),
  ),
  box(
    { x: 156, bottom: 240, width: 250, height: 40 },
    frame('field', { width: 250, height: 40 }),
    label('今日剩余次数', { x: 24, width: 150, height: 40, valign: 'middle', color: pale.faint }),
    label('', { var: 'txtLeft', x: 180, width: 56, height: 40, valign: 'middle', color: pale.title }),
  ),
);
