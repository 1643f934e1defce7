import { all, getLang, once, panel, register } from '../../../core/screen';
import { greenColor, redColor } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, ItemData, SkillInfo } from '../../../net/wire/records';
import { AttrUp } from '../../comp/attrUp/AttrUp';
import { Grid } from '../../comp/grid/Grid';
import { Cost } from '../../comp/item/Cost';
import { Skill } from '../../comp/skill/Skill';
import { AttrSteps } from '../AttrSteps';
import { fateAtlases, showSkill } from './fateViews';

const MOST_ATTRS = 4;

/** Wakes a skill of a destiny, or raises its level. */
export class TianMingSkillPanel extends panel({
  scene: 'ui/panel/assistan/tianMing/TianMingSkillPanel.scene',
  res: fateAtlases,
  name: 'tianMingSkill',
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(Node, 'boxUp', 'boxMax'),
    ...all(Skill, 'skillNow', 'skillNext', 'skillMax'),
    ...all(HtmlText, 'txtNow', 'txtNext', 'txtMax', 'txtCost'),
    attrUp: AttrUp,
    attrs: AttrSteps,
    grid: Grid,
    txtNeed: Label,
    btnUp: Button,
  },
}) {
  private groupID = 0;
  private skillIndex = 0;
  private attrsLeft: readonly AttrPair[] = [];
  private attrsRight: readonly AttrPair[] = [];
  private skillLeft: SkillInfo | null = null;
  private skillRight: SkillInfo | null = null;
  private costItem: ItemData | null = null;
  private nowGroupVal = 0;
  private needGroupVal = 0;

  GC_TIANMING_SKILL_QUERY(
    groupID: number,
    skillIndex: number,
    attrsLeft: readonly AttrPair[],
    attrsRight: readonly AttrPair[],
    skillLeft: SkillInfo | null,
    skillRight: SkillInfo | null,
    costItem: ItemData | null,
    nowGroupVal: number,
    needGroupVal: number,
  ) {
    this.groupID = groupID;
    this.skillIndex = skillIndex;
    this.attrsLeft = attrsLeft;
    this.attrsRight = attrsRight;
    this.skillLeft = skillLeft;
    this.skillRight = skillRight;
    this.costItem = costItem;
    this.nowGroupVal = nowGroupVal;
    this.needGroupVal = needGroupVal;
  }

  protected override init() {
    const raise = () => MsgSender.CG_TIANMING_SKILL_UP(this.groupID, this.skillIndex);
    once(this.ui.btnUp, raise, 'GC_TIANMING_SKILL_UP');
  }

  protected override draw() {
    const { ui, costItem, skillLeft } = this;
    ui.boxUp.visible = costItem !== null;
    ui.boxMax.visible = costItem === null;
    if (costItem) return this.drawStep(costItem);
    showSkill(ui.skillMax, skillLeft, true);
    ui.txtMax.html = skillLeft?.desc ?? '';
    ui.attrs.show(this.attrsLeft.slice(0, MOST_ATTRS));
  }

  private drawStep(costItem: ItemData) {
    const { ui, skillLeft, skillRight, nowGroupVal, needGroupVal } = this;
    ui.attrUp.data = [this.attrsLeft, this.attrsRight];
    showSkill(ui.skillNow, skillLeft ?? skillRight, skillLeft !== null);
    showSkill(ui.skillNext, skillRight, true);
    ui.txtNow.html = skillLeft?.desc ?? getLang('未激活');
    ui.txtNext.html = skillRight?.desc ?? '';
    ui.btnUp.label = skillLeft ? '升级' : '激活';
    ui.grid.data = costItem;
    Cost.show(ui.txtCost, costItem, { short: redColor });
    const color = nowGroupVal >= needGroupVal ? greenColor : redColor;
    set(ui.txtNeed, { text: getLang('命格灵值≥{1}可激活', [needGroupVal]), color });
  }
}

register({ TianMingSkillPanel });
