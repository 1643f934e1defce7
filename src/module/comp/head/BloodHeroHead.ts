import { widget } from '../../../core/widget';
import { Image } from '../../../engine/Image';
import type { HeroSimple } from '../../../net/wire/records';
import { HeroHead } from './HeroHead';

const BAR_WIDTH = 108;

/** A hero's head over his health, for screens that place it by its class. */
export class BloodHeroHead extends widget({
  scene: 'ui/panel/comp/head/BloodHeroHead.scene',
  controls: { head: HeroHead, imgBlood: Image },
}) {
  private hero: HeroSimple | null = null;

  set data(hero: HeroSimple | null) {
    this.hero = hero;
    this.redraw();
  }

  protected override draw() {
    const { hero, ui } = this;
    ui.head.data = hero;
    ui.imgBlood.width = hero?.hpMax ? (hero.hp / hero.hpMax) * BAR_WIDTH : 0;
  }
}
