import { Button } from '../../../src/engine/controls/Button';
import type { Node } from '../../../src/engine/node';
import { originOf } from '../../../src/engine/scene/build';
import { TextNode } from '../../../src/engine/text/TextNode';
import { sharePlace } from '../hints';
import { fill } from './fill';
import { cut, type Piece, piecesIn } from './pieces';

/** Pixels that nobody misses: lines of text hold some air, and the corners of buttons are round. */
const LENIENCY = 6;
/** How far the marks of a row or slot may stick out of it: lists don't cut them. */
const MARGIN = 20;
/** A button that covers less than this part of another one lies on it on purpose. */
const SMALL = 0.5;

/** What would look wrong in a scene with its longest texts, in words. What widgets hold is left to their own scenes. */
export function layoutFaults(root: Node): string[] {
  fill(root);
  const pieces = piecesIn(root);
  const own = pieces.filter(({ surroundings }) => !surroundings.widget);
  const controls = pieces.filter((piece) => piece.kind !== 'frame' && !isCaption(piece));
  const faults = [
    ...own.flatMap((piece) => [outside(piece, root), tooLong(piece), beyondFrame(piece, pieces)]),
    ...controls.flatMap((piece, index) => controls.slice(index + 1).map((other) => overlap(piece, other))),
  ];
  return [...new Set(faults.filter((fault) => fault !== undefined))];
}

/** A text within its own button never gets into anybody's way. */
function isCaption({ node, area }: Piece) {
  const { parent } = node;
  return parent instanceof Button && area.height <= parent.height && area.width <= parent.width;
}

function outside(piece: Piece, root: Node) {
  // The code places what it brings out of hiding.
  if (piece.kind === 'frame' || piece.surroundings.hidden) return undefined;
  const { x, y, right, bottom } = piece.area;
  const most = Math.max(-x, -y, right - root.width, bottom - root.height);
  const isScreen = originOf(root)?.type === 'View';
  if (most <= (isScreen ? LENIENCY : MARGIN)) return undefined;
  return `${nameOf(piece)} reaches ${Math.round(most)} px out of the scene`;
}

function tooLong(piece: Piece) {
  const { node } = piece;
  if (!(node instanceof TextNode)) return undefined;
  const { width, height } = node.layout;
  if (width > node.width + 1) return `${nameOf(piece)} is ${Math.round(width - node.width)} px wider than its box`;
  const isCut = node.wordWrap && height > node.height + LENIENCY;
  return isCut ? `${nameOf(piece)} is ${Math.round(height - node.height)} px higher than its box` : undefined;
}

/** The frame behind a text is the last one drawn before it that holds its middle. */
function beyondFrame(piece: Piece, pieces: Piece[]) {
  if (piece.kind !== 'text') return undefined;
  const { x, y, width, height, right, bottom } = piece.area;
  const holds = (other: Piece) =>
    other.kind === 'frame' && canMeet(piece, other) && other.area.contains(x + width / 2, y + height / 2);
  const frame = pieces.slice(0, pieces.indexOf(piece)).filter(holds).at(-1);
  if (!frame) return undefined;
  const { area } = frame;
  const isBar = area.height < height;
  const most = Math.max(area.x - x, right - area.right, isBar ? 0 : area.y - y, isBar ? 0 : bottom - area.bottom);
  return most > 0 ? `${nameOf(piece)} reaches ${Math.round(most)} px out of ${nameOf(frame)}` : undefined;
}

function overlap(one: Piece, other: Piece) {
  if (!canMeet(one, other) || one.node.contains(other.node)) return undefined;
  const { width, height } = cut(one.area, other.area);
  if (width <= LENIENCY || height <= LENIENCY || liesOn(other, one)) return undefined;
  return `${nameOf(one)} and ${nameOf(other)} overlap by ${Math.round(width)} x ${Math.round(height)} px`;
}

/** A label on a button, or a small button on a large one. */
function liesOn(upper: Piece, lower: Piece) {
  if (lower.kind !== 'button') return false;
  const { width, height } = cut(upper.area, lower.area);
  const size = upper.area.width * upper.area.height;
  const isWithin = width * height > size - 1;
  return isWithin && (upper.kind === 'text' || size < SMALL * lower.area.width * lower.area.height);
}

/** Whether both show at the same time, and nobody has looked at the two together in a scene of their own. */
function canMeet({ surroundings: one }: Piece, { surroundings: other }: Piece) {
  if (one.hidden !== other.hidden || (one.widget && one.widget === other.widget)) return false;
  return !one.entries.some((entry) => other.entries.some((neighbour) => sharePlace(entry, neighbour)));
}

/** "text txtName in boxHero "慕容"". */
function nameOf({ kind, node }: Piece) {
  const text = node instanceof TextNode ? node.layout.texts.map((box) => box.text).join('') : '';
  const skin = String(originOf(node)?.props?.skin ?? '').replace(/^.*\//, '');
  let holder = node.parent;
  while (holder && !holder.name) holder = holder.parent;
  return [kind, node.name || skin, holder && `in ${holder.name}`, text && `"${text}"`].filter(Boolean).join(' ');
}
