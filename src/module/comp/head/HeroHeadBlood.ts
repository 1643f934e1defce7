import type { Node } from '../../../engine/ui';
import { BaseComp } from '../base/BaseComp';
import { HeroHead } from './HeroHead';
import { type HeadMarks, type HeroEntry, heroOf } from './headLook';

const BAR_WIDTH = 110;
/** A shorter bar would show nothing but its round ends. */
const LEAST_WIDTH = 5;

/** A hero's head with a health bar. */
export class HeroHeadBlood extends BaseComp {
  static readonly parts = { herohead: HeroHead };

  private head!: HeroHead;
  private back!: Node;
  private bar!: Node;

  override onAwake() {
    this.head = this.getObject('herohead') as HeroHead;
    this.back = this.getObject('jinduDi')!;
    this.bar = this.getObject('jindu')!;
  }

  set data(entry: HeroEntry | null) {
    const hero = entry && heroOf(entry);
    this.head.data = entry;
    this.back.visible = hero !== null;
    const width = hero?.hpMax ? Math.floor((hero.hp / hero.hpMax) * BAR_WIDTH) : 0;
    this.bar.width = width;
    this.bar.visible = width > LEAST_WIDTH;
    if (!hero) this.isHelp = false;
  }

  /** All that the screen tells of the hero. */
  set marks(marks: HeadMarks) {
    this.head.marks = marks;
  }

  set select(isSelected: boolean) {
    this.head.select = isSelected;
  }

  set backup(isBackup: boolean) {
    this.head.isBackUp = isBackup;
  }

  /** Grey, as the dead are in a line-up; it still takes presses. */
  set disable(isDisabled: boolean) {
    this.owner.gray = isDisabled;
  }

  get showJinDu() {
    return this.back.visible;
  }
  set showJinDu(isShown: boolean) {
    this.back.visible = isShown;
    this.bar.visible = isShown;
  }

  set isHelp(isHelping: boolean) {
    this.head.isHelpHero = isHelping;
  }

  setLink(isShown: boolean) {
    this.head.setLink(isShown);
  }

  setLock(isShown: boolean) {
    this.head.setLock(isShown);
  }
}
