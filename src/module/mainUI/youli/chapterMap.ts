import { pool } from '../../../engine/pool';
import type { Node } from '../../../engine/ui';
import type { BattleInfo } from '../../../net/wire/records';
import { YouliPoint } from './YouliPoint';

const POOL = 'YouliPoint';

/** The stages of a chapter on its map. */
export function showPoints(map: Node, { posList, nowFinishID }: BattleInfo) {
  for (const point of map.children.slice()) if (point instanceof YouliPoint) pool.put(POOL, point);
  for (const place of posList) {
    const point = map.addChild(pool.take(POOL, () => new YouliPoint()));
    point.setData(place, place.battleID <= nowFinishID);
    point.setSelected(place.battleID === nowFinishID + 1);
  }
}
