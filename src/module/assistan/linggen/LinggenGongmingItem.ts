import { all, getLang, once, widget } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { LinggenGongmingInfo, LinggenInfo } from '../../../net/wire/records';
import { canRise, isActivated, isBehind, isFull } from '../../comp/feature/resonance';
import { LinggenGrid } from './LinggenGrid';
import { isActive } from './linggenRules';

const memberNames = ['member1', 'member2', 'member3', 'member4'] as const;
/** Where the bonus ends. */
const RIGHT = 575;
const SHOWN_ATTRS = 2;
const SPACES = '\u00a0\u00a0';

const NOT_OWN = 1;
const OWN = 2;

/** Four roots, what they give each other, and what the next level takes. */
export class LinggenGongmingItem extends widget({
  scene: 'client/assistan/linggen/LinggenGongmingItem.scene',
  controls: {
    ...all(Label, 'txtName', 'txtBonus', 'txtNeed'),
    ...all(LinggenGrid, ...memberNames),
    ...all(Button, 'btnActive', 'btnUp', 'btnAttr'),
    imgRed: Image,
    boxFull: Node,
  },
}) {
  private bond: LinggenGongmingInfo | undefined;

  show(bond: LinggenGongmingInfo) {
    this.bond = bond;
    this.redraw();
  }

  protected override init() {
    const { btnActive, btnUp, btnAttr } = this.ui;
    for (const button of [btnActive, btnUp]) {
      once(button, () => this.bond && MsgSender.CG_LINGGEN_GONGMING_DO(this.bond.id), 'GC_LINGGEN_GONGMING_QUERY');
    }
    btnAttr.onClick = () => this.bond && MsgSender.CG_LINGGEN_GONGMING_VIEW(this.bond.id);
  }

  protected override draw() {
    const { bond, ui } = this;
    if (!bond) return;
    const isOn = isActivated(bond);
    const stars = bond.list.map(({ star }) => star);
    const isReady = canRise(bond, stars);
    ui.txtName.text = bond.name;
    ui.imgRed.visible = isReady;
    this.drawMembers(bond);
    set(ui.txtBonus, { text: bonusOf(bond), color: isOn ? '#48765f' : '#974c3f', fontSize: 20, wordWrap: false });
    ui.txtBonus.x = RIGHT - ui.txtBonus.textWidth;
    ui.txtNeed.text = isReady || isFull(bond) ? '' : needOf(bond);
    ui.btnActive.visible = !isOn;
    ui.btnUp.visible = isOn && !isFull(bond);
    ui.boxFull.visible = isOn && isFull(bond);
  }

  private drawMembers(bond: LinggenGongmingInfo) {
    memberNames.forEach((name, index) => {
      const member: LinggenInfo | undefined = bond.list[index];
      const slot = this.ui[name];
      slot.visible = member !== undefined;
      if (!member) return;
      const { lingGenID, star } = member;
      slot.setData(member);
      slot.gray = isBehind(bond, star);
      slot.onClick = () => MsgSender.CG_LINGGEN_VIEW_QUERY(isActive(member) ? OWN : NOT_OWN, lingGenID, star);
    });
  }
}

function bonusOf({ lv, nowAttrs }: LinggenGongmingInfo) {
  if (lv < 0) return getLang('未激活共鸣 ');
  const attrs = nowAttrs.slice(0, SHOWN_ATTRS);
  return attrs.map(({ key, value }) => (AttrSet.getKey(key) ?? '') + AttrSet.getValue(key, value)).join(SPACES);
}

const needOf = ({ lv }: LinggenGongmingInfo) =>
  lv < 0 ? getLang('激活对应灵根') : getLang('灵根均升到{1}星', [lv + 1]);
