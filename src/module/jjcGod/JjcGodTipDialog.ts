import { getLang, panel, panels, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { esc } from '../../core/text';
import type { ItemData } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { BetTip } from '../comp/contest/BetTip';

/** The bets on the fights of the god arena begin. */
export class JjcGodTipDialog extends panel({ scene: 'ui/panel/jjcGod/JjcGodTipDialog.scene' }, BetTip) {
  /** Whoever looks at the bets already isn't called. */
  GC_JJCGOD_JINGCAI_TIP(items: readonly ItemData[], title: string) {
    if (panels.JjcGodGuessPanel.inGame()) return;
    this.announce({
      items,
      text: getLang('施主！车迟斗法-{1}竞猜马上开始啦！', [esc(title)]),
      go() {
        panels.JjcGodMyGamePanel.close();
        CombatManager.CG_PANEL_OPEN(PanelId.PANEL_ID_2236, '');
      },
    });
  }
}

register({ JjcGodTipDialog });
