import { element } from '../../../../../../src/engine/scene/builder';
import { box, list } from '../../../../frames';

const hero = (number: number, x: number, y: number) =>
  box({ var: `hero${number}`, runtime: 'module/billboard/hothero/HotHeroHead', width: 150, height: 190, x, y });

export const scene = element(
  'View',
  { width: 638, height: 800 },
  hero(2, 56, 20),
  hero(1, 244, 0),
  hero(3, 432, 20),
  list(
    { var: 'list', y: 222, width: 638, height: 578, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/billboard/hothero/HotHeroRankItem', width: 638, height: 150 }),
  ),
);
