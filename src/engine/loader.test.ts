import { Texture, TextureSource } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { frame } from './frame';
import { Image } from './Image';
import { install } from './install';
import { loader } from './loader';
import { Node } from './node';
import { askForLostPictures } from './skin';
import { stage } from './stage';
import { textures } from './textures';

const files = new Map<string, string>();
const asked: string[] = [];

/** Lets promises settle and answers arrive. */
async function pass(ms = 16) {
  for (let turn = 0; turn < 3; turn++) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.tick(turn ? 0 : ms);
  }
}

const download = loader.read;
let folder = 0;
let path = '';

beforeEach(() => {
  asked.length = 0;
  path = `${++folder}/file.json`;
  loader.read = async (address) => {
    asked.push(address);
    const file = files.get(address);
    if (file === undefined) throw new Error('404');
    return new TextEncoder().encode(file).buffer;
  };
});

test('everybody who asks gets one answer, later, and the same object; the file is read once', async () => {
  files.set(path, '{"a":1}');
  const answers: unknown[] = [];
  loader.load(path, (result) => answers.push(result));
  loader.load(path, (result) => answers.push(result));
  expect(answers).toEqual([]);
  await pass();
  loader.load(path, (result) => answers.push(result));
  expect(answers.length).toBe(2);
  await pass();
  expect(answers).toEqual([{ a: 1 }, { a: 1 }, { a: 1 }]);
  expect(new Set(answers).size).toBe(1);
  expect(answers[0]).toBe(loader.get(path));
  expect(asked).toEqual([path]);
});

test('a file that fails is tried again, and counts as missing after the last try', async () => {
  const report = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const done = vi.fn();
  loader.load(path, done);
  await pass();
  await pass(1900);
  expect(asked.length).toBe(1);
  await pass(100);
  expect(asked.length).toBe(2);
  files.set(path, '[]');
  await pass(2000);
  expect(done.mock.calls).toEqual([[[]]]);

  const missing = vi.fn();
  loader.load('missing.bin', missing);
  for (let second = 0; second < 20; second++) await pass(1000);
  expect(missing.mock.calls).toEqual([[undefined]]);
  expect(asked.filter((address) => address === 'missing.bin').length).toBe(5);

  const broken = vi.fn();
  files.set('broken.json', '{');
  loader.load('broken.json', broken);
  await pass();
  expect(broken.mock.calls).toEqual([[undefined]]);
  expect(report).toHaveBeenCalledTimes(2);
  report.mockRestore();
});

test('a host that is down for a while lacks nothing, though it says so with a page', async () => {
  const page = new Response('<html>', { status: 503, headers: { 'content-type': 'text/html' } });
  vi.stubGlobal('fetch', async () => page);
  await expect(download('a.bin', 'bytes')).rejects.toThrow(/^503/);
  vi.unstubAllGlobals();
});

