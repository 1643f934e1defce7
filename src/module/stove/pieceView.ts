import { Global } from '../../core/Global';
import { all, controlsIn, getLang } from '../../core/screen';
import { AttrSet } from '../../data/AttrSet';
import { set } from '../../engine/set';
import { Label, type Node } from '../../engine/ui';
import type { AttrPair, ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';

export const pieceParts = { grid: Grid, ...all(Label, 'txtName', 'txtBase', 'txtBaseV', 'txtExtra', 'txtExtraV') };

/** Shows a piece of equipment and all that it gives. */
export function drawPiece(box: Node, piece: ItemData) {
  const { grid, txtName, txtBase, txtBaseV, txtExtra, txtExtraV } = controlsIn(box, pieceParts);
  grid.showTip = false;
  grid.data = piece;
  set(txtName, { text: piece.name, color: Global.color[piece.color] });
  drawColumns(txtBase, txtBaseV, piece.equip?.attr ?? []);
  drawColumns(txtExtra, txtExtraV, piece.equip?.extraAttr ?? []);
}

/** Names in one column, values in the other, a line each. */
function drawColumns(names: Label, values: Label, attrs: readonly AttrPair[]) {
  names.text = attrs.map(({ key }) => `${AttrSet.getKey(key) ?? ''} \n`).join('') || getLang('无');
  values.text = attrs.map(({ key, value }) => `+${AttrSet.getValue(key, value)} \n`).join('');
}
