import type { Control } from '../../../core/ui/controls';
import type { Node } from '../../../engine/ui';
import { BloodHeroHead } from './BloodHeroHead';
import { HeroHeadBlood } from './HeroHeadBlood';
import { HeroHeadList } from './HeroHeadList';
import { type HeadMarks, type HeroEntry, heroOf } from './headLook';

/** A list of heroes with their health; the dead are grey. */
export class HeroHeadListBlood extends HeroHeadList {
  static override row: Control = HeroHeadBlood;

  protected override show(cell: Node, entry: HeroEntry, marks: HeadMarks) {
    const head =
      cell instanceof BloodHeroHead ? cell : (cell.getComponent(HeroHeadBlood) ?? cell.addScript(new HeroHeadBlood()));
    head.data = entry;
    head.disable = heroOf(entry).hp <= 0;
    head.marks = marks;
  }
}
