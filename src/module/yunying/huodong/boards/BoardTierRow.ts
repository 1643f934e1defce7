import { widget } from '../../../../core/screen';
import { Image, Label } from '../../../../engine/ui';
import type { ItemData } from '../../../../net/wire/records';
import { Grids } from '../../../comp/grid/Grids';
import { RankNum } from '../../../comp/rank/RankNum';

/** What ranks get, and what is asked of them: the records of all event boards are like that. */
export interface BoardTier {
  readonly minRank: number;
  readonly maxRank: number;
  readonly needValue: number;
  readonly items: readonly ItemData[];
}

/** Ranks of an event board: what they have to reach, and what they get. */
export class BoardTierRow extends widget({
  scene: 'client/yunying/huodong/boards/BoardTierRow.scene',
  controls: { imgGround: Image, rank: RankNum, txtNeed: Label, grids: Grids },
}) {
  private tier: BoardTier | undefined;
  private text = '';
  private ground: string | undefined;

  /** `ground` is the picture behind it, in place of that of the others. */
  show(tier: BoardTier, text = '', ground?: string) {
    this.tier = tier;
    this.text = text;
    this.ground = ground;
    this.redraw();
  }

  protected override draw() {
    const { ui, tier } = this;
    if (!tier) return;
    if (this.ground) ui.imgGround.skin = this.ground;
    ui.rank.setRank(tier.minRank, tier.maxRank);
    ui.txtNeed.text = this.text;
    ui.grids.data = tier.items;
    // Without a text above them they stand beside the rank.
    ui.grids.owner.centerY = this.text ? 14 : 0;
  }
}
