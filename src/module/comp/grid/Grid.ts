import { attach } from '../../../core/Attach';
import { getBitBool } from '../../../core/bits';
import { SoundManager } from '../../../core/SoundManager';
import { follow, panels, widget } from '../../../core/screen';
import { getSortName, hasIdeographs } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import type { EntryMarks } from '../entryMarks';
import { CORE_MARK, Marks, type Picture, showPicture } from '../Marks';
import { PieceBar } from './PieceBar';
import { type CostLook, type NameLook, SlotCaptions } from './SlotCaptions';
import { SlotStars } from './SlotStars';
import { bareLook, countFoot, levelFoot, lookOf, type SlotLook } from './slotLook';

const CLICK_SOUND = 100;
/** Asks what is in a chest, without opening it. */
const PREVIEW = 0;

const { MAIN_ITEM, MAIN_FABAO, MAIN_ZHANQI, MINGGE } = BagModel;

/** Lies round a reward that can be claimed. */
const GLOW = { effect: 600002, scale: 1.2 };
const SELECTION = { skin: 'ui/com/common/cm_select_wuping.png', width: 110, height: 110 };

/** Four letters tell nothing: names in letters get smaller instead. */
const shortName = (name: string) => (hasIdeographs(name) ? getSortName(name) : name);

/**
 * Everywhere an item is shown, it is shown in one of these. A tap tells more about it. What is told of the item goes
 * when the next one comes:
 *
 *     slot.data = reward;
 *     slot.marks = { glow: state === READY, select: state === CLAIMED };
 */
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
  bagNumFontSize = 26;
  /** "" for no outline. */
  bagNumStrokeColor = '';
  redColor = '#ad2b45';
  greColor = '#4eb725';
  bagNum2Color = '#545454';
  /** The room for what is written below the slot. */
  captionWidth = 126;
  /** Turns the item's effect, in degrees. */
  fxAngle: number | undefined;

  private isCost = false;
  private item: ItemData | null = null;
  /** What is shown without an item. */
  private bare: SlotLook | undefined;
  private told: EntryMarks = {};
  private ownName: NameLook | undefined;
  private hasRed = false;
  /** The marks are still to come. */
  private isChanging = false;
  private lockSkin = 'ui/com/common/icon_suo.png';

  /** Everything but the selection frame, which stays bright over a grey slot. */
  private readonly body = this.addChild(new Node());
  private readonly layer = new Marks();
  private readonly stars = new SlotStars();
  private readonly captions = new SlotCaptions();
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

  /** The item is a cost: how many the player has and needs, below the slot. */
  get showBagNum() {
    return this.isCost;
  }
  set showBagNum(isCost: boolean) {
    if (isCost && !this.isCost)
      follow(
        this.captions,
        () => BagModel.version,
        () => this.redraw(),
      );
    this.isCost = isCost;
  }

  /** Without an item the slot is empty. */
  get data(): ItemData | null {
    return this.item;
  }
  /** The first of an empty list is none. */
  set data(item: ItemData | null | undefined) {
    // Whoever shows the record next relies on a quality that has a look.
    if (item && item.color < 1) item.color = 1;
    this.change(item ?? null);
  }

  /** Shows a picture, in the frame of a quality or without one, where there is no item. */
  showPicture(picture: string | Picture, quality = 0) {
    this.change(null, bareLook(typeof picture === 'string' ? { skin: picture, x: 0, y: 0 } : picture, quality));
  }

  /** An item and all that is told of it, drawn once. */
  show(item: ItemData | null, marks: EntryMarks) {
    this.isChanging = true;
    this.data = item;
    this.isChanging = false;
    this.marks = marks;
  }

  /** All that the screen tells of the item. What isn't named goes. */
  get marks(): EntryMarks {
    return this.told;
  }
  set marks(marks: EntryMarks) {
    this.told = marks;
    this.showRed(marks.red ?? false);
    if (!this.isChanging) this.redraw();
  }

  // One mark at a time

  /** Shows another count than the item's. */
  setCnt(count: number) {
    this.tell({ text: countFoot(count).text, level: undefined });
  }

  /** Shows a text in place of the count. */
  setBottomText(text: string | number) {
    this.tell({ text, level: undefined });
  }

  /** Shows a strengthening level in place of the count. */
  setLevel(level: number) {
    this.tell({ level, text: undefined });
  }

  get select() {
    return this.told.select ?? false;
  }
  set select(select: boolean) {
    this.tell({ select });
  }

  override get gray() {
    return this.told.gray ?? false;
  }
  override set gray(gray: boolean) {
    this.tell({ gray });
  }

  setLock(lock: boolean) {
    this.tell({ lock });
  }

  /** The "合" mark. */
  setHeard(heart: boolean) {
    this.tell({ heart });
  }

  /** For dots that look after themselves there is `ui.red`. */
  setRed(red: boolean) {
    this.tell({ red });
  }

  /** The picture of the lock, for all that the slot will show. */
  setLockUrl(skin: string) {
    this.lockSkin = skin;
  }

  /** Writes below the slot. */
  setName(text: string, color = this.itemNameColor, size = this.itemNameSize) {
    this.ownName = { text, color, fontSize: size };
    this.redraw();
  }

  openTip() {
    Grid.onOpenTip(this.item);
  }

  openPublicTip() {
    this.openTip();
  }

  protected override init() {
    const { gridBg, imgIcon, imgCntDi, txtCnt, red } = this.ui;
    const { layer, stars, captions } = this;
    for (const part of [gridBg, imgIcon, layer, stars, imgCntDi, txtCnt, captions, red]) this.body.addChild(part);
    captions.setSize(Grid.WIDTH, 0);
    this.addChildAt(this.body, 0).setSize(this.width, this.height);
    red.visible = this.hasRed;
    this.on('click', this.onTap, this);
  }

  protected override draw() {
    const { item, body, ui, told } = this;
    const look = this.bare ?? lookOf(item, this.isTip);
    ui.gridBg.skin = look.frame;
    this.drawIcon(look.icon);
    this.layer.show(look.marks);
    this.stars.show(look.stars);
    this.drawFoot(look);
    this.captions.show(this.nameLook, this.costLook, this.captionWidth);
    this.drawProgress(look.progress);
    body.gray = told.gray || (item !== null && item.cnt < 0);
    attach(body, 'he', told.heart && CORE_MARK);
    attach(body, 'lock', told.lock && { skin: this.lockSkin });
    attach(this, 'glow', told.glow && GLOW);
    attach(this, 'selectBg', told.select && SELECTION);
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
    const { text: ownText, level } = this.told;
    const ownFoot = level === undefined ? foot : levelFoot(level);
    const { text, isLevel } = ownText === undefined ? ownFoot : { text: ownText, isLevel: level !== undefined };
    set(txtCnt, footLook, { text: String(text), alpha: this.showBagNum ? 0 : 1 });
    imgCntDi.visible = isLevel;
  }

  private get nameLook(): NameLook | undefined {
    const { item, showName, itemNameColor: color, itemNameSize: fontSize } = this;
    return this.ownName ?? (showName && item ? { text: shortName(item.name), color, fontSize } : undefined);
  }

  private get costLook(): CostLook | undefined {
    const { item } = this;
    if (!this.showBagNum || !item) return undefined;
    const owned = BagModel.getCountByID(item.id);
    return {
      owned,
      need: item.cnt,
      ownedColor: owned < item.cnt ? this.redColor : this.greColor,
      needColor: this.bagNum2Color,
      fontSize: this.bagNumFontSize,
      strokeColor: this.bagNumStrokeColor,
    };
  }

  private drawProgress(progress: SlotLook['progress']) {
    if (progress) {
      this.pieceBar ??= this.body.addChild(new PieceBar());
      this.pieceBar.y = 112;
      this.pieceBar.show(progress.have, progress.need);
    }
    if (this.pieceBar) this.pieceBar.visible = progress !== undefined;
  }

  /** Shows something else; all that was told of the former goes. */
  private change(item: ItemData | null, bare?: SlotLook) {
    this.item = item;
    this.bare = bare;
    this.ownName = undefined;
    this.marks = {};
  }

  private tell(marks: EntryMarks) {
    this.marks = { ...this.told, ...marks };
  }

  /** A dot that follows something by itself is left alone. */
  private showRed(hasRed: boolean) {
    if (hasRed === this.hasRed) return;
    this.hasRed = hasRed;
    if (this.isReady) this.ui.red.visible = hasRed;
  }

  /** A reward that can be claimed is claimed by the tap, and tells nothing. */
  private onTap(press: Press) {
    const isClaimed = this.told.glow && this.onClick;
    if (this.showTip && this.item?.id && !isClaimed) {
      this.openTip();
      press.stop();
    }
    SoundManager.playSound(CLICK_SOUND);
  }
}
