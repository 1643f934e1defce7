import { beforeEach, describe, expect, test, vi } from 'vitest';
import { parseCatalogue } from '../protocol/catalogue';
import { encode } from '../protocol/codec';
import { fakeServer } from '../protocol/fakeServer';
import { SoundManager } from './core/SoundManager';
import { PopupQueue } from './core/ui/PopupQueue';
import { PlatformData } from './module/channel/PlatformData';
import { FruitNinjaConf } from './module/copy/fruitninja/FruitNinjaConf';
import { install } from './net/install';
import { int16, startReading } from './net/reader';
import { areas } from './net/wire/catalogue';
import { decoders } from './net/wire/decoders';
import type { ServerFields } from './net/wire/messages';

type Handlers = Record<string, (...fields: unknown[]) => void>;

/** Every panel writes down what is asked of it; either all of them are on the stage or none is. */
const stand = vi.hoisted(() => {
  const made = new Map<string, object>();
  const world = { isShown: false, calls: [] as [panel: string, method: string, args: unknown[]][] };
  const makePanel = (panel: string) =>
    new Proxy<Record<string, unknown>>(
      { inStage: () => world.isShown, datas: undefined, parentPanel: undefined, toString: () => panel },
      {
        get(held, method: string | symbol) {
          if (typeof method === 'symbol') return undefined;
          if (method in held) return held[method];
          if (method === 'isOpen') return world.isShown;
          return (...args: unknown[]) => {
            world.calls.push([panel, method, args]);
            return world.isShown;
          };
        },
      },
    );
  const panelOf = (name: string) => {
    if (!made.has(name)) made.set(name, makePanel(name));
    return made.get(name)!;
  };
  const panels = new Proxy({}, { get: (_, name: string) => panelOf(name) });
  return { world, panelOf, panels };
});

vi.mock('./core/panel', async (original) => ({ ...(await original<object>()), panels: stand.panels }));

const { messages } = parseCatalogue(areas);
const files = import.meta.glob<Record<string, Handlers>>('./**/*Dispatch.ts', { eager: true });
const namespaces = Object.values(files).flatMap((file) => Object.entries(file));
const handlers = Object.assign({}, ...namespaces.map(([, rows]) => rows)) as Handlers;
const { sent } = fakeServer();

/** What the decoder makes of a message with these fields; of the others no two numbers or texts are the same. */
function fieldsOf(name: string, given: object) {
  const distinct = messages.get(name)!.fields.map((field, at) => {
    const value = field.type === 'string' ? `text ${at}` : 50 + at;
    return [field.name, field.form === 'one' && /^[a-z]/.test(field.type) ? value : undefined];
  });
  startReading(encode(name as keyof ServerFields, { ...Object.fromEntries(distinct), ...given }));
  int16();
  const [, read] = decoders[int16()];
  return read();
}

/** Hands a message on and tells who was asked for what, in the names of its fields; "Panel" alone gets them all. */
function trace(name: string, isShown: boolean, given = {}) {
  const fields = fieldsOf(name, given);
  const names = messages.get(name)!.fields.map((field) => field.name);
  const describeArg = (arg: unknown) => names[fields.indexOf(arg)] ?? (typeof arg === 'function' ? 'answer' : arg);
  stand.world.isShown = isShown;
  stand.world.calls = [];
  sent.length = 0;
  handlers[name](...fields);
  const asked = stand.world.calls.map(([panel, method, args]) => {
    const getsAll = method === name && args.length === fields.length && args.every((arg, at) => arg === fields[at]);
    return getsAll ? panel : `${panel}.${method}(${args.map(describeArg).join()})`;
  });
  return [...asked, ...sent.map((message) => message.name)].join(' ');
}

beforeEach(() => {
  install({ panel: stand.panelOf });
  PlatformData.cur = stand.panelOf('PlatformData') as PlatformData;
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

test.each(namespaces)('%s has a row for each of its messages, and all of them work', (namespace, rows) => {
  const expected = [...messages.values()].filter((message) => message.namespace === namespace);
  expect(Object.keys(rows).sort()).toEqual(expected.map(({ name }) => name).sort());
  for (const name of Object.keys(rows)) {
    for (const isShown of [false, true]) expect(() => trace(name, isShown), name).not.toThrow();
  }
});

test.each([
  ['activated', 1, [], 31],
  ['activated, of low quality', 1, [{}], 30],
  ['of higher quality', 2, [], 33],
  ['of higher quality, still low', 2, [{}], 32],
])('a gourd is celebrated: %s', (_, kind, qualityAttrs, type) => {
  const shown = `CommonUpPanel.open(${type},detail,oldAttrs,newAttrs)`;
  expect(trace('GC_BAOYU_UP', false, { kind, detail: { qualityAttrs } })).toContain(shown);
});

test('volumes travel in tenths', () => {
  trace('GC_SETTING_SYSTEM', false, { musicVolume: 7, soundVolume: 0 });
  expect([SoundManager.musicVolume, SoundManager.soundVolume]).toEqual([0.7, 0]);
});

test('the fruit game knows its weapons when its panel hears of them', () => {
  trace('GC_FRUIT_NINJA_QUERY', false, { weapons: [{ weaponID: 3 }, { weaponID: 4 }] });
  expect([4, 5].map((id) => FruitNinjaConf.getWeaponConf(id)?.weaponID)).toEqual([4, undefined]);
});

describe('in their own time', () => {
  test('a risen VIP level waits for the popups before it', () => {
    PopupQueue.ins.clear();
    PopupQueue.ins.setOpen();
    expect(trace('GC_VIP_CHANGE', false)).toBe('');
    PopupQueue.ins.shift();
    expect(stand.world.calls[0]).toMatchObject(['VipLvupPanel', 'GC_VIP_CHANGE', [50, 51, {}]]);
  });
});
