import type { List } from '../../src/engine/controls/List';
import type { Props } from '../../src/engine/scene/builder';
import type { Label } from '../../src/engine/text/Label';
import { rowList } from './arenas';
import { box, label, list } from './frames';
import { slotRow } from './items';

// What the boards of events share, for windows that are 640 wide.

/** Who has which rank. */
export const ranking = (props: Props<List>) =>
  list(
    { var: 'ranks', x: 30, width: 580, spaceY: 6, ...props },
    box({ runtime: 'module/comp/rank/RankRow', width: 580, height: 96 }),
  );

/** What the ranks get. */
export const boardTiers = (props: Props<List>) =>
  rowList('list', 'module/yunying/huodong/boards/BoardTierRow', 124, props);

/** The player's own rank and, above it, what that would bring. */
export const ownRank = (y: number) => [
  slotRow('ownItems', 5, { x: 180, y: y - 72, scaleX: 0.58, scaleY: 0.58 }),
  box({ var: 'own', runtime: 'module/comp/rank/RankRow', x: 30, y, width: 580, height: 96 }),
];

export const ownTitle = (y: number, props: Props<Label> = {}) => label('我的奖励', { x: 50, y: y - 52, ...props });
