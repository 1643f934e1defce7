import { widget } from '../../../core/widget';
import type { List } from '../../../engine/controls/List';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/text/Label';
import type { ItemData } from '../../../net/wire/records';
import { Grids } from '../grid/Grids';
import { RankNum } from '../rank/RankNum';

/** What the ranks from one to another get. */
export interface Tier {
  min: number;
  max: number;
  items: readonly ItemData[];
  /** In place of the ranks. */
  text?: string;
}

/** Within this much room the slots lie, however many there are. */
const ROOM = 420;
const SCALE = 0.72;

/** A rank, or several, and what they get. */
export class TierRow extends widget({
  scene: 'ui/panel/comp/contest/TierRow.scene',
  controls: { rank: RankNum, txtText: Label, grids: Grids },
}) {
  private tier: Tier = { min: 0, max: 0, items: [] };

  show(tier: Tier) {
    this.tier = tier;
    this.redraw();
  }

  protected override draw() {
    const { rank, txtText, grids } = this.ui;
    const { min, max, items, text } = this.tier;
    set(txtText, { text: text ?? '', fit: true });
    rank.visible = text === undefined;
    rank.setRank(min, max);
    grids.data = items;
    grids.owner.setScale(Math.min(SCALE, ROOM / (grids.owner.width || 1)));
  }
}

/** The tier of a rank: the first that holds it. 0 is no rank, and has none. */
export const tierOf = (tiers: readonly Tier[], rank: number) =>
  rank > 0 ? tiers.find(({ min, max }) => min <= rank && rank <= max) : undefined;

/**
 * Shows what the ranks of a contest get, and in a row of its own what the player gets by now.
 *
 *     showTiers(this.ui.list, this.ui.own, rows.map(({ rankMin, rankMax, items }) => ({ min: rankMin, max: rankMax, items })), myRank);
 */
export function showTiers(list: List, own: TierRow | undefined, tiers: readonly Tier[], myRank: number) {
  list.renderHandler = (row: TierRow, _index, tier: Tier) => row.show(tier);
  list.array = tiers;
  own?.show({ min: myRank, max: myRank, items: tierOf(tiers, myRank)?.items ?? [] });
}
