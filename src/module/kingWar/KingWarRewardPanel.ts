import { getBitBool } from '../../core/bits';
import { all, getLang, panel, register, rows, several } from '../../core/screen';
import { Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { KingbattleRewardRankInfo, KingbattleTask } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { showTiers, type Tier, TierRow } from '../comp/contest/TierRow';
import { showGoals } from '../comp/feature/goals';
import { TabHost } from '../comp/tabs/TabHost';
import { KingWarRewardItem } from './KingWarRewardItem';

/** The ranks of the season; the others are tasks. */
const RANKS = 3;

/** What the divisions and the ranks of the season bring. */
export class KingWarRewardPanel extends panel({
  scene: 'ui/panel/kingWar/KingWarRewardPanel.scene',
  res: ['ui/com/kingWar.atlas', 'ui/cn/kingWar.atlas', 'ui/com/billboard.atlas'],
  mask: 0.6,
  dialog: true,
  controls: {
    tab: several(3, Tab),
    listTasks: rows(KingWarRewardItem),
    listRanks: rows(TierRow),
    own: TierRow,
    boxOwn: Node,
    ...all(Label, 'txtScore', 'txtLv', 'txtRank'),
  },
}) {
  private type = 1;
  private score = 0;
  private lvName = '';
  private best = '';
  private bestScore = 0;
  private redBits = 0;
  private rank = 0;
  private tasks: readonly KingbattleTask[] | undefined;
  private tiers: readonly Tier[] = [];
  private tabs!: TabHost;

  /** Comes just before the page that it belongs to. */
  GC_KINGBATTLE_REWARD_LIST(tasks: readonly KingbattleTask[]) {
    this.tasks = tasks;
  }

  GC_KINGBATTLE_REWARD_QUERY(
    type: number,
    score: number,
    _unused: string,
    lvName: string,
    best: string,
    bestScore: number,
    redBits: number,
  ) {
    this.type = type;
    this.score = score;
    this.lvName = lvName;
    this.best = best;
    this.bestScore = bestScore;
    this.redBits = redBits;
    if (!this.tasks) return 'not yet';
  }

  GC_KINGBATTLE_REWARD_RANK(
    score: number,
    lvName: string,
    rank: number,
    tiers: readonly KingbattleRewardRankInfo[],
    redBits: number,
  ) {
    this.type = RANKS;
    this.score = score;
    this.lvName = lvName;
    this.rank = rank;
    this.tiers = tiers.map(({ minRank, maxRank, items }) => ({ min: minRank, max: maxRank, items }));
    this.redBits = redBits;
  }

  protected override init() {
    const ask = (type: number) => () => MsgSender.CG_KINGBATTLE_REWARD_QUERY(type);
    const red = (bit: number) => () => getBitBool(this.redBits, bit);
    const rows = [{ ask: ask(1), red: red(0) }, { ask: ask(2), red: red(1) }, { ask: ask(RANKS) }];
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'strip' });
  }

  protected override draw() {
    const { ui, type, rank, tiers, score, lvName } = this;
    const isRanks = type === RANKS;
    if (this.tabs.index !== type - 1) ui.listTasks.scrollValue = 0;
    this.tabs.show(type - 1);
    ui.listTasks.visible = !isRanks;
    ui.listRanks.visible = isRanks;
    ui.boxOwn.visible = isRanks;
    const best = (value: number | string) => (isRanks ? '' : getLang('（赛季最高：{1}）', [value]));
    ui.txtScore.text = getLang('我的积分：{1}', [score]) + best(this.bestScore);
    ui.txtLv.text = isRanks ? '' : getLang('我的段位：{1}', [lvName]) + best(this.best);
    if (isRanks) return this.drawRanks(rank, tiers);
    const goals = (this.tasks ?? []).map(({ id, desc, nowValue, maxValue, state, items }) => {
      return { key: id, text: desc, now: nowValue, need: maxValue, state, items };
    });
    const claim = (id: number) => MsgSender.CG_KINGBATTLE_REWARD_GET(type, id);
    showGoals(ui.listTasks, goals, { claim, answer: 'GC_KINGBATTLE_REWARD_QUERY' });
  }

  /** Where tiers overlap the last one counts. */
  private drawRanks(rank: number, tiers: readonly Tier[]) {
    const { ui } = this;
    showTiers(ui.listRanks, undefined, tiers, rank);
    const own = [...tiers].reverse().find(({ min, max }) => min <= rank && rank <= max);
    ui.txtRank.text = getLang('我的排名：{1}', [own ? rank : getLang('未上榜')]);
    ui.own.visible = own !== undefined;
    if (own) ui.own.show({ ...own, min: rank, max: rank });
  }
}

register({ KingWarRewardPanel });