test('a host that has gone silent is given up', async () => {
  vi.useFakeTimers();
  const silence = (_address: string, { signal }: { signal: AbortSignal }) =>
    new Promise((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));
  vi.stubGlobal('fetch', silence);
  const refused = expect(download('a.bin')).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(60_000);
  await refused;
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test.each([
  ['tells so', new Response('', { status: 404 })],
  ['refuses it', new Response('', { status: 403 })],
  ['sends a page', new Response('<!doctype html>', { headers: { 'content-type': 'text/html' } })],
])(
  'scenes that an operator lacks come from the build, and an atlas is empty, where his host %s',
  async (how, answer) => {
    const answerTo = (address: string) => (address.startsWith('client/') ? new Response('{}') : answer.clone());
    vi.stubGlobal('fetch', async (address: string) => answerTo(address));
    loader.read = download;
    const done = vi.fn();
    const [atlas, scene] = [`ui/${how}.atlas`, `ui/${how}.prefab`];
    for (const path of [atlas, scene]) loader.load(path, (result) => done(path, result));
    for (let turn = 0; turn < 4; turn++) await pass();
    expect(done.mock.calls).toEqual([
      [atlas, []],
      [scene, {}],
    ]);
    vi.unstubAllGlobals();
  },
);

test('a cancelled request gets no answer, even if it was on its way', async () => {
  files.set(path, '{}');
  const cancelled = vi.fn();
  const other = vi.fn();
  const request = loader.load(path, cancelled);
  loader.load(path, other);
  await new Promise((resolve) => setTimeout(resolve));
  request.cancel();
  await pass();
  expect(cancelled).not.toHaveBeenCalled();
  expect(other).toHaveBeenCalledTimes(1);
});

test('urgent files go first, no more at once than allowed, cancelled ones not at all', async () => {
  loader.parallel = 1;
  for (const name of 'abcd') files.set(name, name);
  loader.load('a', () => {});
  loader.load('b', () => {});
  loader.load('c', () => {}).cancel();
  loader.load('d', () => {}, { priority: 0 });
  expect(asked).toEqual(['a']);
  await pass();
  expect(asked).toEqual(['a', 'd', 'b']);
  loader.parallel = 6;
});

test('what can wait shares no line with what goes before it, unless that takes too long', async () => {
  vi.useFakeTimers();
  const ends: (() => void)[] = [];
  loader.read = (address) => {
    asked.push(address.slice(path.length));
    return new Promise((resolve) => ends.push(() => resolve(new ArrayBuffer(0))));
  };
  const ask = (name: string, priority: number) => loader.load(path + name, () => {}, { kind: 'bytes', priority });
  const names = ['ground', 'menu', 'building', 'person'];
  names.forEach(ask);
  expect(asked).toEqual(['ground', 'menu']);
  for (const count of [2, 3, 4]) {
    ends[count - 2]();
    await vi.advanceTimersByTimeAsync(1);
    expect(asked).toEqual(names.slice(0, count));
  }
  ask('silent', 0);
  ask('other person', 3);
  expect(asked).toHaveLength(5);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(asked.slice(5)).toEqual(['other person']);
  for (const end of ends) end();
  await vi.advanceTimersByTimeAsync(1);
  vi.useRealTimers();
});

test('the base address stands before paths of the resource tree, after they were resolved', async () => {
  loader.base = 'https://host/res';
  install({ resolvePath: (path) => path.replace('ui/cn/', 'ui/en/') });
  const stop = loader.tries;
  loader.tries = 1;
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  for (const path of ['ui/cn/a.txt', 'http://other/b.txt', '/c.txt', 'client/d.txt']) loader.load(path, () => {});
  await pass();
  expect(asked).toEqual(['https://host/res/ui/en/a.txt', 'http://other/b.txt', '/c.txt', 'client/d.txt']);
  loader.base = '';
  loader.tries = stop;
  install({ resolvePath: (path) => path });
  vi.restoreAllMocks();
});

test('pictures of an atlas are found like loose ones, with the clear edges they had', async () => {
  const pages = new Map<string, TextureSource>();
  loader.decode('image', (_bytes, path) => {
    const source = new TextureSource({ width: 256, height: 256, label: path });
    pages.set(path, source);
    return new Texture({ source });
  });
  files.set('ui/com/common.png', '');
  files.set('ui/com/common2.png', '');
  files.set(
    'ui/com/common.atlas',
    JSON.stringify({
      meta: { image: 'common.png,common2.png', prefix: 'ui/com/common/' },
      frames: {
        'a .png': { frame: { x: 10, y: 20, w: 30, h: 40 } },
        'b.png': {
          frame: { x: 0, y: 0, w: 30, h: 40, idx: 1 },
          spriteSourceSize: { x: 5, y: 6 },
          sourceSize: { w: 50, h: 60 },
        },
      },
    }),
  );
  const done = vi.fn();
  const early = vi.fn();
  loader.load('ui/com/common/b.png', early);
  await pass();
  loader.load('ui/com/common.atlas', done);
  await pass();
  await pass();
  expect(done).toHaveBeenCalledWith(['ui/com/common/a .png', 'ui/com/common/b.png']);
  expect(early).toHaveBeenCalledExactlyOnceWith(textures.get('ui/com/common/b.png'));
  const askedUntilThen = asked.length;
  await pass(2000);
  expect(asked.length).toBe(askedUntilThen);
  const [a, b] = [textures.get('ui/com/common/a .png')!, textures.get('ui/com/common/b.png')!];
  expect([a.width, a.height, b.width, b.height]).toEqual([30, 40, 50, 60]);
  expect(b.trim).toMatchObject({ x: 5, y: 6, width: 30, height: 40 });
  expect(a.source).toBe(pages.get('ui/com/common.png'));
  expect(b.source).toBe(pages.get('ui/com/common2.png'));
});

test('a picture that is absent lies in the atlas of its folder, or comes from the build; else nobody asks twice', async () => {
  const atlas = { meta: { image: 'rank.png', prefix: 'ui/en/rank/' }, frames: { '1.png': { frame: { w: 5, h: 5 } } } };
  const tree = new Map<string, string>([
    ['ui/en/rank.atlas', JSON.stringify(atlas)],
    ['ui/en/rank.png', ''],
    ['client/ui/cn/rank/2.png', ''],
  ]);
  vi.stubGlobal('fetch', async (address: string) => {
    asked.push(address);
    return new Response(tree.get(address) ?? '', { status: tree.has(address) ? 200 : 404 });
  });
  const report = vi.spyOn(console, 'warn').mockImplementation(() => {});
  install({ resolvePath: (path) => path.replace('ui/cn/', 'ui/en/') });
  loader.decode('image', () => new Texture({ source: new TextureSource({ width: 9, height: 9 }) }));
  loader.read = download;
  const load = async (name: string) => {
    const done = vi.fn();
    textures.use(`ui/cn/rank/${name}`, done);
    for (let turn = 0; turn < 6; turn++) await pass();
    return done.mock.calls.map(([texture]) => texture?.width);
  };
  expect([await load('1.png'), await load('2.png'), await load('3.png')]).toEqual([[5], [9], [undefined]]);
  asked.length = 0;
  expect([await load('3.png'), asked]).toEqual([[undefined], []]);
  expect(report).toHaveBeenCalledOnce();
  install({ resolvePath: (path) => path });
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('an atlas whose page is nowhere, or which nobody can read, holds nothing, nor does one with such a page; during an outage nobody knows', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const frames = { 'a.png': { frame: { w: 5, h: 5 } } };
  const atlasOf = (name: string) => JSON.stringify({ meta: { image: `${name}.png`, prefix: `ui/${name}/` }, frames });
  const tree = new Map([
    ...['bare', 'weak', 'dim'].map((name) => [`ui/${name}.atlas`, atlasOf(name)] as const),
    ...['ui/torn.atlas', 'ui/torn.scene'].map((path) => [path, '{'] as const),
    ...['ui/odd.atlas', 'ui/dim.png', 'client/ui/bare.png', 'client/ui/bare/a.png', 'client/ui/torn.scene'].map(
      (path) => [path, '{}'] as const,
    ),
  ]);
  vi.stubGlobal('fetch', async (address: string) => {
    const status = tree.has(address) ? 200 : address === 'ui/weak.png' ? 503 : 404;
    return new Response(tree.get(address), { status });
  });
  loader.read = download;
  loader.decode('image', (_file, path) => {
    if (path === 'ui/dim.png') throw new Error('Nobody can decode it');
    return new Texture({ source: new TextureSource({ width: 9, height: 9 }) });
  });
  const load = async (path: string) => {
    const done = vi.fn();
    loader.load(path, done);
    for (let turn = 0; turn < 12; turn++) await pass(1000);
    return done.mock.calls.map(([result]) => result?.width ?? result);
  };
  for (const name of ['bare', 'torn', 'odd', 'dim']) expect(await load(`ui/${name}.atlas`)).toEqual([[]]);
  expect([await load('ui/bare/a.png'), await load('ui/torn.scene')]).toEqual([[9], [{}]]);
  // The build's own would take the place of his for good.
  expect(await load('ui/weak/a.png')).toEqual([undefined]);
  tree.set('ui/weak.png', '');
  expect(await load('ui/weak/a.png')).toEqual([5]);
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('a picture that could not be had is asked for again where it is seen the next time', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  loader.decode('image', () => new Texture({ source: new TextureSource({ width: 9, height: 9 }) }));
  const page = new Node();
  const image = page.addChild(new Image(`${path}.png`));
  for (let second = 0; second < 10; second++) await pass(1000);
  expect([asked.length, image.isComing]).toEqual([5, false]);
  files.set(`${path}.png`, '');
  askForLostPictures();
  await pass();
  expect(asked.length).toBe(5);
  stage.addChild(page);
  askForLostPictures();
  await pass();
  expect([asked.length, image.width]).toEqual([6, 9]);
  page.destroy();
  vi.restoreAllMocks();
});
