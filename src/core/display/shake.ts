import type { Node } from '../../engine/node';
import { type TweenStep, tweenChain, tweens } from '../../engine/tweens';

/** From -1 to 1, the far ends more often. */
const swing = () => Math.sin(Math.random() * 2 * Math.PI);

/** Moves a node through the steps and puts it back to where it was. */
function shake(node: Node, count: number, makeStep: (x: number, y: number) => TweenStep<'x' | 'y'>, done?: () => void) {
  // A second blow during the first: the node returns to its place, or it would wander.
  tweens.finish(node);
  const { x, y } = node;
  const steps = Array.from({ length: count }, () => makeStep(x, y));
  const back = () => {
    node.setPos(x, y);
    done?.();
  };
  tweenChain(node, [...steps, { to: {}, ms: 0, done: back }]);
}

/** Shakes a node for a little under a second, as by a blow. */
export function setShake(node: Node, done?: () => void) {
  const jolt = () => swing() * Math.random() * 12;
  const step = (x: number, y: number) => {
    const ms = 20 + Math.random() * 10;
    return { to: { x: x + jolt(), y: y + jolt() }, ms, delay: ms };
  };
  shake(node, 16, step, done);
}

/** Shakes a node up and down, 40 ms a step. */
export function setShakeY(node: Node, amplitude: number, steps: number, done?: (node: Node) => void) {
  const step = (_x: number, y: number) => ({ to: { y: y + swing() * amplitude }, ms: 20, delay: 20 });
  shake(node, steps, step, () => done?.(node));
}

export type Axis = 'x' | 'y';

/** Shakes a node along some axes, 40 ms a step, from where it is. Whoever calls this puts it back. */
export function jolt(node: Node, axes: readonly Axis[], amplitude: number, count: number, done: () => void) {
  const rest = { x: node.x, y: node.y };
  const place = () => Object.fromEntries(axes.map((axis) => [axis, rest[axis] + amplitude * swing()]));
  const steps = Array.from({ length: count }, () => {
    return { to: place(), ms: 20, delay: 20, ease: 'quadOut' } satisfies TweenStep;
  });
  tweenChain<Node, Axis>(node, [...steps, { to: {}, ms: 0, done }]);
}
