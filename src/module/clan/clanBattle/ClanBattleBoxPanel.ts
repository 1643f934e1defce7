import { countDown } from '../../../core/Countdown';
import { Area, controlsIn, onceAtATime, panel, register, rows } from '../../../core/screen';
import { getStamp, toDayHour2 } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionWarBoxInfo } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';

const boxControls = { imgBox: Image, boxOpen: Node, grid: Grid, txtName: Label };

/** The boxes that a war of clans has brought: each member opens one, and sees who has opened the others. */
export class ClanBattleBoxPanel extends panel({
  scene: 'ui/panel/clan/clanBattle/ClanBattleBoxPanel.scene',
  res: ['ui/com/clanBattle.atlas'],
  name: 'clanBattleBoxPanel',
  mask: 0.6,
  dialog: true,
  controls: { imgBg: Image, txtTime: Label, list: rows(boxControls), boxEmpty: Area },
}) {
  private hasWon = false;
  private endTime = -1;
  private boxes: readonly UnionWarBoxInfo[] = [];

  GC_UNION_WAR_BOX(isWin: number, leftTime: number, boxes: readonly UnionWarBoxInfo[]) {
    this.hasWon = isWin === 1;
    this.endTime = getStamp(leftTime);
    this.boxes = boxes;
  }

  /** The place counts from 1. */
  GC_UNION_WAR_BOX_GET(place: number, opened: UnionWarBoxInfo) {
    this.boxes = this.boxes.map((box, index) => (index === place - 1 ? opened : box));
  }

  protected override init() {
    this.ui.list.renderHandler = (cell, index, box: UnionWarBoxInfo) => this.drawBox(cell, index, box);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { imgBg, txtTime, list, boxEmpty } = this.ui;
    imgBg.skin = `ui/cn/clan/bg_${this.hasWon ? 'liujingbaohan' : 'suyinbaohan'}.png`;
    countDown(txtTime, this.endTime, { text: '请在{1}内领取宝箱', format: toDayHour2 });
    list.array = this.boxes;
    boxEmpty.visible = !this.boxes.length;
  }

  private drawBox(cell: Node, index: number, { isOpen, item, name }: UnionWarBoxInfo) {
    const ui = controlsIn(cell, boxControls);
    const isClosed = isOpen !== 1;
    ui.boxOpen.visible = !isClosed;
    ui.grid.data = item;
    set(ui.txtName, { raw: true, fit: true, text: name });
    ui.imgBox.skin = isClosed ? `ui/com/clanBattle/icon_${this.hasWon ? 'liujinbaohan' : 'suyinbaohan'}.png` : '';
    const open = () => MsgSender.CG_UNION_WAR_BOX_GET(index + 1);
    // Each member has one box: while it opens, no other does.
    cell.onClick = isClosed ? onceAtATime(this.ui.list, open, 'GC_UNION_WAR_BOX_GET') : undefined;
  }
}

register({ ClanBattleBoxPanel });
