import { getLang, panel, register, rows } from '../../../core/screen';
import { font } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type { JjcChengjiuInfo } from '../../../net/wire/records';
import { CLAIMED } from '../../comp/feature/claims';
import { showGoals } from '../../comp/feature/goals';
import { RewardRow } from '../../comp/feature/RewardRow';

const REACHED = '#508769';
const SHORT = '#9b4e41';
const SIZE = 22;

/** What the points of a season bring once they are reached. */
export class JjcChengjiuPanel extends panel({
  scene: 'ui/panel/jingji/jjc/JjcChengjiuPanel.scene',
  mask: 0.5,
  dialog: true,
  controls: { list: rows(RewardRow) },
}) {
  private goals: readonly JjcChengjiuInfo[] = [];
  private points = 0;

  GC_JJC_CHENGJIU_REWARD_QUERY(goals: readonly JjcChengjiuInfo[], points: number) {
    this.goals = goals;
    this.points = points;
  }

  GC_JJC_CHENGJIU_REWARD_GET(id: number) {
    for (const goal of this.goals) if (goal.id === id) goal.state = CLAIMED;
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { points } = this;
    const goals = this.goals.map(({ id: key, need, items, state }) => {
      const count = font(points, points >= need ? REACHED : SHORT, SIZE);
      return { key, text: getLang('积分达到{1}分（{2}/{3}）', [need, count, need]), items, state };
    });
    showGoals(this.ui.list, goals, {
      claim: (id) => MsgSender.CG_JJC_CHENGJIU_REWARD_GET(id),
      answer: 'GC_JJC_CHENGJIU_REWARD_GET',
    });
  }
}

register({ JjcChengjiuPanel });
