import { brush, button, frame, html, label, list, pale, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slot } from '../../../items';
import { row } from '../../../sideways';

const base = (number: number) =>
  upTo(
    '气血：888888(强化+8888)',
    label('', { var: `txtBase${number}`, x: 30, y: 126 + 34 * number, width: 380, color: pale.text, fit: true }),
  );

export const scene = part(
  440,
  660,
  frame('tip', { width: 440, height: 660 }),
  slot({ var: 'grid', x: 30, y: 30 }),
  upTo(
    '九转兽灵(哪吒)',
    label('', { var: 'txtName', x: 156, y: 40, width: 260, font: brush, fontSize: 28, fit: true }),
  ),
  upTo('部位：玄', label('', { var: 'txtSlot', x: 156, y: 90, color: pale.faint })),
  ...[1, 2].map(base),
  list({ var: 'list', x: 30, y: 240, width: 380, height: 206, repeatX: 1, spaceY: 8 }, row('ShoulingAttr', 315, 44)),
  upTo(
    '两件：气血提升百分之十<br/>四件：攻击时有三成机会眩晕敌人',
    html({ var: 'txtSuit', x: 30, y: 462, width: 380, height: 90, fontSize: 20, color: pale.faint, fit: true }),
  ),
  button('btnTrain', '培养', { x: 40, y: 576 }, { small: true, color: 'green' }),
  ...inOnePlace(
    button('btnEquip', '装备', { x: 250, y: 576 }, { small: true }),
    label('已装备', {
      var: 'imgWorn',
      x: 250,
      y: 586,
      width: 150,
      align: 'center',
      font: brush,
      fontSize: 28,
      color: '#8fc99a',
    }),
  ),
);
