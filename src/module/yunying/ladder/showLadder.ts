import type { List } from '../../../engine/ui';
import { OPEN, READY } from '../../comp/feature/claims';
import { Rail } from '../../comp/feature/Rail';
import type { LadderStep, Step } from './LadderStep';

const STEP = 148;
const THICKNESS = 16;
/** The rail begins that far below the lowest step's middle, and is so much shorter than the ladder. */
const FOOT = 53;
const TOP = 46;

/** The step to look at: the last that can be claimed, else the last that is to come; 0 for neither. */
export function stepInView(steps: readonly Pick<Step, 'state'>[]) {
  const states = steps.map(({ state }) => state);
  return Math.max(0, states.includes(READY) ? states.lastIndexOf(READY) : states.lastIndexOf(OPEN));
}

/**
 * Shows steps from the lowest, which comes first, up to the last, on both sides of a rail. `reached` of them the player
 * has come to. An empty list begins with the step to look at; a filled one stays where the player has scrolled it.
 */
export function showLadder(list: List, steps: readonly Step[], reached: number) {
  const downwards = [...steps].reverse();
  const isNew = !list.array.length;
  list.renderHandler = (row: LadderStep, index, step: Step) => row.show(step, index % 2 === 1);
  list.array = downwards;
  const { content } = list;
  const found = content.childByName('rail');
  const rail = found instanceof Rail ? found : content.addChildAt(new Rail(), 0);
  rail.name = 'rail';
  rail.visible = steps.length > 0;
  const length = Math.max(0, STEP * steps.length - TOP);
  rail.setPos((list.width - THICKNESS) / 2, TOP).setSize(THICKNESS, length);
  rail.show(reached > 0 ? Math.min(length, STEP * reached - FOOT) : 0, 'up');
  if (isNew) list.scrollTo(stepInView(downwards));
}
