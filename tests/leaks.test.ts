import { beforeAll, expect, test } from 'vitest';
import { Gallery } from '../gallery/Gallery';
import { frame } from '../src/engine/frame';
import { loader } from '../src/engine/loader';
import { stage } from '../src/engine/stage';
import { timers } from '../src/engine/timers';
import { tweens } from '../src/engine/tweens';
import { fakeResources } from './setup/resources';
import { openScreen, until } from './setup/screen';

const pages = ['choices', 'clips', 'common', 'entry', 'filters', 'lists', 'markup', 'text'];
const kinds = ['Texture', 'Buffer', 'Framebuffer', 'Renderbuffer'] as const;

const alive: Record<string, number> = {};

/** Counts what the graphics card holds. */
function watch(gl: WebGL2RenderingContext) {
  for (const kind of kinds) {
    alive[kind] = 0;
    for (const [verb, change] of Object.entries({ create: 1, delete: -1 })) {
      const name = `${verb}${kind}` as 'createTexture';
      const plain = gl[name].bind(gl) as (...values: unknown[]) => WebGLTexture;
      gl[name] = (...values: unknown[]) => {
        alive[kind] += change;
        return plain(...values);
      };
    }
  }
}

fakeResources();

beforeAll(async () => watch((await openScreen()).gl));

function showEveryPage() {
  const gallery = stage.addChild(new Gallery());
  for (const page of pages) {
    gallery.open(page);
    frame.tick();
  }
  gallery.destroy();
  // Long enough for every tween to end.
  frame.tick(10_000);
}

const left = () => ({
  ...alive,
  timers: timers.list().length,
  tweens: tweens.count,
  nodes: stage.children.length,
});

test('20 rounds of building and destroying leave nothing behind', async () => {
  showEveryPage();
  await until(() => !loader.isBusy);
  showEveryPage();
  const before = left();
  for (let round = 0; round < 20; round++) showEveryPage();
  expect(left()).toEqual(before);
});
