import { Global } from '../../core/Global';
import { BasePanel } from '../../core/ui/BasePanel';
import { exits } from '../../core/ui/exits';
import { PanelManager } from '../../core/ui/PanelManager';
import { type Point, Rect } from '../../engine/geometry';
import { hitTest } from '../../engine/input';
import { Node } from '../../engine/ui';
import type { GuideStep } from '../../net/wire/records';
import { aimOf } from './stepRules';

/** Where a step of the tutorial takes place: a panel, a page within one, or the city. */
export interface Place extends Node {
  readonly isReady?: boolean;
  /** It is still coming in. */
  readonly isTween?: boolean;
  getObject?(path: string): Node | null | undefined;
  /** The city looks at what the step is about. */
  onEnterGuide?(): void;
}

type Found = Place | null | undefined;

const panelOf = (name: string): Found => PanelManager.getPanelByName(name);

/** The page that a panel shows in one of these boxes. */
const pageIn = (panel: string, ...boxes: string[]): Found =>
  boxes.map((box) => panelOf(panel)?.getObject?.(box)?.childAt(0)).find(Boolean);

const summoning = () => pageIn('drawCardMain', 'right', 'box');

/** Those that aren't panels of their own. */
const places: Record<string, () => Found> = {
  tiangong: () => Global.uiroot.childByName('scene')?.childAt(0),
  menu: () => PanelManager.getMenuByName(),
  drawCard: summoning,
  drawGod: summoning,
  heroDetail: () => pageIn('heroPanel', 'box'),
};

export const findPlace = (name: string): Found => (Object.hasOwn(places, name) ? places[name]() : panelOf(name));

/** Whether the player can see a node, as far as what it lies in goes. */
export function isSeen(node: Node) {
  for (let step: Node | null = node; step; step = step.parent) if (!step.visible) return false;
  return node.onStage;
}

/** What a node covers of a view, wherever in it its position is. */
function boxIn(view: Node, node: Node) {
  const { x, y } = view.fromStage(node.toStage({ x: 0, y: 0 }));
  const end = view.fromStage(node.toStage({ x: node.width, y: node.height }));
  return new Rect(Math.min(x, end.x), Math.min(y, end.y), Math.abs(end.x - x), Math.abs(end.y - y));
}

/** What a step is about, if it can be seen. */
export function targetIn(place: Found, { targetPath }: GuideStep) {
  const target = place?.getObject?.(targetPath);
  return target && isSeen(target) ? target : undefined;
}

/** Where on a view a step points, if that lies within it. */
export function aimIn(view: Node, step: GuideStep, place: Found) {
  const target = targetIn(place, step);
  if (!target?.parent) return undefined;
  const at = view.fromStage(target.parent.toStage({ x: target.x, y: target.y }));
  const box = boxIn(view, target);
  const aim = aimOf(step, at, box);
  const { x, y } = aim.middle;
  return new Rect(0, 0, view.width, view.height).contains(x, y) ? { ...aim, at, box } : undefined;
}

/** Whether a press on a spot of the stage would reach a screen above that of the place, like a popup. */
export function isCovered(place: Node, spot: Point) {
  return levelOf(hitTest(Global.uiroot, spot)) > levelOf(place);
}

/** All screens as they lie above each other, the topmost last: some have a layer above the others'. */
const inOrder = () => {
  const isHigh = (entry: Node) => entry.parent === Global.topLayer;
  return [...PanelManager.openList].sort((one, other) => Number(isHigh(one)) - Number(isHigh(other)));
};

const levelOf = (node: Node | null) => inOrder().findIndex((entry) => entry.contains(node));

/** How far from the edge of the stage a press is that is to miss a dialog. */
const BESIDE = 40;

/** Where on the stage to press to close what lies over a place: its button, or beside it. */
export function wayOut(place: Node): Point | undefined {
  const above = inOrder().slice(levelOf(place) + 1);
  for (const screen of above.reverse()) {
    const reaches = (spot: Point) => screen.contains(hitTest(Global.uiroot, spot));
    const out = isSeen(screen) && waysFrom(screen).find(reaches);
    if (out) return out;
  }
  return undefined;
}

function waysFrom(screen: Node): Point[] {
  // One that is still loading has no buttons yet.
  if (!(screen instanceof BasePanel && screen.isReady)) return [];
  const ui = screen.ui as Record<string, unknown>;
  const buttons = exits.map((name) => ui[name]).filter((found) => found instanceof Node && isSeen(found)) as Node[];
  const middles = buttons.map((button) => button.toStage({ x: button.width / 2, y: button.height / 2 }));
  const { STAGE_WIDTH: width, STAGE_HEIGHT: height } = Global;
  const beside = [height - BESIDE, BESIDE].map((y) => ({ x: width / 2, y }));
  return screen.hearsBeside ? [...middles, ...beside] : middles;
}
