import { getLang, panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { font } from '../../../core/text';
import { Button, HtmlText } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { announce } from '../../comp/contest/announce';

/** Calls the player: the clans fight now. */
export class XmWarStartPanel extends panel({
  scene: 'ui/panel/jingji/xmwar/XmWarStartPanel.scene',
  res: ['ui/com/xmwar.atlas', 'ui/cn/xmwar.atlas'],
  mask: 0.5,
  dialog: true,
  queued: true,
  controls: { txtText: HtmlText, btnGo: Button },
}) {
  GC_XMWAR_COMBAT_START_TIP() {
    announce(() => this.open(), this);
  }

  protected override init() {
    this.ui.btnGo.onClick = () => {
      MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2249, '');
      this.close();
    };
  }

  protected override draw() {
    const war = font(getLang('须弥之战-门派激战'), '#0f6a64', 24);
    this.ui.txtText.html = getLang('{1}已经打响，请天命人立即前往！', [war]);
  }
}

register({ XmWarStartPanel });
