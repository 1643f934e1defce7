import { attach } from '../../core/Attach';
import { Global } from '../../core/Global';
import { lastIndexOf } from '../../core/lists';
import { Area, all, controlsIn, once, panel, panels, register, rows } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { Button, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { Messages } from '../../net/wire/messages';
import type { BillboardEntry, BubbleInfo } from '../../net/wire/records';
import { BillboardItem } from './BillboardItem';
import { BillboardTab } from './BillboardTab';
import { BillboardTopItem } from './BillboardTopItem';
import { hasBubbles } from './boardRules';
import { drawEntry, entryControls, OWN_ICON } from './drawEntry';
import { drawRewardButton } from './drawRewardButton';

type Fields = Messages['GC_BILLBOARD_QUERY'];

/** Keeps the list where it was. */
const SAME_PLACE = 1;
const IN_HALL = 0;

/** Where the page stands when it is not alone. */
export interface BoardHost {
  room: Node;
  /** The page has opened or closed. */
  onTurned(): void;
}

/** One ranking: in the hall of all rankings, or alone over the screen that has asked for it. */
export class BillboardPanel extends panel({
  scene: 'ui/panel/billboard/BillboardPanel.scene',
  res: ['ui/com/billboard.atlas', 'ui/cn/billboard.atlas'],
  name: 'billboard',
  controls: {
    tab: BillboardTab,
    list: rows(BillboardItem),
    top: BillboardTopItem,
    ...all(Label, 'txtTitle', 'txtTitle1', 'txtTitle2', 'txtBubble', 'txtNote'),
    ...all(Node, 'boxFx', 'imgEmpty', 'redReward'),
    boxMine: entryControls,
    boxBubble: Area,
    ...all(Button, 'btnHelp', 'btnReward', 'btnBack'),
  },
}) {
  private fields: Fields | undefined;
  private host: BoardHost | undefined;
  private bubbles: readonly BubbleInfo[] = [];
  /** The server has told anew who leads. */
  private isNew = false;

  /** The page is shown alone. */
  setSingle() {
    this.standIn(undefined);
  }

  /** The page belongs to a host until it closes or is shown elsewhere. */
  standIn(host: BoardHost | undefined) {
    if (host === this.host) return;
    const { isOpen } = this;
    if (isOpen) this.close();
    this.host = host;
    this.managed = host === undefined;
    this.setParent(host?.room ?? Global.uiLayer);
    this.onResize();
    if (isOpen) this.open();
  }

  isIn(host: BoardHost) {
    return this.isOpen && this.host === host;
  }

  GC_BILLBOARD_QUERY(...fields: Fields) {
    const [, place] = fields;
    const isAlone = this.isOpen && !this.host;
    if (place !== IN_HALL) this.setSingle();
    // Its own tabs ask as if it were in there.
    else if (!isAlone && !panels.BillboardMainPanel.takesBoard(fields)) return 'settled';
    this.fields = fields;
    this.isNew = true;
  }

  GC_BUBBLE_LOGIN(_name: string, _body: number, bubbles: readonly BubbleInfo[]) {
    this.bubbles = bubbles;
    this.redraw();
  }

  /** Draws the player's own line into any view with the parts that a line has. */
  setMyInfo(entry: BillboardEntry, view: Area, queryType: number, boardType: number) {
    drawEntry(controlsIn(view, entryControls), entry, { queryType, boardType }, OWN_ICON);
  }

  /** Within the hall it asks again when the hall does; alone it stays as it is. */
  override onRefresh() {
    if (!this.host || !this.fields) return;
    const [boardType, place] = this.fields;
    MsgSender.CG_BILLBOARD_QUERY(boardType, place, SAME_PLACE);
  }

  override onResize() {
    super.onResize();
    const { host, body } = this;
    if (!host || !body) return;
    const { width, height } = host.room;
    this.setSize(width, height);
    body.setSize(width, height);
  }

  protected override init() {
    const { ui } = this;
    attach(ui.boxFx, 'glow', { effect: 600009, x: 360, y: 500 });
    ui.list.renderHandler = (row: BillboardItem, _index, entry: BillboardEntry) => {
      const [boardType, , , , , , , , queryType] = this.fields!;
      row.setData(entry, queryType, boardType);
    };
    ui.tab.selectFun = (index) => {
      const board = this.fields?.[11][index];
      if (board) MsgSender.CG_BILLBOARD_QUERY(board.boardType, IN_HALL, 0);
    };
    ui.btnHelp.onClick = () => panels.RulePanel.show(this.fields?.[10] ?? 0);
    ui.boxBubble.onClick = () => panels.TopBubbleSetting.open();
    ui.btnBack.onClick = () => this.close();
    once(ui.btnReward, () => MsgSender.CG_BILLBOARD_AIM_QUERY(this.fields![0]), 'GC_BILLBOARD_AIM_QUERY');
  }

  protected override onShow() {
    this.host?.onTurned();
  }

  protected override draw() {
    const { ui, fields } = this;
    if (!fields) return;
    const [boardType, , clientParam, entries, own, name, title1, title2, queryType, red, help, tabs] = fields;
    ui.list.array = entries;
    ui.tab.setData(tabs);
    if (this.isNew) {
      this.isNew = false;
      if (clientParam !== SAME_PLACE) ui.list.scrollValue = 0;
      ui.tab.scrollIndex(lastIndexOf(tabs, (board) => board.boardType === boardType));
    }
    // Within the hall, that has the way back.
    ui.btnBack.visible = !this.host;
    ui.txtTitle.text = name;
    ui.txtTitle1.text = title1;
    ui.txtTitle2.text = title2;
    ui.btnHelp.visible = help !== 0;
    ui.imgEmpty.visible = !entries.length;
    ui.top.setData(entries[0], boardType);
    this.setMyInfo(own, ui.boxMine, queryType, boardType);
    drawRewardButton(ui.btnReward, ui.redReward, red);
    ui.boxBubble.visible = own.rank === 1 && boardType === BillboardType.TYPE_ZHANDOULI;
    ui.txtBubble.text = this.bubbles[0]?.desc ?? '--';
    ui.txtNote.visible = hasBubbles(boardType);
  }

  protected override onClose() {
    this.host?.onTurned();
  }
}

register({ BillboardPanel });
