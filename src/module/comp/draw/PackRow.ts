import { attach } from '../../../core/Attach';
import { widget } from '../../../core/screen';
import { Label, Node } from '../../../engine/ui';
import { type Drop, showDrops } from '../feature/drops';
import { isFree, type Price, type PriceActions, PriceButton } from '../feature/PriceButton';
import { Grids } from '../grid/Grids';

/** A pack, and what it costs. */
export interface Offer extends Price {
  name: string;
  items: readonly Drop[];
  /** "每日限购{1}/{2}", with its numbers. */
  limit?: string;
  /** That of the scene unless set. */
  limitColor?: string;
  isBest?: boolean;
  /** "8折". */
  discount?: string;
  /** The picture behind it, where its event has one of its own. */
  ground?: string;
  /** Its price has a red dot. Unset, that of a free pack has one. */
  hasRed?: boolean;
}

/** The slots lie so large in the row, and have so much room beside the price. */
const SCALE = 0.9;
const ROOM = 446;

/** A pack to buy: what is in it, how often it can still be had, and its price. */
export class PackRow extends widget({
  scene: 'client/comp/draw/PackRow.scene',
  controls: { txtName: Label, items: Grids, txtLimit: Label, txtDiscount: Label, price: PriceButton, imgBest: Node },
}) {
  protected readonly itemRoom: number = ROOM;
  protected readonly itemScale: number = SCALE;
  /** Whether a free pack draws the eye. */
  protected readonly marksFree: boolean = true;
  private offer: Offer | undefined;
  private actions: PriceActions | undefined;

  show(offer: Offer, actions: PriceActions) {
    this.offer = offer;
    this.actions = actions;
    this.redraw();
  }

  protected override draw() {
    const { offer, actions, ui } = this;
    if (!offer || !actions) return;
    const { name, items, limit = '', limitColor, isBest = false, discount = '', ground } = offer;
    const { hasRed = this.marksFree && isFree(offer) } = offer;
    attach(this, 'ground', ground && { skin: ground, x: 0, y: 0, width: this.width, height: this.height, above: 1 });
    ui.txtName.text = name;
    showDrops(ui.items, items);
    ui.items.owner.setScale(Math.min(this.itemScale, this.itemRoom / (ui.items.owner.width || 1)));
    ui.txtLimit.text = limit;
    if (limitColor) ui.txtLimit.color = limitColor;
    ui.txtDiscount.text = discount;
    ui.imgBest.visible = isBest;
    ui.price.show(offer, { ...actions, hasRed });
  }
}
