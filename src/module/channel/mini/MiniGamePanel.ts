import { Global } from '../../../core/Global';
import { panel, panels, register } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image } from '../../../engine/ui';

/** The games that a build can be set to, in place of the login. */
const index2panel = {
  1: () => panels.FishMiniPanel,
  2: () => panels.MgFlappyBirdPanel,
  3: () => panels.ShenmoPanel,
};

/** Stands in for the login screen, and leads to a game that needs no server. */
export class MiniGamePanel extends panel({
  scene: 'ui/panel/channel/mini/MiniGamePanel.scene',
  res: ['ui/com/fish.atlas', 'ui/cn/fish.atlas'],
  mask: 0.6,
  full: true,
  controls: { imgBg: Image, txtTips: HtmlText, btnAge: Button, btnStart: Button },
}) {
  protected override init() {
    const { txtTips, btnAge, btnStart } = this.ui;
    set(txtTips, { fontSize: 16, color: '#ebe6dc', leading: 5, width: Global.STAGE_WIDTH });
    txtTips.style.align = 'center';
    btnAge.onClick = () => panels.ServerYinsiPanel.showAge();
    btnStart.onClick = () => this.begin();
  }

  protected override onShow() {
    const { imgBg, txtTips, btnAge } = this.ui;
    imgBg.skin = `res/image/com/channel/mini/bg/${Global.IS_OPENMINIGAME}.jpg`;
    txtTips.html = Global.GLOBAL_SERVER_TIPS;
    btnAge.visible = Global.GLOBAL_AGE_NOTICE === 1;
  }

  /** Without a game behind it there is nothing to go on to. */
  private begin() {
    const game = index2panel[Global.IS_OPENMINIGAME as keyof typeof index2panel];
    if (!game) return;
    game().open();
    this.close();
  }
}

register({ MiniGamePanel });
