import { attach } from '../../../core/Attach';
import { getBitBool } from '../../../core/bits';
import { panels } from '../../../core/panel';
import { SoundManager } from '../../../core/SoundManager';
import { font, getSortName, txtNum } from '../../../core/text';
import { widget } from '../../../core/widget';
import { BagModel } from '../../../data/BagModel';
import { Image } from '../../../engine/Image';
import type { Press } from '../../../engine/input';
import { Node } from '../../../engine/node';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import { ItemConst } from '../../../net/ItemConst';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { CORE_MARK, Marks, showPicture } from '../Marks';
import { PieceBar } from './PieceBar';
import { SlotStars } from './SlotStars';
import { countFoot, type Foot, levelFoot, lookOf, type SlotLook } from './slotLook';

const CLICK_SOUND = 100;
/** Asks what is in a chest, without opening it. */
const PREVIEW = 0;

const { MAIN_ITEM, MAIN_FABAO, MAIN_ZHANQI, MINGGE } = BagModel;

type NameLook = Pick<Label, 'text' | 'color' | 'fontSize'>;

/** Everywhere an item is shown, it is shown in one of these. A tap tells more about it. */
export class Grid extends widget({
  scene: 'ui/panel/comp/grid/Grid.scene',
  controls: { gridBg: Image, imgIcon: Image, imgCntDi: Image, txtCnt: Label, red: Image },
}) {
  static readonly WIDTH = 110;
  static readonly HEIGHT = 110;

  // How the slot shows items. Set these before `data`.

  /** A tap on an item opens its tip, and goes no further. */
  showTip = true;
  /** The slot belongs to a tip. */
  isTip = false;
  /** The item's name below the slot. */
  showName = false;
  itemNameColor = '#626470';
  itemNameSize = 22;
  /** The item is a cost: how many the player has and needs, below the slot. */
  showBagNum = false;
  bagNumFontSize = 26;
  /** "" for no outline. */
  bagNumStrokeColor = '';
  redColor = '#ad2b45';
  greColor = '#4eb725';
  bagNum2Color = '#545454';
  /** Turns the item's effect, in degrees. */
  fxAngle: number | undefined;

  private item: ItemData | null = null;
  /** What the owner has written in place of the count and the name, until the next item comes. */
  private ownFoot: Foot | undefined;
  private ownName: NameLook | undefined;

  private isFaded = false;
  private isSelected = false;
  private isLocked = false;
  private isHeard = false;
  private hasRed = false;
  private lockSkin = 'ui/com/common/icon_suo.png';

  /** Everything but the selection frame, which stays bright over a grey slot. */
  private readonly body = this.addChild(new Node());
  private readonly marks = new Marks();
  private readonly stars = new SlotStars();
  private nameText: Label | undefined;
  private costText: HtmlText | undefined;
  private pieceBar: PieceBar | undefined;

  /** Opens the tip that an item of its kind has. */
  static onOpenTip(item: ItemData | null | undefined) {
    if (!item?.id) return;
    const { id, opflag, mainType, subType } = item;
    if (getBitBool(opflag, ItemConst.ITEM_OP_BOX_SELECT)) MsgSender.CG_BOX_SELECT_QUERY(id, PREVIEW);
    else if (mainType === MAIN_FABAO) panels.FaBaoTip.open(item);
    else if (mainType === MAIN_ITEM && subType === MINGGE) panels.MingGeTip.open(item);
    else if (mainType !== MAIN_ZHANQI) panels.ItemTip.open(item);
  }

  /** Without an item the slot is empty. */
  get data() {
    return this.item;
  }
  set data(item: ItemData | null) {
    // Whoever shows the record next relies on a quality that has a look.
    if (item && item.color < 1) item.color = 1;
    this.item = item;
    this.ownFoot = undefined;
    this.ownName = undefined;
    this.redraw();
  }

  /** Shows another count than the item's. */
  setCnt(count: number) {
    this.setFoot(countFoot(count));
  }

  /** Shows a text in place of the count. */
  setBottomText(text: string | number) {
    this.setFoot({ text: String(text), isLevel: false });
  }

  /** Shows a strengthening level in place of the count. */
  setLevel(level: number) {
    this.setFoot(levelFoot(level));
  }

  /** Writes below the slot. */
  setName(text: string, color = this.itemNameColor, size = this.itemNameSize) {
    this.ownName = { text, color, fontSize: size };
    this.redraw();
  }

  get select() {
    return this.isSelected;
  }
  set select(isSelected: boolean) {
    this.isSelected = isSelected;
    this.redraw();
  }

  override get gray() {
    return this.isFaded;
  }
  override set gray(isGray: boolean) {
    this.isFaded = isGray;
    this.redraw();
  }

  /** The picture of the lock. */
  setLockUrl(skin: string) {
    this.lockSkin = skin;
  }

  setLock(isLocked: boolean) {
    this.isLocked = isLocked;
    this.redraw();
  }

  /** The "合" mark. */
  setHeard(isHeard: boolean) {
    this.isHeard = isHeard;
    this.redraw();
  }

  /** For dots that look after themselves there is `ui.red`. */
  setRed(hasRed: boolean) {
    this.hasRed = hasRed;
    if (this.isReady) this.ui.red.visible = hasRed;
  }

  openTip() {
    Grid.onOpenTip(this.item);
  }

  openPublicTip() {
    this.openTip();
  }

  protected override init() {
    const { gridBg, imgIcon, imgCntDi, txtCnt, red } = this.ui;
    for (const part of [gridBg, imgIcon, this.marks, this.stars, imgCntDi, txtCnt, red]) this.body.addChild(part);
    this.addChildAt(this.body, 0).setSize(this.width, this.height);
    red.visible = this.hasRed;
    this.on('click', this.onTap, this);
  }

  protected override draw() {
    const { item, body, ui } = this;
    const look = lookOf(item, this.isTip);
    ui.gridBg.skin = look.frame;
    this.drawIcon(look.icon);
    this.marks.show(look.marks);
    this.stars.show(look.stars);
    this.drawFoot(look);
    this.drawName();
    this.drawCost();
    this.drawProgress(look.progress);
    body.gray = this.isFaded || (item !== null && item.cnt < 0);
    attach(body, 'he', this.isHeard && CORE_MARK);
    attach(body, 'lock', this.isLocked && { skin: this.lockSkin });
    attach(
      this,
      'selectBg',
      this.isSelected && { skin: 'ui/com/common/cm_select_wuping.png', width: 110, height: 110 },
    );
  }

  private drawIcon(icon: SlotLook['icon']) {
    const { imgIcon } = this.ui;
    showPicture(imgIcon, icon);
    const effect = this.item?.effect;
    const above = this.body.childIndex(imgIcon) + 1;
    attach(this.body, 'fx', effect && { effect, x: 55, y: 55, scale: 0.9, rotation: this.fxAngle, above });
  }

  private drawFoot({ foot, footLook }: SlotLook) {
    const { txtCnt, imgCntDi } = this.ui;
    const { text, isLevel } = this.ownFoot ?? foot;
    Object.assign(txtCnt, { text, ...footLook });
    txtCnt.alpha = this.showBagNum ? 0 : 1;
    imgCntDi.visible = isLevel;
  }

  private drawName() {
    const { item, showName, itemNameColor: color, itemNameSize: fontSize } = this;
    const ofItem = showName && item ? { text: getSortName(item.name), color, fontSize } : undefined;
    const name = this.ownName ?? ofItem;
    if (name) {
      this.nameText ??= this.addBelow(new Label(), 115);
      Object.assign(this.nameText, name);
    }
    if (this.nameText) this.nameText.visible = name !== undefined;
  }

  private drawCost() {
    const cost = this.showBagNum && this.item;
    if (cost) {
      const owned = BagModel.getCountByID(cost.id);
      const color = owned < cost.cnt ? this.redColor : this.greColor;
      this.costText ??= this.addBelow(new HtmlText(), 0);
      this.costText.y = this.showName ? 148 : 118;
      this.costText.fontSize = this.bagNumFontSize;
      this.costText.stroke = this.bagNumStrokeColor ? 2 : 0;
      this.costText.strokeColor = this.bagNumStrokeColor;
      this.costText.html = font(txtNum(owned), color) + font(`/${txtNum(cost.cnt)}`, this.bagNum2Color);
    }
    if (this.costText) this.costText.visible = Boolean(cost);
  }

  private drawProgress(progress: SlotLook['progress']) {
    if (progress) {
      this.pieceBar ??= this.body.addChild(new PieceBar());
      this.pieceBar.y = 112;
      this.pieceBar.show(progress.have, progress.need);
    }
    if (this.pieceBar) this.pieceBar.visible = progress !== undefined;
  }

  private addBelow<Text extends Label | HtmlText>(text: Text, y: number) {
    this.body.addChild(text).centerX = 0;
    text.y = y;
    return text;
  }

  private setFoot(foot: Foot) {
    this.ownFoot = foot;
    this.redraw();
  }

  private onTap(press: Press) {
    if (this.showTip && this.item?.id) {
      this.openTip();
      press.stop();
    }
    SoundManager.playSound(CLICK_SOUND);
  }
}
