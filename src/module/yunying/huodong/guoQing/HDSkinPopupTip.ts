import { getLang } from '../../../../core/LangManager';
import { once } from '../../../../core/once';
import { panel, register } from '../../../../core/panel';
import { toDayHour2 } from '../../../../core/text';
import { Button } from '../../../../engine/controls/Button';
import { CheckBox } from '../../../../engine/controls/CheckBox';
import { Image } from '../../../../engine/Image';
import { Label } from '../../../../engine/text/Label';
import { MsgSender } from '../../../../net/MsgSender';
import type { HeroSkinInfo } from '../../../../net/wire/records';
import { Advert } from '../../../comp/activity/Advert';
import { FigureView } from '../../../comp/role/FigureView';

const FOLDER = 'huodong/guoQing';

/** Advertises a hero's new look. */
export class HDSkinPopupTip extends panel(
  {
    scene: 'ui/panel/yunying/huodong/guoQing/HDSkinPopupTip.scene',
    controls: {
      imgBg: Image,
      imgTitle: Image,
      figure: FigureView,
      txtTime: Label,
      btnGo: Button,
      chkNoMore: CheckBox,
    },
  },
  Advert,
) {
  private skin: HeroSkinInfo | undefined;
  private leftTime = 0;
  private groundID = 0;

  GC_ABS_ZHUANPAN_AD(
    adID: number,
    panelID: number,
    panelParam: number,
    leftTime: number,
    skin: HeroSkinInfo,
    ground: number,
  ) {
    this.skin = skin;
    this.leftTime = leftTime;
    this.groundID = ground;
    const onLeave = () => {
      if (this.isReady && this.ui.chkNoMore.selected) MsgSender.CG_ABS_ZHUANPAN_AD_NOMORE();
    };
    this.advertise({ adID, panelID, panelParam }, { onLeave });
  }

  protected override init() {
    const { ui } = this;
    once(ui.btnGo, () => this.follow());
    ui.imgBg.onClick = () => this.close();
  }

  protected override onShow() {
    this.ui.chkNoMore.selected = false;
  }

  protected override draw() {
    const { ui, skin, groundID: ground, leftTime } = this;
    ui.imgBg.skin = `res/image/com/${FOLDER}/bg/${ground}.png`;
    ui.imgTitle.skin = `res/image/cn/${FOLDER}/font/${ground}.png`;
    ui.figure.show(skin ? { body: skin.body, form: 'large' } : null);
    ui.txtTime.text = `${getLang('剩余时间:')}${toDayHour2(leftTime)}`;
  }
}

register({ HDSkinPopupTip });

declare module '../../../../core/panel' {
  interface Panels {
    HDSkinPopupTip: HDSkinPopupTip;
  }
}
