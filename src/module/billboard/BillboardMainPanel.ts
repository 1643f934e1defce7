import { getBitBool } from '../../core/bits';
import { Area, panel, panels, register, rows, several } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { Button, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { Messages } from '../../net/wire/messages';
import type { BillboardInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { TabHost } from '../comp/tabs/TabHost';
import { BillboardMainItem } from './BillboardMainItem';

type Board = Messages['GC_BILLBOARD_QUERY'];

const labels = ['实力', '挑战'];

/** The hall of all rankings: a card for each, which opens the board. */
export class BillboardMainPanel extends panel({
  scene: 'ui/panel/billboard/BillboardMainPanel.scene',
  res: ['ui/com/billboard.atlas', 'ui/cn/billboard.atlas'],
  name: 'billboardMain',
  full: true,
  mask: 0.1,
  loading: true,
  controls: { tab: several(labels.length, Tab), list: rows(BillboardMainItem), boxPage: Area, btnBack: Button },
}) {
  private tabs!: TabHost;
  private tag = 1;
  private boards: readonly BillboardInfo[] = [];
  private reds = 0;
  /** Came while the hall was closed, and shows when it opens. */
  private pending: Board | undefined;
  private readonly host = { room: new Node(), onTurned: () => this.redraw() };

  GC_BILLBOARD_MAIN_QUERY(tag: number, boards: readonly BillboardInfo[], reds: number) {
    this.tag = tag;
    this.boards = boards;
    this.reds = reds;
    if (this.inStage()) this.ui.list.scrollValue = 0;
  }

  /** Whether a board has its place in here now. While the hall is closed it waits for that. */
  takesBoard(board: Board) {
    if (this.inStage()) panels.BillboardPanel.standIn(this.host);
    else this.pending = board;
    return this.inStage();
  }

  /** What lay above it may have changed something. */
  override onRefresh() {
    if (this.hasPage) panels.BillboardPanel.onRefresh();
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1109, String(this.tag));
  }

  override onResize() {
    super.onResize();
    if (this.hasPage) panels.BillboardPanel.onResize();
  }

  protected override init() {
    const { tab, list, boxPage, btnBack } = this.ui;
    this.host.room = boxPage;
    boxPage.mouseThrough = true;
    const rows = labels.map((label, index) => ({
      label,
      red: () => getBitBool(this.reds, index + 1),
      ask: () => this.turnTo(index + 1),
    }));
    this.tabs = new TabHost(tab, { rows, look: 'row' });
    list.renderHandler = (card: BillboardMainItem, _index, board: BillboardInfo) => card.setData(board);
    btnBack.onClick = () => (this.hasPage ? panels.BillboardPanel.close() : this.close());
  }

  protected override onShow() {
    const { pending } = this;
    this.pending = undefined;
    this.ui.list.scrollValue = 0;
    if (!pending) return;
    panels.BillboardPanel.GC_BILLBOARD_QUERY(...pending);
    panels.BillboardPanel.open();
  }

  protected override draw() {
    const { list } = this.ui;
    this.tabs.show(this.tag - 1);
    list.array = this.boards;
    list.visible = !this.hasPage;
  }

  protected override onClose() {
    if (this.hasPage) panels.BillboardPanel.close();
  }

  private get hasPage() {
    return panels.BillboardPanel.isIn(this.host);
  }

  private turnTo(tag: number) {
    // Also while it is closed: one that is still on its way stays away.
    panels.BillboardPanel.close();
    MsgSender.CG_BILLBOARD_MAIN_QUERY(tag);
  }
}

register({ BillboardMainPanel });
