import { dayCells, timeLine } from '../../../../../days';
import { box, page } from '../../../../../frames';

const figure = (number: number) =>
  box({ var: `figure${number}`, runtime: 'module/comp/role/FigureView', x: 180 * number, y: 700 });

export const scene = page(
  { title: '开服豪礼', back: 'btnBack', ground: 'res/image/com/fuli/eightDay/3.jpg' },
  timeLine(),
  ...[1, 2, 3].map(figure),
  ...dayCells({ x: 94, width: 532, bottom: 170, height: 312, repeatX: 4 }),
);
