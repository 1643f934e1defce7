import { Area, getLang, widget } from '../../../core/screen';
import { Image, Label, Node } from '../../../engine/ui';
import type { BaoyuInfo } from '../../../net/wire/records';
import { AssistantHelper } from '../AssistantHelper';
import { showGourd } from './gourdPictures';

/** One of the gourds of a kind, between which the player switches. */
export class GourdUpItem extends widget({
  scene: 'ui/panel/assistan/gourd/GourdUpItem.scene',
  controls: { imgIcon: Image, imgSelect: Node, imgLock: Area, txtLv: Label, red: Node },
}) {
  /** The gourd that the detail panel shows. */
  static selectId = 0;

  private gourd: BaoyuInfo | undefined;

  setData(gourd: BaoyuInfo) {
    this.gourd = gourd;
    this.redraw();
  }

  protected override draw() {
    const { gourd, ui } = this;
    if (!gourd) return;
    const isLocked = gourd.needOpenDay > AssistantHelper.nowOpenDay;
    showGourd(ui.imgIcon, gourd, 51, 57);
    ui.imgIcon.gray = isLocked;
    ui.imgLock.visible = isLocked;
    ui.txtLv.text = isLocked ? '' : getLang('{1}级', [Math.max(1, gourd.lv)]);
    ui.red.visible = gourd.isDot === 1;
    ui.imgSelect.visible = gourd.baoYuID === GourdUpItem.selectId;
  }
}
