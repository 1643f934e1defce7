import { redDot } from '../../assistants';
import { brush, button, ink, label, row } from '../../frames';
import { inOnePlace, upTo } from '../../hints';
import { slot } from '../../items';

const line = { height: 28, valign: 'middle', fontSize: 20, fit: true } as const;

export const scene = row(
  616,
  262,
  label('', { var: 'txtName', x: 24, y: 14, width: 200, font: brush, fontSize: 28, color: ink.title, fit: true }),
  redDot('red', { x: 590, y: -6 }),
  ...[1, 2, 3, 4].map((number) =>
    slot({ var: `slot${number}`, x: 24 + 108 * (number - 1), y: 58, scaleX: 0.88, scaleY: 0.88 }),
  ),
  upTo('共鸣：物防888888', label('', { var: 'txtNow', x: 24, y: 168, width: 250, color: '#2d5f45', ...line })),
  upTo('法宝均强化到+10', label('', { var: 'txtNeed', x: 280, y: 168, width: 180, color: '#9b4e41', ...line })),
  upTo('下级：物防888888', label('', { var: 'txtNext', x: 24, y: 208, width: 250, color: ink.faint, ...line })),
  button('btnAttr', '属性', { x: 280, y: 200, width: 110, height: 46 }, { small: true, color: 'green' }),
  ...inOnePlace(
    button('btnActivate', '激活', { x: 462, y: 190, width: 136, height: 56 }, { small: true }),
    button('btnUp', '升级', { x: 462, y: 190, width: 136, height: 56 }, { small: true }),
    label('已满级', {
      var: 'imgTop',
      x: 462,
      y: 200,
      width: 136,
      align: 'center',
      font: brush,
      fontSize: 28,
      color: '#a8762c',
    }),
  ),
);
