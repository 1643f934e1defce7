import { Rect } from '../../engine/geometry';
import type { Image } from '../../engine/Image';
import { onLongPress } from '../../engine/input';
import type { Node } from '../../engine/node';

const LONG_PRESS_MS = 700;

/** Calls back when the node is held; its click still comes. A second call for a node replaces the first. */
export function setLongPress(node: Node, callback: (node: Node) => void) {
  onLongPress(node, LONG_PRESS_MS, callback);
}

/** Lets a dialog's box take presses only within the visible part of the standard frame, whose edges are clear. */
export function setBgArea(box: Node, frame: Image) {
  if (frame.skin !== 'ui/com/common/cm_frame_tanchuang2.png') return;
  box.hitArea = new Rect(59, 69, frame.width - 121, frame.height - 125);
}
