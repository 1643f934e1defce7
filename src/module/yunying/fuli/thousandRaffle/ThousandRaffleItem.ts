import { widget } from '../../../../core/widget';
import { Node } from '../../../../engine/node';
import type { HeroSimple } from '../../../../net/wire/records';
import { HeroCard } from '../../../comp/card/HeroCard';

/** A place for the best hero of ten who were drawn together. */
export class ThousandRaffleItem extends widget({
  scene: 'ui/panel/fuli/thousandRaffle/ThousandRaffleItem.scene',
  controls: { imgEmpty: Node, card: HeroCard },
}) {
  private hero: HeroSimple | null = null;

  /** The hero alone, or an empty place. */
  setMiniData(hero: HeroSimple | null) {
    this.hero = hero;
    this.redraw();
  }

  protected override init() {
    this.ui.card.hideLv = true;
  }

  protected override draw() {
    const { imgEmpty, card } = this.ui;
    imgEmpty.visible = this.hero === null;
    card.visible = this.hero !== null;
    card.data = this.hero;
  }
}
