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

  protected override repeat(act: () => void) {
    act();
  }
}

register({ WukuRewardPanel });
