import { Global } from '../../../core/Global';
import { urlItem } from '../../../core/Skins';
import { all, follow, Picture, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import { Button, Label } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';

/** Asks for an item in order to open its tip. */
const FOR_TIP = 1;

/** The box in the head of a panel that tells how many of an item the player has. */
export class ItemNum extends widget({
  scene: 'ui/panel/comp/item/ItemNum.scene',
  controls: { ...all(Picture, 'imgBg', 'imgIcon'), txtNum: Label, btnAdd: Button },
}) {
  /** Pictures that the server had to tell, by item. */
  private static readonly iconObj = new Map<number, number>();

  itemID = 0;
  icon = 0;
  /** A tap on the box tells more about the item. */
  iconTipShow = false;
  /** The count stays as it is, whatever comes into the bag. */
  disableOnUpdate = false;
  /** Shows the button for more. Set it before `data`. */
  btnShowHide = false;

  // What taps do in place of the usual

  btnAddFun: (() => void) | undefined;
  iconClickFun: (() => void) | undefined;
  bgClickFun: (() => void) | undefined;

  private count = 0;
  private ownText: string | undefined;
  private hasOwnIcon = false;
  private isAddRemoved = false;

  static fillIcon({ id, icon }: ItemData) {
    ItemNum.iconObj.set(id, icon);
  }

  /** An item, or the id of one whose picture has the same number. What was told of the former one goes. */
  set data(item: ItemData | number) {
    const [id, icon] = typeof item === 'number' ? [item, Math.max(0, item)] : [item.id, item.icon];
    this.itemID = id;
    this.icon = icon;
    this.ownText = undefined;
    this.hasOwnIcon = false;
    this.count = BagModel.getCountByID(id);
    this.redraw();
  }

  setItemID(id: number) {
    this.itemID = id;
  }

  /** Shows another picture. The box doesn't follow the bag then. */
  setIcon(icon: number) {
    this.icon = icon;
    this.hasOwnIcon = true;
  }

  /** Writes something else than how many there are in the bag. */
  setText(text: string | number) {
    this.ownText = String(text);
  }

  setCount(count: number) {
    this.setText(txtNum(count));
  }

  removeBtnAdd() {
    this.isAddRemoved = true;
    this.iconTipShow = true;
    this.redraw();
  }

  protected override init() {
    const { imgBg, imgIcon, txtNum: text, btnAdd } = this.ui;
    follow(text, this.readText.bind(this), (shown) => {
      text.text = shown;
    });
    follow(imgIcon, this.readSkin.bind(this), (skin) => {
      imgIcon.skin = skin;
    });
    btnAdd.onClick = () => (this.btnAddFun ?? this.askForWay).call(this);
    imgIcon.onClick = () => {
      if (this.iconTipShow) (this.iconClickFun ?? this.askForTip).call(this);
      // The button on it is small for a thumb.
      else if (btnAdd.visible) btnAdd.emit('click');
    };
    imgBg.onClick = () => {
      if (this.bgClickFun) this.bgClickFun();
      else if (this.iconTipShow) this.askForTip();
    };
  }

  protected override draw() {
    // Where nothing can be paid, there are no more diamonds to be had.
    const isClosed = Global.chargeClose && this.icon === ItemConst.ICON_ZUANSHI;
    this.ui.btnAdd.visible = this.btnShowHide && !this.isAddRemoved && !isClosed;
  }

  private readText() {
    if (!this.disableOnUpdate && !this.hasOwnIcon) this.count = BagModel.getCountByID(this.itemID);
    // Jade is counted to the last piece.
    return this.ownText ?? (this.itemID === ItemConst.ID_LINGYU ? String(this.count) : txtNum(this.count));
  }

  private readSkin() {
    const icon = this.icon || ItemNum.iconObj.get(this.itemID);
    return icon ? urlItem(icon) : '';
  }

  private askForWay() {
    MsgSender.CG_ITEM_PATH(this.itemID);
  }

  private askForTip() {
    MsgSender.CG_ITEM_CHECK(this.itemID, FOR_TIP);
  }
}
