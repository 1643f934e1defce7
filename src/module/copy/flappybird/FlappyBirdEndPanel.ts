import { getLang, panel, panels, register } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { ItemData, type MerryGameInfo } from '../../../net/wire/records';
import { GameEnd, type GameResult } from '../score/GameEnd';
import { TryLine } from './TryLine';

const BIRD = 603054;

/** How a flight has ended. */
export class FlappyBirdEndPanel extends panel(
  { scene: 'ui/panel/copy/flappybird/FlappyBirdEndPanel.scene', controls: { tries: TryLine } },
  GameEnd,
) {
  protected override result: GameResult | undefined;
  protected override readonly page = ['FlappyBirdPanel'] as const;
  private info: MerryGameInfo | undefined;

  show(info: MerryGameInfo, score: number, itemCnt: number, item: ItemData) {
    this.info = info;
    this.result = {
      figure: { body: BIRD, mirrored: true },
      verdict: '算你厉害',
      lines: [getLang('本轮获得的积分：{1}', [font(score, greenColor)])],
      note: itemCnt ? getLang('本轮获得奖励') : '',
      items: itemCnt ? [Object.assign(new ItemData(), item, { cnt: itemCnt })] : [],
    };
    this.open();
  }

  protected override draw() {
    super.draw();
    if (this.info) this.ui.tries.show(this.info);
  }

  protected override onClose() {
    panels.FlappyBirdPanel.endRun();
  }

  protected override playAgain() {
    panels.FlappyBirdPanel.start(() => this.close());
  }
}

register({ FlappyBirdEndPanel });
