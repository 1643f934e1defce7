import { getLang, panel, register, rows, several } from '../../../core/screen';
import { Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionGujianIconInfo, UnionGujianTask } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { CLAIMED } from '../../comp/feature/claims';
import { type Goal, goalOrder, showGoals } from '../../comp/feature/goals';
import { TabHost } from '../../comp/tabs/TabHost';
import { GujianRewardItem } from './GujianRewardItem';
import { goalTabs, stateOf } from './gujianRules';

/** What each member can earn on the way to an objective. */
export class GujianRewardPanel extends panel({
  scene: 'ui/panel/clan/gujian/GujianRewardPanel.scene',
  res: ['ui/com/clan/gujian.atlas'],
  name: 'gujianRewardPanel',
  mask: 0.5,
  dialog: true,
  loading: true,
  controls: { txtTitle: Label, tab: several(5, Tab), list: rows(GujianRewardItem) },
}) {
  private goals: readonly UnionGujianIconInfo[] = [];
  private place = 0;
  /** Unset until the server has told. */
  private tasks: Goal[] | undefined;
  private tabs!: TabHost;

  show(place: number) {
    this.place = place;
    this.open();
  }

  GC_UNION_GUJIAN_ICON(goals: readonly UnionGujianIconInfo[]) {
    this.goals = goals;
  }

  GC_UNION_GUJIAN_TASK_QUERY(id: number, _unused: string, tasks: readonly UnionGujianTask[]) {
    if (id !== this.goals[this.place]?.id) return 'not yet';
    this.tasks = tasks.map(goalOf).sort(goalOrder);
  }

  GC_UNION_GUJIAN_TASK_GET(id: number) {
    this.tasks = this.tasks?.map((task) => (task.key === id ? { ...task, state: CLAIMED } : task));
  }

  protected override init() {
    const rows = goalTabs(() => this.goals, true);
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'strip', onSelect: (_row, place) => this.turnTo(place) });
  }

  protected override onShow() {
    this.tabs.show(this.place);
  }

  protected override draw() {
    this.ui.txtTitle.text = this.goals[this.place]?.name ?? '';
    this.tabs.draw();
    showGoals(this.ui.list, this.tasks, {
      claim: (id) => MsgSender.CG_UNION_GUJIAN_TASK_GET(id),
      answer: 'GC_UNION_GUJIAN_TASK_GET',
      from: this,
      isOrdered: true,
    });
  }

  protected override onClose() {
    this.place = 0;
  }

  private turnTo(place: number) {
    const goal = this.goals[place];
    if (!goal) return;
    this.place = place;
    this.tasks = undefined;
    this.ui.list.scrollValue = 0;
    MsgSender.CG_UNION_GUJIAN_TASK_QUERY(goal.id);
    this.redraw();
  }
}

function goalOf({ id, lv, desc, gotoPanel, gotoParam, nowCnt, needCnt, items, state }: UnionGujianTask): Goal {
  const text = `${getLang('等级{1}', [lv])} ${desc}`;
  const way = { panelID: gotoPanel, panelParam: gotoParam };
  return { key: id, text, now: nowCnt, need: needCnt, items, state: stateOf[state] ?? -1, ...way };
}

register({ GujianRewardPanel });
