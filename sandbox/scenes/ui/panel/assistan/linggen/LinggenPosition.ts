import { box, image, label, part } from '../../../../frames';

const mark = (x: number, y: number) =>
  image('ui/com/assistan/linggen/image_weishegnxiao.png', { x, y, width: 30, height: 30 });

const assist = (text: string, y: number) => label(text, { x: 80, y, width: 38, align: 'center', fontSize: 16 });

/** The line-up's six places in two columns, and beside them the two of those who assist. */
export const scene = part(
  118,
  98,
  box(
    { var: 'spDi', width: 118, height: 98 },
    ...[0, 1, 2, 3, 4, 5].map((place) => mark(34 * Math.floor(place / 3), 34 * (place % 3))),
    mark(84, 0),
    mark(84, 50),
  ),
  assist('助1', 30),
  assist('助2', 80),
);
