import type { Control } from '../../../core/ui/controls';
import type { Node } from '../../../engine/ui';
import type { HeroBagDotsInfo } from '../../../net/wire/records';
import { HeroHeadList } from '../head/HeroHeadList';
import { type HeadMarks, type HeroEntry, heroOf } from '../head/headLook';
import { HeroCard } from './HeroCard';

/** A list of heroes, whose cells are their cards. */
export class HeroCardList extends HeroHeadList {
  static override row: Control = HeroCard;

  /** The heroes of the line-up, by their `heroUuid`. Set it before `dataSource`. */
  fightList: ReadonlyMap<string, HeroBagDotsInfo> = new Map();

  protected override show(cell: Node, entry: HeroEntry, marks: HeadMarks) {
    (cell as HeroCard).show(heroOf(entry), marks, this.fightList);
  }
}
