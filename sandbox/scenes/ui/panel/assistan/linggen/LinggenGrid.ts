import { box, image, part } from '../../../../frames';

export const scene = part(
  110,
  110,
  image('', { var: 'imgBg', width: 110, height: 110 }),
  image('', { var: 'imgIcon', x: 8, y: 8, width: 94, height: 94 }),
  box({
    ...{ var: 'stars', runtime: 'module/comp/star/Stars', width: 180, height: 36 },
    ...{ x: 4, y: 84, scaleX: 0.56, scaleY: 0.56 },
  }),
);
