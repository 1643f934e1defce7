import { Global } from '../../core/Global';
import { set } from '../../engine/set';
import { tween } from '../../engine/tweens';
import type { Node } from '../../engine/ui';

const MS = 200;

/** The best appear, and what is told about them slides in from the right. */
export function enterHall({ boxBest, boxSide }: { boxBest: Node; boxSide: Node }) {
  set(boxBest, { alpha: 0 });
  set(boxSide, { x: Global.STAGE_WIDTH });
  tween(boxBest, { alpha: 1 }, MS, { ease: 'backInOut', replace: true });
  tween(boxSide, { x: 0 }, MS, { ease: 'backInOut', replace: true });
}
