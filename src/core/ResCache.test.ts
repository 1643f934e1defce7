import { SkeletonData } from '@esotericsoftware/spine-core';
import { beforeEach, expect, it, vi } from 'vitest';
import { clock } from '../engine/clock';
import { frame } from '../engine/frame';
import { loader } from '../engine/loader';
import { loadSkeleton } from '../engine/skeleton/loadSkeleton';
import { SkeletonTemplate } from '../engine/skeleton/SkeletonTemplate';
import { textures } from '../engine/textures';
import { ResCache, ResType } from './ResCache';

vi.mock('../engine/skeleton/loadSkeleton');

const missing = new Set<string>();
let asked: string[] = [];

/** Lets answers arrive, also those of files that are tried four times. */
async function settle(seconds = 0) {
  for (let turn = 0; turn <= seconds + 3; turn++) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.tick(turn < seconds ? 1000 : 0);
  }
}

beforeEach(() => {
  asked = [];
  missing.clear();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  loader.read = async (path) => {
    asked.push(path);
    if (missing.has(path)) throw new Error('404');
    return new TextEncoder().encode('{}').buffer as ArrayBuffer;
  };
});

it('tells every panel that waits for a file that it is missing, and asks for it again with the next', async () => {
  missing.add('b.json');
  const panels = [
    ['first.scene', ['a.json', 'b.json']],
    ['second.scene', ['b.json', 'c.json']],
    ['third.scene', ['a.json', 'c.json']],
  ] as const;
  const failed: string[] = [];
  const check = () => panels.map(([key, files]) => ResCache.checkRes(key, ResType.UI, files));
  for (const group of check()) group.onErr.add(() => failed.push(group.key));
  expect(check().map((group) => group.isReady)).toEqual([false, false, false]);
  await settle(8);
  expect(failed).toEqual(['first.scene', 'second.scene']);
  expect(ResCache.checkRes('third.scene', ResType.UI).isReady).toBe(true);

  missing.clear();
  asked = [];
  check();
  await settle();
  expect(check().map((group) => group.isReady)).toEqual([true, true, true]);
  expect(asked).toEqual(['b.json']);
});

it('has a panel without files ready at once', () => {
  expect(ResCache.checkRes('bare.scene', ResType.UI, []).isReady).toBe(true);
});

it('has a panel ready though one of its pictures is nowhere', async () => {
  loader.keep('lost.png', undefined);
  const check = () => ResCache.checkRes('poor.scene', ResType.UI, ['lost.png']);
  check();
  await settle();
  expect(check().isReady).toBe(true);
});

/** Answers what was asked of the skeleton loader last. */
function answer(template?: SkeletonTemplate) {
  vi.mocked(loadSkeleton).mock.lastCall![1](template);
}

it('tries a skeleton that failed again later, not in every frame', async () => {
  const check = () => ResCache.checkRes('res/spine/7.bin', ResType.SPINE);
  expect(check().isFailed).toBe(false);
  answer();
  expect(check()).toMatchObject({ isReady: false, isFailed: true });
  expect(loadSkeleton).toHaveBeenCalledTimes(1);
  await settle(31);
  check();
  expect(loadSkeleton).toHaveBeenCalledTimes(2);
  const template = new SkeletonTemplate(new SkeletonData());
  answer(template);
  expect(check()).toMatchObject({ isReady: true, data: template });
});

it('serves one body from the files of another', () => {
  const body = ResCache.checkRes('res/spine/20041.bin', ResType.SPINE);
  expect(ResCache.checkRes('res/spine/90041.bin', ResType.SPINE)).toBe(body);
});

it('gives back what has not been used for long', () => {
  const bodies = ['8', '9', '600001'].map((id) => {
    ResCache.checkRes(`res/spine/${id}.bin`, ResType.SPINE);
    const template = new SkeletonTemplate(new SkeletonData());
    answer(template);
    return template;
  });
  const start = frame.count;
  const trim = vi.spyOn(textures, 'trim').mockImplementation(() => {});
  ResCache.init();
  clock.frame = start + 1;
  ResCache.checkRes('res/spine/9.bin', ResType.SPINE);
  clock.frame = start + 10_000;
  frame.tick();
  expect(bodies.map((body) => body.destroyed)).toEqual([true, false, false]);
  const [, , isKept] = trim.mock.lastCall!;
  const kept = (path: string, age: number) => isKept({ path, lastUse: frame.count - age });
  expect([kept('a.png', 101), kept('a.png', 100), kept('ui/com/common.png', 9999)]).toEqual([false, true, true]);
});
