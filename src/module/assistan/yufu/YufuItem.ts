import { float } from '../../../core/display/float';
import { setCenter2 } from '../../../core/display/place';
import { Global } from '../../../core/Global';
import { widget } from '../../../core/screen';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { YufuLianzhiCamp } from '../../../net/wire/records';

const ICON_Y = 97;

/** A yufu that can be refined, one for each camp. */
export class YufuItem extends widget({
  scene: 'ui/panel/assistan/yufu/YufuItem.scene',
  controls: {
    imgBg: Image,
    imgSelect: Node,
    imgIcon: Image,
    imgCamp: Image,
    imgLock: Node,
    txtName: Label,
    txtNeed: Label,
    txtLv: Label,
    red: Node,
  },
}) {
  private offer: YufuLianzhiCamp | undefined;
  private isSelected = false;

  show(offer: YufuLianzhiCamp | undefined, isSelected: boolean) {
    this.offer = offer;
    this.isSelected = isSelected;
    this.visible = offer !== undefined;
    this.redraw();
  }

  protected override draw() {
    const { offer, isSelected, ui } = this;
    if (!offer) return;
    const isLocked = (RoleData.data?.lv ?? 0) < offer.lv;
    ui.imgIcon.skin = `res/image/com/assistan/yufu/icon/${offer.yufuIcon}.png`;
    ui.imgCamp.skin = `ui/com/common/cm_type${offer.camp}.png`;
    set(ui.txtName, { text: offer.name, font: Global.font2 });
    ui.red.visible = offer.red === 1;
    ui.txtNeed.text = '炼制等级:';
    ui.txtLv.text = offer.lv;
    ui.txtLv.color = isLocked ? '#cf6b59' : '#60c48d';
    setCenter2(this.width, ui.txtNeed, ui.txtLv);
    ui.imgLock.visible = isLocked;
    ui.imgBg.gray = isLocked;
    ui.imgSelect.visible = isSelected;
    float(ui.imgIcon, isSelected ? { y: ICON_Y, by: 5, speed: 2.4 } : undefined);
  }
}
