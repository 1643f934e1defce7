import { beforeEach, describe, expect, test, vi } from 'vitest';
import { complete, type Given } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { registerClasses } from '../../../core/registry';
import { panels, register } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { FloatTip } from '../../../core/ui/FloatTip';
import type { SceneEntry } from '../../../engine/scene/format';
import '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { loader } from '../../../engine/loader';
import { buildScene, type Vars } from '../../../engine/scene/build';
import { scenes } from '../../../engine/scene/store';
import type { HtmlText, Label, Node } from '../../../engine/ui';
import type { CombatFinishInfo } from '../../../net/wire/records';
import { GuideManager } from '../../guide/GuideManager';
import '../CombatDispatch';
import { CombatManager } from '../CombatManager';
import { CombatEndDetail } from './CombatEndDetail';
import { CombatEndPanel } from './CombatEndPanel';

// The layouts look for parts of parts: they are tried on the scene that players see.
registerClasses(
  import.meta.glob(['./module/{comp,combat}/**/*.ts', '!**/*.test.ts'], { base: '../../..', eager: true }),
);
const sceneFiles = import.meta.glob<{ scene: SceneEntry }>('./ui/panel/{comp,combat}/**/*.ts', {
  base: '../../../../sandbox/scenes',
  eager: true,
});
for (const [path, { scene }] of Object.entries(sceneFiles)) loader.keep(path.slice(2).replace(/ts$/, 'scene'), scene);

const { sent, push } = fakeServer();
vi.spyOn(console, 'warn').mockImplementation(() => {});
const ready = { show: vi.fn(), close: vi.fn(), tweenClose: vi.fn(), inStage: () => false };
register({ CombatReady: { getInstance: () => ready } } as never);

/** Opens a screen, whose scene comes at once. */
function show<Screen extends CombatEndPanel | CombatEndDetail>(screen: Screen, open: () => void): Screen['ui'] {
  screen.update = () => {};
  open();
  if (!screen.isReady) {
    const vars: Vars = new Map();
    const view = buildScene(scenes.get(screen.json)!, vars);
    (screen as unknown as { receive(view: Node, vars: Vars): void }).receive(view, vars);
  }
  return screen.ui;
}

const panel = CombatEndPanel.getInstance();
const detail = CombatEndDetail.getInstance();
const openDetail = detail.open.bind(detail);
detail.open = (...args) => void show(detail, () => openDetail(...args));

type Result = Given<CombatFinishInfo>;

function end(showType: number, combatType: number, endParam: string, more: Result = {}, flag = 0) {
  const given = { result: 1, videoUuid: '', items: [], title: '标题', battleJulings: [], ...more };
  const { finishData } = complete('GC_COMBAT_FINISH', { finishData: { showType, combatType, endParam, ...given } });
  return show(panel, () => panel.open(finishData, combatType, flag));
}

function pass(ms: number) {
  for (let left = ms; left > 0; left -= 50) frame.tick(50);
}

const asked = () => sent.map(({ name, fields }) => [name, ...Object.values(fields ?? {})]);
const press = (button: Node) => button.emit('click');
const isSeen = (...nodes: Node[]) => nodes.map(({ visible }) => visible);
const text = (node: Node, child: string) => (node.childByName(child) as Label).text;

beforeEach(() => {
  panel.close();
  detail.close();
  pass(4000);
  sent.length = 0;
  CombatManager.combatData = null;
  CombatManager.backstage = false;
  GuideManager.data = null;
  vi.clearAllMocks();
});

