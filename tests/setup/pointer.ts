import * as browser from 'vitest/browser';
import type { Point } from '../../src/engine/geometry';
import type { Node } from '../../src/engine/node';
import { stage } from '../../src/engine/stage';

// Real presses and keys: they take the whole way through the browser.

interface Session {
  send(method: string, values: object): Promise<unknown>;
}

// Vitest declares its types only together with providers that are not installed.
const session = (browser as unknown as { cdp(): Session }).cdp();

type Kind = 'mousePressed' | 'mouseMoved' | 'mouseReleased';

/** Where a point of the stage lies in the browser's window now. */
function inWindow(point: Point) {
  const page = window.frameElement?.getBoundingClientRect() ?? { x: 0, y: 0 };
  const canvas = stage.renderer!.canvas.getBoundingClientRect();
  const { x, y } = stage.toScreen(point);
  return { x: page.x + canvas.x + x, y: page.y + canvas.y + y };
}

function send(type: Kind, place: Point) {
  const buttons = type === 'mouseReleased' ? 0 : 1;
  return session.send('Input.dispatchMouseEvent', { type, button: 'left', buttons, clickCount: 1, ...place });
}

export const middleOf = (node: Node) => node.toStage({ x: node.width / 2, y: node.height / 2 });

/** Presses the middle of a node, and releases it there when `work` is done. */
export async function hold(node: Node, work: () => unknown) {
  const place = inWindow(middleOf(node));
  await send('mousePressed', place);
  await work();
  await send('mouseReleased', place);
}

export const tap = (node: Node) => hold(node, () => {});

/** Drags from the middle of a node and lets go. */
export async function drag(node: Node, byX: number, byY: number) {
  const { x, y } = inWindow(middleOf(node));
  await send('mousePressed', { x, y });
  for (const share of [0.25, 0.5, 0.75, 1]) await send('mouseMoved', { x: x + byX * share, y: y + byY * share });
  await send('mouseReleased', { x: x + byX, y: y + byY });
}

export function type(text: string) {
  return session.send('Input.insertText', { text });
}

/** An input method shows the word that it is at. */
export function compose(text: string) {
  return session.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
}
