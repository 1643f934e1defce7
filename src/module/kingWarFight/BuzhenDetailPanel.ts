import { all, panel, register, several } from '../../core/screen';
import { Button, Label } from '../../engine/ui';
import type { KingwarGodJingcaiInfo } from '../../net/wire/records';
import { showPlayer } from '../combat/end/duels';
import { Tab } from '../comp/base/Tab';
import { LineUpView } from '../comp/contest/LineUpView';
import { HeroTeam } from '../comp/head/HeroTeam';
import { RoleHead } from '../comp/role/RoleHead';
import { TabHost } from '../comp/tabs/TabHost';
import { KingWarFightHelper } from './KingWarFightHelper';

const numbers = ['一', '二', '三'];

/** Both players' teams before their match. */
export class BuzhenDetailPanel extends panel({
  scene: 'ui/panel/kingWarFight/BuzhenDetailPanel.scene',
  res: ['ui/com/kingWarFight.atlas'],
  full: true,
  controls: {
    tab: several(numbers.length, Tab),
    ...all(RoleHead, 'head1', 'head2'),
    ...all(Label, 'txtName1', 'txtName2', 'txtPower1', 'txtPower2'),
    ...all(LineUpView, 'lineUp1', 'lineUp2'),
    ...all(HeroTeam, 'team1', 'team2'),
    btnBack: Button,
  },
}) {
  private sides: readonly KingwarGodJingcaiInfo[] = [];
  private tabs!: TabHost;

  teamDetailData(sides: readonly KingwarGodJingcaiInfo[]) {
    this.sides = sides;
    this.open();
  }

  protected override init() {
    const rows = numbers.map((label, index) => ({
      label,
      isShown: () => this.teamCount > 1 && index < this.teamCount,
    }));
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'strip', onSelect: () => this.drawTeams() });
    for (const head of [this.ui.head1, this.ui.head2]) head.queryType = KingWarFightHelper.QUERY;
    this.ui.btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    this.tabs.show(0);
  }

  protected override draw() {
    const { ui, sides } = this;
    const [left, right] = sides;
    showPlayer(left?.roleBase, ui.head1, ui.txtName1, ui.txtPower1);
    showPlayer(right?.roleBase, ui.head2, ui.txtName2, ui.txtPower2);
    this.drawTeams();
  }

  /** At the next opening the teams enter anew. */
  protected override onClose() {
    const { lineUp1, lineUp2 } = this.ui;
    for (const view of [lineUp1, lineUp2]) view.show(undefined);
  }

  private get teamCount() {
    return this.sides[0]?.teamList.length ?? 0;
  }

  /** A side with fewer teams has nobody to show for the last ones. */
  private drawTeams() {
    const { ui, sides } = this;
    const views = [ui.lineUp1, ui.lineUp2];
    for (const [side, team] of [ui.team1, ui.team2].entries()) {
      const heroes = sides[side]?.teamList[Math.max(0, this.tabs.index)]?.heroList ?? [];
      views[side].show({ heroes, enters: true }, side === 0);
      team.data = [...heroes].sort((one, other) => one.py - other.py).map(({ hero }) => hero);
    }
  }
}

register({ BuzhenDetailPanel });
