import { enter } from '../../../../core/Entrance';
import { panel, register } from '../../../../core/screen';
import type { ItemData } from '../../../../net/wire/records';
import { CommonRewardPanel } from '../../../popup/CommonRewardPanel';

/** What an event adds to a draw comes first, then what is worth most. */
export const drawnOrder = (one: ItemData, other: ItemData) =>
  other.index - one.index || other.color - one.color || other.id - one.id;

/** Marks what an event has added to the draw. */
const EXTRA = 1;

/** What was drawn, in the order in which a `WukuRewardPanel` shows it. */
export const withExtra = (items: readonly ItemData[], extra: ItemData | null) =>
  extra ? [{ ...extra, index: EXTRA }, ...items] : items;

/** What a draw has brought. Who draws again from here stays, and sees the next result in the same place. */
export class WukuRewardPanel extends panel({ name: 'wukuReward' }, CommonRewardPanel) {
  protected override readonly sound = 'gxhd01';
  protected override order = drawnOrder;

  protected override init() {
    super.init();
    this.ui.gridList.marksOf = ({ index }) => ({ heart: index > 0 });
  }

  /** The next result comes in like the first one. */
  protected override showNext() {
    super.showNext();
    this.playEntrance();
  }

  protected override repeat(act: () => void) {
    act();
  }

  protected override playEntrance() {
    this.ui.gridList.list.comeIn((cell, index) => {
      const jump = { wait: 180 + 25 * index, ms: 50, alpha: 1, scale: 1.2 };
      enter(cell, { alpha: 0, scale: 0.16 }, jump, { ms: 50, scale: 1 });
    });
  }
}

register({ WukuRewardPanel });
