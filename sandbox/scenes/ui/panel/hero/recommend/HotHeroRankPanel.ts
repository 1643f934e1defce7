import { element } from '../../../../../../src/engine/scene/builder';

const hero = (number: number, x: number, y: number) =>
  element('Box', {
    var: `hero${number}`,
    runtime: 'module/billboard/hothero/HotHeroHead',
    width: 150,
    height: 190,
    x,
    y,
  });

export const scene = element(
  'View',
  { width: 638, height: 800 },
  hero(2, 56, 20),
  hero(1, 244, 0),
  hero(3, 432, 20),
  element(
    'List',
    { var: 'list', y: 222, width: 638, height: 578, spaceY: 8, repeatX: 1 },
    element('Box', { runtime: 'module/billboard/hothero/HotHeroRankItem', width: 638, height: 150 }),
  ),
);
