import { Coming } from '../../../core/Coming';
import { setBarWidth } from '../../../core/display/bar';
import { Area, all, getLang, once, panel, panels, register, rows, several } from '../../../core/screen';
import { BillboardType } from '../../../core/tables/BillboardType';
import { HelpType } from '../../../core/tables/HelpType';
import { font, txtNum } from '../../../core/text';
import { RoleData } from '../../../data/RoleData';
import { RowList } from '../../../engine/controls/RowList';
import { set } from '../../../engine/set';
import { Button, CheckBox, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import {
  type UnionApplyMsgInfo,
  type UnionGetLogInfo,
  UnionMsgInfo,
  type UnionUpdateMemberMsgInfo,
} from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { PanelLinks } from '../../comp/PanelLinks';
import { TabHost } from '../../comp/tabs/TabHost';
import { applicantOrder, LEADER, logBlocks, memberOrder } from '../clanRules';
import { showClan } from '../showClan';
import { ClanLogItem } from './ClanLogItem';
import { ClanMemberRow } from './ClanMemberRow';
import { MemberMenu, menuControls } from './MemberMenu';

/** What holds until somebody has set it. */
const ANYBODY = { level: 1, needsApproval: 0 };
const EXP_WIDTH = 331;
const LOG_HEIGHT = 100;

const [MEMBERS, LOG, APPLICANTS] = [0, 1, 2];

/** The clan's home: what it is, who belongs to it, what has happened, and who wants to join. */
export class ClanHallPanel extends panel({
  scene: 'ui/panel/clan/clanHall/ClanHallPanel.scene',
  res: [...['ui/com/clan.atlas', 'ui/com/clanHall.atlas'], 'ui/panel/clan/clanHall/ClanLogItem.scene'],
  name: 'clanHallPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    ...menuControls,
    imgExp: Image,
    imgFlag: Button,
    ...all(Label, 'txtName', 'txtLv', 'txtLeader', 'txtPower', 'txtExp', 'txtCount', 'txtCount2', 'txtNeed'),
    ...all(Node, 'boxMembers', 'boxApply', 'boxEmpty'),
    boxLog: Area,
    ...all(rows(ClanMemberRow), 'listMembers', 'listApply'),
    ...all(CheckBox, 'ckbFree', 'ckbAsk'),
    ...all(Button, 'btnRename', 'btnRank', 'btnRule', 'btnSet', 'btnLeave', 'btnBack'),
    tab: several(3, Tab),
  },
}) {
  private info = new UnionMsgInfo();
  private members: readonly UnionUpdateMemberMsgInfo[] = [];
  private applicants: readonly UnionApplyMsgInfo[] = [];
  private blocks: readonly { day: string; html: string }[] = [];
  /** What holds for those who want to join, once the server has told. */
  private limit: { level: number; needsApproval: number } | undefined;
  /** What the player has just chosen in its place: it shows at once, but not after a refusal. */
  private readonly approval = new Coming<number>();
  private hasApplicants = false;
  /** Whoever leaves has to wait before he can join again. */
  private mustWait = false;
  /** The tabs whose data has come since they were pressed. */
  private readonly told = new Set<number>();

  private tabs!: TabHost;
  private menu!: MemberMenu;
  private log!: RowList<{ day: string; html: string }>;

  GC_UNION_MSG(info: UnionMsgInfo) {
    this.info = info;
  }

  GC_UNION_HALL_QUERY(post: number, applications: number, isFirstJoin: number) {
    RoleData.unionJob = post;
    this.info.post = post;
    this.hasApplicants = applications > 0;
    this.mustWait = isFirstJoin !== 0;
  }

  GC_UNION_UPDATE_MEMBER_MSG(members: readonly UnionUpdateMemberMsgInfo[]) {
    this.members = [...members].sort(memberOrder);
    this.told.add(MEMBERS);
    // The head of the page tells the same as the list below it.
    const leader = members.find(({ post }) => post === LEADER);
    set(this.info.unionBase, { curCnt: members.length });
    if (leader) set(this.info.unionBase, { presidentName: leader.roleBase.name });
    const own = members.find(({ roleBase }) => roleBase.uuid === RoleData.data?.uuid);
    if (!own) return;
    this.info.post = own.post;
    RoleData.unionJob = own.post;
  }

  GC_UNION_GET_LOG(lines: readonly UnionGetLogInfo[]) {
    this.blocks = logBlocks(lines);
    this.told.add(LOG);
  }

  GC_UNION_APPLY_MSG(applicants: readonly UnionApplyMsgInfo[]) {
    this.applicants = [...applicants].sort(applicantOrder);
    this.hasApplicants = applicants.length > 0;
    this.told.add(APPLICANTS);
  }

  GC_UNION_CHANGE_LIMIT_QUERY(level: number, needsApproval: number) {
    this.limit = { level, needsApproval };
  }

  GC_UNION_CHANGE_NAME(unionName: string, bannerID: number) {
    set(this.info.unionBase, { unionName, bannerID });
  }

  /** The player has left his clan, or plays as somebody else. */
  forget() {
    this.limit = undefined;
    this.approval.forget();
    this.members = [];
    this.applicants = [];
    this.blocks = [];
    this.hasApplicants = false;
    this.told.clear();
  }

  protected override init() {
    const { ui } = this;
    const tell = (tab: number, ask: () => void) => () => {
      this.told.delete(tab);
      ask();
    };
    const asks = [
      tell(MEMBERS, () => MsgSender.CG_UNION_HALL_QUERY()),
      tell(LOG, () => MsgSender.CG_UNION_GET_LOG()),
      tell(APPLICANTS, () => MsgSender.CG_UNION_APPLY_MSG()),
    ];
    const rows = [{ label: '信息' }, { label: '日志' }, { label: '申请', red: () => this.hasApplicants }];
    const onSelect = (_row: object, index: number) => {
      asks[index]();
      this.redraw();
    };
    this.tabs = new TabHost(ui.tab, { rows, look: 'strip', onSelect });
    this.menu = new MemberMenu(ui, (uuid) => this.members.find(({ roleBase }) => roleBase.uuid === uuid));
    this.log = new RowList({
      make: () => new ClanLogItem(),
      heightOf: () => LOG_HEIGHT,
      show: (row, { day, html }) => (row as ClanLogItem).setData(day, html),
    });
    set(ui.boxLog.addChild(this.log), { left: 0, right: 0, top: 0, bottom: 0 });
    ui.listMembers.renderHandler = (row: ClanMemberRow, _index, member: UnionUpdateMemberMsgInfo) =>
      row.showMember(member, this.manageOf(member));
    ui.listApply.renderHandler = (row: ClanMemberRow, _index, applicant: UnionApplyMsgInfo) =>
      row.showApplicant(applicant);
    for (const [box, needsApproval] of [[ui.ckbFree, 0] as const, [ui.ckbAsk, 1] as const]) {
      box.displayOnly = true;
      once(box, () => this.setApproval(needsApproval), 'GC_UNION_CHANGE_LIMIT_QUERY');
    }
    PanelLinks.bind(ui, {
      imgFlag: () => panels.ClanNameModify.show(),
      btnRename: () => panels.ClanNameModify.show(),
      btnRank: PanelLinks.toBoard(BillboardType.TYPE_UNION),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE700),
      btnSet: () => {
        const { level, needsApproval } = this.limit ?? ANYBODY;
        panels.ClanApplySetDialog.open(level, this.approval.what ?? needsApproval);
      },
      btnLeave: () => this.askToLeave(),
      btnBack: () => this.close(),
    });
    this.redrawOn(() => this.approval.what);
  }

  protected override onShow() {
    this.menu.close();
    this.ui.listMembers.scrollValue = 0;
    this.tabs.show();
  }

  protected override draw() {
    const { ui, tabs, told, blocks, applicants } = this;
    this.drawHeader();
    const shown = told.has(tabs.index) ? tabs.index : -1;
    ui.boxMembers.visible = shown === MEMBERS;
    ui.boxLog.visible = shown === LOG;
    ui.boxApply.visible = shown === APPLICANTS;
    ui.listMembers.array = this.members;
    if (this.log.entries !== blocks) this.log.entries = blocks;
    ui.listApply.array = applicants;
    ui.boxEmpty.visible = !applicants.length;
    tabs.draw();
  }

  protected override onClose() {
    this.told.clear();
  }

  private drawHeader() {
    const { ui, info, limit } = this;
    const { curCnt, maxCnt, zhandouli } = info.unionBase;
    showClan(ui, info.unionBase);
    ui.txtPower.text = txtNum(zhandouli);
    ui.txtExp.text = `${info.unionExp}/${info.lvUpExp}`;
    setBarWidth(ui.imgExp, Math.floor((info.unionExp / info.lvUpExp) * EXP_WIDTH));
    const count = getLang('门派成员：{1}/{2}', [curCnt, maxCnt]);
    ui.txtCount.text = count;
    ui.txtCount2.text = count;
    ui.txtNeed.text = limit ? getLang('{1}级', [limit.level]) : '';
    const needsApproval = this.approval.what ?? limit?.needsApproval;
    ui.ckbFree.selected = needsApproval === 0;
    ui.ckbAsk.selected = needsApproval === 1;
  }

  /** Those of a higher post can do something with those of a lower one. */
  private manageOf(member: UnionUpdateMemberMsgInfo) {
    const { post } = this.info;
    if (post >= member.post) return undefined;
    return (press: { at(node: Node): { y: number } }) => this.menu.open(member, post, press.at(this).y);
  }

  private setApproval(needsApproval: number) {
    const { level } = this.limit ?? ANYBODY;
    this.approval.ask(needsApproval, () => MsgSender.CG_UNION_CHANGE_LIMIT(level, needsApproval));
  }

  private askToLeave() {
    const text = this.mustWait
      ? getLang('是否确定退出门派？<br/> (退出{1}方可重新加入门派）', [font(getLang('10分钟后'), '#9b4e41', 22)])
      : '是否确定退出门派？';
    panels.Alert.open(2, text, () => MsgSender.CG_UNION_LEAVE());
  }
}

register({ ClanHallPanel });
