import { panels } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import type { SkillInfo, TutengBase } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { isSaint } from './lingshiRules';

/** What a saint can do beside what all spirits can. A tap tells what each of its stages brings, and goes no further. */
export class SaintSkill extends Skill {
  override showTip = false;

  private spirit: TutengBase | undefined;
  private stage = 0;

  /** Ordinary spirits have none. `stage` is the one that the preview begins with. */
  show(spirit: TutengBase, skill: SkillInfo | undefined, stage = spirit.lv) {
    this.spirit = spirit;
    this.stage = stage;
    this.visible = isSaint(spirit);
    this.data = skill ?? null;
    this.hideType();
  }

  protected override init() {
    super.init();
    this.on('click', (press: Press) => {
      if (this.spirit) panels.ShenweiSkillsPanel.showLingshi(this.spirit.id, this.stage);
      press.stop();
    });
  }
}
