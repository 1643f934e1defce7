import { all, panel, register } from '../../../../core/screen';
import type { FingerGuessResult } from '../../../../net/wire/records';
import { Grids } from '../../../comp/grid/Grids';

/** What a win, a draw and a loss bring. */
export class CaiQuanRewardPreview extends panel({
  scene: 'ui/panel/yunying/huodong/caiQuan/CaiQuanRewardPreview.scene',
  mask: 0.5,
  dialog: true,
  controls: all(Grids, 'items1', 'items2', 'items3'),
}) {
  private rewards: readonly FingerGuessResult[] = [];

  override open(rewards: readonly FingerGuessResult[]) {
    this.rewards = rewards;
    super.open();
  }

  protected override draw() {
    const { items1, items2, items3 } = this.ui;
    [items1, items2, items3].forEach((row, index) => {
      row.data = this.rewards[index]?.list ?? [];
    });
  }
}

register({ CaiQuanRewardPreview });
