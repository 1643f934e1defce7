import { getLang, widget } from '../../../../core/screen';
import { set } from '../../../../engine/set';
import { HtmlText, Image, Label } from '../../../../engine/ui';
import type { SkillInfo } from '../../../../net/wire/records';

export const PET = 1;
export const LINGSHI = 2;

/** Stages that bring a skill of their own; those of spirits begin with the one before the first. */
const skillStages = [1, 3, 5, 7, 10];

/** What one stage brings. */
export class ShenweiSkillItem extends widget({
  scene: 'ui/panel/assistan/pet/shenwei/ShenweiSkillItem.scene',
  controls: { bg: Image, txtHtml: HtmlText, txtName: Label, imgSkill: Image },
}) {
  private skill: SkillInfo | undefined;
  private stage = 0;
  private isYetToCome = false;

  /** `index` is the stage of a spirit; that of a pet is the skill's level. */
  setData(isYetToCome: boolean, skill: SkillInfo, kind = PET, index = 0) {
    this.isYetToCome = isYetToCome;
    this.skill = skill;
    this.stage = kind === PET ? skill.lv : index;
    this.redraw();
  }

  protected override draw() {
    const { skill, stage, isYetToCome, ui } = this;
    if (!skill) return;
    ui.txtName.text = getLang('【{1}阶激活 】', [stage]);
    ui.imgSkill.visible = stage === 0 || skillStages.includes(stage);
    ui.imgSkill.skin = 'ui/cn/assistan/pet/h_image_st.png';
    set(ui.txtHtml, { color: '#685031', fontSize: 24, width: this.width - ui.txtHtml.x - 30, html: skill.desc });
    ui.bg.skin = `ui/com/hero/faxiang/bg${isYetToCome ? 2 : 1}.png`;
    this.gray = isYetToCome;
  }
}
