import { setBarWidth } from '../../../core/display/bar';
import { all, getLang, hold, once, onceAtATime, panel, panels, register, seeFirst } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, LonghunPosInfo, XilianAttrZdl } from '../../../net/wire/records';
import { CostTag } from '../../comp/item/CostTag';
import { ItemNum } from '../../comp/item/ItemNum';
import { showMoney } from '../showMoney';
import { showOnly } from '../showOnly';
import { compareLines, isDoubtful, surchargeOf, toggleLock } from './rerollRules';
import { nextLines, nowLines, SoulLine } from './SoulLine';
import { SoulPage } from './SoulPage';

const BAR = 387;
const YES_NO = 2;

const operation = { reroll: 1, advanced: 2, cancel: 3, save: 4 };

const GREEN = 'ui/com/common/cm_btn_lv1.png';
const ORANGE = 'ui/com/common/cm_btn_cheng1.png';

const arrowNames = ['arrow1', 'arrow2', 'arrow3', 'arrow4', 'arrow5'] as const;

const foot = ['btnFirst', 'btnSecond', 'btnAuto', 'boxCosts', 'txtNotWorn', 'txtTooPlain'] as const;
/** What there is to do while no result waits, by the state of the slot. */
const feet: Record<number, readonly (typeof foot)[number][]> = {
  1: ['btnFirst', 'btnSecond', 'btnAuto', 'boxCosts'],
  2: ['txtNotWorn'],
  3: ['txtTooPlain'],
};

