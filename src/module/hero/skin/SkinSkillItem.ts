import { Area, getLang, widget } from '../../../core/screen';
import { HtmlText, Image, Label } from '../../../engine/ui';
import type { SkillInfo } from '../../../net/wire/records';
import { skillGround } from './skinRules';

/** What a skin gives at one of its stars. */
export class SkinSkillItem extends widget({
  scene: 'ui/panel/hero/skin/SkinSkillItem.scene',
  controls: { imgBg: Image, txtTitle: Label, txtDesc: HtmlText, boxSkill: Area },
}) {
  private star = 0;
  private row = 0;
  private skill: SkillInfo | undefined;

  /** Lit up if the skin has reached the star of the row. */
  setData(star: number, row: number, skill: SkillInfo) {
    this.star = star;
    this.row = row;
    this.skill = skill;
    this.redraw();
  }

  protected override draw() {
    const { star, row, skill, ui } = this;
    if (!skill) return;
    const isLit = star >= row;
    ui.txtTitle.text = row === 0 ? '【初始激活】' : getLang('【{1}星激活】', [row]);
    ui.txtDesc.html = skill.desc;
    ui.boxSkill.visible = row % 2 === 1;
    ui.imgBg.skin = skillGround(isLit);
    this.gray = !isLit;
  }
}
