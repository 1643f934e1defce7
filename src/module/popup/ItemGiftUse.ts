import { panel, register, rows } from '../../core/screen';
import { txtNum } from '../../core/text';
import { BagModel } from '../../data/BagModel';
import { Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { Messages } from '../../net/wire/messages';
import type { ItemData } from '../../net/wire/records';
import { boxTexts, CHOOSE_ONE, type Content, ownedOf, showContent, shownContent } from './boxContent';
import { CountDialog } from './CountDialog';
import { ItemCell } from './ItemCell';
import { itemHead, showHead } from './itemHead';

/** Nobody opens more boxes at once. */
const MOST = 100;
/** Of the dialog without what is in the box. */
const HEIGHT = 494;

/** Opens boxes, and lets the player choose where one thing of each is to be had. */
export class ItemGiftUse extends panel(
  {
    scene: 'ui/panel/popup/ItemGiftUse.scene',
    controls: { ...itemHead, box: Node, txtTip: Label, list: rows(ItemCell) },
  },
  CountDialog,
) {
  private box: ItemData | undefined;
  private boxType = 0;
  private content: Content[] = [];
  private chosen = 0;

  /**
   * An answer that comes while a box is shown, or that tells again of one that lies covered, changes nothing: the player
   * confirms what he sees. Whoever asks for the covered one anew meanwhile gets to see it.
   */
  GC_BOX_SELECT_QUERY(...[box, , boxType, items, shown]: Messages['GC_BOX_SELECT_QUERY']) {
    if (this.inStage() && !this.isCovered) return 'settled';
    if (this.isToldAgain) return;
    this.box = box;
    this.boxType = boxType;
    this.content = shownContent(items, shown);
    this.chosen = 0;
    if (this.inStage()) this.onShow();
  }

  protected override init() {
    super.init();
    this.ui.grid.showTip = false;
    this.ui.list.renderHandler = (cell: ItemCell, index) => this.drawCell(cell, index);
  }

  protected override onShow() {
    const { box, boxType, content, ui } = this;
    if (!box) return;
    const owned = BagModel.getCountByID(box.id);
    const needed = box.suipian?.fullcnt;
    showHead(ui, box, needed ? `${txtNum(owned)}/${needed}` : owned);
    ui.txtTip.text = boxTexts[boxType] ?? '';
    showContent(ui.list, ui.box, content, HEIGHT);
    this.offer(needed ? Math.floor(owned / needed) : Math.min(owned, MOST), box.id);
  }

  protected override confirm(count: number) {
    const { box, boxType, content, chosen } = this;
    if (!box) return;
    if (boxType !== CHOOSE_ONE) MsgSender.CG_ITEM_USE(box.id, count);
    else if (content[chosen]) MsgSender.CG_BOX_SELECT_ITEM(box.id, content[chosen].position, count);
  }

  private drawCell(cell: ItemCell, index: number) {
    const { item } = this.content[index];
    const choice = { isSelected: index === this.chosen, choose: () => this.choose(index) };
    cell.setData(item, txtNum(ownedOf(item)), this.boxType === CHOOSE_ONE ? choice : undefined);
  }

  private choose(index: number) {
    this.chosen = index;
    this.ui.list.refresh();
  }
}

register({ ItemGiftUse });
