import { attach } from '../../core/Attach';
import { urlBg, urlHead, urlItem } from '../../core/Skins';
import { panel, register } from '../../core/screen';
import { txtNum } from '../../core/text';
import { BagModel } from '../../data/BagModel';
import { Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { CountDialog } from './CountDialog';

type OnCount = (count: number) => void;
type OnPick<Argument> = (argument: Argument, item: ItemData, count: number) => void;
type None = null | undefined | false | '';

const { MAIN_ITEM, SUB_HUNPO, SUB_SHENQI, SUB_6 } = BagModel;

/** Asks how many of an item the player wants to use or to sell. */
export class CommonUsePanel extends panel(
  {
    scene: 'ui/panel/popup/CommonUsePanel.scene',
    controls: { item: Node, itemBg: Image, itemIcon: Image, boxGet: Node, imgGetIcon: Image, txtGetCnt: Label },
  },
  CountDialog,
) {
  private data: ItemData | undefined;
  private answer: OnCount | undefined;
  private label = '';
  /** What one of them is sold for, as the server has told. */
  private price: ItemData | undefined;

  /** `onOk` gets the count; with an argument it gets that, the item and the count. */
  override open<Argument>(item: ItemData, onOk: OnPick<Argument>, argument: Argument, label?: string): void;
  override open(item: ItemData, onOk?: OnCount | null, argument?: None, label?: string): void;
  override open(item: ItemData, onOk?: OnCount | OnPick<unknown> | null, argument?: unknown, label = '使用') {
    const isPick = argument === 0 || Boolean(argument);
    this.data = item;
    this.answer = (count) => (isPick ? (onOk as OnPick<unknown>)?.(argument, item, count) : (onOk as OnCount)?.(count));
    this.label = label;
    this.price = undefined;
    super.open();
  }

  GC_ITEM_HANG_QUERY(id: number, price: ItemData) {
    if (!this.inStage() || this.data?.id !== id) return;
    const { boxGet, imgGetIcon } = this.ui;
    this.price = price;
    boxGet.visible = true;
    imgGetIcon.skin = urlItem(this.data.priceIcon || price.icon);
    this.onCount(this.count);
  }

  protected override onShow() {
    const { data, ui } = this;
    if (!data) return;
    if (data.color < 1) data.color = 1;
    if (data.mainType === MAIN_ITEM && data.subType === SUB_6) MsgSender.CG_ITEM_HANG_QUERY(data.id);
    ui.txtName.text = data.name;
    ui.btnBuy.label = this.label;
    ui.boxGet.visible = false;
    this.showItem(data);
    this.offer(Math.ceil(data.cnt), data.id);
  }

  protected override onCount(count: number) {
    const price = this.data?.price || this.price?.cnt;
    if (price) this.ui.txtGetCnt.text = txtNum(count * price);
  }

  protected override confirm(count: number) {
    this.answer?.(count);
  }

  private showItem({ mainType, subType, color, icon, suipian, cnt }: ItemData) {
    const { item, itemBg, itemIcon } = this.ui;
    const isSoul = mainType === MAIN_ITEM && subType === SUB_HUNPO;
    const isPiece = isSoul || (mainType === MAIN_ITEM && subType === SUB_SHENQI && cnt > 0);
    const camp = isSoul && suipian?.camp;
    itemBg.skin = urlBg(color);
    itemIcon.skin = icon ? (suipian ? urlHead(icon) : urlItem(icon)) : '';
    attach(item, 'camp', camp && { skin: `ui/cn/common/cm_type${camp}.png`, x: 0, y: 0, scale: 0.6 });
    attach(item, 'piece', isPiece && { skin: 'ui/com/common/cm_icon_SuiPian.png', x: 80, y: 0, scale: 0.8 });
  }
}

register({ CommonUsePanel });
