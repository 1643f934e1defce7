import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { darkFilter } from '../../core/display/filters';
import { Global } from '../../core/Global';
import { register } from '../../core/screen';
import { PanelManager } from '../../core/ui/PanelManager';
import { frame } from '../../engine/frame';
import { loader } from '../../engine/loader';
import { timers } from '../../engine/timers';
import { tweens } from '../../engine/tweens';
import { CombatObjInfo, SceneInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { CombatObj } from '../combat/CombatObj';
import { GameMap } from './GameMap';

const { sent } = fakeServer();
const map = GameMap.combat;
const loading = { open: vi.fn(), hide: vi.fn() };

const size = { width: 1440, height: 1920, scale: 1, roleScale: 0.9 };
const far = [[1, 'far', 1300, 0]];
const mapFile = { ...size, bgList: [[1, 'sky']], middleList: [], tileList: far, frontList: [] };

loader.decode('image', () => ({ width: 100, height: 100 }) as never);
loader.read = async (address) =>
  new TextEncoder().encode(address.endsWith('.json') ? JSON.stringify(mapFile) : '1').buffer;

async function pass(ms = 16) {
  for (let turn = 0; turn < 4; turn++) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.tick(turn ? 0 : ms);
  }
}

const scene = (sceneID: number, id = 500) => Object.assign(new SceneInfo(), { sceneID, sceneType: 2, id });

beforeEach(() => {
  register({ SceneLoading: { getInstance: () => loading } });
  map.hidden();
  CombatObj.clear();
  sent.length = 0;
  vi.clearAllMocks();
});

test('whoever shows a map is called once; without a callback the server hears of the arrival', async () => {
  const shown = vi.fn();
  map.show(scene(3), shown);
  expect(loading.open).toHaveBeenCalledOnce();
  await pass();
  expect(shown).toHaveBeenCalledOnce();
  expect([sent, Global.sceneScale, CombatManager.gameMap]).toEqual([[], 0.9, map]);
  map.show(scene(7));
  await pass();
  expect(sent).toEqual([{ name: 'CG_ENTER_SCENE_OK', fields: { sceneID: 7 } }]);
  expect(shown).toHaveBeenCalledOnce();
});

test('a map that nobody waits for any more says nothing, and uncovers the screen', async () => {
  const shown = vi.fn();
  map.show(scene(3), shown);
  map.clearTimer();
  await pass();
  expect([shown.mock.calls, sent]).toEqual([[], []]);
  expect(loading.hide).toHaveBeenCalled();
});

async function standReady(...place: Parameters<GameMap['combatReady']>) {
  map.show(scene(3), () => map.combatReady(...place));
  await pass();
}

test('the view is nearer while heroes are placed, and where the fight is when that begins', async () => {
  await standReady(700, 800, 900);
  expect([map.cy, map.childIndex(CombatObj.layer), CombatObj.floorLayer.visible]).toEqual([900, 3, false]);
  await pass(900);
  expect(map.scaleX).toBeCloseTo(1.15);
  map.combatStart([Object.assign(new CombatObjInfo(), { objID: 1, body: 1001 })]);
  await pass(600);
  expect([map.scaleX, map.x, map.y]).toEqual([1, 360 - 700, 640 - 900]);
  expect([map.bgLayer.x, map.middleLayer.x]).toEqual([136, 68]);
  expect(CombatObj.objList).toHaveLength(1);
  map.combatReady(700, 800);
  expect(map.cy).toBe(800);
});

test('the fight begins on the map of its preparation without a loading screen, and the view glides there', async () => {
  await standReady(700, 800, 900);
  await pass(900);
  const ready = [map.x, map.y, map.scaleX];
  loading.open.mockClear();
  map.show(scene(3), () => {
    map.combatReady(720, 960);
    map.combatStart([]);
  });
  await pass();
  expect(loading.open).not.toHaveBeenCalled();
  expect([map.x, map.y, map.scaleX]).toEqual(ready);
  await pass(600);
  expect([map.x, map.y, map.scaleX]).toEqual([360 - 720, 640 - 960, 1]);
});

test('after a blow the view is back where it looks', async () => {
  await standReady(700, 800);
  await pass(900);
  map.combatStart([]);
  await pass(600);
  const rest = [map.x, map.y];
  map.shakeXY(30, 3);
  await pass(30);
  expect([map.x, map.y]).not.toEqual(rest);
  await pass(100);
  expect([map.x, map.y]).toEqual(rest);
  map.shakeX(30, 3);
  await pass(30);
  map.clearTimer();
  expect([map.x, map.y]).toEqual(rest);
});

test('a dark map leaves the figures in the light', async () => {
  await standReady(700, 800);
  map.setFilter(darkFilter);
  expect([map.tileLayer.filters, CombatObj.layer.filters]).toEqual([darkFilter, null]);
  map.setFilter();
  expect(map.tileLayer.filters).toBeNull();
});

test('scene 14 shows all of its map, the others what lies in view', async () => {
  const tree = () => map.tileLayer.children[0].visible;
  for (const [sceneID, isSeen] of [
    [3, false],
    [14, true],
    [3, false],
  ] as const) {
    map.show(scene(sceneID), () => map.watch(0, 0));
    await pass();
    await pass();
    expect(tree()).toBe(isSeen);
    map.hidden();
  }
});

test('a fight goes into the background and comes back; leaving it ends all that ran', async () => {
  await standReady(700, 800);
  map.toggle();
  expect([map.parent, CombatObj.layer.parent, PanelManager.openList.includes(map)]).toEqual([null, null, false]);
  map.resume();
  map.resume();
  expect([map.parent, map.childIndex(CombatObj.layer)]).toEqual([Global.uiLayer, 3]);
  map.hidden();
  expect([map.isOpen, map.state, tweens.has(map)]).toEqual([false, 0, false]);
  expect(timers.list().filter(({ owner }) => owner === map)).toEqual([]);
});

test('a fight that has begun unseen is shown on its own map, without losing anybody', async () => {
  await standReady(700, 800);
  map.hidden();
  CombatObj.clear();
  map.combatStart([Object.assign(new CombatObjInfo(), { objID: 1, body: 1001 })]);
  const place = { scene: scene(5, 600), x: 300, y: 900, y1: 1000 };
  // The map may also have been closed without another one to go to.
  for (const [given, id] of [
    [place, 600],
    [undefined, 600],
  ] as const) {
    map.resume(given);
    await pass();
    await pass(600);
    expect([map.isOpen, map.id, map.state, map.ty, map.scaleX]).toEqual([true, id, 1, 1000, 1]);
    expect([CombatObj.layer.parent, CombatObj.objList.length]).toEqual([map, 1]);
    map.hidden();
  }
  expect(sent).toEqual([]);
});
