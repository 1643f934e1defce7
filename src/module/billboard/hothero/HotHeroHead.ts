import { Global } from '../../../core/Global';
import { getLang, Picture, panels, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { type Image, Label } from '../../../engine/ui';
import type { HeroSimple } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';

const strokes = ['', '#ab893a', '#7e719d', '#b56640'];

/** The place among the hot heroes, on its flame. */
export function showHeat(image: Image, text: Label, rank: number) {
  image.skin = `ui/com/billboard/hothero/icon_huoli${Math.min(rank, strokes.length - 1)}.png`;
  text.text = rank;
  set(text, { font: Global.font2, strokeColor: strokes[rank] ?? strokes[strokes.length - 1] });
}

/** One of the three heroes whom most players trust. A tap opens his page in the book. */
export class HotHeroHead extends widget({
  scene: 'ui/panel/billboard/hothero/HotHeroHead.scene',
  controls: { head: HeroHead, txtName: Label, imgRank: Picture, txtRank: Label },
}) {
  private hero: HeroSimple | null = null;
  private rank = 1;

  /** Nobody holds the place if there is none. */
  set data(hero: HeroSimple | null) {
    this.hero = hero;
    this.redraw();
  }

  setRank(rank: number) {
    this.rank = rank;
    this.redraw();
  }

  protected override init() {
    this.ui.head.isLV = false;
    this.ui.txtName.fit = true;
    this.onClick = () => this.hero && panels.HeroBookPanel.show(this.hero.id);
  }

  protected override draw() {
    const { ui, hero, rank } = this;
    ui.head.data = hero;
    ui.txtName.text = hero?.name ?? getLang('虚位以待');
    showHeat(ui.imgRank, ui.txtRank, rank);
  }
}
