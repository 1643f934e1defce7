import { addEff } from '../../core/actor/effects';
import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { Area, all, getLang, once, panel, panels, register, seeFirst, several } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { SubPanel } from '../../core/ui/BasePanel';
import { BagModel } from '../../data/BagModel';
import { frame } from '../../engine/frame';
import { timers } from '../../engine/timers';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData, StoveJingduanInfo, ZhuzhanEquipInfo } from '../../net/wire/records';
import { AttrUp } from '../comp/attrUp/AttrUp';
import { ItemNum } from '../comp/item/ItemNum';
import { NeedItem2 } from '../comp/item/NeedItem2';
import { Gear, PLACES } from './Gear';
import { bestOutfit, canImprove, EQUIP, placesOfRun, RUN_STEP_MS } from './gearRules';
import { drawAttrTotals, drawMaterials, drawPlace, placeParts } from './gearView';

const WORN_SOUND = 151;
const STRENGTHENED_SOUND = 104;
const WORN_EFFECT = { effect: 601021, scale: 1.6 };
const STRENGTHENED_EFFECT = { effect: 601022, scale: 1.2 };

/** Both buttons rest for so long after a press of either. */
const PRESS_MS = 50;
/** After a run over the places. */
const RUN_REST_MS = 100;

const GRADE_MASTER = 0;
const STRENGTH_MASTER = 1;

