import { setBarWidth } from '../../core/display/bar';
import { widget } from '../../core/screen';
import { Image, Label } from '../../engine/ui';
import type { HeroSimple } from '../../net/wire/records';
import { HeroHead } from '../comp/head/HeroHead';

const BAR = 114;
const FULL = 10_000;

/** A hero's head over what is left of his health. */
export class IceSwordHealth extends widget({
  scene: 'client/iceSword/IceSwordHealth.scene',
  controls: { head: HeroHead, imgHp: Image, txtHp: Label },
}) {
  private hero: HeroSimple | undefined;
  private health = FULL;
  private isChosen = false;

  /** `health` counts in hundredths of a percent. */
  setData(hero: HeroSimple, health: number, isChosen = false) {
    this.hero = hero;
    this.health = health;
    this.isChosen = isChosen;
    this.redraw();
  }

  protected override draw() {
    const { ui, hero, health } = this;
    if (!hero) return;
    ui.head.data = hero;
    ui.head.marks = { select: this.isChosen, gray: !health };
    ui.txtHp.text = `${health / 100}%`;
    setBarWidth(ui.imgHp, (BAR * health) / FULL);
  }
}
