import { Global } from '../../../core/Global';
import { jobName, urlCampLarge, urlJobLarge, urlQuality } from '../../../core/Skins';
import { widget } from '../../../core/widget';
import { Image } from '../../../engine/Image';
import { Label } from '../../../engine/text/Label';
import type { HeroSimple } from '../../../net/wire/records';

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

  setData(hero: HeroSimple) {
    this.hero = hero;
    this.redraw();
  }

  protected override draw() {
    const { ui, hero } = this;
    if (!hero) return;
    ui.txtName.text = hero.name;
    ui.txtJob.text = jobName(hero.job);
    ui.txtCamp.text = Global.campName[hero.camp];
    ui.imgCamp.skin = urlCampLarge(hero.camp);
    ui.imgColor.skin = urlQuality(hero.color);
    ui.imgJob.skin = urlJobLarge(hero.job);
  }
}
