import type { List } from '../../src/engine/controls/List';
import type { Props } from '../../src/engine/scene/builder';
import type { Label } from '../../src/engine/text/Label';
import { rowList } from './arenas';
import { box, label, list, pale } from './frames';
import { upTo } from './hints';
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

const place = { x: 52, width: 80, align: 'center', fit: true } as const;

/** The player's own rank in words and figures, which lies on his row. */
export const ownPlace = (y: number) => [
  label('我的排名', { ...place, y: y + 18, fontSize: 18, color: pale.faint }),
  upTo('未上榜', label('', { ...place, var: 'txtRank', y: y + 42, fontSize: 30, color: pale.title })),
];
