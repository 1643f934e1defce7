import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { LangManager } from '../../src/core/LangManager';
import { registerClasses } from '../../src/core/registry';
import { missingIn } from '../../src/core/ui/contract';
import { bindControls, type Controls } from '../../src/core/ui/controls';
import { Button } from '../../src/engine/controls/Button';
import { List } from '../../src/engine/controls/List';
import { hitTest } from '../../src/engine/input';
import { loader } from '../../src/engine/loader';
import { Node } from '../../src/engine/node';
import { buildScene, type Vars } from '../../src/engine/scene/build';
import { entriesOf, isScript, type SceneEntry } from '../../src/engine/scene/format';
import { scenes } from '../../src/engine/scene/store';
import { Script } from '../../src/engine/script';
import { set } from '../../src/engine/set';
import { languagePack } from '../resources/language';
import { layoutFaults } from './layout/faults';
import { keepPictureSizes } from './layout/pictures';

/** What a panel or widget needs: the path of its scene, and what must be in that. */
interface Need {
  scene: string;
  controls: Controls;
}

const classFiles = import.meta.glob<Record<string, Partial<Need> & { options?: Need }>>(
  ['../../src/{core/ui,module,scene,social,shop}/**/*.ts', '!**/*.test.ts'],
  { eager: true },
);
const sceneFiles = import.meta.glob<{ scene: SceneEntry }>('./{ui,client}/**/*.ts', { eager: true });

loader.read = () => new Promise(() => {});
for (const [path, { scene }] of Object.entries(sceneFiles)) {
  for (const kind of ['scene', 'prefab']) loader.keep(path.slice(2).replace(/ts$/, kind), scene);
}
registerClasses(
  Object.fromEntries(Object.entries(classFiles).map(([path, file]) => [path.replace('../../src', '.'), file])),
);

const needs = Object.values(classFiles)
  .flatMap((file) => Object.entries(file))
  .flatMap(([name, made]) => {
    const { scene, controls } = made?.options ?? made ?? {};
    return scene && controls ? [{ name, scene, controls }] : [];
  });

// As it happens when they are loaded.
for (const { scene, controls } of needs) missingIn(scenes.get(scene) ?? { type: 'View' }, controls);

/** A scene as somebody makes it who knows the parts of the page by name, but no classes of theirs. */
function withoutClasses({ type, props = {}, child = [] }: SceneEntry): SceneEntry {
  const { runtime: _runtime, ...plain } = props;
  return { type, props: plain, child: child.filter((inner) => !isScript(inner)).map(withoutClasses) };
}

test.each(needs)(
  '$name finds its controls in its scene, whether or not that names classes',
  ({ name, scene, controls }) => {
    const entry = scenes.get(scene);
    expect(entry, scene).toBeDefined();
    const complaints = vi.spyOn(console, 'error').mockReset();
    const places = [entry!, withoutClasses(entry!)].map((made) => {
      expect(missingIn(made, controls)).toEqual([]);
      const vars: Vars = new Map();
      buildScene(made, vars);
      const found = Object.values(bindControls(controls, vars, name));
      return found.map((control) => {
        const { x, y, width, height } = control instanceof Script ? control.owner : control;
        return { x, y, width, height };
      });
    });
    expect(complaints.mock.calls.flat()).toEqual([]);
    expect(places[1]).toEqual(places[0]);
  },
);

/** What another operator may have in the place of a part. */
const others: Record<string, (part: SceneEntry) => void> = {
  'other things in its rows': (list) => {
    list.child = [{ type: 'Box', child: [{ type: 'Label' }] }];
  },
  'an empty row': (list) => {
    list.child = [{ type: 'Box' }];
  },
  'no row': (list) => {
    list.child = [];
  },
  'a mere box': (part) => Object.assign(part, { type: 'Box', child: [] }),
  'one tab too few': (bar) =>
    bar.child?.splice(
      bar.child.findIndex((tab) => !isScript(tab)),
      1,
    ),
  'another name': (part) => Object.assign(part.props!, { var: 'theirs', name: 'theirs' }),
};

