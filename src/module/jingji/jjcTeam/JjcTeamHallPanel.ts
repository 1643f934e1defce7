import { all, getLang, once, panel, panels, register, rows, seeFirst } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { BR, font, txtNum } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { TextInput } from '../../../engine/text/TextInput';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TeamData } from '../../../net/wire/records';
import { showOnly } from '../../assistan/showOnly';
import { PanelLinks } from '../../comp/PanelLinks';
import { carryMembers } from './carryMembers';
import { JjcTeamHallItem } from './JjcTeamHallItem';
import { JjcTeamState, NO_TEAM, SIGNED_UP } from './JjcTeamState';
import { drawJoinable, joinParts } from './joinRow';
import { operate } from './operate';
import { sendText } from './sendText';

const RECRUIT = 1;
const DEFENCE = 1;
const WARNING = '#9b4e41';
/** Where the finger lies on a row that it carries, from its right end. */
const GRIP = 20;

/** The settings dialog has two forms. */
const OF_TEAM = 1;
const OF_PERMISSION = 2;

const teamParts = [
  ...(['btnSignUp', 'btnDissolve', 'btnLeave', 'imgSigned'] as const),
  ...(['btnSet', 'btnApplicants', 'btnCall', 'btnPermit'] as const),
];

/** What a member can do, by his place in the team and whether that has signed up. */
const shownTo: Record<string, readonly (typeof teamParts)[number][]> = {
  captain: ['btnSignUp', 'btnDissolve', 'btnSet', 'btnApplicants', 'btnCall'],
  member: ['btnLeave'],
  signedUp: ['imgSigned', 'btnPermit'],
};

/** What is asked before something is done to the team, by the number of what is done. */
const operations = {
  btnDissolve: {
    operation: 3,
    title: '解散战队',
    question: () => getLang('是否解散战队？') + BR + font(getLang('(解散后需要等待3小时方可重新创建队伍)'), WARNING),
  },
  btnLeave: { operation: 4, title: '提示', question: () => getLang('确定退出队伍吗？') },
  btnSignUp: {
    operation: 5,
    title: '提交报名',
    question: () => {
      const words = ['不可更换', '解散'].map((word) => font(getLang(word), WARNING, 22));
      return getLang('提交报名后，本赛季{1}和{2}战队？', words);
    },
  },
} as const;

