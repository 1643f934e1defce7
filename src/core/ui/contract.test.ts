import { expect, test, vi } from 'vitest';
import { Button } from '../../engine/controls/Button';
import { frame } from '../../engine/frame';
import { Image } from '../../engine/Image';
import { loader } from '../../engine/loader';
import { Node } from '../../engine/node';
import { buildScene, type Vars } from '../../engine/scene/build';
import { element, script } from '../../engine/scene/builder';
import { classes } from '../../engine/scene/classes';
import type { SceneEntry } from '../../engine/scene/format';
import { scenes } from '../../engine/scene/store';
import { Script } from '../../engine/script';
import { Label } from '../../engine/text/Label';
import { Widget, widget } from '../widget';
import { missingIn, noteContract } from './contract';
import { Area, all, bindControls, rows } from './controls';
import { seek } from './seek';

class Swing extends Script {}
classes.register('module/Swing', Swing);
class Row extends widget({ scene: 'ui/row.scene', controls: { txtRow: Label } }) {}
classes.register('module/Row', Row);

const controls = {
  ...{ btnOK: Button, txtName: Label, list: rows({ txtLine: Label }), boxMap: Area },
  ...{ ...all(Node, 'box', 'red'), btnRule: Button, row: Row },
};

const row = element('Box', {}, element('Label', { name: 'txtLine' }));
const parts: Record<string, SceneEntry> = {
  btnOK: element('Button', { var: 'btnOK' }),
  txtName: element('Label', { var: 'txtName' }),
  list: element('List', { var: 'list' }, row),
  boxMap: element('Box', { var: 'boxMap' }),
  row: element('Box', { var: 'row' }),
};
const view = (changed: Record<string, SceneEntry> = {}) =>
  element('View', { name: 'theirs' }, ...Object.values({ ...parts, ...changed }));
const nothing = element('Box');

const files = new Map<string, SceneEntry>([['ui/row.scene', element('Box', {}, element('Label', { var: 'txtRow' }))]]);
loader.tries = 1;
loader.read = async (address) => {
  const file = files.get(address);
  if (!file) throw new Error('not there');
  return new TextEncoder().encode(JSON.stringify(file)).buffer as ArrayBuffer;
};

/** The scene that stands at a path in the end. */
async function load(path: string) {
  const done = vi.fn();
  scenes.load(path, done);
  while (!done.mock.calls.length) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.tick(20);
  }
  return scenes.get(path)?.props?.name;
}

test.each<[what: string, scene: SceneEntry, missing?: string]>([
  ['has all', view()],
  ['knows parts by mere names', view({ btnOK: element('Button', { name: 'btnOK' }) })],
  ['has pictures and boxes in place of buttons', view({ btnOK: element('Image', { var: 'btnOK' }) })],
  ['has behind a button what another page knows', view({ btnOK: element('Label', { var: 'btnOK' }) }), 'btnOK'],
  ['lacks a button', view({ btnOK: nothing }), 'btnOK'],
  ['lacks a text', view({ txtName: nothing }), 'txtName'],
  ['lacks a box that is filled', view({ boxMap: nothing }), 'boxMap'],
  ['has things of its own where a widget belongs', view({ row: element('Box', { var: 'row' }, nothing) }), 'row'],
  ['lacks a text in its rows', view({ list: element('List', { var: 'list' }, nothing) }), 'list: row/txtLine'],
  [
    'has written out a row without its text',
    view({ more: element('Box', {}, nothing, script('module/Row')) }),
    'txtRow',
  ],
])('a scene that %s', async (what, scene, missing) => {
  const warn = vi
    .spyOn(console, 'warn')
    .mockReset()
    .mockImplementation(() => {});
  const path = `ui/${what}.scene`;
  noteContract(path, controls);
  files.set(path, scene).set(`client/${path}`, element('View', { name: 'ours' }));
  expect(await load(path)).toBe(missing ? 'ours' : 'theirs');
  await load(path);
  expect(warn.mock.calls.length).toBe(missing ? 1 : 0);
  if (missing) expect(warn.mock.calls[0][0]).toContain(`lacks ${missing}: `);
});

test('a widget whose scene lacks something is built on the spare one', async () => {
  vi.spyOn(console, 'warn')
    .mockReset()
    .mockImplementation(() => {});
  files
    .set('ui/row.scene', nothing)
    .set('client/ui/row.scene', element('Box', {}, element('Label', { var: 'txtRow' })));
  await load('ui/row.scene');
  expect(buildScene(element('Box', { runtime: 'module/Row' }))).toBeInstanceOf(Widget);
});

test('a button made of a picture keeps what lies in it, its text and its behaviour', () => {
  const vars: Vars = new Map();
  const picture = { var: 'btnOK', skin: 'a.png', x: 5, width: 90, height: 40, anchorX: 0.5 };
  const inner = [element('Label', { text: '购买', x: 7 }), element('Image', { name: 'red' }), script('module/Swing')];
  const scene = element('View', {}, element('Image', picture, ...inner), element('Box'));
  expect(missingIn(scene, { btnOK: Button })).toEqual([]);
  const root = buildScene(scene, vars);
  const { btnOK } = bindControls({ btnOK: Button }, vars, 'page');
  expect(root.childIndex(btnOK)).toBe(0);
  expect([btnOK.skin, btnOK.x, btnOK.width, btnOK.pivotX]).toEqual(['a.png', 5, 90, 45]);
  expect(btnOK.getComponent(Swing)?.owner).toBe(btnOK);
  btnOK.label = '领取';
  expect(btnOK.children.map((child) => (child instanceof Label ? [child.text, child.x] : child.name))).toEqual([
    ['领取', 7],
    'red',
  ]);
});

test('a button made of a box without a size is as large as what lies in it', () => {
  const vars: Vars = new Map();
  const scene = element('View', {}, element('Box', { var: 'btn' }, element('Image', { x: 10, width: 60, height: 30 })));
  missingIn(scene, { btn: Button });
  buildScene(scene, vars);
  const { btn } = bindControls({ btn: Button }, vars, 'page');
  expect([btn.width, btn.height]).toEqual([70, 30]);
  expect(btn.children[0]).toBeInstanceOf(Image);
});

test('a path leads to its target in a scene that is laid out another way', () => {
  const button = (name: string, x: number) => element('Button', { name, x });
  const rows = [1, 2].map((index) => element('Box', { name: `item${index}` }, button('btnGet', index)));
  const hidden = element('Box', { visible: false }, button('btn1', 9));
  const menu = element('View', { name: 'root' }, hidden, element('Box', { name: 'strip' }, button('btn1', 3), ...rows));
  const root = buildScene(element('View', {}, menu));
  const paths = ['__menu__/ui/box/btn1', 'box/list/item2/btnGet', 'strip/btn2'];
  expect(paths.map((path) => seek(root, path)?.x)).toEqual([3, 2, undefined]);
});
