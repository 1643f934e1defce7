import { box, brush, button, image, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

const bout = (number: number) => [
  button(
    `btnPlay${number}`,
    `第${'一二三'[number - 1]}场`,
    { x: 50 + (number - 1) * 190, y: 356, width: 180 },
    { small: true },
  ),
  image('', { var: `imgResult${number}`, x: 118 + (number - 1) * 190, y: 306, width: 44, height: 44 }),
];

export const scene = popup(
  { width: 660, height: 460, title: '比赛详情' },
  box({ var: 'duel', runtime: 'module/comp/contest/DuelRow', x: 50, y: 96, width: 560, height: 148 }),
  upTo('2:1', label('', { var: 'txtScore', y: 252, centerX: 0, fontSize: 40, font: brush, color: ink.title })),
  ...[1, 2, 3].flatMap(bout),
);