/** Where the player finds a team, or leads his own. */
export class JjcTeamHallPanel extends panel(
  {
    scene: 'ui/panel/jingji/jjcTeam/JjcTeamHallPanel.scene',
    controls: {
      ...all(Node, 'boxList', 'boxTeam', 'boxEmpty', 'imgSigned', 'redInvited', 'redApply', 'redSignUp'),
      txtFind: TextInput,
      list: rows(joinParts),
      ...all(Button, 'btnFind', 'btnFresh', 'btnInvited', 'btnCreate', 'btnLog', 'btnFormation'),
      ...all(Button, 'btnSignUp', 'btnDissolve', 'btnLeave', 'btnSet', 'btnApplicants', 'btnCall', 'btnPermit'),
      ...all(JjcTeamHallItem, 'item1', 'item2', 'item3'),
      ...all(Label, 'txtName', 'txtPower', 'txtScore', 'txtRank'),
    },
  },
  SubPanel,
) {
  /** What was found, until the server offers other teams. */
  private found: { teams: readonly TeamData[]; inPlaceOf: readonly TeamData[] } | undefined;

  GC_JJCTEAM_FIND_TEAM(teams: readonly TeamData[]) {
    this.found = { teams, inPlaceOf: JjcTeamState.info.teamList };
    if (!teams.length && this.inStage()) FloatTip.add('查无此队');
  }

  override onRefresh() {
    JjcTeamState.ask();
  }

  protected override init() {
    const { ui } = this;
    set(ui.txtFind, { maxChars: 15, prompt: '点击输入需要查找的战队' });
    ui.list.renderHandler = (row, _index, team: TeamData) => {
      drawJoinable(row, team, JjcTeamState.info.myZhandouli);
    };
    sendText(this, ui.btnFind, ui.txtFind, (text) => MsgSender.CG_JJCTEAM_FIND_TEAM(text));
    once(ui.btnFresh, () => MsgSender.CG_JJCTEAM_REFRESH(), 'GC_JJCTEAM_QUERY');
    once(ui.btnInvited, () => MsgSender.CG_JJCTEAM_INVITE_LIST());
    once(ui.btnApplicants, () => MsgSender.CG_JJCTEAM_APPLY_LIST());
    once(ui.btnCall, () => MsgSender.CG_JJCTEAM_PAOMA(RECRUIT, ''));
    once(ui.btnLog, () => MsgSender.CG_JJCTEAM_LOG());
    PanelLinks.bind(ui, {
      btnCreate: () => panels.JjcTeamCreatePanel.open(),
      btnSet: () => panels.JjcTeamSetPanel.show(OF_TEAM, JjcTeamState.isMaster),
      btnPermit: () => panels.JjcTeamSetPanel.show(OF_PERMISSION, JjcTeamState.isMaster),
      btnFormation: () => panels.CombatReady.show(CombatType.COMBAT_TYPE56, '', DEFENCE),
    });
    for (const name of ['btnDissolve', 'btnLeave', 'btnSignUp'] as const) operate(ui[name], operations[name]);
    const rows = [ui.item1, ui.item2, ui.item3];
    carryMembers(rows, {
      handleOf: (slot) => rows[slot].ui.btnDrag,
      forbids: () => (JjcTeamState.isPermitted ? undefined : '只有队长可以执行该操作'),
      copyOf: (member, slot) => {
        const copy = new JjcTeamHallItem().setSize(rows[slot].width, rows[slot].height);
        copy.show(member, slot, { isMaster: false, state: NO_TEAM });
        return copy;
      },
      grip: ({ width, height }) => ({ x: width - GRIP, y: height / 2 }),
      onChange: () => this.redraw(),
    });
  }

  protected override onShow() {
    this.found = undefined;
    this.ui.txtFind.text = '';
  }

  protected override draw() {
    const { ui } = this;
    const { info } = JjcTeamState;
    const hasTeam = info.state !== NO_TEAM;
    ui.boxList.visible = !hasTeam;
    ui.boxTeam.visible = hasTeam;
    if (hasTeam) this.showTeam();
    else this.showOffers();
  }

  private showOffers() {
    const { ui } = this;
    const { teamList, redflags } = JjcTeamState.info;
    const teams = this.found?.inPlaceOf === teamList ? this.found.teams : teamList;
    ui.redInvited.visible = (redflags & 1) !== 0;
    ui.list.array = teams;
    seeFirst(ui.btnFresh, teamList);
    ui.boxEmpty.visible = !teams.length;
  }

  private showTeam() {
    const { ui } = this;
    const { info, members, isMaster } = JjcTeamState;
    const { zhandouli = 0, score = 0, rank = 0, teamName = '' } = info.myTeamData ?? {};
    const invite = isMaster ? () => panels.JjcTeamCallPanel.show(info.inviteList) : undefined;
    [ui.item1, ui.item2, ui.item3].forEach((item, slot) => {
      item.show(members[slot], slot, { isMaster, state: info.state, invite });
    });
    set(ui.txtName, { raw: true, fit: true, text: teamName });
    ui.txtPower.text = txtNum(zhandouli);
    ui.txtScore.text = score;
    ui.txtRank.text = rank || getLang('未上榜');
    const standing = info.state === SIGNED_UP ? 'signedUp' : isMaster ? 'captain' : 'member';
    showOnly(ui, teamParts, shownTo[standing]);
    ui.redApply.visible = ui.btnApplicants.visible && (info.redflags & 2) !== 0;
    ui.redSignUp.visible = ui.btnSignUp.visible && (info.redflags & 8) !== 0;
  }
}

register({ JjcTeamHallPanel });
