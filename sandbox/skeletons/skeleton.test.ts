/*
 * Builds bodies and reads them back through the engine's own bundle and skeleton readers, so that
 * maker and reader are held to the same format. Each test goes through one helper, which returns
 * the page names and the skeleton data. The checks cover action names, their order and durations,
 * and the pages.
 */
import { Texture } from 'pixi.js';
import { describe, expect, it } from 'vitest';
import { readBundle } from '../../src/engine/skeleton/bundle';
import { pageNames, readSkeleton } from '../../src/engine/skeleton/SkeletonTemplate';
import { type Body, skeleton } from './skeleton';

function read({ bin }: Body) {
  const bundle = readBundle(bin);
  const atlas = bundle.atlas ?? '';
  const reading = readSkeleton(bundle.skeleton, atlas, () => Texture.EMPTY);
  // The data is what the reader returns at its end, not something it yields, so it is stepped by
  // hand: a for...of loop would drop that last value.
  let step = reading.next();
  while (!step.done) step = reading.next();
  return { pages: pageNames(atlas), data: step.value };
}

const common =
  'idle idle1 move move1 attack attack2 skill1 skill4 skill1_1 skill2_5 hit stun dead jump1 jump2 show show1 collect mining animation animation2'.split(
    ' ',
  );

describe('skeleton', () => {
  // The last column holds actions wanted beyond the common ones, and its first entry must also be
  // the body's first animation; an empty list stands for "animation". The ids take different
  // branches of skeleton(): 7611 is a beast, 7701 a spirit, and 500021 a person who gets show2
  // from ownActions.
  it.each([
    ['a small one for fights', '2014s', ['idle']],
    ['a large one for pages', '10151', ['idle']],
    ['an animal', '7611', ['idle', 'stun_ride']],
    ['a spirit', '7701', []],
    ['an effect', '601001', ['animation']],
    ['an effect that nobody listed', '799999', ['animation']],
    ['a person with an action of its own', '500021', ['idle', 'idle_ride', 'dead_ride', 'show2']],
    ['a button of the menu', '500041', ['animation', 'normal', 'over', 'fight']],
    ['a result', '600027', ['animation', 'show4', 'idle4']],
    ['a guard', '602132', ['animation', '1', '2']],
    ['a tower', '$tiandi_mo', ['animation', 'die']],
  ])('makes %s with every action, its plain look first', (_, id, own) => {
    const body = skeleton(id);
    const { pages, data } = read(body);
    const names = data.animations.map((animation) => animation.name);
    // Further actions may be present; just a missing one fails.
    expect(names).toEqual(expect.arrayContaining([...common, ...own]));
    expect(names[0]).toBe(own[0] ?? 'animation');
    expect(pages).toEqual([`${id}.png`]);
    expect(body.pages.map((page) => page.name)).toEqual(pages);
    for (const animation of data.animations) expect(animation.duration, animation.name).toBeGreaterThan(0.1);
  });

  it('spreads the summoning hall over the two pages that are loaded for it', () => {
    const { pages, data } = read(skeleton('601040'));
    expect(pages).toEqual(['601040.png', '601040_2.png']);
    expect(data.findAnimation('show')).toBeTruthy();
  });

  it('knows the wipe that is played backwards by its exact length', () => {
    const { data } = read(skeleton('601003'));
    // toBeCloseTo compares to two decimals by default, so the length may be off by less than 0.005
    // seconds.
    expect(data.findAnimation('animation')!.duration).toBeCloseTo(0.733);
  });
});
