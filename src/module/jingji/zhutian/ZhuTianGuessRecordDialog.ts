import { panel, register } from '../../../core/screen';
import type { SzhutiankingJingcaiRecordInfo } from '../../../net/wire/records';
import { betDuel, DuelDialog } from '../../comp/contest/DuelDialog';

/** The player's bets. */
export class ZhuTianGuessRecordDialog extends panel(
  { scene: 'ui/panel/jingji/zhutian/ZhuTianGuessRecordDialog.scene' },
  DuelDialog,
) {
  GC_SZHUTIANKING_JINGCAI_RECORD(bets: readonly SzhutiankingJingcaiRecordInfo[]) {
    const duelOf = ({ roles, paiWei, win, jingCai }: SzhutiankingJingcaiRecordInfo) =>
      betDuel({ title: paiWei.paiWeiName, roles, won: win, backed: jingCai });
    this.take([...bets].reverse().map(duelOf));
  }
}

register({ ZhuTianGuessRecordDialog });
