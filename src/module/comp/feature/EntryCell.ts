import { widget } from '../../../core/screen';
import { HeroSimple, type ItemData } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';
import { HeroHead } from '../head/HeroHead';

/** A cell of lists in which heroes and items stand side by side. */
export class EntryCell extends widget({
  scene: 'client/comp/feature/EntryCell.scene',
  controls: { head: HeroHead, grid: Grid },
}) {
  private entry: HeroSimple | ItemData | undefined;

  setData(entry: HeroSimple | ItemData) {
    this.entry = entry;
    this.redraw();
  }

  protected override draw() {
    const { entry, ui } = this;
    const isHero = entry instanceof HeroSimple;
    ui.head.visible = isHero;
    ui.grid.visible = !isHero;
    if (isHero) ui.head.data = entry;
    else ui.grid.data = entry ?? null;
  }
}
