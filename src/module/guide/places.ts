import { Global } from '../../core/Global';
import { PanelManager } from '../../core/ui/PanelManager';
import type { Point } from '../../engine/geometry';
import { hitTest } from '../../engine/input';
import type { Node } from '../../engine/node';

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

/** Whether a press on a spot of the stage would reach a screen above that of the place, like a popup. */
export function isCovered(place: Node, spot: Point) {
  const hit = hitTest(Global.uiroot, spot);
  const levelOf = (node: Node | null) => PanelManager.openList.findIndex((entry) => entry.contains(node));
  return levelOf(hit) > levelOf(place);
}
