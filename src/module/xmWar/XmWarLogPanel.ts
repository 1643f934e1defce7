import { Area, panel, register, several } from '../../core/screen';
import { MsgSender } from '../../net/MsgSender';
import type { XmwarLogMemberInfo, XmwarLogUnionInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { type LogLine, LogList } from '../comp/feature/LogList';
import { TabHost } from '../comp/tabs/TabHost';
import { clanLine, ownLine } from './warLines';

const tabs = [
  { label: '门派战报', fetch: () => MsgSender.CG_XMWAR_LOG_UNION() },
  { label: '个人战报', fetch: () => MsgSender.CG_XMWAR_LOG_MEMBER() },
];
const [CLAN, OWN] = [0, 1];

/** What has happened in the war, to the clans and to the player's teams. */
export class XmWarLogPanel extends panel({
  scene: 'ui/panel/jingji/xmwar/map/XmWarLogPanel.scene',
  mask: 0.5,
  dialog: true,
  loading: true,
  controls: { tab: several(tabs.length, Tab), boxLog: Area },
}) {
  private tabs!: TabHost;
  private log!: LogList;
  private lines: readonly LogLine[] = [];

  GC_XMWAR_LOG_UNION(logs: readonly XmwarLogUnionInfo[]) {
    if (this.tabs?.index !== CLAN) return 'settled';
    this.lines = logs.map(clanLine);
  }

  GC_XMWAR_LOG_MEMBER(logs: readonly XmwarLogMemberInfo[]) {
    if (this.tabs?.index !== OWN) return 'settled';
    this.lines = logs.map(ownLine);
  }

  protected override init() {
    const onSelect = ({ fetch }: (typeof tabs)[number]) => {
      this.lines = [];
      this.redraw();
      fetch();
    };
    this.tabs = new TabHost(this.ui.tab, { rows: tabs, look: 'strip', onSelect });
    this.log = new LogList(this.ui.boxLog);
  }

  protected override onShow() {
    this.tabs.show(CLAN);
  }

  protected override draw() {
    this.log.lines = this.lines;
  }
}

register({ XmWarLogPanel });
