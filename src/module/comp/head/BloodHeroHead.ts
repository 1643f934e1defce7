import { Picture, widget } from '../../../core/screen';
import { HeroHead } from './HeroHead';
import { type HeadMarks, type HeroEntry, heroOf } from './headLook';

const BAR_WIDTH = 108;

/** A hero's head over his health, for screens that place it by its class. */
export class BloodHeroHead extends widget({
  scene: 'ui/panel/comp/head/BloodHeroHead.scene',
  controls: { head: HeroHead, imgBlood: Picture },
}) {
  private entry: HeroEntry | null = null;
  private told: HeadMarks = {};

  set data(entry: HeroEntry | null) {
    this.entry = entry;
    this.told = {};
    this.redraw();
  }

  /** All that the screen tells of the hero. */
  set marks(marks: HeadMarks) {
    this.told = marks;
    this.redraw();
  }

  /** Grey, as the dead are; it still takes presses. */
  set disable(isDisabled: boolean) {
    this.gray = isDisabled;
  }

  protected override draw() {
    const { entry, told, ui } = this;
    const hero = entry && heroOf(entry);
    ui.head.data = entry;
    ui.head.marks = told;
    ui.imgBlood.width = hero?.hpMax ? (hero.hp / hero.hpMax) * BAR_WIDTH : 0;
  }
}
