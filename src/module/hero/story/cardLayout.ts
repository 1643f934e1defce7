import type { Node } from '../../../engine/ui';
import type { TutengBase } from '../../../net/wire/records';

// How the card of a shared hero is laid out: it shows only what the hero has.

const SKILL_STEP = 100;
const SKILL_GAP = 20;

/** The room that so many skills take, before they are made smaller. */
export const skillRowWidth = (count: number) => (count ? SKILL_STEP * count - SKILL_GAP : 0);

/** The saint first, then the best. */
export const spiritOrder = (a: TutengBase, b: TutengBase) =>
  Number(b.type === 1) - Number(a.type === 1) || b.color - a.color || b.star - a.star || a.id - b.id;

const HEADS_WIDTH = 641;
const HEAD_STEP = 86;
/** So many scroll. */
const MANY = 7;

/** Few heads stand in the middle. */
export function placeSpirits(count: number) {
  return { x: count < MANY ? (HEADS_WIDTH - HEAD_STEP * count) / 2 : 10, dragEnabled: count >= MANY };
}

const GAP = 22;
const EDGE = 48;

/** Puts the boxes that show below each other. Returns where the card ends. */
export function placeBoxes(first: Node, others: readonly Node[]) {
  let end = first.y + first.height;
  for (const box of others.filter(({ visible }) => visible)) {
    box.y = end + GAP;
    end = box.y + box.height;
  }
  return end + GAP + EDGE;
}
