import { box, part } from '../../../../frames';

const places = [0, 1, 2, 3, 4];

export const scene = part(
  656,
  180,
  ...places.map((place) =>
    box({
      var: `item${place}`,
      runtime: 'module/hero/starUp/HeroStarCostItem',
      x: place * 134,
      width: 120,
      height: 180,
    }),
  ),
);
