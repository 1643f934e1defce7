import { panel, register, rows } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { BattleTongguanInfo } from '../../../net/wire/records';
import { PassRewardItem } from './PassRewardItem';

/** What the player gets for the stages that he has passed. */
export class PassRewardPanel extends panel({
  scene: 'ui/panel/mainUI/youli/PassRewardPanel.scene',
  name: 'passReward',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { list: rows(PassRewardItem) },
}) {
  private rows: readonly BattleTongguanInfo[] = [];

  show() {
    MsgSender.CG_BATTLE_TONGGUAN_QUERY();
  }

  GC_BATTLE_TONGGUAN_QUERY(rows: readonly BattleTongguanInfo[]) {
    this.rows = rows;
  }

  protected override init() {
    this.ui.list.renderHandler = (item: PassRewardItem, index, row: BattleTongguanInfo) => {
      item.name = `item${index}`;
      item.setData(row);
    };
  }

  protected override draw() {
    const { list } = this.ui;
    list.array = this.rows;
    list.scrollValue = 0;
  }
}

register({ PassRewardPanel });
