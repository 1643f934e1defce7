import type { SkeletonData } from '@esotericsoftware/spine-core';
import type { Texture } from 'pixi.js';
import { frame } from '../frame';
import { inFrames } from '../inFrames';
import { loader } from '../loader';
import { textures } from '../textures';
import { readBundle } from './bundle';
import { pageNames, readSkeleton, SkeletonTemplate } from './SkeletonTemplate';

type Done = (template: SkeletonTemplate | undefined) => void;

/**
 * Loads a body with its pictures, which lie in the same folder. It answers once, later, with nothing if it can't. Bodies
 * are large and many: what they stand on comes first.
 */
export function loadSkeleton(path: string, done: Done, priority = 2) {
  load(path, priority)
    .catch((fault: unknown) => {
      console.warn(`Could not read the skeleton ${path}:`, fault);
      return undefined;
    })
    .then((template) => frame.post(() => done(template)));
}

/** Apart from `load`: what gives the pictures back would keep the reader and its file with it. */
function readInTime(reading: Generator<void, SkeletonData>) {
  return new Promise<SkeletonData>((done, fail) => frame.post(() => inFrames(reading, done, fail)));
}

async function load(path: string, priority: number): Promise<SkeletonTemplate | undefined> {
  const bytes = await loader.request(path, { kind: 'bytes', priority });
  if (!bytes) return undefined;
  const bundle = readBundle(bytes);
  const atlas = bundle.atlas ?? (await loader.request(path.replace(/\.bin$/, '.atlas'), { kind: 'text', priority }));
  if (!atlas) return undefined;
  const folder = path.slice(0, path.lastIndexOf('/') + 1);
  const pages = new Map<string, Texture | undefined>();
  // One body that can be seen is more than two that can't.
  const options = { kind: 'image', priority, isRest: true } as const;
  await Promise.all(
    pageNames(atlas).map(async (name) => pages.set(name, await loader.request(folder + name, options))),
  );
  if (![...pages.values()].some(Boolean)) return undefined;
  const data = await readInTime(readSkeleton(bundle.skeleton, atlas, (name) => pages.get(name)));
  loader.unload(path);
  return new SkeletonTemplate(data, () => {
    for (const name of pages.keys()) {
      textures.release(folder + name);
      loader.unload(folder + name);
    }
  });
}
