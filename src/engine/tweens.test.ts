import { expect, test, vi } from 'vitest';
import { type Ease, eases } from './ease';
import { Timeline } from './timeline';
import { tween, tweenChain, tweenFrom, tweens } from './tweens';

let now = 0;

function pass(ms: number) {
  now += ms;
  tweens.run(now);
}

const box = () => ({ x: 0, y: 0, alpha: 1 });

test('moves every field to exactly its goal and tells of the end once', () => {
  const target = box();
  const done = vi.fn();
  tween(target, { x: 0.3, alpha: 0 }, 200, { delay: 100, done });
  pass(50);
  expect(target).toEqual(box());
  pass(150);
  expect(target.x).toBeCloseTo(0.15);
  pass(500);
  expect(target).toEqual({ x: 0.3, y: 0, alpha: 0 });
  pass(500);
  expect(done).toHaveBeenCalledTimes(1);
  expect(tweens.has(target)).toBe(false);
});

test('a new tween goes on from the present value and takes the field over', () => {
  const target = box();
  tween(target, { x: 100, y: 100 }, 1000);
  pass(500);
  tween(target, { x: 0 }, 100);
  pass(50);
  expect(target.x).toBeCloseTo(27.5, 0);
  pass(50);
  expect(target.x).toBe(0);
  pass(1000);
  expect(target).toMatchObject({ x: 0, y: 100 });
});

test('the next step of an older chain leaves a field to the newer tween, and has it back after that', () => {
  const target = box();
  tweenChain(target, [
    { to: { x: 100 }, ms: 100 },
    { to: { x: 0, y: 10 }, ms: 100 },
    { to: { x: 20 }, ms: 100, delay: 100 },
  ]);
  pass(50);
  tween(target, { x: 250 }, 200);
  pass(100);
  expect(target).toMatchObject({ x: 150, y: 5 });
  pass(100);
  expect(target).toMatchObject({ x: 250, y: 10 });
  pass(150);
  expect(target.x).toBe(20);
});

test('an older chain takes nothing back while a newer one waits for its next step', () => {
  const target = box();
  tweenChain(target, [
    { to: { x: 10 }, ms: 100 },
    { to: { x: 1000 }, ms: 1000, delay: 200 },
  ]);
  pass(50);
  tweenChain(target, [
    { to: { x: 0 }, ms: 50 },
    { to: { x: 5 }, ms: 100, delay: 500 },
  ]);
  pass(100);
  pass(200);
  pass(200);
  expect(target.x).toBe(0);
  pass(300);
  expect(target.x).toBe(5);
});

test('a chain carries its lateness over: after a hidden page everything is where it belongs', () => {
  const heard: string[] = [];
  const target = box();
  tweenChain(target, [
    { to: { x: 100 }, ms: 100, done: () => heard.push('first') },
    { to: { x: 50 }, ms: 100, delay: 100, done: () => heard.push('second') },
    { to: { y: 100 }, ms: 1000 },
  ]);
  pass(800);
  expect(target).toMatchObject({ x: 50, y: 50 });
  expect(heard).toEqual(['first', 'second']);
  tweens.stop(target);
});

test('stop leaves the values and stays silent, also from within; finish jumps to the end', () => {
  const done = vi.fn();
  const stopped = box();
  const running = tween(stopped, { x: 100 }, 100, { done, update: () => stopped.x >= 50 && running.stop() });
  pass(50);
  pass(100);
  expect(stopped.x).toBe(50);
  expect(done).not.toHaveBeenCalled();

  const finished = box();
  tweenChain(finished, [
    { to: { x: 100 }, ms: 100 },
    { to: { x: 20 }, ms: 100, delay: 50, done },
  ]);
  tweens.finish(finished);
  expect(finished.x).toBe(20);
  expect(done).toHaveBeenCalledTimes(1);
});

test('tweenFrom starts at the given values at once and comes back', () => {
  const target = { x: 40 };
  tweenFrom(target, { x: 0 }, 100, { delay: 100 });
  expect(target.x).toBe(0);
  pass(150);
  expect(target.x).toBe(20);
  pass(100);
  expect(target.x).toBe(40);
});

test('a time line keeps the order of its steps, whatever the frames are like', () => {
  const play = (frames: number[]) => {
    const heard: string[] = [];
    const mover = box();
    const other = box();
    const line = new Timeline()
      .to(mover, { x: 10 }, 20)
      .to(mover, { x: 30 }, 20, { at: '+20' })
      .call(() => (other.y = 100), 60)
      .to(other, { y: 110 }, 20, { at: 60 });
    line.onComplete = () => {
      heard.push(`end ${mover.x} ${other.y}`);
      mover.x = 0;
    };
    line.play();
    for (const ms of frames) pass(ms);
    expect(mover.x).toBe(0);
    return heard;
  };
  expect(play([500])).toEqual(['end 30 110']);
  expect(play([10, 10, 10, 10, 10, 10, 10, 10, 10])).toEqual(['end 30 110']);
});

test('a time line repeats on its beat until it is destroyed or its targets are stopped', () => {
  const target = box();
  const cycle = vi.fn();
  const line = new Timeline().call(cycle).to(target, { x: 100 }, 100).to(target, { x: 0 }, 100).hold(100).play(true);
  for (let ms = 0; ms < 950; ms += 50) pass(50);
  expect(cycle).toHaveBeenCalledTimes(4);
  expect(target.x).toBe(50);
  tweens.stop(target);
  for (let ms = 0; ms < 1000; ms += 50) pass(50);
  expect(cycle).toHaveBeenCalledTimes(4);
  line.destroy();
  expect(tweens.count).toBe(0);
});

test('a time line that only calls repeats, too', () => {
  const call = vi.fn();
  const line = new Timeline().call(call).hold(100).play(true);
  for (let ms = 0; ms < 350; ms += 50) pass(50);
  expect(call).toHaveBeenCalledTimes(4);
  line.destroy();
});

test.each(Object.keys(eases) as Ease[])('%s begins at 0 and ends at 1', (name) => {
  expect(eases[name](0)).toBeCloseTo(0, 10);
  expect(eases[name](1)).toBeCloseTo(1, 10);
});

test.each<[Ease, number, number]>([
  ['quadOut', 0.5, 0.75],
  ['cubicInOut', 0.25, 0.0625],
  ['sineIn', 0.5, 1 - Math.SQRT1_2],
  ['circOut', 0.5, Math.sqrt(0.75)],
  ['backIn', 0.5, -0.0877],
  ['backOut', 0.5, 1.0877],
  ['bounceInOut', 0.75, 0.8828],
])('%s is at %f of the time at %f of the way', (name, time, way) => {
  expect(eases[name](time)).toBeCloseTo(way, 3);
});
