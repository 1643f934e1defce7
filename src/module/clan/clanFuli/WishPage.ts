import { all, controlsIn, getLang, once, onceAtATime, panels, rows, seeFirst, type Ui } from '../../../core/screen';
import { font } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, type Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionWishInfo, UnionWishItem } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { assistWish, ClanWishes, makeWish } from '../../mainUI/chat/ClanWishes';

/** Tells the server which screen asks. */
const HERE = 1;

const rowControls = {
  ...all(Grid, 'grid1', 'grid2'),
  ...all(Label, 'txtName', 'txtCount'),
  imgBar: Image,
  btnHelp: Button,
};

export const wishControls = {
  ...all(Grid, 'grid1', 'grid2'),
  ...all(Button, 'btnAdd1', 'btnAdd2', 'btnWish', 'btnLog'),
  ...all(Label, 'txtFree', 'txtMine', 'txtNoWish'),
  txtReset: HtmlText,
  imgMine: Image,
  listWish: rows(rowControls),
};

/** What the members of the clan wish for. Each has a wish a day, and the others fulfil it. */
export class WishPage {
  /** What the player has picked, until the server knows. */
  private picks: readonly UnionWishItem[] = [];

  constructor(private readonly ui: Ui<typeof wishControls>) {
    const { grid1, grid2, btnAdd1, btnAdd2, btnWish, btnLog, listWish, txtReset } = ui;
    for (const slot of [grid1, grid2]) slot.showName = true;
    for (const part of [btnAdd1, btnAdd2]) part.onClick = () => this.pick();
    btnWish.onClick = () => (this.picks.length ? this.send() : FloatTip.add('道具未选择'));
    once(btnLog, () => MsgSender.CG_UNION_WISH_LOG(), 'GC_UNION_WISH_LOG');
    listWish.renderHandler = drawWish;
    txtReset.html = getLang('每日凌晨{1}点重置祈愿次数', [font('24:00', '#508769', 24)]);
  }

  draw() {
    const { ui } = this;
    const { donateCnt, curCnt, maxCnt, wishItems, notices } = ClanWishes;
    const hasWish = wishItems.length > 0;
    if (hasWish) this.picks = [];
    const shown = hasWish ? wishItems : this.picks.map(({ item }) => item);
    [ui.grid1, ui.grid2].forEach((slot, index) => {
      slot.data = shown[index] ?? null;
      slot.visible = shown.length > 0;
      slot.showTip = hasWish;
      slot.onClick = hasWish ? undefined : () => this.pick();
    });
    for (const button of [ui.btnAdd1, ui.btnAdd2]) button.visible = !shown.length;
    ui.txtFree.text = getLang('免费援助次数：') + donateCnt;
    ui.txtMine.text = `${curCnt}/${maxCnt}`;
    ui.imgMine.scaleX = shareOf(curCnt, maxCnt);
    set(ui.btnWish, { label: hasWish ? '已祈愿' : '祈愿', disabled: hasWish });
    ui.listWish.array = notices;
    ui.txtNoWish.visible = !notices.length;
  }

  private pick() {
    panels.ClanWishSelectPanel.open((...picks) => {
      this.picks = picks;
      this.send();
      this.draw();
    });
  }

  private send() {
    onceAtATime(this.ui.btnWish, () => makeWish(this.picks, HERE), 'GC_UNION_WISH_QUERY')();
  }
}

const shareOf = (count: number, most: number) => (most > 0 ? Math.min(count / most, 1) : 0);

function drawWish(row: Node, _index: number, wish: UnionWishInfo) {
  const ui = controlsIn(row, rowControls);
  const { roleBaseSend: role, curCnt, maxCnt, wishItems } = wish;
  const isOwn = role.uuid === RoleData.data?.uuid;
  ui.grid1.data = wishItems[0] ?? null;
  ui.grid2.data = wishItems[1] ?? null;
  set(ui.txtName, { raw: true, fit: true, text: role.name });
  ui.txtCount.text = `${curCnt}/${maxCnt}`;
  ui.imgBar.scaleX = shareOf(curCnt, maxCnt);
  ui.btnHelp.disabled = isOwn;
  seeFirst(ui.btnHelp, curCnt);
  once(ui.btnHelp, () => assistWish(role.uuid, ui.btnHelp, HERE), 'GC_UNION_WISH_DONATE');
}
