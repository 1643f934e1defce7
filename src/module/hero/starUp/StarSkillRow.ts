import { widget } from '../../../core/screen';
import type { QianNengInfo } from '../../../net/wire/records';
import { HeroStars } from '../../comp/star/HeroStars';
import { StarSkillSlot, type StarSkillState } from './StarSkillSlot';
import type { StarGroup } from './starSkills';

type StateOf = (entry: QianNengInfo) => StarSkillState;

/** The star skills of one star, side by side. */
export class StarSkillRow extends widget({
  scene: 'client/hero/starUp/StarSkillRow.scene',
  controls: { stars: HeroStars, slot1: StarSkillSlot, slot2: StarSkillSlot, slot3: StarSkillSlot },
}) {
  private group: StarGroup | undefined;
  private stateOf: StateOf | undefined;

  setData(group: StarGroup, stateOf: StateOf) {
    this.group = group;
    this.stateOf = stateOf;
    this.redraw();
  }

  protected override draw() {
    const { group, stateOf, ui } = this;
    if (!group || !stateOf) return;
    ui.stars.data = group.star;
    [ui.slot1, ui.slot2, ui.slot3].forEach((slot, index) => {
      const entry = group.entries[index];
      slot.visible = entry !== undefined;
      if (entry) slot.setData(entry, stateOf(entry));
    });
  }
}
