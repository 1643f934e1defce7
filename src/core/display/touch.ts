import { Drag } from '../../engine/drag';
import { frame } from '../../engine/frame';
import { Rect } from '../../engine/geometry';
import type { Image } from '../../engine/Image';
import { onLongPress, type Press } from '../../engine/input';
import type { Node } from '../../engine/node';

const LONG_PRESS_MS = 700;

/** Calls back when the node is held; its click still comes. A second call for a node replaces the first. */
export function setLongPress(node: Node, callback: (node: Node) => void) {
  onLongPress(node, LONG_PRESS_MS, callback);
}

/** A swipe is over so soon, and at least so long. */
const SWIPE_MS = 500;
const SWIPE_LENGTH = 20;

/**
 * Calls back when a finger swipes over a node: with 1 to the left, as to the next page, with -1 to the right. Lists in
 * it keep the movements that scroll them, and a swipe that begins on a button presses nothing.
 */
export function onSwipe(node: Node, callback: (way: -1 | 1) => void) {
  let start = { x: 0, time: 0 };
  const release = (press: Press | undefined, wasDragged: boolean) => {
    const way = press && wasDragged && frame.now - start.time <= SWIPE_MS ? press.stageX - start.x : 0;
    if (Math.abs(way) > SWIPE_LENGTH) callback(way > 0 ? -1 : 1);
  };
  const hold = ({ stageX }: Press) => {
    start = { x: stageX, time: frame.now };
  };
  const takes = (x: number, y: number) => Math.abs(x) > Math.abs(y);
  new Drag(node, { takes, hold, begin: () => {}, move: () => {}, release }).listen(true);
}

/** Lets a dialog's box take presses only within the visible part of the standard frame, whose edges are clear. */
export function setBgArea(box: Node, frame: Image) {
  if (frame.skin !== 'ui/com/common/cm_frame_tanchuang2.png') return;
  box.hitArea = new Rect(59, 69, frame.width - 121, frame.height - 125);
}
