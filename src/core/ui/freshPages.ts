import { frame } from '../../engine/frame';
import type { Point } from '../../engine/geometry';
import type { Press } from '../../engine/input';
import type { Node } from '../../engine/node';
import { stage } from '../../engine/stage';
import { BasePanel } from './BasePanel';

/** The second of two quick taps was meant for what the first one hit, not for the page that it has opened or uncovered. */
const DOUBLE_TAP_MS = 300;
/** So far apart they may lie. */
const SLIP = 40;

/** What the last press has hit, where and when. */
let last: { target: Node; place: Point; time: number } | undefined;

/** The panel that a node lies on. */
export function pageOf(target: Node | null) {
  let node = target;
  while (node && !(node instanceof BasePanel)) node = node.parent;
  return node;
}

const isRecent = (time: number) => frame.now - time < DOUBLE_TAP_MS;

/**
 * Whether it lies on a page that has just come up, or at a place that a press has just freed: what it hit has gone, with
 * its page or, like a button that starts something, to make room for another one.
 */
export function isFresh(target: Node, place?: Point) {
  const page = pageOf(target);
  if (page && isRecent(page.showedAt)) return true;
  if (!place || !last || last.target.inSight || !isRecent(last.time)) return false;
  return Math.hypot(place.x - last.place.x, place.y - last.place.y) < SLIP;
}

/** Such a page or place takes no press. */
export function guardFreshPages() {
  stage.on('capture:down', (press: Press) => {
    const { target, stageX: x, stageY: y } = press;
    if (!isFresh(target, { x, y })) {
      last = { target, place: { x, y }, time: frame.now };
      return;
    }
    stage.input.cancelClick();
    press.stop();
  });
}