describe('the way on', () => {
  test('a stage leads to the next by itself, and only once', () => {
    CombatManager.backstage = true;
    const { btnNextCopy, btnBackTo } = end(1, 1, '1|3|0|100|3|50|100');
    expect([btnNextCopy.label, btnBackTo.visible]).toEqual(['下一关(10秒)', false]);
    pass(3000);
    expect(btnNextCopy.label).toBe('下一关(7秒)');
    pass(20_000);
    expect(ready.show).toHaveBeenCalledExactlyOnceWith(1, '1', 0, true);
  });

  test('whoever presses the button is not sent on again', () => {
    const { btnNextCopy } = end(9, 33, '塔|1|36|1|37|4');
    press(btnNextCopy);
    pass(20_000);
    expect(ready.show).toHaveBeenCalledExactlyOnceWith(33, '37', 0, false);
    expect(btnNextCopy.label).toBe('下一层');
  });

  test('the countdown tells the server that it was not the player', () => {
    end(9, 33, '塔|1|36|1|37|4');
    pass(10_000);
    expect(ready.show).toHaveBeenCalledExactlyOnceWith(33, '37|1', 0, false);
  });

  test('it waits while the player looks at the numbers', () => {
    const { btnNextCopy, btnOverview } = end(9, 33, '塔|1|36|1|37|4');
    pass(6000);
    press(btnOverview);
    pass(20_000);
    expect(ready.show).not.toHaveBeenCalled();
    detail.close();
    expect(btnNextCopy.label).toBe('下一层(4秒)');
    pass(4000);
    expect(ready.show).toHaveBeenCalledOnce();
  });

  test('it waits while the tutorial holds the player, and goes on when that lets him go', () => {
    const holds = vi.spyOn(GuideManager, 'holdsPlayer').mockReturnValue(true);
    panel.close();
    const { btnNextCopy } = end(9, 33, '塔|1|36|1|37|4');
    pass(20_000);
    expect([btnNextCopy.label, ready.show.mock.calls.length]).toEqual(['下一层(10秒)', 0]);
    holds.mockReturnValue(false);
    pass(11_000);
    expect(ready.show).toHaveBeenCalledOnce();
    holds.mockRestore();
  });

  test('a result without a countdown gets none from the one before', () => {
    end(9, 33, '塔|1|36|1|37|4');
    press(panel.ui.btnOverview);
    end(9, 29, '塔|1|36|1|37');
    detail.close();
    pass(20_000);
    expect(ready.show).not.toHaveBeenCalled();
  });
});

describe('the way back', () => {
  const left = (kind: number) => ['CG_COMBAT_CLIENT_FINISH', kind];

  test.each([
    { name: 'a usual fight', kind: 9, result: 1, asks: [left(9), ['CG_PANEL_OPEN', 1013, '', 0]], again: [] },
    { name: 'a lost floor', kind: 33, result: 0, asks: [left(33)], again: [[33, '', 0, false]] },
  ])('$name', ({ kind, result, asks, again }) => {
    const { btnBackTo } = end(8, kind, '', { result, retPanelID: 1013 });
    press(btnBackTo);
    expect([panel.isOpen, asked(), ready.show.mock.calls]).toEqual([false, asks, again]);
  });

  test('what was shown at once is not reported', () => {
    press(end(8, 9, '', {}, 1).btnClose);
    expect([panel.isOpen, asked()]).toEqual([false, []]);
  });

  test('the next fight closes the result without a report', () => {
    end(9, 33, '塔|1|36|1|37|4');
    push('GC_COMBAT_FRAME', { frames: [] });
    push('GC_COMBAT_START', { combatType: 33, teamIndex: 1, scene: null, startEffect: 0, objList: [], speed: 1 });
    expect([panel.isOpen, asked()]).toEqual([false, []]);
  });

  test('a fight that shows nothing is over at once, and the tutorial may hide a result', () => {
    end(0, 7, '');
    expect([panel.isOpen, asked()]).toEqual([false, [left(7)]]);
    GuideManager.data = Object.assign(complete('GC_GUIDE_STEP', { step: {} }).step!, { id: 2001 });
    end(8, 7, '');
    expect(panel.isOpen).toBe(false);
  });

  test('where a result could not be loaded the fight ends all the same, and the tutorial goes on', () => {
    const tip = vi.spyOn(FloatTip, 'add').mockReturnValue();
    end(1, 1, '1|3|0|100|3|50|100');
    const { step } = complete('GC_GUIDE_STEP', { step: { id: 114, code: GuideEvent.COMBAT_END_OPEN } });
    GuideManager.data = step;
    panel.onErr();
    tip.mockRestore();
    expect(asked()).toEqual([
      ['CG_COMBAT_CLIENT_FINISH', 1],
      ['CG_GUIDE_STEP_FINISH', 114],
    ]);
  });

  test('the boss can be fought again, or gives his rewards', () => {
    press(end(15, 60, '5|3').btnClose2);
    expect(ready.show).toHaveBeenCalledExactlyOnceWith(60, '', 0);
    press(end(15, 60, '5|3').btnConfirm);
    expect(asked().map(([name]) => name)).toEqual([
      'CG_COMBAT_CLIENT_FINISH',
      'CG_SPRING_BOSS_GET_FIGHT_REWARD',
      'CG_COMBAT_CLIENT_FINISH',
    ]);
  });
});

