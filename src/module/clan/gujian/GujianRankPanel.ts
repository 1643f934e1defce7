import { Area, all, panel, panels, register, rows, several } from '../../../core/screen';
import { Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { BillboardEntry, UnionGujianIconInfo } from '../../../net/wire/records';
import { BillboardItem } from '../../billboard/BillboardItem';
import { Tab } from '../../comp/base/Tab';
import { TabHost } from '../../comp/tabs/TabHost';
import { goalTabs } from './gujianRules';

const PLAYERS = 0;

/** Who has done most for an objective. */
export class GujianRankPanel extends panel({
  scene: 'ui/panel/clan/gujian/GujianRankPanel.scene',
  res: ['ui/com/clan/gujian.atlas', 'ui/com/billboard.atlas', 'ui/cn/billboard.atlas'],
  name: 'gujianRankPanel',
  mask: 0.5,
  dialog: true,
  loading: true,
  controls: {
    ...all(Label, 'txtTitle', 'txtValueName'),
    tab: several(5, Tab),
    list: rows(BillboardItem),
    boxMine: Area,
    boxEmpty: Node,
  },
}) {
  private goals: readonly UnionGujianIconInfo[] = [];
  private place = 0;
  private board: Messages['GC_UNION_GUJIAN_BILLBOARD'] | undefined;
  private tabs!: TabHost;

  show(place: number) {
    this.place = place;
    this.open();
  }

  GC_UNION_GUJIAN_ICON(goals: readonly UnionGujianIconInfo[]) {
    this.goals = goals;
  }

  GC_UNION_GUJIAN_BILLBOARD(...board: Messages['GC_UNION_GUJIAN_BILLBOARD']) {
    if (board[0] !== this.goals[this.place]?.id) return 'not yet';
    this.board = board;
  }

  protected override init() {
    const { tab, list } = this.ui;
    const rows = goalTabs(() => this.goals);
    this.tabs = new TabHost(tab, { rows, look: 'strip', onSelect: (_row, place) => this.turnTo(place) });
    list.renderHandler = (row: BillboardItem, _index, entry: BillboardEntry) => row.setData(entry, 0, PLAYERS);
  }

  protected override onShow() {
    this.tabs.show(this.place);
  }

  protected override draw() {
    const { ui, board } = this;
    const [, entries = [], own, title = '', valueName = ''] = board ?? [];
    this.tabs.draw();
    ui.txtTitle.text = title;
    ui.txtValueName.text = valueName;
    ui.list.array = entries;
    ui.boxEmpty.visible = board !== undefined && !entries.length;
    ui.boxMine.visible = own !== undefined;
    if (own) panels.BillboardPanel.setMyInfo(own, ui.boxMine, 0, PLAYERS);
  }

  private turnTo(place: number) {
    const goal = this.goals[place];
    if (!goal) return;
    this.place = place;
    this.board = undefined;
    this.ui.list.scrollValue = 0;
    MsgSender.CG_UNION_GUJIAN_BILLBOARD(goal.id);
    this.redraw();
  }
}

register({ GujianRankPanel });
