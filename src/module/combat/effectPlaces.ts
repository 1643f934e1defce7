import type { EffectActor } from '../../core/actor/EffectActor';
import type { SpineActor } from '../../core/actor/SpineActor';
import type { PosList } from '../../net/wire/records';

interface Place {
  /** As a share of the figure's height. */
  height: number;
  /** Pixels above that. */
  above?: number;
  isBehind?: boolean;
  /** Does not turn with the body. */
  isFixed?: boolean;
}

const HEAD_ROOM = 30;

/** Where an effect can hang, by the first number of its anchor. */
const places: Record<number, Place> = {
  0: { height: 0 },
  1: { height: 2 / 3 },
  2: { height: 0, isBehind: true },
  3: { height: 1 / 2 },
  4: { height: 1, above: HEAD_ROOM },
  5: { height: 0, isBehind: true, isFixed: true },
  6: { height: 1, above: HEAD_ROOM, isFixed: true },
};

/** Hangs an effect on a figure. The anchor is a place and how far from it, forward and down; none is the feet. */
export function hangEffect(effect: EffectActor, figure: SpineActor, anchor?: PosList, dy = 0) {
  const [kind = 0, forward = 0, down = 0] = anchor?.list ?? [];
  const place = places[kind];
  if (!place) {
    effect.removeSelf();
    return;
  }
  const { height, above = 0, isBehind, isFixed } = place;
  const parent = isFixed ? figure : figure.bodySp;
  if (isBehind) parent.addChildAt(effect, 0);
  else parent.addChild(effect);
  effect.setPos(-(figure.getWay() || 1) * forward, -height * figure.height - above + dy + down);
}
