import { all, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, type List } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';
import { Grids } from '../grid/Grids';
import { RankNum } from '../rank/RankNum';

/** What the ranks from one to another get. */
export interface Tier {
  min: number;
  max: number;
  items: readonly ItemData[];
  /** In place of the ranks. */
  text?: string;
  /** The first three stand out; by rank unless it is set. */
  place?: number;
  /** The picture that one of them has beside his text. */
  seal?: string;
}

/** How the first three are written, and all others. */
const looks = [
  { color: '#fffac3', strokeColor: '#764b19' },
  { color: '#d7ccee', strokeColor: '#564b76' },
  { color: '#f5cda1', strokeColor: '#835846' },
  { color: '#5c564c', strokeColor: '#f3eee0' },
];
const OTHERS = looks.length;
/** A picture makes room for the text below it. */
const LIFT = -18;

/** Within this much room the slots lie, however many there are. */
const ROOM = 420;
const SCALE = 0.72;
const SLOT = { pivotX: 55, pivotY: 55, y: 55 };

/** A rank, or several, and what they get. */
export class TierRow extends widget({
  scene: 'client/comp/contest/TierRow.scene',
  controls: { ...all(Image, 'imgGround', 'imgSeal'), rank: RankNum, ...all(Label, 'txtText', 'txtSeal'), grids: Grids },
}) {
  /** The picture behind it, in place of that of its place. */
  ground: string | undefined;
  private tier: Tier = { min: 0, max: 0, items: [] };

  show(tier: Tier) {
    this.tier = tier;
    this.redraw();
  }

  protected override draw() {
    const { imgGround, imgSeal, rank, txtText, txtSeal, grids } = this.ui;
    const { min, max, items, text, place = max || OTHERS, seal = '' } = this.tier;
    imgGround.skin = this.ground ?? `ui/com/billboard/qy_frame_${Math.min(place, OTHERS)}.png`;
    set(imgSeal, { skin: seal, centerY: text ? LIFT : 0 });
    set(txtText, { text: seal ? '' : (text ?? ''), fit: 'whole' });
    set(txtSeal, { text: seal ? (text ?? '') : '', fit: 'whole' }, looks[Math.min(place, OTHERS) - 1]);
    rank.visible = text === undefined;
    rank.setRank(min, max);
    // The scene has six.
    while (grids.list.length < items.length) grids.owner.addChild(set(new Grid(), SLOT));
    grids.data = items;
    grids.owner.setScale(Math.min(SCALE, ROOM / (grids.owner.width || 1)));
  }
}

/** The arenas' own: one for each of the first three rows, and one for all others, with their ranks. */
const medals = [
  'ui/com/jjcReward/no1.png',
  'ui/com/jjcReward/no2.png',
  'ui/com/jjcReward/no3.png',
  'ui/com/jjcReward/noo.png',
];
export const withMedal = (tier: Tier, index: number): Tier => ({
  ...tier,
  place: index + 1,
  text: index < 3 ? '' : `${tier.min}-${tier.max}`,
  seal: medals[Math.min(index, 3)],
});

/** The tier of a rank: the first that holds it. 0 is no rank; a tier that begins there is for all who have taken part. */
export const tierOf = (tiers: readonly Tier[], rank: number) =>
  tiers.find(({ min, max }) => min <= rank && rank <= max);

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
