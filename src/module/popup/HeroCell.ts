import { widget } from '../../core/screen';
import { set } from '../../engine/set';
import { Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroSimple } from '../../net/wire/records';
import { HeroHead } from '../comp/head/HeroHead';

/** A hero whom the player may get. A tap presents him. */
export class HeroCell extends widget({
  scene: 'client/popup/HeroCell.scene',
  controls: { head: HeroHead, txtName: Label },
}) {
  private hero: HeroSimple | undefined;

  setData(hero: HeroSimple) {
    this.hero = hero;
    this.redraw();
  }

  protected override init() {
    set(this.ui.head, { isLV: false, isHeart: true });
    this.ui.txtName.fit = true;
    this.onClick = () => {
      if (this.hero) MsgSender.CG_HERO_VIEW(this.hero.id, this.hero.star, this.hero.lv);
    };
  }

  protected override draw() {
    this.ui.head.data = this.hero ?? null;
    this.ui.txtName.text = this.hero?.name ?? '';
  }
}
