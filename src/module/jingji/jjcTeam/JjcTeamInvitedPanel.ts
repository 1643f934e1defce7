import { all, controlsIn, once, panel, register, rows } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TeamData } from '../../../net/wire/records';
import { TeamHeads } from './TeamHeads';

const ACCEPT = 1;
const REFUSE = 0;
const ALL_TEAMS = 0;

const parts = { heads: TeamHeads, ...all(Label, 'txtName', 'txtPower'), ...all(Button, 'btnAgree', 'btnRefuse') };

/** Teams that want to have the player. */
export class JjcTeamInvitedPanel extends panel({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamInvitedPanel.scene',
  res: ['ui/com/jjcTeam.atlas', 'ui/cn/jjcTeam.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { list: rows(parts), boxEmpty: Node, btnRefuseAll: Button },
}) {
  private teams: readonly TeamData[] = [];

  GC_JJCTEAM_INVITE_LIST(teams: readonly TeamData[]) {
    this.teams = teams;
  }

  protected override init() {
    const { list, btnRefuseAll } = this.ui;
    list.renderHandler = (row, _index, team: TeamData) => this.drawTeam(row, team);
    once(btnRefuseAll, () => refuse(ALL_TEAMS));
  }

  protected override draw() {
    const { list, boxEmpty, btnRefuseAll } = this.ui;
    list.array = this.teams;
    boxEmpty.visible = !this.teams.length;
    btnRefuseAll.visible = !boxEmpty.visible;
  }

  private drawTeam(row: Node, { identity, svrName, teamName, zhandouli, simpleList }: TeamData) {
    const ui = controlsIn(row, parts);
    ui.heads.show(simpleList);
    set(ui.txtName, { raw: true, fit: true, text: `[${svrName}]${teamName}` });
    ui.txtPower.text = txtNum(zhandouli);
    ui.btnAgree.onClick = () => {
      MsgSender.CG_JJCTEAM_INVITE_AGREE(identity, ACCEPT, 0);
      this.close();
    };
    once(ui.btnRefuse, () => refuse(identity));
  }
}

/** No message answers that: the invitations that are left are asked for anew. */
function refuse(team: number) {
  MsgSender.CG_JJCTEAM_INVITE_AGREE(team, REFUSE, 0);
  MsgSender.CG_JJCTEAM_INVITE_LIST();
}

register({ JjcTeamInvitedPanel });
