import { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { parseCatalogue } from '../../protocol/catalogue';
import type { Given } from '../../protocol/codec';
import { fakeServer } from '../../protocol/fakeServer';
import { fill } from '../../protocol/samples';
import { panels } from '../../src/core/panel';
import { ResCache } from '../../src/core/ResCache';
import { BasePanel } from '../../src/core/ui/BasePanel';
import { type Controls, isVital, needOf } from '../../src/core/ui/controls';
import { PanelManager } from '../../src/core/ui/PanelManager';
import { frame } from '../../src/engine/frame';
import { loader } from '../../src/engine/loader';
import { Node } from '../../src/engine/node';
import { asPartOf, presses } from '../../src/engine/presses';
import type { SceneEntry } from '../../src/engine/scene/format';
import type { Script } from '../../src/engine/script';
import { install } from '../../src/net/install';
import { gated } from '../../src/net/questions';
import { clearMsgQueue } from '../../src/net/socket';
import { areas } from '../../src/net/wire/catalogue';
import type { ServerFields } from '../../src/net/wire/messages';
import { strangeScene } from '../resources/strange';
import '../../src/game';

// Each page opens in scenes that have the names which it asks for, and no other.

interface Need {
  scene: string;
  controls: Controls;
}

const classFiles = import.meta.glob<Record<string, Partial<Need> & { options?: Need }>>(
  ['../../src/{core/ui,module}/**/*.ts', '!**/*.test.ts'],
  { eager: true },
);
const sceneFiles = import.meta.glob<{ scene: SceneEntry }>('./{ui,client}/**/*.ts', { eager: true });

const keyOf = (path: string) => path.replace(/\.\w+$/, '');
const asked = new Map<string, Set<string>>();

function ask(key: string, controls: Controls) {
  const names = asked.get(key) ?? new Set();
  asked.set(key, names);
  for (const [name, made] of Object.entries(controls)) {
    if (isVital(name, made)) names.add(name);
    const { parts, row } = needOf(made);
    ask(key, { ...parts, ...(row && needOf(row).parts) });
  }
}

for (const made of Object.values(classFiles).flatMap((file) => Object.values(file))) {
  const { scene, controls } = made?.options ?? made ?? {};
  if (scene && controls) ask(keyOf(scene), controls);
}

const complaints = new Set<string>();
const note = (...values: unknown[]) =>
  complaints.add(values.map((value) => (value as Error)?.stack ?? value).join(' '));
vi.spyOn(console, 'log').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation((text) => /lacks/.test(text) && note(text));
vi.spyOn(console, 'error').mockImplementation(note);

loader.tries = 1;
loader.read = async (address) => {
  const key = keyOf(address);
  const file = sceneFiles[`./${key}.ts`];
  if (!file) return new ArrayBuffer(1);
  const scene = key.startsWith('ui/')
    ? strangeScene(file.scene, (name) => asked.get(key)?.has(name) ?? false)
    : file.scene;
  return new TextEncoder().encode(JSON.stringify(scene)).buffer as ArrayBuffer;
};
loader.decode('atlas', () => []);
loader.decode('image', () => new Texture());
PanelManager.init();
ResCache.init();
const { bring } = fakeServer();
install({ panel: (name) => Reflect.get(panels, name) });
const { messages, records } = parseCatalogue(areas);

let reached: BasePanel | undefined;
const arrive = BasePanel.prototype.arrive;
vi.spyOn(BasePanel.prototype, 'arrive').mockImplementation(function (this: BasePanel, ...how) {
  if (how[1]) reached ??= this;
  arrive.apply(this, how);
});

async function play(ms: number) {
  for (let time = 0; time < ms; time += 50) {
    await new Promise((resolve) => setImmediate(resolve));
    frame.tick(50);
  }
}

/** Parts that the scene lacks, though code presses them or puts more into them than an effect. */
function misused(node: Node): string[] {
  const { ui } = node as { ui?: Record<string, Node | Script> };
  const lost = Object.entries(ui ?? {}).filter(([name, control]) => {
    const part = control instanceof Node ? control : control?.owner;
    if (!part || part.parent || part.destroyed || !/^(?!btn(Home|Rule|Help)$)/.test(name)) return false;
    return part.has('click') || part.has('down') || part.children.some((child) => !('extra' in child));
  });
  return [...lost.map(([name]) => `${node.name} ${name}`), ...node.children.flatMap(misused)];
}

test('every page works in a scene that has only the names which it asks for', async () => {
  const faults: string[] = [];
  let opened = 0;
  for (const name of gated() as (keyof ServerFields)[]) {
    asPartOf(++presses.count, () => PanelManager.clear(), true);
    clearMsgQueue();
    reached = undefined;
    complaints.clear();
    try {
      bring(name, fill({ messages, records } as never, messages.get(name)!, {}) as Given<ServerFields[typeof name]>);
    } catch (fault) {
      note(fault);
    }
    const panel = reached as BasePanel | undefined;
    if (!panel?.isOpen) continue;
    await play(1500);
    if (panel.isReady) opened++;
    else faults.push(`${name}: ${panel.name} does not come`);
    faults.push(...[...complaints, ...misused(panel)].map((text) => `${name}: ${text}`));
    asPartOf(++presses.count, () => panel.close(), true);
  }
  expect(faults).toEqual([]);
  expect(opened).toBeGreaterThan(250);
}, 300_000);
