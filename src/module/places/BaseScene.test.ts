import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { panels, register } from '../../core/screen';
import { frame } from '../../engine/frame';
import { loader } from '../../engine/loader';
import { stage } from '../../engine/stage';
import { GuideManager } from '../guide/GuideManager';
import { BaseScene } from './BaseScene';
import { MapLayer } from './MapLayer';

/** Every test has a map of its own: what one waits for in vain must not keep another waiting. */
let id = 0;
const makeMap = () => ({
  bg: id,
  width: 1440,
  height: 1920,
  bgList: [
    [1, 'ground'],
    [0, 'tree', 1000, 50],
  ],
});

/** What becomes of the files; one that is not here never comes. */
let files: Record<string, unknown>;
let loading: { open: () => void; hide: () => void };
let alert: { insist: (text: string, retry: () => void) => void };
let scene: Scene;

class Scene extends BaseScene {
  readonly steps: string[] = [];
  readonly layer = new MapLayer();

  protected init() {
    this.steps.push('init');
    this.initLayer(this.layer, this.config!.bgList);
  }
  protected onShow() {
    this.steps.push('show');
    this.showLayer(this.layer);
  }
  protected override onEntered() {
    this.steps.push('enter');
  }
  protected override onClose() {
    this.steps.push('close');
  }
}

/** Lets answers arrive, then time go by. */
async function pass(ms = 16) {
  for (let turn = 0; turn < 3; turn++) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.tick(turn ? 0 : ms);
  }
}

const open = () => scene.open(5, 1, id, 'name');

beforeEach(() => {
  id++;
  files = { [`${id}.json`]: makeMap(), 'ground.jpg': 1, 'tree.png': 1 };
  loader.tries = 1;
  loader.read = async (address) => {
    const name = address.slice(address.lastIndexOf('/') + 1);
    if (!(name in files)) return new Promise(() => {});
    if (files[name] === undefined) throw new Error('404');
    return new TextEncoder().encode(JSON.stringify(files[name])).buffer;
  };
  loader.decode('image', () => ({}) as never);
  loading = { open: vi.fn(), hide: vi.fn() };
  alert = { insist: vi.fn() };
  register({ SceneLoading: { getInstance: () => loading }, Alert: { getInstance: () => alert } });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  scene = stage.addChild(new Scene());
});

afterEach(() => scene.destroy());

test('a map is built, loaded, shown and entered, and only shown again when it is opened again', async () => {
  open();
  await pass();
  await pass();
  expect(scene.steps).toEqual(['init', 'show', 'enter']);
  expect(scene).toMatchObject({ isReady: true, width: 1440, height: 1920 });
  scene.close();
  open();
  await pass();
  expect(scene.steps.slice(3)).toEqual(['close', 'show', 'enter']);
});

test('a map does not wait for good; and a new login does not wait for the old one', async () => {
  delete files['tree.png'];
  open();
  await pass();
  await pass(5900);
  expect(scene.steps).toEqual(['init']);
  await pass(200);
  expect(scene.steps).toEqual(['init', 'show', 'enter']);
  // A new login opens the map anew while that file is still on its way.
  open();
  await pass(6100);
  expect(scene.steps.slice(3)).toEqual(['show', 'enter']);
});

test('files that come late are shown, without a second entrance', async () => {
  let arrive = (_content: ArrayBuffer) => {};
  const { read } = loader;
  loader.read = (address) =>
    address.endsWith('tree.png') ? new Promise((resolve) => (arrive = resolve)) : read(address);
  open();
  await pass();
  await pass(6100);
  arrive(new ArrayBuffer(1));
  await pass();
  expect(scene.steps).toEqual(['init', 'show', 'enter', 'show']);
});

test('when the line to the map file fails, the player is told and can try again', async () => {
  files[`${id}.json`] = undefined;
  open();
  await pass();
  expect(scene.steps).toEqual([]);
  expect(loading.hide).toHaveBeenCalledOnce();
  const [[, retry]] = vi.mocked(alert.insist).mock.calls;
  files[`${id}.json`] = makeMap();
  retry();
  expect(loading.open).toHaveBeenCalledOnce();
  await pass();
  await pass();
  expect(scene.steps).toEqual(['init', 'show', 'enter']);
});

test('where there is no map the player stands on plain ground at once, and leaves it again', async () => {
  files[`${id}.json`] = { bg: 1 };
  open();
  await pass();
  await pass();
  expect([scene.steps, scene.width > 0, scene.graphics.view.width > 0]).toEqual([
    ['init', 'show', 'enter'],
    true,
    true,
  ]);
  expect(alert.insist).not.toHaveBeenCalled();
  scene.close();
  id++;
  files[`${id}.json`] = makeMap();
  open();
  await pass();
  await pass();
  expect([scene.width, scene.graphics.view.width]).toEqual([1440, 0]);
});

test('a closed scene hears of nothing any more', async () => {
  delete files['tree.png'];
  open();
  scene.close();
  await pass();
  open();
  await pass();
  scene.close();
  await pass(7000);
  expect(scene.steps).toEqual(['close', 'init', 'close']);
  expect(panels.Alert.insist).not.toHaveBeenCalled();
});

test('the view stays upon the map, and remembers where it was to look', async () => {
  open();
  await pass();
  await pass();
  const views = [
    [720, 960],
    [0, 0],
    [5000, 5000],
  ].map(([x, y]) => {
    scene.watch(x, y);
    return [scene.x, scene.y, scene.tx];
  });
  expect(views).toEqual([
    [-360, -320, 720],
    [0, 0, 0],
    [-720, -640, 5000],
  ]);
  scene.watch(720, 960);
  scene.cameraScale(0, 2, 100, 100);
  await pass(250);
  expect([scene.scaleX, scene.x, scene.y]).toEqual([2, -1080, -1280]);
  scene.cameraScale(1);
  expect([scene.x, scene.y]).toEqual([-360, -320]);
});

test('pieces outside the view are hidden where the scene wants that', async () => {
  open();
  await pass();
  await pass();
  const tree = scene.layer.children[1].setSize(100, 100);
  const isSeen = (x: number) => {
    scene.watch(x, 0);
    scene.update();
    return tree.visible;
  };
  expect(isSeen(0)).toBe(true);
  scene.aoi = true;
  // The view reaches 360 to each side; the tree stands at 1000 to 1100.
  expect([639, 640, 1000].map(isSeen)).toEqual([false, true, true]);
});

async function shownWithDrag() {
  open();
  await pass();
  await pass();
  scene.canDrag = true;
  scene.watch(720, 960);
}

function flick(steps: number[]) {
  stage.input.down(400, 600);
  let x = 400;
  for (const step of steps) {
    x += step;
    stage.input.move(x, 600);
    frame.tick();
  }
  stage.input.up(x, 600);
}

test('a finger moves the view, which glides on after a flick and stays after a rest', async () => {
  await shownWithDrag();
  flick([-20, -20, -20]);
  expect(scene.tx).toBe(780);
  for (let tick = 0; tick < 100; tick++) frame.tick();
  expect(scene.tx).toBeGreaterThan(900);
  expect(scene.tx).toBeLessThan(980);
  scene.watch(720, 960);
  flick([-20, 0, 0, 0]);
  frame.tick();
  expect(scene.tx).toBe(740);
  flick([-5]);
  frame.tick();
  expect(scene.tx).toBe(740);
});

test('the tutorial holds the view', async () => {
  await shownWithDrag();
  GuideManager.data = { id: 1 } as typeof GuideManager.data;
  flick([-20, -20]);
  GuideManager.data = null;
  expect(scene.tx).toBe(720);
});
