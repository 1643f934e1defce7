import { getLang, panel, panels, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { font, greenColor, redColor, toDateTwo2 } from '../../core/text';
import type { RoleBase } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { winner } from '../comp/contest/DuelDialog';
import { MatchResult } from '../comp/contest/MatchResult';
import { JjcGodState } from './JjcGodState';

const WON = 1;

/** What has become of the player's stake. */
export class JjcGodGuessResultPanel extends panel(
  { scene: 'ui/panel/jjcGod/JjcGodGuessResultPanel.scene' },
  MatchResult,
) {
  protected override readonly closing = '{1}后自动关闭';
  protected override readonly format = toDateTwo2;

  GC_JJCGOD_JINGCAI_RESULT(
    title: string,
    left: RoleBase,
    right: RoleBase,
    result: number,
    betResult: number,
    value: number,
  ) {
    const hasWon = betResult === WON;
    const line = hasWon ? '押注成功,你获得了车迟宝钱*{1}' : '押注失败,你失去了车迟宝钱*{1}';
    this.announce({
      duel: { title, left: { role: left }, right: { role: right }, won: winner(result), queryType: JjcGodState.QUERY },
      text: font(getLang(line, [value]), hasWon ? greenColor : redColor),
      // Whoever looks at the bets already has nowhere to go.
      go: panels.JjcGodGuessPanel.inStage() ? undefined : () => CombatManager.CG_PANEL_OPEN(PanelId.PANEL_ID_2235, '1'),
    });
  }
}

register({ JjcGodGuessResultPanel });
