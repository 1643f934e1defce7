import type { Area } from '../../../core/screen';
import { inFrames } from '../../../engine/inFrames';
import { pool } from '../../../engine/pool';
import type { Node } from '../../../engine/ui';
import type { BattleInfo } from '../../../net/wire/records';
import { YouliPoint } from './YouliPoint';

const POOL = 'YouliPoint';

/** By map: how often its points have been shown. */
const rounds = new WeakMap<Node, number>();

/** The stages of a chapter on its map. A slow phone needs several frames for them. */
export function showPoints(map: Area, info: BattleInfo) {
  for (const point of map.children.slice()) if (point instanceof YouliPoint) pool.put(POOL, point);
  const round = (rounds.get(map) ?? 0) + 1;
  rounds.set(map, round);
  const isCurrent = () => rounds.get(map) === round && !map.destroyed;
  inFrames(addPoints(map, info, isCurrent), () => {}, console.error);
}

function* addPoints(map: Node, { posList, nowFinishID }: BattleInfo, isCurrent: () => boolean) {
  for (const place of posList) {
    if (!isCurrent()) return;
    const point = map.addChild(pool.take(POOL, () => new YouliPoint()));
    point.setData(place, place.battleID <= nowFinishID);
    point.setSelected(place.battleID === nowFinishID + 1);
    yield;
  }
}
