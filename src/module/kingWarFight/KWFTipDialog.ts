import { getLang, panel, panels, register } from '../../core/screen';
import { Button } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { BetTip } from '../comp/contest/BetTip';

const BETS = 2;

/** The tournament is about to begin. */
export class KWFTipDialog extends panel(
  {
    scene: 'ui/panel/kingWarFight/KWFTipDialog.scene',
    res: ['ui/com/kingWarFight.atlas'],
    controls: { btnNo: Button },
  },
  BetTip,
) {
  protected override init() {
    super.init();
    this.ui.btnNo.onClick = () => this.close();
  }

  GC_KINGWAR_JINGCAI_TIP(items: readonly ItemData[]) {
    this.announce({
      items,
      text: getLang('王者争霸-巅峰赛马上开始！谁将登上冠军宝座，参与比赛和趣味竞猜可获得丰厚奖励~'),
      go: () => panels.KingWarFightDetailPanel.open(BETS),
    });
  }
}

register({ KWFTipDialog });
