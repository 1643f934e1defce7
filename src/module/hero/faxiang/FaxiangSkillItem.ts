import { Area, getLang, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import type { SkillInfo } from '../../../net/wire/records';

/** Turns that change the hero's own skill. */
const greatTurns = [1, 3, 5, 7, 10];

/** What one turn of a faxiang brings. */
export class FaxiangSkillItem extends widget({
  scene: 'ui/panel/hero/faxiang/FaxiangSkillItem.scene',
  controls: { bg: Image, txtTitle: Label, txtDesc: HtmlText, boxGreat: Area },
}) {
  private skill: SkillInfo | undefined;
  private isLocked = false;

  setData(skill: SkillInfo, isLocked: boolean) {
    this.skill = skill;
    this.isLocked = isLocked;
    this.redraw();
  }

  protected override init() {
    set(this.ui.txtDesc, { fontSize: 24, color: '#685031', fit: true });
  }

  protected override draw() {
    const { skill, isLocked, ui } = this;
    if (!skill) return;
    ui.bg.skin = `ui/com/hero/faxiang/bg${isLocked ? 2 : 1}.png`;
    ui.txtTitle.text = getLang('【{1}转激活 】', [skill.lv]);
    ui.txtDesc.html = skill.desc;
    ui.txtDesc.gray = isLocked;
    ui.boxGreat.visible = greatTurns.includes(skill.lv);
  }
}
