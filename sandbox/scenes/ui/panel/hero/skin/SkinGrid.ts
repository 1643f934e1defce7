import { box, image, part } from '../../../../frames';

export const scene = part(
  130,
  140,
  image('', { var: 'imgBg', x: 7, y: 7 }),
  image('', { var: 'imgIcon', x: 10, y: 12, width: 110, height: 109 }),
  image('', { var: 'imgKuang', x: 7, bottom: 17 }),
  box({ var: 'stars', runtime: 'module/comp/star/HeroStars', x: 2, y: 101, scaleX: 0.7, scaleY: 0.7 }),
);
