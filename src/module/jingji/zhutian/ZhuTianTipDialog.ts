import { getLang, panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { font } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { BetTip } from '../../comp/contest/BetTip';

const BETS = '2';

/** The bets on the fights of the contest begin. */
export class ZhuTianTipDialog extends panel({ scene: 'ui/panel/jingji/zhutian/ZhuTianTipDialog.scene' }, BetTip) {
  GC_ZHUTIANKING_JINGCAI_TIP(items: readonly ItemData[]) {
    const name = font(getLang('斗战封神'), '#0f6a64', 24);
    this.announce({
      items,
      text: getLang('{1}比赛马上开始，究竟这独尊称号花落谁家，参与竞猜可获丰厚奖励！', [name]),
      go: () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2240, BETS),
    });
  }
}

register({ ZhuTianTipDialog });
