import { Node } from '../../../engine/ui';
import { HeroStars } from '../star/HeroStars';
import { StarBar } from '../star/StarBar';
import { Stars } from '../star/Stars';
import type { SlotLook } from './slotLook';

const SCALE = 0.65;

/** The stars on a slot. Each of the three rows is made when an item first needs it. */
export class SlotStars extends Node {
  private heroRow: HeroStars | undefined;
  private itemColumn: StarBar | undefined;
  private soulColumn: Stars | undefined;

  show({ hero, item, soul }: SlotLook['stars']) {
    if (hero) this.heroRow ??= this.addHeroRow();
    if (item) this.itemColumn ??= this.addItemColumn();
    if (soul) this.soulColumn ??= this.addSoulColumn();
    if (this.heroRow) this.heroRow.data = hero;
    if (this.soulColumn) this.soulColumn.data = soul;
    this.itemColumn?.setCount(item);
  }

  /** Below the icon, from edge to edge. */
  private addHeroRow() {
    const row = this.addChild(new HeroStars()).setSize(80 / SCALE, 36);
    return row.setScale(SCALE).setPos(15, 88);
  }

  /** Down the left edge. */
  private addItemColumn() {
    const column = this.addChild(new StarBar());
    column.setDirection('vertical');
    column.setSpace(0);
    column.setLongest(90);
    return column.setPos(4, 13);
  }

  /** Down the left edge, about its middle. */
  private addSoulColumn() {
    const column = this.addChild(new Stars()).setSize(36, 36);
    column.direction = 'h';
    column.spaceX = -10;
    return column.setScale(SCALE).setPos(-8, 43);
  }
}
