import { brush, frame, ink, label, part } from '../../../frames';
import { soulCell, textList } from '../../../souls';

export const scene = part(
  290,
  470,
  frame('row', { width: 290, height: 470 }),
  soulCell('cell', { x: 90, y: 16 }),
  label('', {
    ...{ var: 'txtName', x: 16, y: 130, width: 258, height: 34, align: 'center', fit: true },
    ...{ font: brush, fontSize: 26, color: ink.title },
  }),
  textList('list', 254, { x: 18, y: 170, height: 286 }),
);
