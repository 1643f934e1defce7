import { ActionName } from '../../../core/actor/ActionName';
import { getLang, panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { font, greenColor } from '../../../core/text';
import type { SixRuyiFinishInfo } from '../../../net/wire/records';
import { GameEnd, type GameResult, nextChest } from '../score/GameEnd';

const HOST = 6202;
/** The texts are known to translators with this sign in front, which nobody sees. */
const HIDDEN = '\u200c';

/** How a run of the merging balls has ended. */
export class Game2048EndPanel extends panel({ scene: 'ui/panel/copy/game2048/Game2048EndPanel.scene' }, GameEnd) {
  protected override result: GameResult | undefined;
  protected override readonly page = ['Game2048Panel', PanelId.PANEL_ID_2203] as const;

  GC_SIXRUYI_FINISH(score: number, maxLv: number, next: SixRuyiFinishInfo | null) {
    this.result = {
      figure: { body: HOST, action: ActionName.FIGHT },
      lines: [
        getLang('本轮获得的积分：{1}', [font(score, greenColor)]),
        getLang('本轮最高如意符等级：{1}', [font(maxLv, '#9b4e41')]),
      ],
      ...nextChest(
        next?.need ?? 0,
        next?.items ?? [],
        `${HIDDEN}再获得{1}分可获得下一阶奖励`,
        `${HIDDEN}今日奖励已完成`,
      ),
    };
  }

  protected override playAgain() {
    panels.Game2048Panel.start();
    this.close();
  }
}

register({ Game2048EndPanel });
