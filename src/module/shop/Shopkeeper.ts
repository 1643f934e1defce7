import { panels } from '../../core/screen';
import type { Node } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import type { Grids } from '../comp/grid/Grids';
import type { FigureView } from '../comp/role/FigureView';

interface Parts {
  figure: FigureView;
  /** The bubble in which he offers his gift. */
  boxGift: Node;
  gifts: Grids;
}

/** He has a gift for his customers, and leaves once it has been taken. */
export class Shopkeeper {
  private gifts: readonly ItemData[] = [];
  private hasGift = false;
  private isThere = true;

  /** State 1: the player has had it. */
  offer(gifts: readonly ItemData[], state: number) {
    this.gifts = gifts;
    this.hasGift = gifts.length > 0 && state === 0;
    if (gifts.length) this.isThere = this.hasGift;
  }

  /** `onGone` runs when he has left the shop, if anybody sees it. */
  give(items: readonly ItemData[], figure: FigureView | undefined, onGone: () => void) {
    this.hasGift = false;
    panels.CommonRewardPanel.show(items, () => {
      const leave = () => {
        this.isThere = this.hasGift;
        onGone();
      };
      if (figure?.onStage) figure.play('show2', leave);
      else leave();
    });
  }

  draw({ figure, boxGift, gifts }: Parts) {
    boxGift.visible = this.hasGift;
    figure.visible = this.isThere;
    gifts.data = this.gifts;
  }
}
