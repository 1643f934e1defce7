import { box, button, frame, image, ink, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  560,
  100,
  frame('quietRow', { x: 10, width: 540, height: 100 }),
  upTo('关卡33-10', label('', { var: 'txtLevel', x: 36, y: 36, fontSize: 26, color: ink.title })),
  box(
    { x: 206, y: 30, width: 150, height: 40 },
    ...[1, 2, 3].flatMap((star) => [
      image('ui/com/jiutian/star0.png', { x: (star - 1) * 48, width: 40, height: 40 }),
      image('ui/com/jiutian/star1.png', { var: `imgStar${star}`, x: (star - 1) * 48, width: 40, height: 40 }),
    ]),
  ),
  button('btnGo', '前往', { x: 384, y: 21 }, { small: true, color: 'green' }),
);
