import { Global } from '../../core/Global';
import { type Area, controlsIn } from '../../core/screen';
import { AttrSet } from '../../data/AttrSet';
import { set } from '../../engine/set';
import { Image, Label, type Node } from '../../engine/ui';
import { type AttrPair, ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import type { ItemNum } from '../comp/item/ItemNum';
import { Gear } from './Gear';
import { canImprove, canStrengthen, EQUIP, sumAttrs } from './gearRules';

/** What lies behind a place while its equipment shows, and while its strength does. */
const grounds = ['ui/com/stove/grid_bg.png', 'ui/com/stove/grid_bg2.png'];

export const placeParts = { bg: Image, grid: Grid, txtName: Label };

/** Draws one of the twelve places. */
export function drawPlace(box: Node, place: number, mode: number) {
  const { bg, grid: slot, txtName } = controlsIn(box, placeParts);
  const strength = Gear.strengthAt(place);
  bg.skin = grounds[mode];
  txtName.text = Global.txtEquip[place - 1];
  slot.showTip = false;
  if (mode === EQUIP) {
    slot.data = Gear.wornAt(place) ?? null;
    slot.marks = { red: canImprove(place) };
    return;
  }
  const piece = Gear.wornAt(place) ?? strength?.equip;
  slot.data = piece ? withoutGrade(piece) : null;
  const level = strength && { level: strength.nowLV, text: `+${strength.nowLV}` };
  slot.marks = { red: canStrengthen(place), ...level };
}

/** The level takes all the attention. The piece itself is also others' to show. */
const withoutGrade = (piece: ItemData) => Object.assign(new ItemData(), piece, { grade: 0 });

/** Sums up attributes in the texts of a box, the lowest ids first; without any, the note shows instead. */
export function drawAttrTotals(box: Area, note: Node, lists: readonly (readonly AttrPair[] | undefined)[]) {
  const totals = sumAttrs(lists);
  note.visible = !totals.length;
  box.visible = totals.length > 0;
  box.children.forEach((row, index) => {
    const total = totals[index];
    (row as Label).text = total
      ? `${AttrSet.getKey(total.key) ?? ''} +${AttrSet.getValue(total.key, total.value)}`
      : '';
  });
}

/** Tells how much the player has of each material. */
export function drawMaterials(counts: readonly ItemNum[], materials: readonly ItemData[]) {
  counts.forEach((count, index) => {
    const material = materials[index];
    count.visible = material !== undefined;
    if (material) set(count, { iconTipShow: true, data: material });
  });
}
