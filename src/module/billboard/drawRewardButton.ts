import type { Node } from '../../engine/ui';

/** A board without rewards for its goals. */
const NONE = -1;
const CLAIMABLE = 1;

/** The way to the rewards of a board, and whether one of them can be claimed. */
export function drawRewardButton(button: Node, dot: Node, state: number) {
  button.visible = state !== NONE;
  dot.visible = state === CLAIMABLE;
}
