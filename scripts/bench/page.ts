import 'pixi.js/text';
import { frame } from '../../src/engine/frame';
import { host } from '../../src/engine/host';
import { loader } from '../../src/engine/loader';
import { Node } from '../../src/engine/node';
import { stage } from '../../src/engine/stage';
import { benchFight, timeCatchingUp } from './fight';
import { benchFigures, benchPoses, timeReading } from './figures';
import { benchList } from './lists';
import { benchMap } from './maps';
import { benchContainers, benchNodes, benchPictures, benchSprites, makeDot } from './nodes';
import { benchRoom } from './room';
import { benchPixiTexts, benchTexts } from './texts';

/** Puts something on the stage; what it returns takes it away. */
type Scene = (parent: Node) => () => void;

export interface FrameFigure {
  what: string;
  /** Script time a frame, in ms. */
  time: number;
  baseline: string;
  baselineTime: number;
  /** The time must not be more than this share of the baseline's. */
  goal: number;
}

const ROUNDS = 4;
const WARM_UP = 20;
const FRAMES = 40;

const nextFrame = () => new Promise(requestAnimationFrame);

async function frameTimes(scene: Scene) {
  const root = stage.addChild(new Node());
  const end = scene(root);
  const times: number[] = [];
  for (let count = 0; count < WARM_UP || loader.isBusy; count++) {
    await nextFrame();
    frame.tick();
  }
  for (let count = 0; count < FRAMES; count++) {
    await nextFrame();
    const start = performance.now();
    frame.tick();
    times.push(performance.now() - start);
  }
  end();
  root.destroy();
  return times;
}

/** What a frame takes when nothing else disturbs it: the mean of the faster half, for the clock ticks in 0.1 ms. */
function undisturbed(times: number[]) {
  const faster = times.sort((a, b) => a - b).slice(0, times.length / 2);
  return faster.reduce((sum, time) => sum + time, 0) / faster.length;
}

/** Takes turns, so that a busy machine slows both down alike. */
async function compare(what: string, scene: Scene, baseline: string, baselineScene: Scene, goal: number) {
  const times: number[] = [];
  const baselineTimes: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    baselineTimes.push(...(await frameTimes(baselineScene)));
    times.push(...(await frameTimes(scene)));
  }
  return { what, time: undisturbed(times), baseline, baselineTime: undisturbed(baselineTimes), goal };
}

/** Holds a scene against the time that it may take. */
async function limit(what: string, scene: Scene, ms: number) {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) times.push(...(await frameTimes(scene)));
  return { what, time: undisturbed(times), baseline: 'what it may take', baselineTime: ms, goal: 1 };
}

async function run(): Promise<FrameFigure[]> {
  loader.base = '/';
  await Promise.allSettled([...document.fonts].map((face) => face.load()));
  // The frames come from here alone.
  host.everyFrame = () => {};
  const opened = new Promise((resolve) => stage.once('renderer', resolve));
  stage.open({ width: 720, height: 1280, scaleMode: 'fixedWidth' });
  await opened;
  const dot = makeDot(stage.renderer!);
  const reading = await timeReading();
  return [
    await compare(
      '800 pictures',
      (parent) => benchPictures(parent, dot),
      'the same as Pixi sprites',
      (parent) => benchSprites(parent, dot),
      1.3,
    ),
    await compare(
      '2,000 moving pictures',
      (parent) => benchNodes(parent, dot),
      'the same as Pixi containers',
      (parent) => benchContainers(parent, dot),
      1.3,
    ),
    await compare('150 texts, 30 of them new in each frame', benchTexts, 'the same as Pixi texts', benchPixiTexts, 1),
    await compare('60 figures', benchFigures, 'their poses alone, not drawn', benchPoses, 4),
    await compare(
      'a scrolling list of 1,000 rows',
      (parent) => benchList(parent, 1000),
      'one of 30 rows',
      (parent) => benchList(parent, 30),
      1.2,
    ),
    await limit('a fight of 12 figures with effects and numbers', benchFight, 4),
    await limit('a room with 64 players on one screen', benchRoom, 4),
    await limit('dragging the map of a war with 60 cities', benchMap, 4),
    {
      what: 'catching up with 2,000 frames of a fight',
      time: timeCatchingUp(),
      baseline: 'what it may take',
      baselineTime: 100,
      goal: 1,
    },
    {
      what: 'the longest halt while a figure is read',
      time: reading.longest,
      baseline: 'reading all of it at once',
      baselineTime: reading.whole,
      goal: 0.4,
    },
  ];
}

Object.assign(globalThis, { run });
