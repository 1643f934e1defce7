import { Global } from '../../../core/Global';
import { all, getLang, once, panels, widget } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ShenbingInfo } from '../../../net/wire/records';
import { Stars } from '../../comp/star/Stars';
import { canRise, canWake, isOwn } from './shenbingRules';

const BAR = 111;
const LIMITED = 1;

export const urlWeapon = (icon: number) => `res/image/com/shenbing/${icon}.png`;

/** The card of a weapon. */
export class ShenbingItem extends widget({
  scene: 'ui/panel/assistan/shenbing/ShenbingItem.scene',
  controls: {
    ...all(Image, 'imgBg', 'imgIcon', 'imgLimited', 'imgTag', 'imgBar', 'imgRed'),
    ...all(Label, 'txtName', 'txtPieces'),
    stars: Stars,
  },
}) {
  private weapon: ShenbingInfo | undefined;

  show(weapon: ShenbingInfo | undefined) {
    this.weapon = weapon;
    this.visible = weapon !== undefined;
    this.redraw();
  }

  protected override init() {
    const { txtName, stars, imgLimited } = this.ui;
    txtName.font = Global.font2;
    stars.showsEmpty = true;
    imgLimited.skin = 'ui/cn/assistan/shenbing/image_xianding.png';
    once(this, () => this.press(), ['GC_SHENBING_ACTIVE', 'GC_SHENBING_STAR_UP_QUERY']);
  }

  protected override draw() {
    const { weapon, ui } = this;
    if (!weapon) return;
    const { name, icon, color, biaoQian, star, state, curSuipian, maxSuipian } = weapon;
    ui.imgBg.skin = `ui/com/assistan/shenbing/frame_shenbingdi${color}.png`;
    ui.imgIcon.skin = urlWeapon(icon);
    ui.txtName.text = name;
    ui.imgLimited.visible = biaoQian === LIMITED;
    ui.stars.data = Math.max(0, star);
    const tag = tagOf(weapon);
    ui.imgTag.skin = tag && `ui/cn/assistan/shenbing/tag_${tag}.png`;
    ui.txtPieces.text = maxSuipian > 0 ? `${curSuipian}/${maxSuipian}` : getLang('已满星');
    ui.imgBar.width = maxSuipian > curSuipian ? Math.floor((curSuipian / maxSuipian) * BAR) : BAR;
    ui.imgRed.visible = state > 0;
  }

  /** Wakes it, tells how to come by its fragments, or leads to its stars. */
  private press() {
    const { weapon } = this;
    if (!weapon) return;
    if (isOwn(weapon)) MsgSender.CG_SHENBING_STAR_UP_QUERY(weapon.shenBingID);
    else if (canWake(weapon)) MsgSender.CG_SHENBING_ACTIVE(weapon.shenBingID);
    else if (weapon.item) panels.ItemTip.open(weapon.item);
  }
}

function tagOf(weapon: ShenbingInfo) {
  if (canWake(weapon)) return 'kejihuo';
  if (!isOwn(weapon)) return 'weihuode';
  return canRise(weapon) ? 'keshengji' : '';
}
