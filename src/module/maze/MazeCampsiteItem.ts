import { widget } from '../../core/screen';
import { Button, Label } from '../../engine/ui';
import type { HeroSimple } from '../../net/wire/records';
import { HeroHead } from '../comp/head/HeroHead';

/** A hero who offers his help. */
export class MazeCampsiteItem extends widget({
  scene: 'ui/panel/maze/MazeCampsiteItem.scene',
  controls: { head: HeroHead, txtPower: Label, btnLook: Button },
}) {
  private hero: HeroSimple | undefined;
  private isChosen = false;

  setData(hero: HeroSimple, isChosen: boolean) {
    this.hero = hero;
    this.isChosen = isChosen;
    this.redraw();
  }

  /** What a tap on the magnifier does; it chooses nobody. */
  set onLook(look: () => void) {
    this.ui.btnLook.onClick = (press) => {
      press.stop();
      look();
    };
  }

  protected override draw() {
    const { ui, hero } = this;
    if (!hero) return;
    ui.head.data = hero;
    ui.head.select = this.isChosen;
    ui.txtPower.text = hero.zhandouli;
  }
}
