import { type Animation, Skeleton as Armature, MixBlend, MixDirection } from '@esotericsoftware/spine-core';
import { Texture } from 'pixi.js';
import { frame } from '../../src/engine/frame';
import type { Node } from '../../src/engine/node';
import { readBundle } from '../../src/engine/skeleton/bundle';
import { loadSkeleton } from '../../src/engine/skeleton/loadSkeleton';
import { Skeleton } from '../../src/engine/skeleton/Skeleton';
import { readSkeleton } from '../../src/engine/skeleton/SkeletonTemplate';

const bodies = ['1001s', '1015s', '2014s', '3010s', '3014s', '7612s'];
const actions = ['idle1', 'move', 'attack', 'skill2', 'hit', 'show'];
const EACH = 10;

/** 60 figures of six bodies, each busy with an action of its own. The returned function ends it. */
export function benchFigures(parent: Node) {
  const figures: Skeleton[] = [];
  let ended = false;
  bodies.forEach((body, row) => {
    loadSkeleton(`res/spine/${body}.bin`, (template) => {
      if (!template || ended) return;
      for (let column = 0; column < EACH; column++) {
        const figure = parent.addChild(new Skeleton(template));
        figure.setPos(60 + column * 66, 200 + row * 200).setScale(0.35);
        figure.play(actions[(row + column) % actions.length], { start: column * 90 });
        figures.push(figure);
      }
    });
  });
  return () => {
    ended = true;
    for (const figure of figures) figure.destroy();
  };
}

/** The same figures only posed, not drawn: what the format's own runtime takes. */
export function benchPoses(_parent: Node) {
  const figures: { armature: Armature; animation: Animation; time: number }[] = [];
  bodies.forEach((body, row) => {
    loadSkeleton(`res/spine/${body}.bin`, (template) => {
      if (!template) return;
      for (let column = 0; column < EACH; column++) {
        const animation = template.animation(actions[(row + column) % actions.length])!;
        figures.push({ armature: new Armature(template.data), animation, time: column * 0.09 });
      }
    });
  });
  return frame.on('update', () => {
    for (const { armature, animation, time } of figures) {
      const now = time + frame.count / 60;
      animation.apply(armature, now, now, true, [], 1, MixBlend.setup, MixDirection.mixIn);
      armature.updateWorldTransform();
    }
  });
}

/** In ms, what reading a large figure takes: in all, and the longest of its parts, each of which may lie in another frame. */
export async function timeReading() {
  const file = await fetch('/res/spine/3002.bin');
  const { skeleton, atlas = '' } = readBundle(new Uint8Array(await file.arrayBuffer()));
  const best = { whole: Infinity, longest: Infinity };
  for (let round = 0; round < 30; round++) {
    const reading = readSkeleton(skeleton, atlas, () => Texture.EMPTY);
    const times: number[] = [];
    for (let isDone = false; !isDone; ) {
      const start = performance.now();
      isDone = reading.next().done === true;
      times.push(performance.now() - start);
    }
    const whole = times.reduce((sum, time) => sum + time);
    best.whole = Math.min(best.whole, whole);
    best.longest = Math.min(best.longest, Math.max(...times));
  }
  return best;
}
