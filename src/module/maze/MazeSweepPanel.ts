import { panel, register } from '../../core/screen';
import { Button } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { Grids } from '../comp/grid/Grids';

/** Takes all that the maze holds at once. */
export class MazeSweepPanel extends panel({
  scene: 'ui/panel/maze/MazeSweepPanel.scene',
  res: ['ui/com/maze.atlas', 'ui/cn/maze.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { rewards: Grids, btnOK: Button },
}) {
  private lv = 0;
  private rewards: readonly ItemData[] = [];

  GC_TJMAZE_SAODANG_QUERY(lv: number, rewards: readonly ItemData[]) {
    this.lv = lv;
    this.rewards = rewards;
  }

  protected override init() {
    this.ui.btnOK.onClick = () => {
      MsgSender.CG_TJMAZE_SAODANG_DO(this.lv);
      this.close();
    };
  }

  protected override draw() {
    this.ui.rewards.data = this.rewards;
  }
}

register({ MazeSweepPanel });
