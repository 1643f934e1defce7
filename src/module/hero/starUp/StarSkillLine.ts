import { widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Label } from '../../../engine/ui';
import type { SkillInfo } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { HeroStars } from '../../comp/star/HeroStars';

/** The star skill that a hero uses of one star, or why he uses none. */
export class StarSkillLine extends widget({
  scene: 'client/hero/starUp/StarSkillLine.scene',
  controls: { stars: HeroStars, skill: Skill, txtName: Label, txtDesc: HtmlText, txtNone: Label },
}) {
  private star = 0;
  private used: SkillInfo | null = null;
  private reason = '';

  /** `reason` stands in place of a skill. */
  setData(star: number, used: SkillInfo | null, reason: string) {
    this.star = star;
    this.used = used;
    this.reason = reason;
    this.redraw();
  }

  protected override init() {
    this.ui.skill.showTip = false;
    set(this.ui.txtDesc, { width: 500, height: 81, fontSize: 26, color: '#85847f', fit: true });
  }

  protected override draw() {
    const { star, used, reason, ui } = this;
    ui.stars.data = star;
    ui.skill.data = used;
    ui.skill.onlyLvborder();
    ui.skill.visible = used !== null;
    ui.txtName.text = used?.name ?? '';
    ui.txtDesc.html = used?.desc ?? '';
    ui.txtNone.text = used ? '' : reason;
  }
}
