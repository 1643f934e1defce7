import { widget } from '../../../core/screen';
import { Label, Node } from '../../../engine/ui';
import type { HeroSimple } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';

/** A hero who can carry the skill of a group. */
export class ShenbingHeroItem extends widget({
  scene: 'client/assistan/shenbing/ShenbingHeroItem.scene',
  controls: { head: HeroHead, txtName: Label, boxOther: Node },
}) {
  private hero: HeroSimple | undefined;
  private isChosen = false;
  private carriesOther = false;

  show(hero: HeroSimple, isChosen: boolean, carriesOther: boolean) {
    this.hero = hero;
    this.isChosen = isChosen;
    this.carriesOther = carriesOther;
    this.redraw();
  }

  protected override draw() {
    const { hero, ui } = this;
    if (!hero) return;
    ui.head.data = hero;
    ui.head.marks = { select: this.isChosen };
    ui.txtName.text = hero.name;
    ui.boxOther.visible = this.carriesOther;
  }
}
