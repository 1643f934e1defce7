import { panel } from '../../../core/screen';
import { Label } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { ClaimButton } from '../../comp/feature/ClaimButton';
import { OPEN } from '../../comp/feature/claims';
import { GridList } from '../../comp/grid/GridList';

interface Gift {
  title: string;
  /** What the player does for it. */
  desc: string;
}

/** A gift that a channel has its players given once. Each kind tells what it is for, and how it is asked for. */
export abstract class ChannelGift extends panel({
  scene: 'client/channel/ChannelGift.scene',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { txtTitle: Label, txtDesc: Label, list: GridList, claim: ClaimButton },
}) {
  protected items: readonly ItemData[] = [];
  protected state: number = OPEN;

  protected abstract get gift(): Gift;
  /** What the button does in each state. */
  protected abstract readonly actions: Parameters<ClaimButton['show']>[1];

  /** How it stands with the gift. */
  protected take(items: readonly ItemData[], state: number) {
    this.items = items;
    this.state = state;
    this.redraw();
  }

  protected override draw() {
    const { txtTitle, txtDesc, list, claim } = this.ui;
    txtTitle.text = this.gift.title;
    txtDesc.text = this.gift.desc;
    list.data = this.items;
    claim.show(this.state, this.actions);
  }
}