test.each([
  ['a stage', 1, 1, 1, '3', false, ''],
  ['the end of a chapter', 1, 1, 1, '2', '下一章', ''],
  ['a lost stage', 1, 1, 0, '1', '返回玩法', ''],
  ['a dungeon', 5, 7, 1, '0|1', false, '下一难度'],
  ['the last dungeon', 5, 7, 1, '0|0', '返回玩法', ''],
  ['the last floor', 9, 29, 1, '塔|1|9|0|', false, ''],
  ['a stage of a line', 9, 5, 1, '塔|1|9|1|', false, '下一关'],
  ['a lost climb', 9, 33, 0, '塔|1|9|1|', '再试一次', ''],
])('the buttons of %s', (_, showType, kind, result, endParam, back, next) => {
  const { btnBackTo, btnNextCopy, boxBottom } = end(showType, kind, endParam, { result });
  expect([btnBackTo.visible && btnBackTo.label, btnNextCopy.visible ? btnNextCopy.label : '']).toEqual([back, next]);
  expect(boxBottom.x).toBe(back === false && !next ? 110 : 0);
});

test.each([
  [1, 1],
  [2, 2],
  [3, 44],
  [4, 9],
  [5, 7],
  [6, 6],
  [7, 41],
  [8, 3],
  [9, 33],
  [10, 32],
  [11, 25],
  [12, 56],
  [13, 58],
  [14, 63],
  [15, 60],
  [16, 69],
  [99, 1],
])('result %i bears a server that tells nothing', (showType, kind) => {
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {});
  const nothing = { teamList: [], starConds: [], atkRoleBases: [], defRoleBases: [], xmWar: null };
  for (const result of [0, 1]) end(showType, kind, '', { ...nothing, result });
  pass(3000);
  expect(fault.mock.calls).toEqual([]);
  expect(panel.ui.boxContent.visible).toBe(true);
  fault.mockRestore();
});

describe('what a fight has brought', () => {
  const item = { id: 101, cnt: 5 };

  test.each([
    { name: 'items', showType: 8, kind: 9, result: 0, items: [item], seen: [true, false, false], des: '' },
    { name: 'a defeat', showType: 8, kind: 9, result: 0, items: [], seen: [false, false, true], des: '' },
    { name: 'a lost team fight', showType: 12, kind: 56, result: 0, items: [], seen: [false, false, false], des: '' },
    {
      name: 'a hunt too many',
      showType: 3,
      kind: 64,
      result: 1,
      items: [],
      seen: [true, false, false],
      des: '每日前2次挑战才可获得挑战奖励',
    },
    { name: 'a title', showType: 5, kind: 54, result: 1, items: [item], seen: [false, true, false], des: '' },
  ])('$name', ({ showType, kind, result, items, seen, des }) => {
    const ui = end(showType, kind, '716001|101|1200', { result, items });
    expect(isSeen(ui.spReward, ui.spChenghao, ui.spFail)).toEqual(seen);
    if (ui.spReward.visible) expect(ui.htmlRewardDes.html).toBe(des);
  });
});

test.each([
  ['few', 5, 8, 9, [5]],
  ['many', 9, 8, 9, [5, 4]],
  ['many above the buttons of a boss', 9, 15, 60, [9]],
  ['few again', 3, 8, 9, [3]],
])('%s rewards stand side by side as large as there is room', (_, count, showType, kind, rows) => {
  const { reward } = end(showType, kind, '', { items: Array.from({ length: count }, (_, id) => ({ id: 101 + id })) });
  const places = reward.list.filter(({ visible }) => visible).map(({ y }) => y);
  expect([...new Set(places)].map((y) => places.filter((place) => place === y).length)).toEqual(rows);
});

