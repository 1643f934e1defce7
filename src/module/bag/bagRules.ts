import { getBitBool } from '../../core/bits';
import { BagModel } from '../../data/BagModel';
import { ItemConst } from '../../net/ItemConst';
import { ItemData } from '../../net/wire/records';

/** Nobody uses more kinds of items at once. */
const MOST_KINDS = 10;
/** As many boxes of a kind, or heroes in all, come out at once. */
const MOST = 50;

const { MAIN_ITEM, SUB_2, SUB_HUNPO } = BagModel;

const can = ({ opflag }: ItemData, bit: number) => getBitBool(opflag, bit);

/** Whether there are enough pieces for a whole. */
const isComplete = ({ cnt, suipian }: ItemData) => suipian !== null && cnt >= suipian.fullcnt;

/** What can be opened or put together has a red dot. */
export function hasRed(item: ItemData) {
  const kind = item.mainType === MAIN_ITEM ? item.subType : 0;
  if (can(item, ItemConst.ITEM_OP_BOX_SELECT)) return can(item, ItemConst.ITEM_OP_BOX_RANDOM) && item.cnt > 0;
  if (kind === SUB_HUNPO) return can(item, ItemConst.ITEM_OP_HERO) && isComplete(item);
  return kind === SUB_2 && can(item, ItemConst.ITEM_OP_HECHENG) && isComplete(item);
}

/** So many of an item, wherever it lies. */
const some = (item: ItemData, cnt: number) => Object.assign(new ItemData(), item, { cnt, posType: 0 });

/** The boxes that one press opens. */
export function boxesToOpen(items: readonly ItemData[]) {
  const boxes = items.filter((item) => can(item, ItemConst.ITEM_OP_BOX_RANDOM)).slice(0, MOST_KINDS);
  return boxes.map((box) => some(box, Math.min(box.cnt, MOST)));
}

/** The pieces that one press turns into heroes. */
export function piecesToUse(items: readonly ItemData[]) {
  const pieces: ItemData[] = [];
  let room = MOST;
  for (const item of items) {
    if (!room || pieces.length === MOST_KINDS) break;
    const needed = item.subType === SUB_HUNPO && isComplete(item) ? item.suipian!.fullcnt : 0;
    if (!needed) continue;
    const heroes = Math.floor(item.cnt / needed);
    pieces.push(some(item, heroes < room ? item.cnt : room * needed));
    room = Math.max(0, room - heroes);
  }
  return pieces;
}
