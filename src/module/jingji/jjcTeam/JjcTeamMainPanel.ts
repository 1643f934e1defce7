import { countDown } from '../../../core/Countdown';
import { Area, all, getLang, panel, register, several } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { toDateTwo2 } from '../../../core/text';
import { Button, Label, Node } from '../../../engine/ui';
import type { JjcTeamInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { PanelLinks } from '../../comp/PanelLinks';
import { TabHost, type TabRow } from '../../comp/tabs/TabHost';
import { JjcTeamBattlePanel } from './JjcTeamBattlePanel';
import { JjcTeamCd } from './JjcTeamCd';
import { JjcTeamHallPanel } from './JjcTeamHallPanel';
import { JjcTeamPanel } from './JjcTeamPanel';
import { JjcTeamState, NO_TEAM, SIGNED_UP } from './JjcTeamState';

const RUNNING = 1;
/** Invitations, applications, and that the team can sign up. */
const HALL_FLAGS = 0b1011;

function hallLock() {
  return JjcTeamState.info.sysState === 0 ? '活动未开启，请耐心等待' : undefined;
}

function battleLock() {
  const { state } = JjcTeamState.info;
  if (hallLock() || state === SIGNED_UP) return hallLock();
  return state === NO_TEAM ? '请前往组队大厅寻找战队' : '未提交报名，暂时无法进入';
}

const rows: readonly TabRow[] = [
  { page: () => JjcTeamPanel.getInstance() },
  { page: () => JjcTeamHallPanel.getInstance(), lock: hallLock },
  { page: () => JjcTeamBattlePanel.getInstance(), lock: battleLock },
];

/** The arena of teams: who has won the last season, the hall in which teams are made, and the field. */
export class JjcTeamMainPanel extends panel({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamMainPanel.scene',
  res: ['ui/com/jjcTeam.atlas', 'ui/cn/jjcTeam.atlas'],
  name: 'jjcTeamPanel',
  full: true,
  loading: true,
  controls: {
    ...all(Node, 'bg1', 'bg2', 'red1', 'red2', 'red3'),
    right: Area,
    ...all(Button, 'btnBack', 'btnRule'),
    txtLeftTime: Label,
    tab: several(rows.length, Tab),
  },
}) {
  private tabs!: TabHost;

  GC_JJCTEAM_QUERY(info: JjcTeamInfo) {
    JjcTeamState.set(info);
  }

  override onRefresh() {
    this.tabs.onRefresh();
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  protected override init() {
    const { tab, right, bg1, bg2 } = this.ui;
    const onSelect = (_row: TabRow, index: number) => {
      bg1.visible = index === 0;
      bg2.visible = index !== 0;
    };
    this.tabs = new TabHost(tab, { rows, look: 'row', room: right, onSelect });
    PanelLinks.bind(this.ui, {
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE754),
      btnBack: () => this.close(),
    });
  }

  protected override onShow() {
    this.tabs.show(Math.max(0, JjcTeamState.info.panelParam - 1));
  }

  protected override draw() {
    const { ui, tabs } = this;
    const { info, endTime, isPermitted } = JjcTeamState;
    const words = info.sysState === RUNNING ? '赛季倒计时：' : '开启倒计时：';
    countDown(ui.txtLeftTime, endTime, { format: (seconds) => getLang(words) + toDateTwo2(seconds) });
    ui.red1.visible = false;
    ui.red2.visible = (info.redflags & HALL_FLAGS) !== 0;
    ui.red3.visible = info.state === SIGNED_UP && info.tili > 0 && isPermitted;
    // The season may end, or the team be gone, while its page is open.
    if (tabs.row?.lock?.()) tabs.show();
    else tabs.page?.redraw();
  }

  protected override onClose() {
    this.tabs.close();
    JjcTeamCd.clearCd();
  }
}

register({ JjcTeamMainPanel });
