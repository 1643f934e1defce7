import { all, panel, panels, register, rows } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import { TeamData, type TeamDetail } from '../../../net/wire/records';
import { JjcTeamInfoItem } from './JjcTeamInfoItem';

/** In the hall teams are only looked at. */
const IN_HALL = 1;

/** Another team, its members and what they fight with. */
export class JjcTeamInfoPanel extends panel({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamInfoPanel.scene',
  res: ['ui/com/jjcTeam.atlas', 'ui/cn/jjcTeam.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { ...all(Label, 'txtName', 'txtPower', 'txtScore'), list: rows(JjcTeamInfoItem), btnFight: Button },
}) {
  private origin = IN_HALL;
  private team = new TeamData();

  GC_JJCTEAM_DETAIL(origin: number, team: TeamData) {
    this.origin = origin;
    this.team = team;
  }

  protected override init() {
    const { list, btnFight } = this.ui;
    list.renderHandler = (row: JjcTeamInfoItem, _index, member: TeamDetail) => row.show(member);
    btnFight.onClick = () => {
      panels.CombatReady.show(CombatType.COMBAT_TYPE56, `${this.team.identity}|0`);
      this.close();
    };
  }

  protected override draw() {
    const { ui, team, origin } = this;
    set(ui.txtName, { raw: true, fit: true, text: team.teamName });
    ui.txtPower.text = txtNum(team.zhandouli);
    ui.txtScore.text = team.score;
    ui.list.array = team.detailList;
    ui.btnFight.visible = origin !== IN_HALL;
  }
}

register({ JjcTeamInfoPanel });
