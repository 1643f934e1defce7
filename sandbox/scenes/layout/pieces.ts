import { Button } from '../../../src/engine/controls/Button';
import { ScrollArea } from '../../../src/engine/controls/ScrollArea';
import { Rect } from '../../../src/engine/geometry';
import { Image } from '../../../src/engine/Image';
import type { Node } from '../../../src/engine/node';
import { originOf } from '../../../src/engine/scene/build';
import type { SceneEntry } from '../../../src/engine/scene/format';
import { SceneNode } from '../../../src/engine/scene/SceneNode';
import { DigitClip } from '../../../src/engine/text/DigitClip';
import { TextNode } from '../../../src/engine/text/TextNode';

/** Something that a player reads, presses, or sees around texts. */
export interface Piece {
  kind: 'text' | 'button' | 'frame';
  node: Node;
  /** What is seen of it, on the screen. */
  area: Rect;
  surroundings: Surroundings;
}

/** What the nodes around a piece decide for all in them. */
interface Surroundings {
  /** The widget with a scene of its own that it belongs to; the outermost one. */
  widget?: Node;
  /** What the scene hides; code shows it in place of something else. */
  hidden?: Node;
  /** The elements that hold it, and its own. */
  entries: readonly SceneEntry[];
  /** The part of the screen that a list or panel shows. */
  window?: Rect;
}

/** All pieces in a node, the undermost first. */
export function piecesIn(node: Node, outer: Surroundings = { entries: [] }): Piece[] {
  const surroundings = surroundingsOf(node, outer);
  const kind = kindOf(node);
  const area = kind && cut(areaOf(node), surroundings.window);
  const own: Piece[] = area && area.width > 0 && area.height > 0 ? [{ kind, node, area, surroundings }] : [];
  const inner = node instanceof SceneNode ? { ...surroundings, widget: surroundings.widget ?? node } : surroundings;
  return [...own, ...node.children.flatMap((child) => piecesIn(child, inner))];
}

function surroundingsOf(node: Node, outer: Surroundings): Surroundings {
  const entry = originOf(node);
  return {
    widget: outer.widget,
    hidden: node.visible ? outer.hidden : node,
    entries: entry ? [...outer.entries, entry] : outer.entries,
    window: node.parent instanceof ScrollArea ? cut(areaOf(node.parent), outer.window) : outer.window,
  };
}

function kindOf(node: Node): Piece['kind'] | undefined {
  if (node instanceof TextNode || node instanceof DigitClip) return 'text';
  if (node instanceof Button) return node.skin || node.label ? 'button' : undefined;
  return node instanceof Image && (node.sizeGrid || /frame|kuang/.test(node.skin)) ? 'frame' : undefined;
}

/** Of a text only its letters count. */
function areaOf(node: Node) {
  if (!(node instanceof TextNode)) return onStage(node, new Rect(0, 0, node.width, node.height));
  const { layout, origin } = node;
  return onStage(node, new Rect(origin.x, origin.y, layout.width, layout.height));
}

function onStage(node: Node, { x, y, right, bottom }: Rect) {
  const corners = [
    node.toStage({ x, y }),
    node.toStage({ x: right, y }),
    node.toStage({ x, y: bottom }),
    node.toStage({ x: right, y: bottom }),
  ];
  const [left, top] = [Math.min(...corners.map((corner) => corner.x)), Math.min(...corners.map((corner) => corner.y))];
  const width = Math.max(...corners.map((corner) => corner.x)) - left;
  return new Rect(left, top, width, Math.max(...corners.map((corner) => corner.y)) - top);
}

/** What two areas have in common; without a size, nothing. */
export function cut(area: Rect, other: Rect | undefined) {
  if (!other) return area;
  const [x, y] = [Math.max(area.x, other.x), Math.max(area.y, other.y)];
  return new Rect(x, y, Math.min(area.right, other.right) - x, Math.min(area.bottom, other.bottom) - y);
}
