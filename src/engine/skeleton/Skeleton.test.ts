import {
  Animation,
  BoneData,
  RotateTimeline,
  SkeletonData,
  Skin,
  TranslateXTimeline,
} from '@esotericsoftware/spine-core';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { frame } from '../frame';
import { Skeleton } from './Skeleton';
import { SkeletonTemplate } from './SkeletonTemplate';

/** A body of one bone: "idle" turns it by 90 degrees in a second, "hit" moves it by 10 in half a second. */
function makeTemplate() {
  const data = new SkeletonData();
  data.bones = [new BoneData(0, 'root', null as never)];
  data.skins = [new Skin('default'), new Skin('gold')];
  const turn = new RotateTimeline(2, 0, 0);
  turn.setFrame(0, 0, 0);
  turn.setFrame(1, 1, 90);
  const push = new TranslateXTimeline(2, 0, 0);
  push.setFrame(0, 0, 0);
  push.setFrame(1, 0.5, 10);
  data.animations = [new Animation('idle', [turn], 1), new Animation('hit', [push], 0.5)];
  data.width = 120;
  data.height = 300;
  return new SkeletonTemplate(data);
}

describe('Skeleton', () => {
  let figure: Skeleton;
  let events: string[];

  beforeEach(() => {
    figure = new Skeleton(makeTemplate());
    events = [];
    for (const type of ['loopEnd', 'stopped']) figure.on(type, () => events.push(type));
  });

  afterEach(() => figure.destroy());

  it('has the size of its data from the start', () => {
    expect([figure.width, figure.height]).toEqual([120, 300]);
  });

  it('keeps its clock while nobody sees it', () => {
    figure.play('hit', { loop: false });
    frame.tick(400);
    expect(events).toEqual([]);
    frame.tick(400);
    expect(events).toEqual(['stopped']);
  });

  it('starts a play at its first frame, however long the last one was', () => {
    frame.tick(5000);
    figure.play('idle');
    expect(figure.time).toBe(0);
    frame.tick(100);
    expect(figure.time).toBe(100);
  });

  it('lets the end of an action start the next one', () => {
    figure.once('stopped', () => figure.play('idle'));
    figure.play('hit', { loop: false });
    frame.tick(600);
    expect(figure.time).toBe(0);
    frame.tick(250);
    expect(figure.time).toBe(250);
  });

  it('bears what its body lacks', () => {
    figure.play('dance', { loop: false });
    expect(events).toEqual([]);
    frame.tick(16);
    expect(events).toEqual(['stopped']);
    figure.play(7);
    frame.tick(1100);
    expect(events).toEqual(['stopped', 'loopEnd']);
    figure.skin = 'gold';
    figure.skin = 'silver';
    expect(figure.skin).toBe('gold');
  });

  it('stands while paused and ends with its node', () => {
    figure.play('hit', { loop: false });
    figure.pause();
    frame.tick(900);
    figure.resume();
    frame.tick(100);
    expect(figure.time).toBe(100);
    figure.destroy();
    frame.tick(900);
    expect(events).toEqual([]);
  });
});
