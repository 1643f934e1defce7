import { getLang, panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { font, greenColor } from '../../../core/text';
import { Node } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { GameEnd, type GameResult, nextChest } from '../score/GameEnd';

const HOST = 1014;

/** How a run of the fruit slicing has ended. */
export class FruitNinjaEndPanel extends panel(
  { scene: 'ui/panel/copy/fruitninja/FruitNinjaEndPanel.scene', controls: { imgRecord: Node } },
  GameEnd,
) {
  protected override result: GameResult | undefined;
  protected override readonly page = ['FruitNinjaPanel', PanelId.PANEL_ID_2205] as const;
  private weaponID = 0;
  private isRecord = false;

  GC_FRUIT_NINJA_GAME_STOP(
    weaponID: number,
    score: number,
    newRecord: number,
    need: number,
    items: readonly ItemData[],
  ) {
    this.weaponID = weaponID;
    this.isRecord = newRecord === 1;
    this.result = {
      figure: { body: HOST },
      verdict: '算你厉害',
      lines: [getLang('本轮获得的积分：{1}', [font(score, greenColor)])],
      ...nextChest(need, items),
    };
  }

  protected override draw() {
    super.draw();
    this.ui.imgRecord.visible = this.isRecord;
  }

  protected override playAgain() {
    panels.FruitNinjaPanel.start(this.weaponID, () => this.close());
  }
}

register({ FruitNinjaEndPanel });
