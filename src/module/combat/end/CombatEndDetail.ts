import { Global } from '../../../core/Global';
import { Area, all, getLang, panel, register, rows } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Image, Label, type List, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { CombatFinishTeam, RoleBase } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { TabExt } from '../../comp/TabExt';
import { showPlayer } from './duels';
import { ENEMY_SIDE, type Fighter, fightersOf, OWN_SIDE, totalsOf } from './endRules';
import { drawFighter, fighterParts } from './fighterRow';

const results = {
  won: { text: '胜', skin: 'ui/com/combatDataStatice/sjtj_frame_sheng.png' },
  lost: { text: '败', skin: 'ui/com/combatDataStatice/sjtj_frame_bai.png' },
};

/** What everybody has done in a fight, team by team, and the way to see it again. */
export class CombatEndDetail extends panel({
  scene: 'ui/panel/combat/CombatEndDetail.scene',
  res: ['ui/cn/combatDataStatice.atlas', 'ui/com/combatDataStatice.atlas'],
  mask: 0.6,
  dialog: true,
  full: true,
  controls: {
    bg: Area,
    team: TabExt,
    ...all(RoleHead, '_head1', '_head2'),
    ...all(Label, 'txtName1', 'txtName2', 'txtWinloss1', 'txtWinloss2'),
    ...all(Image, 'titleDiL', 'titleDiR'),
    ...all(rows(fighterParts), 'list1', 'list2'),
    btnPlay: Button,
    imgTip: Node,
  },
}) {
  tabIndex = -1;

  private teams: readonly CombatFinishTeam[] = [];
  private players: readonly RoleBase[] = [];
  private opponents: readonly RoleBase[] = [];
  private videoUuid = '';

  /** The players are those of each team. `onClose` runs when the player goes back, or on to the replay. */
  override open(
    teams: readonly CombatFinishTeam[] | undefined,
    players: readonly RoleBase[] = [],
    opponents: readonly RoleBase[] = [],
    videoUuid = '',
    onClose?: () => void,
  ) {
    this.videoUuid = videoUuid;
    this.closeCallback = onClose;
    if (teams) {
      this.teams = teams;
      this.players = players;
      this.opponents = opponents;
    }
    super.open();
  }

  protected override init() {
    const { bg, btnPlay, txtWinloss1, txtWinloss2 } = this.ui;
    for (const label of [txtWinloss1, txtWinloss2]) label.font = Global.font2;
    bg.onClick = () => this.close();
    btnPlay.onClick = () => this.replay();
  }

  protected override onShow() {
    const { team, imgTip } = this.ui;
    const hasTabs = this.teams.length > 1;
    team.visible = hasTabs;
    imgTip.visible = !hasTabs;
    const labels = this.teams.map((_, index) => getLang('队伍{1}', [index + 1]));
    team.setData(labels, (index) => this.showTeam(index));
    team.selectedIndex = 0;
  }

  protected override draw() {
    const { ui, tabIndex } = this;
    const team = this.teams.at(tabIndex);
    drawPlayer(this.players[tabIndex], ui._head1, ui.txtName1);
    drawPlayer(this.opponents[tabIndex], ui._head2, ui.txtName2);
    const own = results[team?.isWin === 1 ? 'won' : 'lost'];
    const other = results[team?.isWin === 0 ? 'won' : 'lost'];
    ui.titleDiL.skin = own.skin;
    ui.txtWinloss1.text = own.text;
    ui.titleDiR.skin = other.skin;
    ui.txtWinloss2.text = other.text;
    drawSide(ui.list1, team ? fightersOf(team, OWN_SIDE) : []);
    drawSide(ui.list2, team ? fightersOf(team, ENEMY_SIDE) : []);
  }

  private showTeam(index: number) {
    this.tabIndex = index;
    this.redraw();
  }

  /** The fight comes like any other, and takes the place of the result. */
  private replay() {
    if (!this.videoUuid) return;
    MsgSender.CG_COMBAT_VIDEO_REPEAT(this.videoUuid, 0);
    this.close();
  }
}

function drawPlayer(role: RoleBase | undefined, head: RoleHead, name: Label) {
  head.visible = role !== undefined;
  showPlayer(role, head, name);
}

function drawSide(list: List, fighters: readonly Fighter[]) {
  const totals = totalsOf(fighters);
  const renderHandler = (row: Node, _: number, fighter: Fighter) => drawFighter(row, fighter, totals);
  set(list, { renderHandler, array: fighters, scrollValue: 0 });
}

register({ CombatEndDetail });
