import { Global } from '../../../core/Global';
import { once, widget } from '../../../core/screen';
import { Image, Label, Node } from '../../../engine/ui';
import type { TopupInfo } from '../../../net/wire/records';
import { PayHelper } from './PayHelper';

/** There is no picture for larger packs. */
const LARGEST = 7;

/** A pack of the premium currency; a press anywhere on it buys it. */
export class TopupCell extends widget({
  scene: 'client/yunying/chongzhi/TopupCell.scene',
  controls: { imgIcon: Image, txtName: Label, txtPrice: Label, imgFirst: Node },
}) {
  private pack: TopupInfo | undefined;

  show(pack: TopupInfo) {
    this.pack = pack;
    this.redraw();
  }

  protected override init() {
    once(this, () => PayHelper.payItem(this.pack?.topupItem.buyItem), 'GC_BUY_CHECK');
  }

  protected override draw() {
    const { pack, ui } = this;
    if (!pack) return;
    const { topupItem, px, py, showName } = pack;
    ui.imgIcon.skin = `ui/com/chongzhi/x_icon_${Math.min(topupItem.id, LARGEST)}.png`;
    ui.imgIcon.setPos(px, Global.isCN ? py : py - 15);
    ui.txtName.text = showName;
    ui.txtPrice.text = PayHelper.getPrice(topupItem.buyItem);
    ui.imgFirst.visible = topupItem.buyItem.isFirst === 1;
  }
}
