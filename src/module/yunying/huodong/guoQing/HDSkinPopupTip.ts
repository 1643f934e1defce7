import { panel, register } from '../../../../core/screen';
import { Image } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { HeroSkinInfo } from '../../../../net/wire/records';
import { DailyAdvert } from '../../../comp/activity/DailyAdvert';
import { FigureView } from '../../../comp/role/FigureView';

const FOLDER = 'huodong/guoQing';

/** Advertises a hero's new look. */
export class HDSkinPopupTip extends panel(
  {
    scene: 'ui/panel/yunying/huodong/guoQing/HDSkinPopupTip.scene',
    controls: { imgTitle: Image, figure: FigureView },
  },
  DailyAdvert,
) {
  private skin: HeroSkinInfo | undefined;
  private pictureID = 0;

  GC_ABS_ZHUANPAN_AD(
    adID: number,
    panelID: number,
    param: number,
    leftTime: number,
    skin: HeroSkinInfo,
    picture: number,
  ) {
    this.skin = skin;
    this.pictureID = picture;
    this.announce(adID, panelID, param, leftTime);
  }

  protected override noMore() {
    MsgSender.CG_ABS_ZHUANPAN_AD_NOMORE();
  }

  protected override draw() {
    super.draw();
    const { ui, skin, pictureID } = this;
    ui.imgBg.skin = `res/image/com/${FOLDER}/bg/${pictureID}.png`;
    ui.imgTitle.skin = `res/image/cn/${FOLDER}/font/${pictureID}.png`;
    ui.figure.show(skin ? { body: skin.body, form: 'large' } : null);
  }
}

register({ HDSkinPopupTip });
