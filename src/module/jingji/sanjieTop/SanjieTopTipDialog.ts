import { getLang, panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { esc } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, SanjietopState } from '../../../net/wire/records';
import { BetTip } from '../../comp/contest/BetTip';

const BETS = '3';

/** The bets on the fights of the contest begin. */
export class SanjieTopTipDialog extends panel({ scene: 'ui/panel/jingji/sanjieTop/SanjieTopTipDialog.scene' }, BetTip) {
  GC_SANJIETOP_JINGCAI_TIP(state: SanjietopState, items: readonly ItemData[]) {
    this.announce({
      items,
      text: getLang('施主！三界之巅战-{1}竞猜马上开始啦！', [esc(state.stateName)]),
      go: () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2239, BETS),
    });
  }
}

register({ SanjieTopTipDialog });