/** Rerolls the lines of a worn dragon soul. The player keeps the result or what was before. */
export class DragonSoulXilianPanel extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulXilianPanel.scene',
    controls: {
      ...all(ItemNum, 'num1', 'num2'),
      ...all(SoulLine, ...nowLines, ...nextLines),
      ...all(Node, ...arrowNames, 'boxCosts', 'txtNotWorn', 'txtTooPlain'),
      ...all(Button, 'btnFirst', 'btnSecond', 'btnAuto', 'btnWeight', 'btnAdd'),
      ...all(CostTag, 'cost1', 'cost2'),
      ...all(Label, 'txtLv', 'txtExp'),
      imgExp: Image,
    },
  },
  SoulPage,
) {
  private leftAttrs: readonly XilianAttrZdl[] = [];
  /** The result that waits for the player's decision. */
  private rightAttrs: readonly XilianAttrZdl[] = [];
  private items: readonly ItemData[] = [];
  private lockCost1: readonly number[] = [];
  private lockCost2: readonly number[] = [];
  private xilianLv = 0;
  private exp = 0;
  private maxExp = 0;
  private state = 0;
  private showItems: readonly ItemData[] = [];
  /** One for each line. */
  private lockList: readonly number[] = [];

  GC_LONGHUN_XILIAN_QUERY(
    curPos: number,
    slots: readonly LonghunPosInfo[],
    leftAttrs: readonly XilianAttrZdl[],
    rightAttrs: readonly XilianAttrZdl[],
    items: readonly ItemData[],
    lockCost1: readonly number[],
    lockCost2: readonly number[],
    xilianLv: number,
    exp: number,
    maxExp: number,
    state: number,
    showItems: readonly ItemData[],
    locks: readonly number[],
  ) {
    if (!panels.DragonSoulMainPanel.takes(curPos)) return;
    // What the player locks stays locked while the same lines are told anew.
    const isKnown = curPos === this.curPos && JSON.stringify(leftAttrs) === JSON.stringify(this.leftAttrs);
    const lockList = leftAttrs.map((_, index) => (isKnown ? this.lockList : locks)[index] ?? 0);
    this.curPos = curPos;
    this.slots = slots;
    this.leftAttrs = leftAttrs;
    this.rightAttrs = rightAttrs;
    this.items = items;
    this.lockCost1 = lockCost1;
    this.lockCost2 = lockCost2;
    this.lockList = lockList;
    this.xilianLv = xilianLv;
    this.exp = exp;
    this.maxExp = maxExp;
    this.state = state;
    this.showItems = showItems;
    this.redraw();
  }

  protected override choose(slot: number) {
    panels.DragonSoulMainPanel.askFor(slot, MsgSender.CG_LONGHUN_XILIAN_QUERY);
  }

  protected override init() {
    super.init();
    const { ui } = this;
    nowLines.forEach((name, index) => {
      ui[name].onLock = () => this.toggleLock(index);
    });
    // Both change the same lines: neither may be pressed while the other is at work.
    ui.btnFirst.onClick = onceAtATime(this, () => this.pressFirst(), 'GC_LONGHUN_XILIAN_QUERY');
    ui.btnSecond.onClick = onceAtATime(this, () => this.pressSecond(), 'GC_LONGHUN_XILIAN_QUERY');
    const { CG_LONGHUN_XILIAN_AUTO_QUERY, CG_LONGHUN_XILIAN_WEIGHT, CG_LONGHUN_XILIAN_ADD } = MsgSender;
    once(ui.btnAuto, () => this.isCurrent && CG_LONGHUN_XILIAN_AUTO_QUERY(this.curPos), 'GC_LONGHUN_XILIAN_AUTO_QUERY');
    once(ui.btnWeight, () => CG_LONGHUN_XILIAN_WEIGHT(this.curPos), 'GC_LONGHUN_XILIAN_WEIGHT');
    once(ui.btnAdd, () => CG_LONGHUN_XILIAN_ADD(this.curPos), 'GC_LONGHUN_XILIAN_ADD');
  }

  protected override draw() {
    super.draw();
    const { exp, maxExp, ui } = this;
    showMoney([ui.num1, ui.num2], this.showItems);
    ui.txtLv.text = getLang('淬魂等级：{1}', [this.xilianLv]);
    ui.txtExp.text = maxExp ? `${exp}/${maxExp}` : '已满级';
    setBarWidth(ui.imgExp, maxExp ? (BAR * exp) / maxExp : BAR);
    this.drawLines();
    this.drawFoot();
  }

  protected override onClose() {
    this.leftAttrs = [];
    this.lockList = [];
  }

  private drawLines() {
    const { leftAttrs, rightAttrs, lockList, ui } = this;
    nowLines.forEach((name, index) => {
      const [now, next] = [leftAttrs[index], rightAttrs[index]];
      ui[name].show(now, { sign: '+', isLocked: lockList[index] === 1 });
      ui[nextLines[index]].show(next, { sign: '+', change: now && next && compareLines(now, next) });
      ui[arrowNames[index]].visible = next !== undefined;
    });
  }

  private drawFoot() {
    const { hasResult, state, ui } = this;
    for (const button of [ui.btnFirst, ui.btnSecond]) seeFirst(button, this.leftAttrs);
    showOnly(ui, foot, hasResult ? ['btnFirst', 'btnSecond'] : (feet[state] ?? []));
    set(ui.btnFirst, hasResult ? { label: '取消', skin: GREEN } : { label: '高级淬魂', skin: ORANGE });
    set(ui.btnSecond, hasResult ? { label: '保存', skin: ORANGE } : { label: '淬魂', skin: GREEN });
    this.drawCosts();
  }

  /** The server tells prices without what the locks add. */
  private drawCosts() {
    const { items, lockList, ui } = this;
    const surcharges = [this.lockCost2, this.lockCost1];
    [ui.cost1, ui.cost2].forEach((box, index) => {
      box.show(items[index], (items[index]?.cnt ?? 0) + surchargeOf(surcharges[index], lockList));
    });
  }

  private toggleLock(index: number) {
    const locks = this.hasResult ? undefined : toggleLock(this.lockList, index);
    if (locks) {
      this.lockList = locks;
      this.redraw();
    } else {
      FloatTip.add(this.hasResult ? '淬魂中，需放弃或保存才能锁定属性' : '至少保留一条可淬魂属性');
    }
  }

  private pressFirst() {
    if (!this.hasResult) this.operate(operation.advanced);
    else this.confirm('取消淬魂结果，并保留原属性(不返回消耗道具)', operation.cancel);
  }

  private pressSecond() {
    const { hasResult, leftAttrs, rightAttrs } = this;
    if (!hasResult) this.operate(operation.reroll);
    else if (!isDoubtful(leftAttrs, rightAttrs)) this.operate(operation.save);
    else this.confirm('当前淬魂词缀下降数量较多，是否保存', operation.save);
  }

  private operate(op: number) {
    if (this.isCurrent) MsgSender.CG_LONGHUN_XILIAN_OP(this.curPos, op, this.lockList);
  }

  /** Asks about the result that is shown; by the time of the answer it may have been dealt with. */
  private confirm(question: string, op: number) {
    const { rightAttrs } = this;
    panels.Alert.open(YES_NO, getLang(question), () => {
      if (!this.inStage() || this.rightAttrs !== rightAttrs) return;
      this.operate(op);
      hold(this, 'GC_LONGHUN_XILIAN_QUERY');
    });
  }

  private get hasResult() {
    return this.rightAttrs.length > 0;
  }
}

register({ DragonSoulXilianPanel });
