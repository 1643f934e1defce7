import { attach } from '../../../core/Attach';
import { all, panel, register, rows, several } from '../../../core/screen';
import { getStamp2 } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type {
  RoleBase,
  ZhutiankingScheduleInfo,
  ZhutiankingScheduleRole,
  ZhutiankingStageInfo,
} from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { Bracket } from '../../comp/contest/Bracket';
import { eight, held, type Tree } from '../../comp/contest/bracketRules';
import { PhaseBar } from '../../comp/contest/PhaseBar';
import { type Ranked, RankRow } from '../../comp/rank/RankRow';
import { TabHost, type TabRow } from '../../comp/tabs/TabHost';
import { serversOf, stageTitle, TITLE } from './zhutianRules';

// What can be looked at; 1 to 4 are the zones
const ANY = 0;
const FINAL = 5;
/** The stage at whose end the final is about to be seen. */
const BEFORE_FINAL = 10;

const four: Tree = [4, 4, 5, 5, 6, 6];
const MINE = { skin: 'client/com/common/img_gou.png', x: -4, y: -6, scale: 0.7 };

const SHORT = 4;
const nobody: Ranked = { rank: 0, role: null };

/** The best come first; a short board has some room for others. */
export function boardOf<Entry extends { jiFen: number }>(entries: readonly Entry[], show: (entry: Entry) => Ranked) {
  const rows = [...entries].sort((one, other) => other.jiFen - one.jiFen).map(show);
  const all = rows.length < SHORT ? [...rows, nobody, nobody, nobody, nobody] : rows;
  return all.map((row, index) => ({ ...row, rank: index + 1 }));
}

const zoneRow = ({ group, svrIndex, jiFen }: ZhutiankingScheduleInfo): Ranked =>
  group ? { rank: 0, name: serversOf(svrIndex), value: jiFen, title: '积分' } : nobody;
const roleRow = ({ roleBase, jiFen }: ZhutiankingScheduleRole): Ranked => ({
  ...{ rank: 0, role: roleBase, value: jiFen, title: '积分' },
});

/** Who has beaten whom in each zone and in the final, and who has most points. */
export class ZhuTianTab3 extends panel(
  {
    scene: 'ui/panel/jingji/zhutian/ZhuTianTab3.scene',
    controls: {
      phase: PhaseBar,
      bracket: Bracket,
      listRank: rows(RankRow),
      ...all(Node, 'boxTitle', 'boxRank'),
      kindTab: several(3, Tab),
      tab: several(4, Tab),
      rankTab: several(2, Tab),
    },
  },
  SubPanel,
) {
  private state: ZhutiankingStageInfo | undefined;
  private end = -1;
  private queryType = ANY;
  private roles: readonly RoleBase[] = [];
  private paiWei: readonly number[] = [];
  private pairs: readonly number[] = [];
  private boards: readonly (readonly Ranked[])[] = [[], []];
  private myZu = 0;
  /** The player looks at the points. */
  private isRanking = false;
  private kinds!: TabHost;
  private zones!: TabHost;
  private ranks!: TabHost;

  GC_ZHUTIANKING_SCHEDULE(
    state: ZhutiankingStageInfo,
    queryType: number,
    roles: readonly RoleBase[],
    paiWei: readonly number[],
    pairsIndexes: readonly number[],
    zoneBoard: readonly ZhutiankingScheduleInfo[],
    roleBoard: readonly ZhutiankingScheduleRole[],
    myZu: number,
  ) {
    this.state = state;
    this.end = getStamp2(state.leftTime, 2);
    this.queryType = queryType;
    this.roles = roles;
    this.paiWei = paiWei;
    this.pairs = pairsIndexes;
    this.boards = [boardOf(zoneBoard, zoneRow), boardOf(roleBoard, roleRow)];
    this.myZu = myZu;
  }

  protected override init() {
    const { kindTab, tab, rankTab, listRank, boxTitle } = this.ui;
    attach(boxTitle, 'title', { effect: TITLE, x: 0, y: 0, scale: 0.42 });
    const look = (queryType: number): TabRow => ({ ask: () => this.turnTo(queryType) });
    this.kinds = new TabHost(kindTab, {
      rows: [look(ANY), look(FINAL), { ask: () => this.turnToRanks() }],
      look: 'darkStrip',
    });
    this.zones = new TabHost(tab, { rows: [1, 2, 3, 4].map(look), look: 'darkStrip' });
    this.ranks = new TabHost(rankTab, { rows: [{}, {}], look: 'darkStrip', onSelect: () => this.drawBoard() });
    listRank.renderHandler = (row: RankRow, _index, entry: Ranked) => row.show(entry);
  }

  protected override onShow() {
    this.state = undefined;
    this.isRanking = false;
    this.ranks.show(0);
    this.ask(ANY);
  }

  protected override draw() {
    const { ui, state, isRanking, queryType } = this;
    const isZone = queryType >= 1 && queryType < FINAL;
    for (const part of [ui.phase, ui.kindTab.owner]) part.visible = state !== undefined;
    ui.bracket.visible = state !== undefined && !isRanking;
    ui.tab.owner.visible = state !== undefined && !isRanking && isZone;
    ui.boxRank.visible = state !== undefined && isRanking;
    if (!state) return;
    ui.phase.show(stageTitle(state), this.end, { onEnd: () => this.phaseOver() });
    this.kinds.show(isRanking ? 2 : isZone ? 0 : 1);
    if (isRanking) return this.drawBoard();
    if (isZone) this.zones.show(queryType - 1);
    for (const [index, tab] of ui.tab.tabs.entries()) attach(tab, 'mine', index === this.myZu - 1 && MINE);
    const tree = isZone ? eight : four;
    const first = isZone ? 8 : 4;
    ui.bracket.show(held(this.roles), {
      tree,
      hasOpenLines: isZone,
      replay: (place) => this.detailOf(place - first),
    });
  }

  private drawBoard() {
    this.ui.listRank.array = this.boards[this.ranks.index] ?? [];
  }

  private turnTo(queryType: number) {
    this.isRanking = false;
    this.ask(queryType);
  }

  private turnToRanks() {
    this.isRanking = true;
    this.redraw();
  }

  private detailOf(match: number) {
    const { paiWei, pairs } = this;
    if (paiWei[match] === undefined || pairs[match] === undefined) return undefined;
    return () => MsgSender.CG_ZHUTIANKING_PAIWEI_CHECK(paiWei[match], pairs[match]);
  }

  private phaseOver() {
    this.ask(this.state?.state.state === BEFORE_FINAL ? FINAL : this.queryType);
  }

  private ask(queryType: number) {
    MsgSender.CG_ZHUTIANKING_SCHEDULE(queryType);
  }
}

register({ ZhuTianTab3 });
