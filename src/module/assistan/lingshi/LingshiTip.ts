import { urlTip } from '../../../core/Skins';
import { all, getLang, panel, register } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label, Node, ScrollPanel } from '../../../engine/ui';
import type { TutengDetail } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { CompanionTip } from '../../popup/CompanionTip';
import { LingshiGrid } from './LingshiGrid';
import { isSaint, saintSkillOf, skillOf } from './lingshiRules';
import { SaintSkill } from './SaintSkill';

/** Where the skill begins. A saint has a second one below it. */
const SKILL_Y = 198;
const FIRST_SKILL_Y = 178;

/** Tells what a spirit will be worth, as its fragments do, or what somebody's spirit is. */
export class LingshiTip extends panel(
  {
    scene: 'ui/panel/assistan/lingshi/LingshiTip.scene',
    name: 'lingshiTip',
    controls: {
      bg: Image,
      spirit: LingshiGrid,
      ...all(Label, 'txtName', 'txtLv', 'txtSkill', 'txtSaintSkill'),
      boxSkill: Node,
      skill: Skill,
      ...all(ScrollPanel, 'area', 'saintArea'),
      ...all(HtmlText, 'txtDesc', 'txtSaintDesc'),
      boxSaintSkill: Node,
      saintSkill: SaintSkill,
    },
  },
  CompanionTip,
) {
  private detail: TutengDetail | undefined;

  override open(detail: TutengDetail) {
    this.detail = detail;
    super.open();
  }

  protected override init() {
    const { txtDesc, txtSaintDesc } = this.ui;
    for (const text of [txtDesc, txtSaintDesc]) set(text, { width: 300, fontSize: 22, color: '#868583', leading: 4 });
  }

  protected override draw() {
    const { detail, ui } = this;
    if (!detail) return;
    const { base, skillDesc, skillDesc2 } = detail;
    const skill = skillOf(detail);
    const saintSkill = saintSkillOf(detail);
    ui.bg.skin = urlTip(base.color);
    ui.spirit.setData(base);
    ui.txtName.text = base.name;
    ui.txtLv.text = isSaint(base) ? '' : getLang('等级：{1}', [base.lv]);
    ui.skill.data = skill ?? null;
    ui.skill.hideType();
    ui.txtSkill.text = skill?.name ?? '';
    ui.txtDesc.html = skillDesc;
    ui.boxSkill.y = isSaint(base) ? FIRST_SKILL_Y : SKILL_Y;
    ui.boxSaintSkill.visible = isSaint(base);
    ui.saintSkill.show(base, saintSkill);
    ui.txtSaintSkill.text = saintSkill?.name ?? '';
    ui.txtSaintDesc.html = skillDesc2;
    for (const area of [ui.area, ui.saintArea]) area.scrollValue = 0;
  }
}

register({ LingshiTip });
