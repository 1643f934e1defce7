import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { frame } from '../../engine/frame';
import { Node } from '../../engine/ui';
import { GuideStep } from '../../net/wire/records';
import { StoryScript } from './StoryScript';
import type { Stage } from './story';

const { sent } = fakeServer();

/** Notes who comes to which place, and ends each walk and each jump at once. */
function makeStage() {
  const ground = new Node();
  const seen: string[] = [];
  const add = (side: string) => (body: number | string, x: number, y: number) => {
    seen.push(`${side} ${body} at ${x},${y}`);
    const figure = Object.assign(ground.addChild(new Node()).setPos(x, y), {
      play: (action: string, loop: boolean, done?: () => void) => {
        seen.push(`${body} ${action}`);
        if (!loop) done?.();
      },
      addTeamHead: (head: number, done: () => void) => {
        seen.push(`+${head}`);
        done();
      },
    });
    return figure;
  };
  const leave = (figure: Node) => figure.removeSelf();
  const stage = {
    visible: true,
    inStage: () => true,
    setGuideMode(isStory: boolean) {
      ground.removeChildren();
      if (!isStory) seen.push('free');
    },
    setSpeed: (speed?: number) => seen.push(`speed ${speed}`),
    start: (done?: () => void) => (done ? done() : seen.push('goes on')),
    startDrop: (done: () => void) => [done(), done()],
    onDie: vi.fn(),
    addLeftRole: add('left'),
    addRightRole: add('right'),
    delLeftRole: leave,
    delRightRole: leave,
  } as unknown as Stage;
  return { stage, seen, ground };
}

const tell = (code: number, stage: object) =>
  StoryScript.check(Object.assign(new GuideStep(), { id: code, code }), stage);
const said = () => sent.map(({ name, fields }) => [name.slice(3), ...Object.values(fields)].join(' '));

beforeEach(() => {
  StoryScript.end();
  sent.length = 0;
});

test('those who have a name go on from scene to scene, and come anew once the stage was cleared', () => {
  const { stage, seen, ground } = makeStage();
  tell(910, stage);
  expect(seen).toEqual(['left 3002 at 320,150', 'left 3013 at 240,160', 'right 2004 at 1170,68']);
  seen.length = 0;
  tell(911, stage);
  for (let ms = 0; ms < 800; ms += 50) frame.tick(50);
  expect(seen).toEqual(['2004 move', '+2004']);
  expect(ground.children).toHaveLength(2);
  expect(said()).toEqual(['GUIDE_STEP_FINISH 910', 'HERO_VIEW 2004 5 1', 'GUIDE_STEP_FINISH 911']);
  ground.removeChildren();
  seen.length = 0;
  tell(901, stage);
  expect(seen).toEqual(['left 3002 at 320,150', 'right 3013 at 1595,215', 'speed 0.016']);
});

test('after the story the campaign goes on by itself, once', () => {
  const { stage, seen } = makeStage();
  tell(900, stage);
  seen.length = 0;
  StoryScript.leave();
  StoryScript.leave();
  expect(seen).toEqual(['free', 'speed undefined', 'goes on']);
});

test('every scene tells the server of its end', () => {
  const { stage } = makeStage();
  for (let code = 899; code <= 931; code++) {
    if (code === 922) continue;
    sent.length = 0;
    tell(code, stage);
    for (let ms = 0; ms < 1200; ms += 50) frame.tick(50);
    const ends = said().filter((line) => line === `GUIDE_STEP_FINISH ${code}`);
    expect([code, ends.length]).toEqual([code, code === 931 ? 2 : 1]);
  }
});

test('a scene after a new login finds the campaign at work, and clears the stage first', () => {
  const { stage, ground } = makeStage();
  ground.addChild(new Node());
  tell(905, makeStage().stage);
  tell(902, stage);
  expect(ground.children).toHaveLength(1);
});

test('a scene that gets stuck ends all the same, and only once; the city plays its own, and unknown ones say nothing', () => {
  const { stage } = makeStage();
  let arrive = () => {};
  stage.start = (done = arrive) => {
    arrive = done;
  };
  tell(925, stage);
  for (let ms = 0; ms < 6100; ms += 100) frame.tick(100);
  arrive();
  expect(said()).toEqual(['GUIDE_STEP_FINISH 925']);
  tell(922, stage);
  tell(898, stage);
  tell(932, stage);
  expect(sent).toHaveLength(1);
  tell(922, { tweenTask: (done: () => void) => done() });
  expect(said()[1]).toBe('GUIDE_STEP_FINISH 922');
});
