import { addEff } from '../../../core/actor/effects';
import { all, getLang, once, onceAtATime, panel, panels, register } from '../../../core/screen';
import { font } from '../../../core/text';
import { AttrSet } from '../../../data/AttrSet';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, ItemData, LonghunPosInfo } from '../../../net/wire/records';
import { AttrUp } from '../../comp/attrUp/AttrUp';
import { CostTag } from '../../comp/item/CostTag';
import { ItemNum } from '../../comp/item/ItemNum';
import { showMoney } from '../showMoney';
import { showOnly } from '../showOnly';
import { SoulPage } from './SoulPage';

const EXTRA_EFFECT = 600007;

const ONE = 1;
const TEN = 10;

const parts = ['boxNext', 'boxMax', 'boxUp', 'txtNotWorn'] as const;

/** Raises the level of a slot, which strengthens whatever is worn there. */
export class DragonSoulUpPanel extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulUpPanel.scene',
    controls: {
      ...all(ItemNum, 'num1', 'num2'),
      ...all(Label, 'txtGM', 'txtLv', 'txtNextLv'),
      ...all(Node, ...parts, 'imgExtra', 'red1', 'red2'),
      ...all(Button, 'btnUp1', 'btnUp2', 'btnGM', 'btnExtra'),
      ...all(CostTag, 'cost1', 'cost2'),
      attrUp: AttrUp,
      txtExtra: HtmlText,
    },
  },
  SoulPage,
) {
  private gongmingLv = 0;
  private qianghuaLv = 0;
  private attrs: readonly AttrPair[] = [];
  private nextAttrs: readonly AttrPair[] = [];
  /** The level that brings the next extra attribute. */
  private extraLv = 0;
  private extraAttr: readonly AttrPair[] = [];
  private money: readonly ItemData[] = [];
  private costs: readonly ItemData[] = [];

  /** A level was gained: the next query tells whether it was one with an extra attribute. */
  private checkExtraLv = false;
  private getExtraLv = false;

  GC_LONGHUN_QIANGHUA_QUERY(
    curPos: number,
    slots: readonly LonghunPosInfo[],
    gongmingLv: number,
    qianghuaLv: number,
    attrs: readonly AttrPair[],
    nextAttrs: readonly AttrPair[],
    extraLv: number,
    extraAttr: readonly AttrPair[],
    money: readonly ItemData[],
    costs: readonly ItemData[],
  ) {
    if (!panels.DragonSoulMainPanel.takes(curPos)) return;
    if (this.checkExtraLv) this.getExtraLv = this.hasReachedExtra(curPos, slots);
    this.checkExtraLv = false;
    this.curPos = curPos;
    this.slots = slots;
    this.gongmingLv = gongmingLv;
    this.qianghuaLv = qianghuaLv;
    this.attrs = attrs;
    this.nextAttrs = nextAttrs;
    this.extraLv = extraLv;
    this.extraAttr = extraAttr;
    this.money = money;
    this.costs = costs;
    this.redraw();
  }

  GC_LONGHUN_QIANGHUA_DO() {
    this.checkExtraLv = this.inStage();
  }

  protected override choose(slot: number) {
    panels.DragonSoulMainPanel.askFor(slot, MsgSender.CG_LONGHUN_QIANGHUA_QUERY);
  }

  protected override init() {
    super.init();
    const { btnUp1, btnUp2, btnGM, btnExtra, txtExtra } = this.ui;
    txtExtra.width = 657;
    txtExtra.style.align = 'center';
    // Both spend: neither may be pressed while the other is at work.
    const raise = (times: number) => {
      const send = () => this.isCurrent && MsgSender.CG_LONGHUN_QIANGHUA_DO(this.curPos, times);
      return onceAtATime(this, send, 'GC_LONGHUN_QIANGHUA_QUERY');
    };
    btnUp1.onClick = raise(ONE);
    btnUp2.onClick = raise(TEN);
    once(btnGM, () => MsgSender.CG_LONGHUN_GONGMING(), 'GC_LONGHUN_GONGMING');
    once(btnExtra, () => MsgSender.CG_LONGHUN_EXTRA(this.curPos), 'GC_LONGHUN_EXTRA');
  }

  protected override draw() {
    super.draw();
    const { qianghuaLv, attrs, nextAttrs, money, costs, soul, ui } = this;
    const isMax = !nextAttrs.length;
    showMoney([ui.num1, ui.num2], money);
    ui.txtGM.text = getLang('龙魂共鸣：{1}阶', [this.gongmingLv]);
    ui.txtLv.text = getLang('强化等级：{1}', [qianghuaLv]);
    ui.txtNextLv.text = qianghuaLv + 1;
    showOnly(ui, parts, isMax ? ['boxMax'] : ['boxNext', soul ? 'boxUp' : 'txtNotWorn']);
    ui.attrUp.data = [attrs, nextAttrs];
    ui.attrUp.hideMid();
    [ui.cost1, ui.cost2].forEach((box, index) => {
      const red = [ui.red1, ui.red2][index];
      red.visible = false;
      box.show(costs[index], undefined, (isPayable) => {
        red.visible = isPayable;
      });
    });
    this.drawExtra();
  }

  protected override onClose() {
    this.checkExtraLv = false;
    this.getExtraLv = false;
  }

  private drawExtra() {
    const { extraLv, extraAttr, ui } = this;
    const [attr] = extraAttr;
    const bonus = attr && font(`+${AttrSet.getValue(attr.key, attr.value)}`, '#508769');
    ui.txtExtra.html = attr ? getLang('{1}级额外激活：{2}{3}', [extraLv, AttrSet.getKey(attr.key), bonus]) : '';
    if (this.getExtraLv) addEff(ui.imgExtra, EXTRA_EFFECT, ui.imgExtra.width / 2, ui.imgExtra.height / 2);
    this.getExtraLv = false;
  }

  private hasReachedExtra(curPos: number, slots: readonly LonghunPosInfo[]) {
    const level = slots.find(({ pos }) => pos === curPos)?.item?.longhun?.qianghuaLv ?? 0;
    return curPos === this.curPos && this.extraLv > 0 && level >= this.extraLv;
  }
}

register({ DragonSoulUpPanel });
