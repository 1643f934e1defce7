import { box, frame, image, view } from '../../../frames';

const card = (number: number) =>
  box({
    ...{ var: `buff${number}`, runtime: 'module/maze/MazeBuffItem', width: 151, height: 436 },
    ...{ x: 52 + (number - 1) * 220, y: 370, scaleX: 1.17, scaleY: 1.17 },
  });

export const scene = view(
  frame('strip', { width: 560, height: 72, centerX: 0, y: 262 }),
  image('ui/cn/maze/font_zengyixuanze.png', { centerX: 0, y: 274, width: 200, height: 48 }),
  card(1),
  card(2),
  card(3),
);
