import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { SpineActor } from '../../core/actor/SpineActor';
import { Global } from '../../core/Global';
import { panels, register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { PanelManager } from '../../core/ui/PanelManager';
import { RoleData } from '../../data/RoleData';
import { frame } from '../../engine/frame';
import { loader } from '../../engine/loader';
import { stage } from '../../engine/stage';
import { Image } from '../../engine/ui';
import { PlatformData } from '../channel/PlatformData';
import '../billboard/BillboardDispatch';
import '../hero/TalkDispatch';
import { install } from '../../net/install';
import '../../session/SessionDispatch';
import './MainCityScene';
import { SceneLayer } from './SceneLayer';

const map = {
  bg: 1,
  width: 1440,
  height: 1920,
  bgList: [[1, 'ground', 0, 0]],
  middleList: [[2, 3002, 300, 1350]],
  buildList: [[2, 'house', 500, 1000]],
  objList: [[2, 6005, 600, 1100]],
  pointList: [
    [0, '门派', 300, 800, 100, 100, 0, 0, 1008],
    [0, '坊市', 600, 800, 100, 100, 0, 0, 1017],
    [0, '空地', 800, 800, 100, 100, 0, 0, 0],
  ],
};

const { sent, push } = fakeServer();
const hud = { isOpen: false, isReady: false, open: vi.fn(), prepare: vi.fn(), setMusics: vi.fn() };
const loading = { open: vi.fn(), hide: vi.fn() };
/** The files of one figure come when the test lets them. */
let letCome = () => {};

async function pass(ms = 16) {
  for (let turn = 0; turn < 3; turn++) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.tick(turn ? 0 : ms);
  }
}

const city = () => panels.MainCityScene;
const sentNames = () => sent.map(({ name }) => name);
const figures = () =>
  city()
    .children.flatMap((layer) => layer.children)
    .filter((node) => node instanceof SpineActor);

function enterCity() {
  push('GC_ENTER_SCENE', { scene: { sceneID: 9, id: 1, sceneName: '天宫', music: [1], jumpInfo: null } });
}

beforeAll(async () => {
  PlatformData.cur = new PlatformData();
  SceneLayer.init();
  PanelManager.init();
  install({ panel: (name) => panels[name as keyof typeof panels] });
  register({ TiangongPanel: { getInstance: () => hud }, SceneLoading: { getInstance: () => loading } });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  loader.tries = 1;
  const late = new Promise<void>((resolve) => {
    letCome = resolve;
  });
  loader.read = async (address) => {
    if (address.endsWith('3002.bin')) await late;
    if (!address.includes('map/data')) throw new Error('404');
    return new TextEncoder().encode(JSON.stringify(map)).buffer;
  };
  enterCity();
  await pass();
  await pass(6100);
});

beforeEach(() => {
  sent.length = 0;
  vi.clearAllMocks();
});

test('the city opens the main screen once, however late its last file comes', async () => {
  // Once for the entrance before this test; a late file must not enter again.
  letCome();
  await pass();
  await pass();
  expect(hud.open).not.toHaveBeenCalled();
  expect(sentNames()).not.toContain('CG_ENTER_SCENE_OK');
  enterCity();
  await pass();
  await pass();
  expect(sent).toEqual([{ name: 'CG_ENTER_SCENE_OK', fields: { sceneID: 9 } }]);
  expect([hud.prepare, hud.open, loading.hide].map((called) => called.mock.calls.length)).toEqual([1, 1, 1]);
});

const tap = (x: number, y: number, slip = 0) => {
  const point = city().toStage({ x, y });
  stage.input.down(point.x, point.y);
  stage.input.move(point.x + slip, point.y);
  stage.input.up(point.x + slip, point.y);
};

test('a building opens its panel, unless the finger was after something else', () => {
  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  tap(650, 850);
  tap(650, 850, 30);
  expect(sent).toEqual([{ name: 'CG_PANEL_OPEN', fields: { panelID: 1017, panelParam: '', flag: 0 } }]);
  expect(tip).not.toHaveBeenCalled();
  tap(850, 850);
  expect(tip).toHaveBeenCalledWith('暂未开启');
  expect(sent).toHaveLength(1);
});

test('the tutorial finds buildings by their names', () => {
  expect([city().getObject('clan')?.name, city().getObject('shop'), city().getObject('?')]).toEqual([
    '1008',
    undefined,
    undefined,
  ]);
});

test('badges and locks follow the role systems', () => {
  const [clan] = city()
    .children.flatMap((layer) => layer.children)
    .filter(({ name }) => name === '1008');
  const [, red, lock] = clan.children.filter((child) => child instanceof Image);
  const state = (state: number) => {
    RoleData.setRedData({ id: 206, state, level: 1 });
    frame.tick();
    return [red.skin.split('/').at(-1), lock.visible];
  };
  expect([1, 3, 2, 0].map(state)).toEqual([
    ['cm_icon_hongdian.png', false],
    ['img_xin1.png', false],
    ['', true],
    ['', false],
  ]);
});

