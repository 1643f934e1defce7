import { frame } from '../../engine/frame';
import type { Press } from '../../engine/input';
import type { Node } from '../../engine/node';
import { stage } from '../../engine/stage';
import { BasePanel } from './BasePanel';

/** The second of two quick taps was meant for what the first one hit, not for the page that it has opened. */
const DOUBLE_TAP_MS = 300;

/** Whether it lies on a page that has just come up. */
export function isFresh(target: Node) {
  let node: Node | null = target;
  while (node && !(node instanceof BasePanel)) node = node.parent;
  return node !== null && frame.now - node.showedAt < DOUBLE_TAP_MS;
}

/** A page that has just come up takes no press. */
export function guardFreshPages() {
  stage.on('capture:down', (press: Press) => {
    if (!isFresh(press.target)) return;
    stage.input.cancelClick();
    press.stop();
  });
}