test.each([
  ['MailPanel', 'list', 'other things in its rows', 'list: row/module/social/mail/MailRow'],
  ['MailPanel', 'list', 'an empty row'],
  ['MailPanel', 'list', 'no row'],
  ['MailPanel', 'newsTab', 'one tab too few', 'newsTab: 3 elements'],
  ['MailPanel', 'boxEmpty', 'another name', 'boxEmpty: Box'],
  ['MailPanel', 'boxNews', 'another name'],
  ['BagPanel', 'gridList', 'a mere box', 'gridList: List'],
  ['BagPanel', 'gridList', 'no row'],
  ['BagPanel', 'numJinbi', 'a mere box'],
  ['ShopPanel', 'listShops', 'other things in its rows', 'listShops: row/txtName: Label'],
  ['ShopPanel', 'listShops', 'an empty row', 'listShops: row/txtName: Label'],
  ['TianciPanel', 'slots', 'a mere box', 'slots: 10 elements'],
])('%s works in a scene that has for %s %s, or gives way', (panelName, name, what, ...lost) => {
  const { scene, controls } = needs.find((need) => need.name === panelName)!;
  const theirs = withoutClasses(scenes.get(scene)!);
  others[what]([...entriesOf(theirs)].find(({ props }) => props?.var === name || props?.name === name)!);
  expect(missingIn(theirs, controls)).toEqual(lost);
  const complaints = vi.spyOn(console, 'error').mockReset();
  const vars: Vars = new Map();
  buildScene(theirs, vars);
  if (!lost.length) bindControls(controls, vars, panelName);
  expect(complaints).not.toHaveBeenCalled();
});

await keepPictureSizes();

test.each(Object.keys(sceneFiles))('%s: nothing overlaps, is cut or leaves the screen', (path) => {
  expect(layoutFaults(buildScene(sceneFiles[path].scene))).toEqual([]);
});

const withParts = (node: Node): Node[] => [node, ...node.children.flatMap(withParts)];

// Boxes with a name come and go; the others lie there for good.
test.each(Object.keys(sceneFiles))('%s: no box takes the presses of a button beneath it', (path) => {
  const vars: Vars = new Map();
  const root = buildScene(sceneFiles[path].scene, vars);
  const named = new Set<unknown>(vars.values());
  const buttons = withParts(root).filter((node) => node instanceof Button);
  for (const button of buttons) button.mouseEnabled = true;
  const covered = buttons.filter((button) => {
    const hit = hitTest(root, button.toStage({ x: button.width / 2, y: button.height / 2 }));
    return hit?.constructor === Node && !named.has(hit) && !hit.contains(button) && !button.contains(hit);
  });
  expect([...vars].filter(([, node]) => covered.includes(node as Button)).map(([name]) => name)).toEqual([]);
});

test.each(Object.keys(sceneFiles))('%s: a press on a row of a list reaches it', (path) => {
  const lists = withParts(buildScene(sceneFiles[path].scene)).filter((node) => node instanceof List);
  const deaf = lists.filter((list) => {
    set(list, { mouseHandler: () => {}, array: [{}] });
    const row = list.cellOf(0);
    const middle = row?.toStage({ x: row.width / 2, y: row.height / 2 });
    return middle && !hitTest(row!, row!.parent!.fromStage(middle));
  });
  expect(deaf.map(({ name }) => name)).toEqual([]);
});

describe.each(['en', 'tw'])('in the language "%s"', (language) => {
  beforeAll(async () => {
    LangManager.init(language);
    LangManager.initText(JSON.parse((await languagePack(language))!));
  });
  afterAll(() => LangManager.init('cn'));

  test.each(Object.keys(sceneFiles))('%s: nothing overlaps, is cut or leaves the screen', (path) => {
    expect(layoutFaults(buildScene(sceneFiles[path].scene))).toEqual([]);
  });
});
