import { panel, register, rows } from '../../core/screen';
import { MsgSender } from '../../net/MsgSender';
import type { UpStarPlanBoxInfo } from '../../net/wire/records';
import { progress } from '../comp/feature/goals';
import { RewardRow } from '../comp/feature/RewardRow';
import { chestsInOrder, progressLook } from './planRules';

/** The chests of the plan, and what is in them. */
export class BiographyRewardPanel extends panel({
  scene: 'ui/panel/biography/BiographyRewardPanel.scene',
  mask: 0.5,
  dialog: true,
  controls: { list: rows(RewardRow) },
}) {
  private count = 0;
  private chests: readonly UpStarPlanBoxInfo[] = [];

  GC_UP_STAR_PLAN_BOX_QUERY(count: number, chests: readonly UpStarPlanBoxInfo[]) {
    this.count = count;
    this.chests = chests;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: RewardRow, _index, chest: UpStarPlanBoxInfo) => this.drawChest(row, chest);
  }

  protected override draw() {
    this.ui.list.array = chestsInOrder(this.chests);
  }

  private drawChest(row: RewardRow, { index, desc, needCnt, state, reward }: UpStarPlanBoxInfo) {
    const { count } = this;
    row.show({
      title: `${desc} ${progress(count, needCnt, progressLook)}`,
      items: reward,
      state,
      claim: () => MsgSender.CG_UP_STAR_PLAN_BOX_GET(index),
      answer: 'GC_UP_STAR_PLAN_BOX_QUERY',
    });
  }
}

register({ BiographyRewardPanel });
