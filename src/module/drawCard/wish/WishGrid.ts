import { Area, widget } from '../../../core/screen';
import { Label } from '../../../engine/ui';
import type { HeroSimple } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';

/** Whom the player wishes for, and whether he has come. */
export interface Wish {
  hero: HeroSimple | null;
  isGet: number;
}

/** A place for a hero whom the player wishes for. */
export class WishGrid extends widget({
  scene: 'ui/panel/drawCard/wish/WishGrid.scene',
  controls: { head: HeroHead, txtName: Label, imgAdd: Area, imgChange: Area, imgDone: Area },
}) {
  private wish: Wish | null = null;
  /** The place is one of those to choose from, not the player's own. */
  private isOffer = false;
  private isChosen = false;

  /** The player's own wish; without a hero it asks for one. */
  setWish(wish: Wish) {
    this.wish = wish;
    this.isOffer = false;
    this.isChosen = false;
    this.redraw();
  }

  getWish() {
    return this.wish;
  }

  /** A hero to choose; with a state he is chosen. */
  setData(hero: HeroSimple, state?: Pick<Wish, 'isGet'>) {
    this.wish = { hero, isGet: state?.isGet ?? 0 };
    this.isOffer = true;
    this.isChosen = state !== undefined;
    this.redraw();
  }

  setCallBack(index: number, handler: (index: number) => void) {
    this.onClick = () => handler(index);
  }

  protected override draw() {
    const { ui, wish, isOffer, isChosen } = this;
    const hero = wish?.hero ?? null;
    const isDone = wish?.isGet === 1;
    ui.head.data = hero;
    ui.head.marks = { select: isChosen };
    ui.txtName.text = hero && !isDone ? hero.name : '';
    ui.imgAdd.visible = !hero && !isOffer;
    ui.imgChange.visible = hero !== null && !isDone && !isOffer;
    ui.imgDone.visible = hero !== null && isDone;
  }
}
