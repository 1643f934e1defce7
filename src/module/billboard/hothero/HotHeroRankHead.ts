import { Area, Picture, panels, widget } from '../../../core/screen';
import { Label } from '../../../engine/ui';
import type { HeroSimple } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';
import { showHeat } from './HotHeroHead';

/** A hero in the line-up of a ranked player, and how many trust him. */
export class HotHeroRankHead extends widget({
  scene: 'ui/panel/billboard/hothero/HotHeroRankHead.scene',
  controls: { head: HeroHead, boxRank: Area, imgRank: Picture, txtRank: Label },
}) {
  private hero: HeroSimple | null = null;
  private rank = 0;

  /** 0 is no place among the hot heroes. */
  setData(hero: HeroSimple | null, rank: number) {
    this.hero = hero;
    this.rank = rank;
    this.visible = hero !== null;
    this.redraw();
  }

  protected override init() {
    this.onClick = () => this.hero && panels.HeroBookPanel.show(this.hero.id);
  }

  protected override draw() {
    const { ui, hero, rank } = this;
    ui.head.data = hero;
    ui.boxRank.visible = rank > 0;
    if (rank > 0) showHeat(ui.imgRank, ui.txtRank, rank);
  }
}
