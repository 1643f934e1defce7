import { getLang, panel, register } from '../../core/screen';
import type { KingwarGodJingcaiRecordInfo } from '../../net/wire/records';
import { DuelDialog, winner } from '../comp/contest/DuelDialog';
import type { Duel } from '../comp/contest/DuelRow';
import { KingWarFightHelper } from './KingWarFightHelper';

/** A bet: what was staked, and what has become of it. */
export function duelOf({ roles, state, win, jingCai, yaCnt, yaWinCnt, yaLosCnt }: KingwarGodJingcaiRecordInfo): Duel {
  const [left, right] = roles;
  const hasLost = yaLosCnt !== 0;
  const line = hasLost ? getLang('失去竞猜币：{1}', [yaLosCnt]) : getLang('获得竞猜币：{1}', [yaWinCnt]);
  const bet = getLang('投注：{1} {2}', [(jingCai === 1 ? left : right)?.name, yaCnt]);
  return {
    left: { role: left, isBetOn: jingCai === 1 },
    right: { role: right, isBetOn: jingCai === 2 },
    won: winner(win),
    isOn: !win,
    greysLoser: true,
    queryType: KingWarFightHelper.QUERY,
    time: `${KingWarFightHelper.getStateName(state)}　${bet}`,
    verdict: { text: line, isGood: !hasLost },
  };
}

/** The player's bets on the tournament. */
export class KingWarFightMyGuessDialog extends panel(
  { scene: 'ui/panel/kingWarFight/KingWarFightMyGuessDialog.scene', res: ['ui/com/kingWarFight.atlas'] },
  DuelDialog,
) {
  GC_KINGWAR_GOD_JINGCAI_RECORD(bets: readonly KingwarGodJingcaiRecordInfo[]) {
    this.take(bets.map(duelOf));
  }
}

register({ KingWarFightMyGuessDialog });
