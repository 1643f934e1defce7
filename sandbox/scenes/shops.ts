import type { Props } from '../../src/engine/scene/builder';
import { box, brush, label, list } from './frames';

// What the shops have in common.

/** How much the player has of what is paid with. */
export const amount = (name: string, props: Props) =>
  box({ var: name, runtime: 'module/comp/item/ItemNum', width: 151, height: 39, ...props });

/** Packs below each other, from `top` on. */
export const packList = (top: number) =>
  list(
    { var: 'list', x: 30, width: 660, top, bottom: 12, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/comp/draw/PackRow', width: 660, height: 196 }),
  );

/** Goods as cards, three side by side, from `top` on. */
export const goodsList = (top: number) =>
  list(
    { var: 'list', x: 41, width: 638, top, bottom: 12, spaceX: 10, spaceY: 10, repeatX: 3 },
    box({ runtime: 'module/comp/feature/GoodsRow', width: 206, height: 262 }),
  );

/** Marks what a level has newly brought. */
export const newMark = (props: Props) =>
  box(
    { name: 'imgNew', width: 44, height: 28, ...props },
    label('新', {
      width: 44,
      align: 'center',
      font: brush,
      fontSize: 24,
      color: '#c23b2a',
      stroke: 3,
      strokeColor: '#fff6dc',
    }),
  );
