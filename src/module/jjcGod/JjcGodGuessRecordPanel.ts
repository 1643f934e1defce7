import { getLang, panel, register, rows, several } from '../../core/screen';
import { font, greenColor, redColor } from '../../core/text';
import { MsgSender } from '../../net/MsgSender';
import type { JjcgodDabiaoInfo, JjcgodJingcaiLogsInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { betDuel, DuelDialog } from '../comp/contest/DuelDialog';
import type { Duel } from '../comp/contest/DuelRow';
import { RewardRow } from '../comp/feature/RewardRow';
import { TabHost } from '../comp/tabs/TabHost';
import { JjcGodState } from './JjcGodState';

const GOALS = 0;
const BETS = 1;

export function duelOf({ title, atkRoleBase, defRoleBase, jingCaiIndex, result, value }: JjcgodJingcaiLogsInfo): Duel {
  const bet = betDuel({ title, roles: [atkRoleBase, defRoleBase], won: result, backed: jingCaiIndex });
  const duel = { ...bet, queryType: JjcGodState.QUERY };
  if (!duel.verdict) return duel;
  const hasWon = value > 0;
  const time = getLang('车迟宝钱{1}', [hasWon ? `+${value}` : value]);
  return { ...duel, time, timeColor: hasWon ? greenColor : redColor };
}

/** What the player has bet on, and what right bets bring. */
export class JjcGodGuessRecordPanel extends panel(
  {
    scene: 'ui/panel/jjcGod/JjcGodGuessRecordPanel.scene',
    controls: { tab: several(2, Tab), listGoals: rows(RewardRow) },
  },
  DuelDialog,
) {
  private tabs!: TabHost;
  private shownTab = GOALS;
  private goals: readonly JjcgodDabiaoInfo[] = [];

  GC_JJCGOD_DABIAO_QUERY(goals: readonly JjcgodDabiaoInfo[]) {
    this.goals = goals;
    this.shownTab = GOALS;
  }

  /** The last bet comes first. */
  GC_JJCGOD_JINGCAI_LOGS(logs: readonly JjcgodJingcaiLogsInfo[]) {
    this.take([...logs].reverse().map(duelOf));
    this.shownTab = BETS;
  }

  protected override init() {
    super.init();
    const rows = [{ ask: () => MsgSender.CG_JJCGOD_DABIAO_QUERY() }, { ask: () => MsgSender.CG_JJCGOD_JINGCAI_LOGS() }];
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'strip' });
    this.ui.listGoals.renderHandler = (
      row: RewardRow,
      _index,
      { desc, nowValue, maxValue, items }: JjcgodDabiaoInfo,
    ) => {
      const color = nowValue < maxValue ? redColor : greenColor;
      row.show({ title: desc + font(`（${nowValue}/${maxValue}）`, color), items: items.slice(0, 1) });
    };
  }

  protected override draw() {
    super.draw();
    const { list, listGoals, boxEmpty, txtNote } = this.ui;
    this.tabs.show(this.shownTab);
    const isBets = this.shownTab === BETS;
    list.visible = isBets;
    boxEmpty.visible &&= isBets;
    listGoals.visible = !isBets;
    listGoals.array = this.goals;
    txtNote.html = getLang("竞猜达标奖励通过<span color='#49765f'>邮件发送</span>");
  }
}

register({ JjcGodGuessRecordPanel });
