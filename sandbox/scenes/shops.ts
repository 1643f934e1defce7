import { element, type Props } from '../../src/engine/scene/builder';
import { frame } from './frames';

// What the shops have in common.

/** How much the player has of what is paid with. */
export const amount = (name: string, props: Props) =>
  element('Box', { var: name, runtime: 'module/comp/item/ItemNum', width: 151, height: 39, ...props });

/** Packs below each other, in a window that begins at `top`. */
export const packList = (top: number) => [
  frame('window', { x: 0, width: 720, top, bottom: 6 }),
  element(
    'List',
    { var: 'list', x: 30, width: 660, top: top + 38, bottom: 46, spaceY: 8, repeatX: 1 },
    element('Box', { runtime: 'module/comp/draw/PackRow', width: 660, height: 196 }),
  ),
];

/** Goods as cards, three side by side, in a window that begins at `top`. */
export const goodsList = (top: number) => [
  frame('window', { x: 0, width: 720, top, bottom: 6 }),
  element(
    'List',
    { var: 'list', x: 41, width: 638, top: top + 38, bottom: 46, spaceX: 10, spaceY: 10, repeatX: 3 },
    element('Box', { runtime: 'module/comp/feature/GoodsRow', width: 206, height: 262 }),
  ),
];
