import { afterAll, beforeAll, expect, test } from 'vitest';
import { Gallery } from '../gallery/Gallery';
import type { List } from '../src/engine/controls/List';
import type { TabStrip } from '../src/engine/controls/TabStrip';
import type { Node } from '../src/engine/node';
import { stage } from '../src/engine/stage';
import type { Label } from '../src/engine/text/Label';
import type { TextInput } from '../src/engine/text/TextInput';
import { compose, drag, tap, type } from './setup/pointer';
import { fakeResources } from './setup/resources';
import { openScreen, until } from './setup/screen';

let gallery: Gallery;

function search(node: Node, name: string): Node | undefined {
  if (node.name === name) return node;
  for (const child of node.children) {
    const found = search(child, name);
    if (found) return found;
  }
  return undefined;
}

/** Opens a page and gives a node on it, once that has its picture. */
async function sample<Shown extends Node>(page: string, name: string) {
  gallery.open(page);
  const found = search(gallery, name) as Shown;
  await until(() => found.width > 0 && found.height > 0);
  return found;
}

fakeResources();

beforeAll(async () => {
  await openScreen();
  gallery = stage.addChild(new Gallery());
});

afterAll(() => gallery.destroy());

test('a button counts its taps', async () => {
  const button = await sample('buttons', 'ok');
  const taps = search(gallery, 'taps') as Label;
  await tap(button);
  await tap(button);
  await until(() => taps.text === '2');
});

test('a tap selects a tab', async () => {
  const tabs = await sample<TabStrip>('tabs', 'tabs');
  await until(() => tabs.items[2].width === 150);
  await tap(tabs.items[2]);
  await until(() => tabs.selectedIndex === 2);
});

test('a list follows the finger, and a tap still selects', async () => {
  const rows = await sample<List>('lists', 'rows');
  await drag(rows.cells[2], 0, -140);
  await until(() => rows.scrollValue >= 130);
  expect(rows.selectedIndex).toBe(-1);
  rows.scrollTo(5);
  await tap(rows.cellOf(6)!);
  await until(() => rows.selectedIndex === 6);
});

test('the player writes into a field, which takes no more than it may', async () => {
  const input = await sample<TextInput>('entry', 'name');
  await tap(input);
  await until(() => input.focus);
  await type('青云宗道友们好');
  await until(() => input.text === '青云宗道友们');
  await tap(gallery);
  await until(() => !input.focus);
  expect(input.text).toBe('青云宗道友们');
});

test('a word that is being composed stays whole, and belongs to the text as soon as something else is pressed', async () => {
  const input = await sample<TextInput>('entry', 'name');
  const changes: string[] = [];
  input.text = '';
  input.on('change', (text) => changes.push(text));
  await tap(input);
  await until(() => input.focus);
  await compose('青');
  // The next word begins together with the end of this one.
  await Promise.all([type('青'), compose('yun')]);
  await until(() => changes.length);
  expect([changes, input.text]).toEqual([['青'], '青yun']);
  await compose('云');
  stage.input.down(0, 0);
  expect(changes.at(-1)).toBe('青云');
  stage.input.up(0, 0);
});
