import { urlClan } from '../../core/Skins';
import { Area, getLang, once, Picture, widget } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import type { Press } from '../../engine/input';
import { set } from '../../engine/set';
import { Button, Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { BillboardInfo } from '../../net/wire/records';
import { RoleHead } from '../comp/role/RoleHead';
import { drawRewardButton } from './drawRewardButton';

/** Tells the server that the player was tapped among those of the arena. */
const ARENA = 1;
const IN_HALL = 0;

/** A board in the hall of rankings, with whoever leads it. */
export class BillboardMainItem extends widget({
  scene: 'ui/panel/billboard/BillboardMainItem.scene',
  controls: {
    imgBg: Image,
    txtTitle: Label,
    btnReward: Button,
    redReward: Area,
    head: RoleHead,
    imgClan: Picture,
    txtName: Label,
    txtValue: Label,
  },
}) {
  private board: BillboardInfo | undefined;

  setData(board: BillboardInfo) {
    this.board = board;
    this.redraw();
  }

  protected override init() {
    once(
      this,
      () => this.board && MsgSender.CG_BILLBOARD_QUERY(this.board.boardType, IN_HALL, 0),
      'GC_BILLBOARD_QUERY',
    );
    const { btnReward } = this.ui;
    btnReward.on('click', (press: Press) => press.stop());
    once(
      btnReward,
      () => this.board && MsgSender.CG_BILLBOARD_AIM_QUERY(this.board.boardType),
      'GC_BILLBOARD_AIM_QUERY',
    );
  }

  protected override draw() {
    const { ui, board } = this;
    if (!board) return;
    const { boardType, name, bg, red, firstItem } = board;
    const isClan = boardType === BillboardType.TYPE_UNION && firstItem !== null;
    ui.imgBg.skin = `res/image/com/billboard/p_frame_${bg}.png`;
    set(ui.txtTitle, { fit: true, text: name });
    drawRewardButton(ui.btnReward, ui.redReward, red);
    const queryType = boardType === BillboardType.TYPE_JJC ? ARENA : 0;
    set(ui.head, { visible: !isClan, queryType, data: firstItem?.roleBase ?? null });
    set(ui.imgClan, { visible: isClan, skin: isClan ? urlClan(firstItem.roleBase.head) : '' });
    const leader = firstItem
      ? { text: firstItem.roleBase.name, color: '#53514b' }
      : { text: getLang('虚位以待'), color: '#9b4e41' };
    set(ui.txtName, { raw: true, fit: true }, leader);
    set(ui.txtValue, { fit: true, text: firstItem?.value ?? '' });
  }
}
