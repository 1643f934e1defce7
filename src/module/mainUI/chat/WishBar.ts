import { all, getLang, panels, widget } from '../../../core/screen';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionWishItem } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { ClanWishes, makeWish } from './ClanWishes';

/** Tells the server which screen asks. */
const HERE = 0;

/** Below the clan's talk: what the player wishes for, and how far the others have helped him. */
export class WishBar extends widget({
  scene: 'client/mainUI/chat/WishBar.scene',
  controls: {
    ...all(Grid, 'grid1', 'grid2'),
    ...all(Button, 'btnAdd1', 'btnAdd2', 'btnHelp'),
    ...all(Label, 'txtFree', 'txtCount'),
    imgBar: Image,
  },
}) {
  protected override init() {
    const { btnAdd1, btnAdd2, btnHelp } = this.ui;
    for (const button of [btnAdd1, btnAdd2]) button.onClick = () => panels.ClanWishSelectPanel.open(wish);
    btnHelp.onClick = () => MsgSender.CG_UNION_WISH_QUERY(1);
  }

  protected override draw() {
    const { grid1, grid2, btnAdd1, btnAdd2, txtFree, txtCount, imgBar } = this.ui;
    const { wishItems, donateCnt, curCnt, maxCnt } = ClanWishes;
    [grid1, grid2].forEach((grid, index) => {
      grid.data = wishItems[index] ?? null;
      grid.visible = wishItems.length > 0;
    });
    for (const button of [btnAdd1, btnAdd2]) button.visible = !wishItems.length;
    txtFree.text = getLang('免费援助次数：{1}', [donateCnt]);
    txtCount.text = `${curCnt}/${maxCnt}`;
    imgBar.scaleX = maxCnt > 0 ? Math.min(1, curCnt / maxCnt) : 0;
  }
}

function wish(...chosen: UnionWishItem[]) {
  ClanWishes.set({ wishItems: chosen.map(({ item }) => item) });
  makeWish(chosen, HERE);
}
