import { urlItem } from '../../../core/Skins';
import { panel, register } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { bindNaming, namingControls } from './naming';

/** Sells the player another name. */
export class ChangeNameDialog extends panel({
  scene: 'ui/panel/roleInfo/ChangeNameDialog.scene',
  mask: 0.6,
  dialog: true,
  // On his card, or with the item that pays for it.
  controls: { ...namingControls, imgCost: Image, txtCost: Label },
}) {
  private cost: ItemData | undefined;
  private naming!: ReturnType<typeof bindNaming>;

  /** Comes when the player wants another name, and again when he has got it. */
  GC_ROLE_CHANGE_NAME_QUERY(cost: ItemData) {
    this.cost = cost;
    if (!this.inStage() || this.isToldAgain) return;
    this.close();
    return 'settled';
  }

  GC_ROLE_RANDOM_NAME(name: string) {
    if (this.inStage()) this.naming.take(name);
  }

  protected override init() {
    this.ui.input.raw = true;
    this.naming = bindNaming(this.ui, {
      isOpen: () => this.inStage(),
      send: (name) => MsgSender.CG_ROLE_CHANGE_NAME(name),
      answer: 'GC_ROLE_CHANGE_NAME',
    });
  }

  protected override onShow() {
    this.naming.ask();
  }

  protected override draw() {
    const { imgCost, txtCost } = this.ui;
    imgCost.skin = this.cost ? urlItem(this.cost.icon) : '';
    txtCost.text = this.cost ? `x${this.cost.cnt}` : '';
  }
}

register({ ChangeNameDialog });
