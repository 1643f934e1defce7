import { Global } from '../../core/Global';
import { all, getLang, widget } from '../../core/screen';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import type { CombatFinishTeam, RoleBase } from '../../net/wire/records';
import { RoleHead } from '../comp/role/RoleHead';
import { placeStamps, showPlayer } from './end/duels';

/** Where the marks of winner and loser stand. */
const PLACES: [number, number] = [223, 303];

const looks = {
  won: {
    ground: 'ui/com/combatEnd/c_frame_slduiliedi.png',
    dot: 'ui/com/combatEnd/c_dot_dian.png',
    label: '#e1bc86',
    server: '#936e50',
    name: '#c5b58e',
  },
  lost: {
    ground: 'ui/com/combatEnd/c_frame_sblduiliedi.png',
    dot: 'ui/com/combatEnd/c_dot_dian2.png',
    label: '#d1d0c6',
    server: '#82b1a8',
    name: '#c9c7b6',
  },
};

/** How one team of a fight has done against the other side's. */
export class CombatEndTeamItem extends widget({
  scene: 'ui/panel/combat/CombatEndTeamItem.scene',
  controls: {
    ...all(Image, 'iconRound', 'iconCenter'),
    ...all(Node, 'iconWin', 'iconLoss'),
    ...all(Label, 'txtRound', 'txtName1', 'txtName2', 'txtServer1', 'txtServer2'),
    ...all(RoleHead, 'head1', 'head2'),
  },
}) {
  private row: Parameters<CombatEndTeamItem['setData']> | undefined;

  /** The row looks like the whole fight, however this team has done. */
  setData(player: RoleBase | undefined, opponent: RoleBase | undefined, team: CombatFinishTeam, hasWon: boolean) {
    this.row = [player, opponent, team, hasWon];
    this.redraw();
  }

  protected override draw() {
    if (!this.row) return;
    const { ui } = this;
    const [player, opponent, { teamIndex, isWin }, hasWon] = this.row;
    const look = looks[hasWon ? 'won' : 'lost'];
    ui.iconRound.skin = look.ground;
    ui.iconCenter.skin = look.dot;
    set(ui.txtRound, { font: Global.font2, color: look.label, text: getLang('队伍{1}', [teamIndex]) });
    placeStamps(ui.iconWin, ui.iconLoss, isWin === 1, PLACES);
    for (const [role, head, name, server] of [
      [player, ui.head1, ui.txtName1, ui.txtServer1],
      [opponent, ui.head2, ui.txtName2, ui.txtServer2],
    ] as const) {
      showPlayer(role, head, name);
      name.color = look.name;
      set(server, { color: look.server, text: role ? `[S${role.svrIndex % 1000}]` : '' });
    }
  }
}
