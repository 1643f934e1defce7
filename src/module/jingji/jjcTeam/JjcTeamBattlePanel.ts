import { all, getLang, once, panel, panels, register, rows, seeFirst } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { set } from '../../../engine/set';
import { Button, CheckBox, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TeamData } from '../../../net/wire/records';
import { showAttempts } from '../../comp/contest/showAttempts';
import { carryMembers } from './carryMembers';
import { JjcTeamBattleHead } from './JjcTeamBattleHead';
import { JjcTeamBattleItem } from './JjcTeamBattleItem';
import { JjcTeamState, SIGNED_UP } from './JjcTeamState';

const THIS_SEASON = 0;
const OF_PERMISSION = 2;

/** The field: teams that can be challenged, and the order in which the own team fights. */
export class JjcTeamBattlePanel extends panel(
  {
    scene: 'ui/panel/jingji/jjcTeam/JjcTeamBattlePanel.scene',
    controls: {
      list: rows(JjcTeamBattleItem),
      boxEmpty: Node,
      ...all(JjcTeamBattleHead, 'head1', 'head2', 'head3'),
      ...all(Label, 'txtName', 'txtPower', 'txtScore', 'txtRank', 'txtCnt'),
      ...all(Button, 'btnPermit', 'btnRank', 'btnLog', 'btnFresh'),
      ckbSkip: CheckBox,
    },
  },
  SubPanel,
) {
  override onRefresh() {
    JjcTeamState.ask();
  }

  protected override init() {
    const { ui } = this;
    ui.list.renderHandler = (row: JjcTeamBattleItem, _index, team: TeamData) => row.show(team, ui.ckbSkip.selected);
    ui.ckbSkip.on('change', () => ui.list.refresh());
    ui.btnPermit.onClick = () => panels.JjcTeamSetPanel.show(OF_PERMISSION, JjcTeamState.isMaster);
    once(ui.btnRank, () => MsgSender.CG_JJCTEAM_BOARD_QUERY(THIS_SEASON));
    once(ui.btnLog, () => MsgSender.CG_JJCTEAM_LOG());
    once(ui.btnFresh, () => MsgSender.CG_JJCTEAM_REFRESH(), 'GC_JJCTEAM_QUERY');
    carryMembers([ui.head1, ui.head2, ui.head3], {
      copyOf: (member) => {
        const copy = new JjcTeamBattleHead().setSize(ui.head1.width, ui.head1.height);
        copy.show(member);
        return copy;
      },
      grip: ({ width, height }) => ({ x: width / 2, y: height / 2 }),
      onChange: () => this.redraw(),
    });
  }

  protected override draw() {
    const { ui } = this;
    const { info, members, nextAt } = JjcTeamState;
    const { zhandouli = 0, score = 0, rank = 0, teamName = '' } = info.myTeamData ?? {};
    ui.list.array = info.teamList;
    seeFirst(ui.btnFresh, info.teamList);
    ui.boxEmpty.visible = !info.teamList.length;
    [ui.head1, ui.head2, ui.head3].forEach((head, index) => {
      head.show(members[index]);
    });
    set(ui.txtName, { raw: true, fit: true, text: teamName });
    ui.txtPower.text = txtNum(zhandouli);
    ui.txtScore.text = score;
    ui.txtRank.text = rank || getLang('未上榜');
    if (info.state !== SIGNED_UP) return;
    showAttempts(ui.txtCnt, { left: info.tili, most: info.tiliMax, nextAt, onNext: JjcTeamState.ask });
  }
}

register({ JjcTeamBattlePanel });
