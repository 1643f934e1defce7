import { attach } from '../../../../core/Attach';
import { panel, panels, register } from '../../../../core/screen';
import { set } from '../../../../engine/set';
import { tween } from '../../../../engine/tweens';
import { Button, Label, Node } from '../../../../engine/ui';
import { BuyItem, type ItemData } from '../../../../net/wire/records';
import { GridList } from '../../../comp/grid/GridList';
import { showCentred } from '../../../comp/grid/showCentred';
import { ACT_TYPE1, type Act, tokenActs } from './tokenActs';

const UNFOLD_MS = 180;
const MOST_SEEN = 6;
const CHEER = { effect: '$huode', first: 0, action: 'animation2', x: 0, y: 0 };

/** What was claimed of a pass, and what more there would have been if it were unlocked. */
export class ThemetokenGetPanel extends panel({
  scene: 'ui/panel/yunying/huodong/themetoken/ThemetokenGetPanel.scene',
  mask: 0.6,
  dialog: true,
  queued: true,
  controls: { box: Node, spFx: Node, items: GridList, more: GridList, txtMore: Label, btnBuy: Button },
}) {
  private items: readonly ItemData[] = [];
  private more: readonly ItemData[] = [];
  private offer = new BuyItem();
  private unlock = () => {};
  private actType: Act = ACT_TYPE1;

  show(
    items: readonly ItemData[],
    more: readonly ItemData[],
    offer: BuyItem,
    unlock: () => void,
    actType: Act = ACT_TYPE1,
  ) {
    this.items = items;
    this.more = more;
    this.offer = offer;
    this.unlock = unlock;
    this.actType = actType;
    if (this.isOpen) this.redraw();
    else this.open();
  }

  protected override init() {
    const { items, btnBuy, spFx } = this.ui;
    set(items, { showName: true, itemNameColor: '#d8cdb0' });
    attach(spFx, 'cheer', CHEER);
    btnBuy.onClick = () => {
      this.close();
      this.unlock();
    };
  }

  protected override onShow() {
    this.ui.box.scaleY = 0.01;
    tween(this.ui.box, { scaleY: 1 }, UNFOLD_MS, { replace: true });
  }

  protected override draw() {
    const { ui, items, more, offer, actType } = this;
    showCentred(ui.items, items, MOST_SEEN);
    showCentred(ui.more, more);
    ui.txtMore.text = tokenActs[actType].later;
    ui.btnBuy.label = panels.PayHelper.getPrice(offer);
  }
}

register({ ThemetokenGetPanel });
