import { once, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { CheckBox, Image, Label } from '../../../engine/ui';
import type { QianNengInfo } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { awakening } from './starSteps';

export interface StarSkillState {
  isOpen: boolean;
  isUsed: boolean;
  /** Shows more about the skill. */
  look(): void;
  /** Asks the server to use it. */
  choose(): void;
}

/** A star skill that the player can choose. */
export class StarSkillSlot extends widget({
  scene: 'client/hero/starUp/StarSkillSlot.scene',
  controls: { skill: Skill, imgUsed: Image, txtState: Label, ckbUse: CheckBox },
}) {
  private entry: QianNengInfo | undefined;
  private state: StarSkillState | undefined;

  setData(entry: QianNengInfo, state: StarSkillState) {
    this.entry = entry;
    this.state = state;
    this.redraw();
  }

  protected override init() {
    const { skill, ckbUse, txtState } = this.ui;
    skill.showTip = false;
    skill.onClick = () => this.state?.look();
    // The box changes with the answer, not with the tap.
    ckbUse.displayOnly = true;
    txtState.fit = true;
    once(ckbUse, () => !this.state?.isUsed && this.state?.choose(), 'GC_HERO_STAR_SKILL_ACTIVE');
  }

  protected override draw() {
    const { entry, state, ui } = this;
    if (!entry || !state) return;
    const { isOpen, isUsed } = state;
    ui.skill.data = entry.skill;
    ui.skill.onlyLvborder();
    ui.skill.lock = !isOpen;
    set(
      ui.txtState,
      isOpen
        ? { text: awakening(entry.needStar, '入圣', '觉醒{1}星'), color: '#53514b' }
        : { text: awakening(entry.needStar, '入圣解锁', '觉醒{1}星解锁'), color: '#9b4e41' },
    );
    ui.imgUsed.visible = isUsed;
    set(ui.ckbUse, { visible: isOpen, selected: isUsed });
  }
}
