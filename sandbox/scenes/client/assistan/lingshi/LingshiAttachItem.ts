import { box, brush, ink, label, row } from '../../../frames';
import { upTo } from '../../../hints';
import { saintSkill, skill, spirit } from '../../../spirits';

export const scene = row(
  692,
  183,
  spirit({ x: 8, y: 28, scaleX: 0.92, scaleY: 0.92 }),
  skill('skill', { x: 140, y: 48, scaleX: 0.75, scaleY: 0.75 }),
  saintSkill({ x: 140, y: 112, scaleX: 0.75, scaleY: 0.75 }),
  label('', {
    var: 'txtName',
    x: 212,
    y: 12,
    width: 220,
    height: 30,
    font: brush,
    fontSize: 28,
    color: ink.title,
    fit: true,
  }),
  upTo('御命人数：5/5', label('', { var: 'txtCommands', x: 470, y: 16, width: 206, align: 'right' })),
  ...[1, 2, 3, 4, 5].map((place) =>
    box({
      ...{ var: `seat${place}`, runtime: 'module/assistan/lingshi/HeroSeat', width: 88, height: 130 },
      ...{ x: 118 + 94 * place, y: 48 },
    }),
  ),
);