/** The page of the forge for the twelve pieces: what the player wears, or how far it is strengthened. */
export class StoveQianghua2 extends panel(
  {
    scene: 'ui/panel/stove/StoveQianghua2.scene',
    res: ['ui/com/stove.atlas', 'ui/cn/stove.atlas'],
    controls: {
      boxPlaces: several(12, Area, placeParts),
      ...all(Area, 'boxBase', 'boxExtra'),
      ...all(Node, 'boxEquip', 'noBase', 'noExtra', 'boxStrengthen', 'boxNext'),
      ...all(Button, 'btnGrade', 'btnStrength', 'btnWear', 'btnTakeOff', 'btnUp', 'btnUpAll'),
      ...all(Label, 'txtGrade', 'txtStrength', 'txtPlace', 'txtLv', 'txtNextLv', 'txtTop'),
      ...all(ItemNum, 'num1', 'num2', 'num3'),
      ...all(Image, 'redWear', 'imgSelect'),
      attr: AttrUp,
      cost: NeedItem2,
    },
  },
  SubPanel,
) {
  /** `EQUIP` or `STRENGTHEN`; the forge sets it before it opens the page. */
  mode: number = EQUIP;

  private place = PLACES[0];
  /** The place that was strengthened last; another one may be selected when the answer comes. */
  private risingPlace = PLACES[0];
  private pressedAt = Number.NEGATIVE_INFINITY;
  /** What strengthening all with one key has still to go through. */
  private run: number[] = [];
  private runEnd = 0;

  reflush_equip(list: readonly ZhuzhanEquipInfo[], gradeStage: number) {
    Gear.setWorn(list, gradeStage);
  }

  reflush_qianghua(list: readonly StoveJingduanInfo[], stage: number, materials: readonly ItemData[]) {
    Gear.setStrengths(list, stage, materials);
  }

  GC_ZHUZHAN_EQUIP_PUTON({ pos, equip }: ZhuzhanEquipInfo) {
    const place = equip?.subType || pos;
    Gear.wear(place, equip);
    if (!this.inStage()) return;
    SoundManager.playSound(WORN_SOUND);
    this.flash(place, WORN_EFFECT);
  }

  GC_ZHUZHAN_EQUIP_PUTOFF(place: number) {
    Gear.wear(place, null);
  }

  /** The list of what is worn follows. */
  GC_ZHUZHAN_EQUIP_PUTON_QUICK() {
    if (this.inStage()) SoundManager.playSound(WORN_SOUND);
  }

  /** The new level follows. */
  GC_STOVE_JINGDUAN_UP() {
    if (!this.inStage()) return;
    this.flash(this.risingPlace, STRENGTHENED_EFFECT);
    SoundManager.playSound(STRENGTHENED_SOUND);
  }

  GC_STOVE_JINGDUAN_UP_QUICK(start: number, end: number, isEndDone: number) {
    if (!this.inStage()) return;
    const { flashes, ms } = placesOfRun(start, end, isEndDone !== 0);
    this.run = flashes;
    this.runEnd = end;
    timers.loop(RUN_STEP_MS, this, this.flashNext, { now: true, catchUp: true });
    timers.once(ms + RUN_REST_MS, this, this.endRun);
  }

  protected override init() {
    const { ui } = this;
    ui.boxPlaces.children.forEach((box, index) => {
      box.onClick = () => this.tap(PLACES[index]);
    });
    ui.btnGrade.onClick = () => panels.StoveQHMaster.open(GRADE_MASTER);
    ui.btnStrength.onClick = () => panels.StoveQHMaster.open(STRENGTH_MASTER);
    // Before it is known what he wears, the best of the bag could be worse.
    const wearBest = () => Gear.isKnown && MsgSender.CG_ZHUZHAN_EQUIP_PUTON_QUICK(bestOutfit());
    once(ui.btnWear, wearBest, 'GC_ZHUZHAN_EQUIP');
    const takeOff = () => MsgSender.CG_ZHUZHAN_EQUIP_PUTOFF_QUICK();
    once(ui.btnTakeOff, takeOff, ['GC_ZHUZHAN_EQUIP', 'GC_ZHUZHAN_EQUIP_PUTOFF']);
    // Both wait for the end of a run over the places, which selects them: it comes with what the run has come to.
    once(ui.btnUp, () => this.press(() => this.strengthen()), 'GC_STOVE_JINGDUAN_UP', this);
    const upAll = () => this.press(() => MsgSender.CG_STOVE_JINGDUAN_UP_QUICK(this.place));
    once(ui.btnUpAll, upAll, 'GC_STOVE_JINGDUAN_UP_QUERY', this);
    ui.cost.sumBG = true;
    this.redrawOn(() => Gear.version + BagModel.version);
  }

  /** Asks for all that it shows, also when the connection has been lost. */
  override askAgain() {
    MsgSender.CG_STOVE_JINGDUAN_UP_QUERY();
    if (this.mode === EQUIP || !Gear.isKnown) MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1098, '');
  }

  protected override onShow() {
    this.place = PLACES[0];
    this.askAgain();
  }

  protected override draw() {
    const { ui } = this;
    const isEquip = this.mode === EQUIP;
    ui.boxPlaces.children.forEach((box, index) => {
      drawPlace(box, PLACES[index], this.mode);
    });
    this.drawSelection(!isEquip);
    ui.txtGrade.text = getLang('{1}阶', [Gear.gradeStage]);
    ui.txtStrength.text = getLang('{1}阶', [Gear.strengthStage]);
    ui.boxEquip.visible = isEquip;
    ui.boxStrengthen.visible = !isEquip;
    drawMaterials([ui.num1, ui.num2, ui.num3], isEquip ? [] : Gear.materials);
    if (isEquip) this.drawTotals();
    else this.drawStrength(Gear.strengthAt(this.place));
  }

  private drawSelection(isShown: boolean) {
    const { imgSelect, boxPlaces } = this.ui;
    const box = boxPlaces.childAt(this.place - 1);
    imgSelect.visible = isShown;
    if (box) imgSelect.setPos(boxPlaces.x + box.x, boxPlaces.y + box.y);
  }

  private drawTotals() {
    const { boxBase, noBase, boxExtra, noExtra, redWear } = this.ui;
    const pieces = Gear.allWorn.map(({ equip }) => equip);
    const bases = pieces.map((piece) => piece?.attr);
    const extras = pieces.map((piece) => piece?.extraAttr);
    drawAttrTotals(boxBase, noBase, bases);
    drawAttrTotals(boxExtra, noExtra, extras);
    redWear.visible = PLACES.some(canImprove);
  }

  /** Nothing is known of a place until the server has told. */
  private drawStrength(strength: StoveJingduanInfo | undefined) {
    const { ui } = this;
    ui.boxNext.visible = strength !== undefined;
    if (!strength) return;
    const costs = [...strength.cost].sort((a, b) => b.id - a.id);
    const canRise = costs.length > 0;
    ui.attr.data = [strength.leftAttrs, strength.rightAttrs];
    ui.attr.hideMid();
    ui.txtPlace.text = Global.txtEquip[this.place - 1];
    ui.txtLv.text = strength.nowLV;
    ui.txtNextLv.text = canRise ? strength.nowLV + 1 : '已满级';
    ui.cost.data = costs;
    for (const part of [ui.btnUp, ui.btnUpAll, ui.cost.owner]) part.visible = canRise;
    ui.txtTop.visible = !canRise;
  }

  private tap(place: number) {
    this.place = place;
    const isEquip = this.mode === EQUIP;
    const worn = Gear.wornAt(place);
    const hasChoice = BagModel.getEquipsByPos(place).length > 0;
    if (isEquip && !worn && !hasChoice) panels.EmptyEquipPanel.open(place);
    else if (isEquip || (!worn && hasChoice)) panels.EquipChangePanel.open(place, worn);
    this.redraw();
  }

  private strengthen() {
    this.risingPlace = this.place;
    MsgSender.CG_STOVE_JINGDUAN_UP(this.place);
  }

  private press(send: () => void) {
    if (frame.now - this.pressedAt < PRESS_MS || timers.has(this, this.endRun)) return;
    this.pressedAt = frame.now;
    send();
  }

  private flashNext() {
    const place = this.run.shift();
    if (place === undefined) {
      timers.clear(this, this.flashNext);
      return;
    }
    this.select(place);
    this.flash(place, STRENGTHENED_EFFECT);
  }

  private endRun() {
    // A press that was meant for the run pays for no single place.
    seeFirst(this.ui.btnUp, this.run);
    this.select(this.runEnd);
    MsgSender.CG_STOVE_JINGDUAN_UP_QUERY();
    panels.StoveQianghuaMaster.show();
  }

  private select(place: number) {
    this.place = place;
    this.redraw();
  }

  private flash(place: number, { effect, scale }: typeof WORN_EFFECT) {
    const box = this.ui.boxPlaces.childAt(place - 1);
    if (box) addEff(box, effect, 55, 55, 0, 1, scale);
  }
}

register({ StoveQianghua2 });
