import { attach } from '../../../../core/Attach';
import { panel, register } from '../../../../core/screen';
import { Image, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { HeroDetailInfo } from '../../../../net/wire/records';
import { DailyAdvert } from '../../../comp/activity/DailyAdvert';
import { RolePosition } from '../../../comp/feature/RolePosition';

export const GLOW = { effect: '603031' };

/** Advertises a hero for whom the player can wish. */
export class WishFind extends panel(
  {
    scene: 'ui/panel/yunying/huodong/wish/WishFind.scene',
    controls: { txtName: Label, txtDesc: Label, imgCamp: Image, tags: RolePosition },
  },
  DailyAdvert,
) {
  private hero: HeroDetailInfo | undefined;
  private desc = '';

  GC_ABS_DRAWHERO_AD(...[adID, desc, panelID, param, leftTime, [hero]]: Messages['GC_ABS_DRAWHERO_AD']) {
    this.hero = hero;
    this.desc = desc;
    this.announce(adID, panelID, param, leftTime);
  }

  protected override noMore() {
    MsgSender.CG_ABS_DRAWHERO_AD_NOMORE();
  }

  protected override draw() {
    super.draw();
    const { ui, hero, desc } = this;
    attach(ui.btnGo, 'glow', GLOW);
    ui.txtDesc.text = desc;
    if (!hero) return;
    const { id, name, camp } = hero.heroSimple;
    ui.imgBg.skin = `res/image/com/huodong/wishFind/${id}.png`;
    ui.txtName.text = name;
    ui.imgCamp.skin = `ui/com/common/cm_type${camp}.png`;
    ui.tags.data = hero.biaoQian;
  }
}

register({ WishFind });
