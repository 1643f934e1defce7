import { box, brush, frame, label, pale, view } from '../../../../../frames';
import { headList } from '../../../../../heroes';
import { roleHead } from '../../../../../people';

/** One of the two, at his edge of the screen. */
const side = (number: number, name: string, x: number, y: number) =>
  box(
    { var: name, x, y, width: 620, height: 260 },
    frame('tip', { width: 620, height: 260 }),
    roleHead(`head${number}`, 110, { x: 30, y: 30 }),
    label('', {
      ...{ var: `txtName${number}`, x: 164, y: 66, width: 420, raw: true, fit: true },
      ...{ font: brush, fontSize: 34, color: pale.title },
    }),
    headList(`heros${number}`, {
      x: 30,
      y: 158,
      width: 860,
      height: 140,
      repeatY: 1,
      direction: 'horizontal',
      spaceX: 8,
      scaleX: 0.62,
      scaleY: 0.62,
    }),
  );

export const scene = view(
  side(1, 'boxLeft', 20, 330),
  side(2, 'boxRight', 80, 700),
  box({ var: 'boxVs', x: 360, y: 645 }),
);
