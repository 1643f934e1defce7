import type { Ease } from '../engine/ease';
import type { Node } from '../engine/node';
import { set } from '../engine/set';
import { tweenChain, tweens } from '../engine/tweens';

interface Look {
  x?: number;
  y?: number;
  alpha?: number;
  /** In both directions. */
  scale?: number;
  /** Across alone. */
  scaleX?: number;
}

interface Step extends Look {
  /** How long the node takes to look like this. */
  ms: number;
  /** In ms, before it begins. */
  wait?: number;
  ease?: Ease;
}

const fieldsOf = ({ scale, ...look }: Look) => (scale === undefined ? look : { ...look, scaleX: scale, scaleY: scale });

/**
 * Lets a node come in. It has its first look at once, and takes on the others one after the other:
 *
 *     enter(this.ui.title, { alpha: 0, scale: 2 }, { wait: 300, ms: 90, alpha: 1, scale: 0.9 }, { ms: 60, scale: 1 });
 */
export function enter(node: Node, first: Look, ...steps: Step[]) {
  tweens.stop(node);
  set(node, fieldsOf(first));
  tweenChain(
    node,
    steps.map(({ ms, wait, ease, ...look }) => ({ to: fieldsOf(look), ms, delay: wait, ease })),
  );
}
