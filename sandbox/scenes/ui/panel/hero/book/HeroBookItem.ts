/*
 * One section of the hero book: a title picture over its colour backing and a grid of cards.
 */
import { box, image, list, part } from '../../../../frames';

/**
 * Three cards fill a row exactly: 3 × 200 + 2 × 14 = 628.
 */
export const scene = part(
  628,
  440,
  image('', { var: 'imgTitle', centerX: 0, y: 4, width: 420, height: 56 }),
  image('', { var: 'imgColor', centerX: 0, y: 6, scaleX: 0.9, scaleY: 0.9 }),
  list(
    { var: 'list', y: 70, width: 628, height: 366, spaceX: 14, spaceY: 14 },
    box({ runtime: 'module/comp/card/HeroCard', width: 200, height: 366 }),
  ),
);