describe('layouts', () => {
  test('ranks tell who has risen', () => {
    const ui = end(7, 41, '5|3|3|5');
    expect([ui.txtJFL.text, ui.txtJFBL.text, ui.txtJFBL.color]).toEqual(['5名', '2', '#9ce8c5']);
    expect([ui.txtJFR.text, ui.txtJFBR.text, ui.txtJFBR.color]).toEqual(['3名', '2', '#ff8387']);
    expect(end(7, 41, '5|3|5|3').txtJFBL.text).toBe('-');
  });

  test('points that stay have a red arrow, and a duel for nothing has neither', () => {
    const ui = end(4, 9, '100|0|90|-4');
    expect([ui.txtJFBL.text, ui.scoreBgL.skin, ui.txtJFBR.text]).toEqual(['0', 'ui/com/combatEnd/score_red.png', '4']);
    expect([end(6, 6, '').txtJFL.text, ui.scoreBgL.skin, ui.imgLdi.visible]).toEqual(['', '', false]);
  });

  test('the war of clans has a layout of its own, whatever the server names', () => {
    const ui = end(7, 59, '3|3胜1负');
    expect(isSeen(ui.spClanBattle, ui.spBattle)).toEqual([true, false]);
    expect(ui.txtCBZhanJi1.text).toBe('3胜1负');
  });

  test.each([
    ['a hunt that counts', 3, 64, '9|5|1|1', '最高伤害:5', '计入统计'],
    ['one that does not', 3, 64, '9|5|0|0', '最高伤害:5', ''],
    ['a record', 15, 60, '10|9', '最高伤害:9', '本期最高'],
    ['the same again', 15, 60, '9|9', '最高伤害:9', ''],
    ['demons', 3, 44, '9|50', '总伤害:50', ''],
    ['the last blow', 11, 25, '9|九婴', '恭喜你给予九婴最后一击', ''],
    ['nothing more', 11, 25, '9', '', ''],
  ])('the damage: %s', (_, showType, kind, endParam, line, badge) => {
    const ui = end(showType, kind, endParam);
    expect([ui.txtBsh.text, text(ui.spPutMax, 'txt'), ui.spPutMax.visible]).toEqual([line, badge, badge !== '']);
  });

  test('rounds have marks, and only as many as were fought', () => {
    const marks = (end(14, 63, '1|2|0').spZhutian as Node).children;
    expect(isSeen(...marks)).toEqual([true, true, true, false, false]);
    const signs = marks.slice(0, 3).map((mark) => (mark.childAt(2) as unknown as { skin: string }).skin);
    expect(signs).toEqual(['ui/com/combatEnd/icon_gou.png', 'ui/com/combatEnd/icon_x.png', '']);
  });

  test('waves count up to what the server has told', () => {
    panels.CombatPanel.GC_QINGSHI_FINISH(
      ...(Object.values(
        complete('GC_QINGSHI_FINISH', {
          waves: 5,
          waveCnt: 15,
          lv: 3,
          info: { items: [{ cnt: 3, state: 2 }, { cnt: 6 }, { cnt: 9 }] },
        }),
      ) as Parameters<typeof panels.CombatPanel.GC_QINGSHI_FINISH>),
    );
    const ui = end(13, 58, '');
    expect(plain(ui.htmlWaves)).toBe('5/15波');
    expect([ui.txtWaveGoal1.text, ui.txtWaveGoal2.text, ui.gridWave1.select]).toEqual(['已达成', '还差1波', true]);
    pass(1250 + 700);
    expect([ui.txtWaveGoal1.alpha, ui.txtWaveGoal3.alpha]).toEqual([1, 0]);
    pass(1000);
    expect(ui.txtWaveGoal3.alpha).toBe(1);
  });

  test('names stay text', () => {
    const role = { name: '<b>甲</b>', svrIndex: 1234 };
    const xmWar = { cityName: '<i>城</i>' };
    const ui = end(16, 69, '', { atkRoleBases: [role], xmWar });
    expect([ui.txtLeftNameXm.layout.texts[0].text, ui.txtLeftServerXm.text]).toEqual(['<b>甲</b>', '[S1234]']);
    expect(plain(ui.txtTitle)).toBe('<i>城</i>');
  });
});

const plain = (markup: HtmlText) => markup.layout.texts.map((part) => part.text).join('');

describe('the numbers of a fight', () => {
  const team = (isWin: number) => ({
    isWin,
    objList: [
      { side: 1, hurt: 30 },
      { side: 2, hurt: 0 },
    ],
    petList: [],
  });

  test('each team has a tab, its own players and its winner', () => {
    const players = { atkRoleBases: [{ name: '甲' }, { name: '乙' }], defRoleBases: [] };
    press(end(12, 56, '', { teamList: [team(1), team(0)], ...players }).btnOverview);
    const { ui } = detail;
    const seen = () => [ui.txtName1.text, ui._head2.visible, ui.txtWinloss1.text, ui.txtWinloss2.text];
    expect(isSeen(ui.team, ui.imgTip)).toEqual([true, false]);
    expect(seen()).toEqual(['甲', false, '胜', '败']);
    ui.team.selectedIndex = 1;
    expect(seen()).toEqual(['乙', false, '败', '胜']);
  });

  test('only a recorded fight can be seen again', () => {
    press(end(8, 9, '', { teamList: [team(1)] }).btnOverview);
    press(detail.ui.btnPlay);
    expect([detail.isOpen, asked()]).toEqual([true, []]);
    detail.close();
    press(end(8, 9, '', { teamList: [team(1)], videoUuid: 'v1' }).btnOverview);
    press(detail.ui.btnPlay);
    expect([detail.isOpen, asked()]).toEqual([false, [['CG_COMBAT_VIDEO_REPEAT', 'v1', 0]]]);
  });
});
