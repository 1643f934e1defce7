import { panel, register, rows } from '../../core/screen';
import { PanelManager } from '../../core/ui/PanelManager';
import { BagModel } from '../../data/BagModel';
import { Label, Node } from '../../engine/ui';
import type { Messages } from '../../net/wire/messages';
import type { ItemData } from '../../net/wire/records';
import { boxTexts, type Content, showContent, shownContent } from './boxContent';
import { ItemCell } from './ItemCell';
import { itemHead, showHead } from './itemHead';

/** Of the dialog without what is in the box. */
const HEIGHT = 330;

/** Shows what is in a box. A box within it opens another of these above it. */
export class ItemGiftPreview extends panel({
  scene: 'ui/panel/popup/ItemGiftPreview.scene',
  mask: 0.6,
  dialog: true,
  controls: { ...itemHead, box: Node, txtTip: Label, list: rows(ItemCell) },
}) {
  private box: ItemData | undefined;
  private boxType = 0;
  private content: Content[] = [];

  GC_BOX_SELECT_QUERY(...[box, , boxType, items, shown]: Messages['GC_BOX_SELECT_QUERY']) {
    // Two quick taps ask for it twice.
    if (PanelManager.openList.some((entry) => entry instanceof ItemGiftPreview && entry.box?.id === box.id)) return;
    const preview = this.isOpen ? new ItemGiftPreview() : this;
    if (preview !== this) preview.closeCallback = () => preview.destroy();
    Object.assign(preview, { box, boxType, content: shownContent(items, shown) });
    preview.open();
  }

  protected override init() {
    this.ui.grid.showTip = false;
    this.ui.list.renderHandler = (cell: ItemCell) => cell.setData((cell.dataSource as Content).item);
  }

  protected override onShow() {
    const { box, boxType, content, ui } = this;
    if (!box) return;
    showHead(ui, box, BagModel.getCountByID(box.id));
    ui.txtTip.text = boxTexts[boxType] ?? '';
    showContent(ui.list, ui.box, content, HEIGHT);
  }
}

register({ ItemGiftPreview });
