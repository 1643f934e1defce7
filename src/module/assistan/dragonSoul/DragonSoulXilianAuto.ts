import { Area, all, getLang, panel, panels, register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import { dropDown } from '../../../engine/controls/dropDown';
import { frame } from '../../../engine/frame';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Button, CheckBox, Image } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import {
  ItemData,
  type LonghunPosInfo,
  type LonghunXilianAutoInfo,
  type XilianAttrZdl,
} from '../../../net/wire/records';
import { CostTag } from '../../comp/item/CostTag';
import { RerollLoop } from './RerollLoop';
import { autoPrice, goesOn, toggleLock } from './rerollRules';
import { nowLines, SoulLine } from './SoulLine';
import { SoulDialog } from './SoulPage';

const YES_NO = 2;
const TURN_MS = 1000;

/** What the player may wait for, and how many rerolls one request makes. */
const colorList = [2, 3, 4, 5, 6, 7];
const rateList = [1, 2, 3, 4, 5];
const colorNames = ['color1', 'color2', 'color3', 'color4', 'color5', 'color6'] as const;
const rateNames = ['rate1', 'rate2', 'rate3', 'rate4', 'rate5'] as const;

/** Rerolls again and again until a result fits what the player has set. */
export class DragonSoulXilianAuto extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulXilianAuto.scene',
    name: 'dragonSoulXilianAuto',
    controls: {
      ...all(SoulLine, ...nowLines),
      ...all(Button, 'btnColor', 'btnRate', 'btnStart', ...colorNames, ...rateNames),
      ...all(Area, 'menuColor', 'menuRate'),
      ckbGood: CheckBox,
      cost: CostTag,
      imgRun: Image,
    },
  },
  SoulDialog,
) {
  private curPos = 0;
  private attrs: readonly XilianAttrZdl[] = [];
  /** The level of rerolling that each of the rates takes. */
  private lockLv: readonly number[] = [];
  private item = new ItemData();
  private lockCost: readonly number[] = [];
  private xilianLv = 0;

  private color = colorList[0];
  private rate = rateList[0];
  private isGood = 0;
  private locks: readonly number[] = [];
  private readonly loop = new RerollLoop(
    this,
    () => this.request(),
    () => this.redraw(),
  );

  GC_LONGHUN_XILIAN_AUTO_QUERY(
    curPos: number,
    attrs: readonly XilianAttrZdl[],
    lockLv: readonly number[],
    item: ItemData,
    lockCost: readonly number[],
    xilianLv: number,
  ) {
    this.curPos = curPos;
    this.attrs = attrs;
    this.lockLv = lockLv;
    this.item = item;
    this.lockCost = lockCost;
    this.xilianLv = xilianLv;
    // What the player has chosen by now stays, and goes on.
    if (this.isOpen) return;
    this.color = colorList[0];
    this.isGood = 0;
    this.locks = attrs.map(() => 0);
    this.loop.stop();
    this.chooseRate(0);
  }

  /** A result was taken over: the next ones replace its lines. */
  GC_LONGHUN_XILIAN_QUERY(curPos: number, _slots: readonly LonghunPosInfo[], attrs: readonly XilianAttrZdl[]) {
    if (curPos !== this.curPos) return;
    this.locks = attrs.map((_, index) => this.locks[index] ?? 0);
    this.attrs = attrs;
    this.redraw();
  }

  GC_LONGHUN_XILIAN_AUTO_DO(
    _curPos: number,
    hits: readonly LonghunXilianAutoInfo[],
    _attrs: readonly XilianAttrZdl[],
    xilianLv: number,
  ) {
    this.xilianLv = xilianLv;
    this.loop.answered(goesOn({ hits: hits.length, owned: this.owned, price: this.price }));
    this.redraw();
  }

  override onBgTouch() {
    if (!this.loop.isOn) return this.close();
    const question = '当前有未保存的淬魂结果，开启自动淬魂后将不再保留，是否确认？(不返还消耗的材料)';
    panels.Alert.open(YES_NO, getLang(question), () => this.close());
  }

  protected override init() {
    const { ui } = this;
    nowLines.forEach((name, index) => {
      ui[name].onLock = () => this.toggleLock(index);
    });
    ui.btnColor.onClick = () => {
      const choose = (index: number) => {
        this.color = colorList[index];
        this.redraw();
      };
      dropDown(
        ui.menuColor,
        colorNames.map((name) => ui[name]),
        { choose },
      );
    };
    ui.btnRate.onClick = () => this.openRates();
    ui.ckbGood.on('change', (isGood: boolean) => {
      this.isGood = Number(isGood);
    });
    ui.btnStart.onClick = () => this.toggle();
  }

  protected override draw() {
    const { attrs, locks, color, isGood, ui } = this;
    const { isOn } = this.loop;
    nowLines.forEach((name, index) => {
      ui[name].show(attrs[index], { isLocked: locks[index] === 1 });
    });
    const { label, labelColors } = ui[colorNames[colorList.indexOf(color)]];
    set(ui.btnColor, { label, labelColors });
    ui.btnRate.label = ui[rateNames[rateList.indexOf(this.rate)]].label;
    ui.ckbGood.selected = isGood === 1;
    ui.cost.show(this.item, this.price);
    this.drawRates();
    ui.btnStart.label = isOn ? '停止' : '开始';
    ui.btnStart.skin = `ui/com/common/cm_btn_${isOn ? 'hong' : 'cheng'}1.png`;
    ui.imgRun.visible = isOn;
    if (isOn) timers.everyFrames(1, this, this.turnRing);
    else timers.clear(this, this.turnRing);
  }

  protected override onClose() {
    this.loop.stop();
  }

  private turnRing() {
    this.ui.imgRun.rotation = (360 * (frame.now % TURN_MS)) / TURN_MS;
  }

  private drawRates() {
    rateNames.forEach((name, index) => {
      const option = this.ui[name];
      const lock = option.childByName('imgLock');
      const isLocked = this.isRateLocked(index);
      option.labelColors = isLocked ? '#9f9c91' : '#5f5c56';
      if (lock) lock.visible = isLocked;
    });
  }

  private openRates() {
    const { ui } = this;
    const options = rateNames.map((name) => ui[name]);
    const choose = (index: number) => {
      // The menu stays open for another choice.
      if (!this.chooseRate(index)) this.openRates();
    };
    dropDown(ui.menuRate, options, { choose });
  }

  private chooseRate(index: number) {
    const isLocked = this.isRateLocked(index);
    if (isLocked) FloatTip.add(getLang('淬魂{1}级解锁', [this.lockLv[index]]));
    else this.rate = rateList[index];
    this.redraw();
    return !isLocked;
  }

  private isRateLocked(index: number) {
    return (this.lockLv[index] ?? 0) > this.xilianLv;
  }

  private toggleLock(index: number) {
    const locks = this.loop.isOn ? undefined : toggleLock(this.locks, index);
    if (locks) this.locks = locks;
    else FloatTip.add(this.loop.isOn ? '自动淬魂属性中，需停止才能锁定属性' : '至少保留一条可淬魂属性');
    this.redraw();
  }

  private toggle() {
    if (this.loop.isOn) this.loop.stop();
    else if (this.owned < this.price) FloatTip.add('材料不足');
    else this.loop.start();
    this.redraw();
  }

  /** What was set meanwhile may cost more than the player has. */
  private request() {
    const { curPos, color, isGood, rate, locks } = this;
    if (this.owned >= this.price) MsgSender.CG_LONGHUN_XILIAN_AUTO_DO(curPos, color, isGood, rate, locks);
  }

  private get owned() {
    return BagModel.getCountByID(this.item.id);
  }

  private get price() {
    const { item, lockCost, locks, rate } = this;
    return autoPrice(item, lockCost, { locks, rate });
  }
}

register({ DragonSoulXilianAuto });
