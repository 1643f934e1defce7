import { Global } from '../../../core/Global';
import { jobName, urlCampLarge, urlJobLarge, urlQuality } from '../../../core/Skins';
import { widget } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';
import type { HeroSimple } from '../../../net/wire/records';
import { NameColumn } from './NameColumn';

/** Who a hero is, written from top to bottom beside his figure. */
export class RoleNameBar extends widget({
  scene: 'ui/panel/comp/role/RoleNameBar.scene',
  controls: {
    txtName: Label,
    txtJob: Label,
    txtCamp: Label,
    imgCamp: Image,
    imgColor: Image,
    imgJob: Image,
  },
}) {
  private hero: HeroSimple | undefined;
  private column!: NameColumn;

  setData(hero: HeroSimple) {
    this.hero = hero;
    this.redraw();
  }

  protected override init() {
    this.column = new NameColumn(this.ui.txtName);
  }

  protected override draw() {
    const { ui, hero } = this;
    if (!hero) return;
    this.column.show(hero.name);
    ui.txtJob.text = jobName(hero.job);
    ui.txtCamp.text = Global.campName[hero.camp];
    ui.imgCamp.skin = urlCampLarge(hero.camp);
    ui.imgColor.skin = urlQuality(hero.color);
    ui.imgJob.skin = urlJobLarge(hero.job);
  }
}
