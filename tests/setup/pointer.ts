import * as browser from 'vitest/browser';
import type { Node } from '../../src/engine/node';
import { stage } from '../../src/engine/stage';

// Real presses and keys: they take the whole way through the browser.

interface Session {
  send(method: string, values: object): Promise<unknown>;
}

// Vitest declares its types only together with providers that are not installed.
const session = (browser as unknown as { cdp(): Session }).cdp();

type Kind = 'mousePressed' | 'mouseMoved' | 'mouseReleased';

function send(type: Kind, { x, y }: { x: number; y: number }) {
  const place = stage.toScreen({ x, y });
  const page = window.frameElement?.getBoundingClientRect() ?? { x: 0, y: 0 };
  const buttons = type === 'mouseReleased' ? 0 : 1;
  const press = { button: 'left', buttons, clickCount: 1, x: page.x + place.x, y: page.y + place.y };
  return session.send('Input.dispatchMouseEvent', { type, ...press });
}

export const middleOf = (node: Node) => node.toStage({ x: node.width / 2, y: node.height / 2 });

export async function tap(node: Node) {
  await send('mousePressed', middleOf(node));
  await send('mouseReleased', middleOf(node));
}

/** Drags from the middle of a node and lets go. */
export async function drag(node: Node, byX: number, byY: number) {
  const { x, y } = middleOf(node);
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
