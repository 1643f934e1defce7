import { box, row } from '../../../frames';

const slot = (number: number) =>
  box({
    var: `slot${number}`,
    runtime: 'module/hero/starUp/StarSkillSlot',
    x: 44 + 196 * (number - 1),
    y: 60,
    width: 160,
    height: 150,
  });

export const scene = row(
  640,
  212,
  box({ var: 'stars', runtime: 'module/comp/star/HeroStars', x: 200, y: 8, width: 240, height: 36 }),
  ...[1, 2, 3].map(slot),
);
