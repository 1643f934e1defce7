import { panel, register, rows } from '../../../../core/screen';
import { MsgSender } from '../../../../net/MsgSender';
import type { AbsShenmiaoDabiaoInfo } from '../../../../net/wire/records';
import { showGoals } from '../../../comp/feature/goals';
import { ShenmiaoLevelRewardItem } from './ShenmiaoLevelRewardItem';

const colors = { short: '#ab8755', enough: '#498363' };

/** What clearing so many levels of the temple brings. */
export class ShenmiaoLevelRewardPanel extends panel({
  scene: 'ui/panel/yunying/huodong/shenmiao/ShenmiaoLevelRewardPanel.scene',
  res: ['ui/cn/huodong/shenmiao.atlas'],
  mask: 0.4,
  dialog: true,
  controls: { list: rows(ShenmiaoLevelRewardItem) },
}) {
  private absID = 0;
  private levels: readonly AbsShenmiaoDabiaoInfo[] = [];
  private cleared = 0;

  GC_ABS_SHENMIAO_DABIAO_QUERY(absID: number, levels: readonly AbsShenmiaoDabiaoInfo[], cleared: number) {
    this.absID = absID;
    this.levels = levels;
    this.cleared = cleared;
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const goals = this.levels.map(({ lvDaBiao, desc, needLv, state, items }) => {
      return { key: lvDaBiao, text: desc, now: this.cleared, need: needLv, state, items };
    });
    const claim = (id: number) => MsgSender.CG_ABS_SHENMIAO_DABIAO_GET(this.absID, id);
    showGoals(this.ui.list, goals, { claim, answer: 'GC_ABS_SHENMIAO_DABIAO_QUERY', colors });
  }
}

register({ ShenmiaoLevelRewardPanel });
