import { getLang, panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { font, greenColor } from '../../../core/text';
import type { ItemData } from '../../../net/wire/records';
import { GameEnd, type GameResult, nextChest } from '../score/GameEnd';

const HOST = 2014;

/** How a run of the marbles has ended. */
export class MarbleEndPanel extends panel({ scene: 'ui/panel/copy/marble/MarbleEndPanel.scene' }, GameEnd) {
  protected override result: GameResult | undefined;
  protected override readonly page = ['MarblePanel', PanelId.PANEL_ID_2202] as const;

  GC_MARBLE_GAME_STOP(score: number, most: number, kills: number, monsters: number, need: number, items: ItemData[]) {
    this.result = {
      figure: { body: HOST, mirrored: true },
      verdict: score >= most ? '算你厉害' : '再接再厉',
      lines: [
        getLang('本轮获得的积分：{1}/{2}<br/>击杀怪物数量：{3}/{4}', [
          font(score, greenColor),
          most,
          font(kills, greenColor),
          monsters,
        ]),
      ],
      ...nextChest(need, items),
    };
  }

  protected override playAgain() {
    panels.MarblePanel.start();
    this.close();
  }
}

register({ MarbleEndPanel });
