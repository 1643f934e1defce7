import { Button } from '../../engine/controls/Button';
import { ScrollArea } from '../../engine/controls/ScrollArea';
import { frame } from '../../engine/frame';
import type { Point } from '../../engine/geometry';
import { hitTest, type Press } from '../../engine/input';
import type { Node } from '../../engine/node';
import { stage } from '../../engine/stage';
import { Label } from '../../engine/text/Label';
import { cellOf, entryAt } from '../entries';
import { getLang } from '../LangManager';
import { BasePanel } from './BasePanel';

/** The second of two quick taps was meant for what the first one hit, not for what has come in its place. */
const DOUBLE_TAP_MS = 300;
/** So far apart they may lie. */
const SLIP = 40;
/** What a button tells besides what it does: a clock, or seconds in any language, go on while the finger comes down. */
function withoutClock(text: string) {
  const unit = getLang('{1}秒').replace('{1}', '');
  return text.replace(/\d+(?::\d+)+|\d+(?=(\D*))/g, (time, after = unit) => (after.startsWith(unit) ? '' : time));
}

/**
 * What a press means: the node that it hits, for which entry of a list, and how that looks, for a tap on what is on or
 * chosen turns it off again.
 */
interface Aim {
  node: Node;
  entry: string;
  look: string;
}

/** What the last press has hit, where and when. */
let last: (Aim & { place: Point; time: number }) | undefined;
/** The present press does nothing. */
let isRefused = false;

/** By button: the result that it is about, since when that shows, and where. */
const results = new WeakMap<Node, { result: unknown; since: number; x: number; y: number }>();

/** The panel that a node lies on. */
export function pageOf(target: Node | null) {
  let node = target;
  while (node && !(node instanceof BasePanel)) node = node.parent;
  return node;
}

const isRecent = (time: number, ms = DOUBLE_TAP_MS) => frame.now - time < ms;

/** Slots and heads say by their `select` that they are chosen. */
const isChosen = (part: Node): boolean => ('select' in part && part.select === true) || part.children.some(isChosen);

function lookOf(button: Button) {
  const texts = button.children.map((part) => (part instanceof Label ? part.text : ''));
  return withoutClock([...texts, button.skin, button.gray, button.selected].join('|'));
}

function aimAt(node: Node): Aim {
  const cell = cellOf(node);
  const look = `${node instanceof Button ? lookOf(node) : ''}|${cell !== null && isChosen(cell)}`;
  return { node, entry: entryAt(node), look };
}

/** A list may show the same entry in another cell. */
function isSame(one: Aim, other: Aim) {
  const isSameNode = one.node === other.node || (one.entry !== '' && one.node.name === other.node.name);
  return isSameNode && one.entry === other.entry && one.look === other.look;
}

/**
 * For a button that keeps its place and its name while what it is about changes, such as "reroll", "save" or "next": with
 * each new result it waits until the player can have seen that. To be called where the result is drawn. A row of a list that
 * shows another entry because it has been scrolled doesn't wait.
 */
export function seeFirst(button: Node, result: unknown) {
  const { x, y } = cellOf(button) ?? { x: 0, y: 0 };
  const former = results.get(button) ?? { result: undefined, since: Number.NEGATIVE_INFINITY, x, y };
  const isScrolled = former.x !== x || former.y !== y;
  const since = former.result === result ? former.since : isScrolled ? Number.NEGATIVE_INFINITY : frame.now;
  results.set(button, { result, since, x, y });
}

/**
 * Whether it lies on a page that has just come up, is about a result that has, or lies where the last press has just hit
 * something else: another entry of a list, a button with another meaning, or one that has gone since.
 */
export function isFresh(target: Node, place?: Point) {
  const page = pageOf(target);
  if (page && isRecent(page.showedAt, page.restMs)) return true;
  let isAboutResult = false;
  for (let node: Node | null = target; node; node = node.parent) {
    const since = results.get(node)?.since;
    isAboutResult ||= since !== undefined;
    // As somebody leaves the end of a list, those above him move down.
    const movedAt = isAboutResult && node instanceof ScrollArea ? node.fittedAt : Number.NEGATIVE_INFINITY;
    if (isRecent(since ?? movedAt)) return true;
  }
  if (!place || !last || !isRecent(last.time)) return false;
  if (Math.hypot(place.x - last.place.x, place.y - last.place.y) >= SLIP) return false;
  return !isSame(last, aimAt(hitTest(stage, last.place) ?? stage));
}

/** What nobody can have aimed at takes no press. */
export function guardFreshPages() {
  stage.on('capture:down', (press: Press) => {
    const { target, stageX: x, stageY: y } = press;
    isRefused = isFresh(target, { x, y });
    if (!isRefused) {
      last = { ...aimAt(target), place: { x, y }, time: frame.now };
      return;
    }
    stage.input.cancelClick();
    press.stop();
  });
  // The next finger that pushes a list on may come down on another row.
  stage.on('capture:up', () => {
    if (!isRefused && !stage.input.mayClick) last = undefined;
  });
  // An answer may have come while the finger was down, or another question with the same buttons.
  stage.on('capture:click', (press: Press) => {
    if (!last?.node.onStage) return;
    const isOtherPage = (pageOf(last.node)?.showedAt ?? 0) >= last.time;
    if (isOtherPage || !isSame(last, aimAt(last.node))) press.stop();
  });
}