test('who stands further down stands in front', () => {
  const [walker, house, idler] = ['3002', 'house', '6005'].map((name) => figures().find((node) => node.name === name)!);
  const order = () => figures().filter((node) => [walker, house, idler].includes(node));
  idler.y = 900;
  frame.tick();
  expect(order()).toEqual([idler, house, walker]);
  idler.y = 1100;
  frame.tick();
  expect(order()).toEqual([house, idler, walker]);
});

test('people are asked for lines time and again, and say them', async () => {
  push('GC_TALK_MAINCITY_CONFIG', {
    info: { period1: 100, period2: 100, queryTime: 5000, closeTime: 1000, npcList: [{ configID: 4, npcID: 6005 }] },
  });
  city().onRefresh();
  frame.tick(5000);
  expect(sentNames()).not.toContain('CG_TALK_MAINCITY_QUERY');
  frame.tick(16);
  expect(sentNames()).toContain('CG_TALK_MAINCITY_QUERY');
  const talk = vi.spyOn(SpineActor.prototype, 'talk');
  push('GC_TALK_MAINCITY_QUERY', {
    list: [
      { npcConfigID: 4, content: 'hello' },
      { npcConfigID: 5, content: 'nobody' },
    ],
  });
  frame.tick(99);
  expect(talk).not.toHaveBeenCalled();
  frame.tick(1);
  expect(talk.mock.calls).toEqual([['hello', 1000, 1]]);
  talk.mockRestore();
});

test('the first of all players says his lines in turn, whatever is in them', () => {
  const talk = vi.spyOn(SpineActor.prototype, 'talk');
  push('GC_BUBBLE_LOGIN', {
    topRoleName: '<b>甲',
    topRoleBody: 1001,
    toptuTengBody: 0,
    bubbles: [{ desc: '一<img src="x">' }, { desc: '二' }],
  });
  for (let turn = 0; turn < 3; turn++) frame.tick(8000);
  expect(talk.mock.calls.map(([html]) => html.replace(/^.*: /, ''))).toEqual([
    '一&lt;img src=&quot;x&quot;&gt;',
    '二',
    '一&lt;img src=&quot;x&quot;&gt;',
  ]);
  expect(talk.mock.calls[0][0]).toContain('&lt;b&gt;甲');
});

test('the loading screen stays until everybody is there, but not for ever', async () => {
  const { read } = loader;
  loader.read = (address) => (address.includes('1002.') ? new Promise(() => {}) : read(address));
  push('GC_BUBBLE_LOGIN', { topRoleName: '乙', topRoleBody: 1002, toptuTengBody: 0, bubbles: [] });
  enterCity();
  await pass();
  await pass();
  // The login screen has been in its place for a moment.
  Global.uiroot.removeSelf();
  await pass();
  stage.addChild(Global.uiroot);
  push('GC_RECONNECT');
  expect([sentNames().includes('CG_ENTER_SCENE_OK'), loading.hide.mock.calls.length]).toEqual([true, 0]);
  await pass(6000);
  expect(loading.hide).toHaveBeenCalledOnce();
  push('GC_RECONNECT');
  expect(loading.hide).toHaveBeenCalledTimes(2);
  loader.read = read;
});

test('the loading screen stays until the city has its ground and its menu, however slow the line is', async () => {
  const { read } = loader;
  let bring = () => {};
  const ground = new Promise<void>((resolve) => (bring = resolve));
  loader.read = async (address) => {
    if (address.endsWith('ground.jpg')) await ground;
    return read(address);
  };
  hud.isOpen = true;
  enterCity();
  await pass(20_000);
  expect(loading.hide).not.toHaveBeenCalled();
  hud.isReady = true;
  await pass(100);
  expect(loading.hide).not.toHaveBeenCalled();
  bring();
  await pass();
  await pass(100);
  expect(loading.hide).toHaveBeenCalledOnce();
  loader.read = read;
});

test('without a map all that buildings lead to can be pressed, also where the tutorial points', async () => {
  const { read } = loader;
  loader.read = async (address) =>
    address.includes('map/data') ? new TextEncoder().encode('{}').buffer : read(address);
  push('GC_ENTER_SCENE', { scene: { sceneID: 9, id: 2, sceneName: '天宫', music: [1], jumpInfo: null } });
  await pass();
  await pass();
  const names = ['clan', 'drawCard', 'shop', 'lingpu'].map((name) => city().getObject(name)?.name);
  expect(names).toEqual(['1008', '1004', '1017', '1081']);
  const shop = city().getObject('shop')!;
  tap(shop.x + 50, shop.y + 50);
  expect(sent.at(-1)).toMatchObject({ name: 'CG_PANEL_OPEN', fields: { panelID: 1017 } });
  loader.read = read;
});

test('an operator of whose resource tree nothing has come until the city stands reads so on the console', async () => {
  const doubts = () => vi.mocked(console.warn).mock.calls.filter(([text]) => text.includes('RESHOST')).length;
  const enterWith = async (hasTree: boolean) => {
    loader.hasTree = hasTree;
    enterCity();
    await pass();
    await pass(6100);
    return doubts();
  };
  expect([await enterWith(true), await enterWith(false)]).toEqual([0, 1]);
});
