import { attach } from '../../core/Attach';
import { countDown } from '../../core/Countdown';
import { urlItem } from '../../core/Skins';
import { all, getLang, onceAtATime, widget } from '../../core/screen';
import { toClockHMS, toDateTwo2 } from '../../core/text';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import { ItemConst } from '../../net/ItemConst';
import { Grid } from '../comp/grid/Grid';
import { Cost } from '../comp/item/Cost';
import { type Bounty, FINISHED, FRESH, stateOf } from './bountyRules';

/** What a row needs to know of its board. */
export interface BountyBoard {
  /** The item that sending somebody costs, and how many the player has. */
  intel: { id: number; icon: number; cnt: number };
  intelNeed: number;
  /** Sends a hero, or claims what one has brought. */
  onSend(task: Bounty): void;
  onQuickFinish(task: Bounty, button: Button): void;
}

/** The reward ends so far from the right edge where the row has no buttons. */
const COMPACT_MARGIN = 30;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 126, y: -8 };

/** A task of the bounty board. */
export class XuanshangTaskItem extends widget({
  scene: 'ui/panel/xuanShang/XuanshangTaskItem.scene',
  controls: {
    ...all(Image, 'imgFrame', 'imgCost'),
    ...all(Label, 'txtName', 'txtTime', 'txtCost', 'txtState'),
    ...all(Node, 'boxAction', 'boxTime', 'boxCost'),
    ...all(Button, 'btnSend', 'btnQuick'),
    grid: Grid,
  },
}) {
  static readonly TYPE1 = 1;
  /** Only tells what the task is. */
  static readonly TYPE2 = 2;

  private task: Bounty | undefined;
  private board: BountyBoard | undefined;
  private type = XuanshangTaskItem.TYPE1;

  setType(type: number) {
    this.type = type;
    this.redraw();
  }

  setData(task: Bounty, board?: BountyBoard) {
    this.task = task;
    this.board = board;
    this.redraw();
  }

  protected override draw() {
    const { ui, task, type } = this;
    if (!task) return;
    ui.imgFrame.skin = `ui/cn/xuanShang/qy_frame_${task.star}.png`;
    ui.txtName.text = task.name;
    ui.grid.data = task.item;
    ui.boxAction.visible = type === XuanshangTaskItem.TYPE1;
    if (type === XuanshangTaskItem.TYPE2) ui.grid.x = this.width - COMPACT_MARGIN - ui.grid.width * ui.grid.scaleX;
    this.showState(task);
  }

  private showState(task: Bounty) {
    const { ui, board } = this;
    const state = stateOf(task);
    const isFresh = state === FRESH;
    const isFinished = state === FINISHED;
    ui.boxTime.visible = isFresh;
    ui.txtTime.text = toDateTwo2(task.needTime);
    ui.boxCost.visible = !isFinished;
    ui.btnSend.visible = isFresh || isFinished;
    ui.btnQuick.visible = !isFresh && !isFinished;
    set(ui.btnSend, {
      label: isFresh ? '派遣' : '领取',
      skin: `ui/com/common/cm_btn_${isFresh ? 'lv' : 'cheng'}1.png`,
    });
    attach(ui.btnSend, 'red', isFinished && RED);
    countDown(ui.txtState, isFresh || isFinished ? -1 : task.endAt, {
      format: (seconds) => getLang('派遣中：') + toClockHMS(seconds),
      over: '已完成',
      onEnd: () => this.finish(task),
    });
    if (isFinished) ui.txtState.text = '已完成';
    if (!board) return;
    if (isFresh) this.showCost(board.intel.icon, board.intel.id, board.intelNeed, board.intel.cnt);
    else this.showCost(ItemConst.ICON_ZUANSHI, ItemConst.ID_ZUANSHI, task.zuanshiNeed);
    ui.btnSend.onClick = () => board.onSend(task);
    ui.btnQuick.onClick = onceAtATime(ui.btnQuick, () => board.onQuickFinish(task, ui.btnQuick), 'GC_BARTASK_UPDATE');
  }

  /** Intel is counted by the board, jade by the bag. */
  private showCost(icon: number, id: number, cnt: number, owned?: number) {
    const { imgCost, txtCost } = this.ui;
    const colors = owned === undefined ? ['#65686f', '#ff4e5b'] : ['#66635e', '#D45D55'];
    imgCost.skin = urlItem(icon);
    Cost.price(txtCost, { id, cnt }, { enough: colors[0], short: colors[1], owned });
  }

  /** The hero is back; the server need not say so. */
  private finish(task: Bounty) {
    task.leftTime = 0;
    if (task === this.task) this.redraw();
  }
}
