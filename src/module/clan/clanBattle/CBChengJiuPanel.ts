import { getLang, panel, panels, register, rows, several } from '../../../core/screen';
import { font } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionWarChengjiuInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { CLAIMED } from '../../comp/feature/claims';
import { type Goal, goalOrder, showGoals } from '../../comp/feature/goals';
import { TabHost } from '../../comp/tabs/TabHost';
import { CBChengJiuItem } from './CBChengJiuItem';

const DEFEATS = 1;

/** What can be achieved in the wars of clans: opponents defeated, and wars won. */
export class CBChengJiuPanel extends panel({
  scene: 'ui/panel/clan/clanBattle/CBChengJiuPanel.scene',
  res: ['ui/com/clanBattle.atlas', 'ui/cn/fuben.atlas'],
  name: 'cbChengJiuPanel',
  mask: 0.6,
  dialog: true,
  controls: { tab: several(2, Tab), list: rows(CBChengJiuItem) },
}) {
  private goals: Goal[] = [];
  private reds: number[] = [];
  private tabs!: TabHost;

  GC_UNION_WAR_CHENGJIU(type: number, goals: readonly UnionWarChengjiuInfo[], reds: readonly number[]) {
    this.reds = [...reds];
    if (type !== this.type) return;
    this.goals = goals.map((goal) => goalOf(type, goal)).sort(goalOrder);
  }

  GC_UNION_WAR_CHENGJIU_GET(type: number, id: number, red: number) {
    this.reds[type - 1] = red;
    const claimed = type === this.type ? this.goals.find(({ key }) => key === id) : undefined;
    if (!this.isOpen || !claimed) return;
    this.goals = this.goals.map((goal) => (goal === claimed ? { ...goal, state: CLAIMED } : goal));
    panels.CommonRewardPanel.show(claimed.items.map((drop) => ('item' in drop ? drop.item : drop)));
  }

  protected override init() {
    const red = (place: number) => () => this.reds[place] === 1;
    const rows = [
      { label: '击败对手', red: red(0) },
      { label: '门派胜场', red: red(1) },
    ];
    const onSelect = (_row: object, index: number) => {
      this.goals = [];
      this.ui.list.scrollValue = 0;
      MsgSender.CG_UNION_WAR_CHENGJIU(index + 1);
      this.redraw();
    };
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'strip', onSelect });
  }

  protected override onShow() {
    this.tabs.show();
  }

  protected override draw() {
    this.tabs.draw();
    showGoals(this.ui.list, this.goals, {
      claim: (id) => MsgSender.CG_UNION_WAR_CHENGJIU_GET(this.type, id),
      answer: 'GC_UNION_WAR_CHENGJIU_GET',
      go: () => this.close(),
      isOrdered: true,
    });
  }

  /** -1 and below until a tab has been chosen. */
  private get type() {
    return this.isReady ? this.tabs.index + 1 : 0;
  }
}

function goalOf(type: number, { id, state, cnt, maxCnt, item }: UnionWarChengjiuInfo): Goal {
  const title = getLang(type === DEFEATS ? '击败对手{1}次' : '门派战胜利{1}次', [maxCnt]);
  const progress = font(`(${cnt}/${maxCnt})`, cnt < maxCnt ? '#48765f' : '#747372');
  return { key: id, text: `${title} ${progress}`, items: item, state };
}

register({ CBChengJiuPanel });
