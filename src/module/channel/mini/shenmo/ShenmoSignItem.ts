import { widget } from '../../../../core/screen';
import { Image, Label } from '../../../../engine/ui';

/** A level of the tower puzzle on the way up. */
export class ShenmoSignItem extends widget({
  scene: 'ui/panel/channel/mini/shenmohuanjing/ShenmoSignItem.scene',
  controls: { txtLevel: Label, imgWin: Image },
}) {
  setData(level: number, isWon: boolean) {
    this.ui.txtLevel.text = `第${level}关`;
    this.ui.imgWin.visible = isWon;
  }
}
