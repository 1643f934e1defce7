import { Global } from '../../core/Global';
import { getLang } from '../../core/screen';
import { AttrSet } from '../../data/AttrSet';
import { set } from '../../engine/set';
import type { Label, Node } from '../../engine/ui';
import type { AttrPair, ItemData } from '../../net/wire/records';
import type { Grid } from '../comp/grid/Grid';

/** Shows a piece of equipment and all that it gives, in a box with a slot "grid" and the texts that are named here. */
export function drawPiece(box: Node, piece: ItemData) {
  const text = (name: string) => box.childByName(name) as Label;
  const slot = box.childByName('grid') as Grid;
  slot.showTip = false;
  slot.data = piece;
  set(text('txtName'), { text: piece.name, color: Global.color[piece.color] });
  drawColumns(text('txtBase'), text('txtBaseV'), piece.equip?.attr ?? []);
  drawColumns(text('txtExtra'), text('txtExtraV'), piece.equip?.extraAttr ?? []);
}

/** Names in one column, values in the other, a line each. */
function drawColumns(names: Label, values: Label, attrs: readonly AttrPair[]) {
  names.text = attrs.map(({ key }) => `${AttrSet.getKey(key) ?? ''} \n`).join('') || getLang('无');
  values.text = attrs.map(({ key, value }) => `+${AttrSet.getValue(key, value)} \n`).join('');
}
