import { Rect } from '../../engine/geometry';
import type { Node } from '../../engine/node';

/** Longer than any bar. */
const WHOLE = 10_000;

/**
 * What shows of a bar's picture. A value of 0 leaves a pixel to see, and so does 0 of 0; any other share of 0 is the
 * whole bar.
 */
const shown = (length: number) => (length >= 1 ? Math.min(length, WHOLE) : 1);

/** The bar's window, cut only along the bar: the picture's own size may come later. */
function windowOf(bar: Node) {
  bar.clip ??= new Rect(0, 0, WHOLE, WHOLE);
  return bar.clip;
}

/** Shows the left part of a bar: `setBarWidth(bar, (108 * hp) / hpMax)`. */
export function setBarWidth(bar: Node, width: number) {
  windowOf(bar).width = shown(width);
}

/** Shows the right part of a bar. The bar stays where it is. */
export function setBarWidthRight(bar: Node, width: number, fullWidth: number) {
  const window = windowOf(bar);
  window.width = shown(width);
  window.x = fullWidth - window.width;
}

/** Shows the upper part of a bar. */
export function setBarHeight(bar: Node, height: number) {
  windowOf(bar).height = shown(height);
}

/**
 * The length of a bar with milestones. Each has a stretch of its own length, which fills evenly between the goal
 * before it and its own.
 */
export function milestoneLength(value: number, goals: readonly number[], stretches: readonly number[]) {
  return goals.reduce((length, goal, index) => {
    const before = goals[index - 1] ?? 0;
    const share = value >= goal ? 1 : Math.max(0, (value - before) / (goal - before));
    return length + share * stretches[index];
  }, 0);
}
