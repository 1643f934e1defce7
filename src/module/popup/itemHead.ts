import type { Ui } from '../../core/screen';
import { txtNum } from '../../core/text';
import { set } from '../../engine/set';
import { HtmlText, Label } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';

/** What a dialog about one item has at its head. */
export const itemHead = { grid: Grid, txtName: Label, txtDes1: Label, txtDes2: HtmlText, lblCnt: Label, txtCnt: Label };

/** From the left edge of the word before the count to that of the count. */
const WORD_WIDTH = 72;
/** Between the name and that word. */
const GAP = 12;

/** Shows the item without its count, which `count` tells by itself. The count ends at `right`. */
export function showHead(ui: Ui<typeof itemHead>, item: ItemData, count: number | string, right = 560) {
  const { grid, txtName, txtDes1, txtDes2, lblCnt, txtCnt } = ui;
  grid.isTip = true;
  grid.data = item;
  grid.setCnt(1);
  txtDes2.html = item.desc2;
  txtCnt.text = typeof count === 'number' ? txtNum(count) : count;
  txtCnt.x = right - txtCnt.textWidth;
  lblCnt.x = txtCnt.x - WORD_WIDTH;
  set(txtName, { text: item.name, width: lblCnt.x - txtName.x - GAP, fit: true });
  set(txtDes1, { text: item.desc1, width: right - txtDes1.x, fit: true });
}
