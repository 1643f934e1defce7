import { Global } from '../../../core/Global';
import { all, panel, register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { PlatformData } from '../../channel/PlatformData';

/** What the player has of each condition, and what it takes. */
type Conditions = readonly [current1: number, target1: number, current2: number, target2: number];

/** How good customers reach a service of their own. */
export class VipServicePanel extends panel({
  scene: 'ui/panel/roleInfo/VipServicePanel.scene',
  res: ['ui/com/vipService.atlas', 'ui/cn/vipService.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(Node, 'boxCond', 'boxService'),
    ...all(Label, 'txtTarget1', 'txtTarget2', 'txtNow1', 'txtNow2'),
    ...all(Image, 'imgMissed', 'imgMet', 'imgCode'),
    ...all(Button, 'btnVip', 'btnService'),
  },
}) {
  private adID = 0;
  private codeID = 0;
  private conditions: Conditions | undefined;
  private state = -1;

  /** Without values it tells nothing of the conditions, but where the service is to be had. */
  override open(adID = 0, qrCodeID = 0, ...values: number[]) {
    const [current1 = 0, target1 = 0, current2 = 0, target2 = 0, state = -1] = values;
    this.conditions = values.length ? [current1, target1, current2, target2] : undefined;
    this.adID = adID;
    this.codeID = qrCodeID;
    this.state = state;
    super.open();
  }

  protected override init() {
    const { btnVip, btnService } = this.ui;
    btnVip.onClick = () => this.close();
    btnService.onClick = () => {
      if (Global.GLOBAL_SERVICE_CHAT) PlatformData.cur.openWindow(Global.GLOBAL_SERVICE_CHAT);
      else FloatTip.add('暂未开启');
    };
  }

  protected override draw() {
    const { ui, state, codeID } = this;
    const [current1, target1, current2, target2] = this.conditions ?? [0, 0, 0, 0];
    ui.boxCond.visible = this.conditions !== undefined;
    ui.txtTarget1.text = target1;
    ui.txtNow1.text = `${current1}/${target1}`;
    ui.txtTarget2.text = target2;
    ui.txtNow2.text = `${current2}/${target2}`;
    if (Global.GLOBAL_LANG === 'cn') {
      ui.imgMissed.visible = state === 0;
      ui.imgMet.visible = state === 1;
      ui.imgCode.skin = codeID ? `res/image/com/qr/${codeID}.png` : '';
      ui.boxService.visible = this.conditions === undefined;
    } else if (Global.GLOBAL_LANG === 'tw') {
      ui.imgMissed.visible = false;
      ui.imgMet.visible = false;
      ui.boxService.visible = true;
    }
  }

  protected override onClose() {
    if (this.adID > 0) MsgSender.CG_COMMON_AD_CLOSE(this.adID);
  }
}

register({ VipServicePanel });
