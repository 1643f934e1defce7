import { all, panel, register, rows, several } from '../../../core/screen';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TeamData, TeamDetail, TeamMemberSimple } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { PlayerStand } from '../../comp/contest/PlayerStand';
import { PanelLinks } from '../../comp/PanelLinks';
import { TabHost } from '../../comp/tabs/TabHost';
import { JjcTeamRankItem } from './JjcTeamRankItem';

type Member = TeamDetail | TeamMemberSimple;

/** The captain first, then the strongest. */
export function byPower(one: Member, other: Member) {
  return other.isMaster - one.isMaster || other.roleBase.zhandouli - one.roleBase.zhandouli;
}

/** All teams by rank, in this season or the last one. */
export class JjcTeamRankPanel extends panel({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamRankPanel.scene',
  res: ['ui/com/jjcTeam.atlas', 'ui/cn/jjcTeam.atlas', 'ui/com/billboard.atlas', 'ui/cn/billboard.atlas'],
  full: true,
  rises: true,
  loading: true,
  controls: {
    tab: several(2, Tab),
    list: rows(JjcTeamRankItem),
    own: JjcTeamRankItem,
    ...all(Node, 'txtNoTeam', 'boxEmpty'),
    ...all(PlayerStand, 'stand1', 'stand2', 'stand3'),
    ...all(Button, 'btnBack', 'btnHome'),
  },
}) {
  private tabs!: TabHost;
  private teams: readonly TeamData[] = [];
  private own: TeamData | null = null;
  private season = 0;
  /** Another board begins at its top. */
  private isNew = false;

  GC_JJCTEAM_BOARD_LIST(teams: readonly TeamData[]) {
    this.teams = teams;
  }

  GC_JJCTEAM_BOARD_QUERY(isLast: number, own: TeamData | null) {
    this.season = isLast;
    this.own = own;
    this.isNew = true;
  }

  protected override init() {
    const { ui } = this;
    const rows = [0, 1].map((season) => ({ ask: () => MsgSender.CG_JJCTEAM_BOARD_QUERY(season) }));
    this.tabs = new TabHost(ui.tab, { rows, look: 'row' });
    ui.list.renderHandler = (row: JjcTeamRankItem, _index, team: TeamData) => row.show(team);
    PanelLinks.bind(ui, { btnBack: () => this.close(), btnHome: PanelLinks.toHome() });
  }

  protected override draw() {
    const { ui, teams, own, season, tabs } = this;
    if (tabs.index !== season) tabs.show(season);
    ui.list.array = teams;
    if (this.isNew) ui.list.scrollValue = 0;
    this.isNew = false;
    ui.boxEmpty.visible = !teams.length;
    const [first] = teams;
    const members: readonly Member[] = first?.detailList.length ? first.detailList : (first?.simpleList ?? []);
    const winners = [...members].sort(byPower);
    [ui.stand1, ui.stand2, ui.stand3].forEach((stand, index) => {
      stand.show(winners[index]?.roleBase, { place: index + 1 });
    });
    ui.own.visible = own !== null;
    ui.txtNoTeam.visible = !own;
    if (own) ui.own.show(own, true);
  }
}

register({ JjcTeamRankPanel });
