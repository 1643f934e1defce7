import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { PanelManager } from '../../../core/ui/PanelManager';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import type { Node } from '../../../engine/ui';
import { MarbleUnitInfo } from '../../../net/wire/records';
import { Marble } from './Marble';
import './MarbleDispatch';
import { MarbleEndPanel } from './MarbleEndPanel';
import { MarblePanel } from './MarblePanel';
import type { MarbleRun } from './MarbleRun';
import { MarbleTaskPanel } from './MarbleTaskPanel';
import { Vector2 } from './Vector2';

const { sent, push, cut } = fakeServer();
const panel = showBlank(MarblePanel);
const names = () => sent.map(({ name }) => name);

const monster = { id: 7, unitType: 2, x: 278, y: 480, curHp: 1, maxHp: 1, bodyRadius: 40, killScore: 50 };
const chest = (needJiFen: number, state = 0) => ({ needJiFen, state, items: [] });

const runNow = () => (panel as unknown as { run: MarbleRun }).run;

/** Lets the ball go upwards, and waits until it rests. */
function shoot() {
  const run = runNow();
  run.shoot(run.position.add(new Vector2(0, 100)));
  while (run.isMoving) run.step();
}

beforeEach(() => {
  panel.close();
  panel.open();
  sent.length = 0;
});

test('a run that comes before the data of the day is shown; a kill is told, and opens a chest', () => {
  push('GC_MARBLE_GAME_DETAIL', { info: { x: 278, y: 600, curCnt: 0, maxCnt: 1, list: [monster] } });
  expect(panel.ui.btnStart.visible).toBe(false);
  push('GC_MARBLE_QUERY', {
    dailyReward: [chest(50), chest(900)],
    dailyPoint: 10,
    helpMiscID: 5,
    leftTime: 60,
    isReset: 0,
  });
  const show = vi.spyOn(panel.ui.chests, 'show');
  shoot();
  expect(show.mock.lastCall?.slice(0, 2)).toMatchObject([60, [{ state: 1 }, { state: 0 }]]);
  expect(sent.slice(0, 2)).toMatchObject([
    { name: 'CG_MARBLE_GAME_OP', fields: { curCnt: 1, score: 50, unitID: 7, unitHp: 0 } },
    { name: 'CG_MARBLE_GAME_OP', fields: { score: 0, unitID: 0 } },
  ]);
  expect(names().filter((name) => name === 'CG_MARBLE_GAME_STOP')).toHaveLength(1);
});

test('a slow answer from before a shot does not take it back; the end of the run does', () => {
  const info = { x: 278, y: 600, curCnt: 0, maxCnt: 3, list: [monster] };
  push('GC_MARBLE_GAME_DETAIL', { info });
  const run = runNow();
  run.shoot(new Vector2(278, 700));
  push('GC_MARBLE_GAME_DETAIL', { info });
  expect(panel).toHaveProperty('run', run);
  while (run.isMoving) run.step();
  push('GC_MARBLE_GAME_DETAIL', { info });
  expect(panel, 'nor once the ball rests').toHaveProperty('run', run);
  push('GC_MARBLE_GAME_DETAIL', { info: null });
  expect(panel.ui.btnStart.visible).toBe(true);
});

test('shots that a lost connection has swallowed can be made again; what was heard stays', () => {
  const info = { x: 278, y: 600, curCnt: 0, maxCnt: 3, list: [monster] };
  push('GC_MARBLE_GAME_DETAIL', { info });
  shoot();
  PanelManager.onReconnect();
  push('GC_MARBLE_GAME_DETAIL', { info });
  expect(panel).toHaveProperty('run.shots', 0);
  shoot();
  const run = runNow();
  PanelManager.onReconnect();
  sent.length = 0;
  push('GC_MARBLE_GAME_DETAIL', { info: { ...info, curCnt: 1, gamePoint: run.points, list: [] } });
  expect(panel).toHaveProperty('run', run);
  expect(names(), 'a server that counts the reports would take a shot for each lost connection').toEqual([]);
});

test('a last shot that was swallowed is had again though the server counts more points than are known here', () => {
  const info = { x: 278, y: 600, curCnt: 0, maxCnt: 1, list: [monster] };
  push('GC_MARBLE_GAME_DETAIL', { info });
  shoot();
  cut()();
  PanelManager.onReconnect();
  sent.length = 0;
  push('GC_MARBLE_GAME_DETAIL', { info: { ...info, gamePoint: 900 } });
  expect([runNow().shots, names()]).toEqual([0, []]);
});

test('the end of a run is told again where only its last shot has arrived', () => {
  const info = { x: 278, y: 600, curCnt: 0, maxCnt: 1, list: [monster] };
  push('GC_MARBLE_GAME_DETAIL', { info });
  shoot();
  sent.length = 0;
  cut()();
  PanelManager.onReconnect();
  expect(names()).not.toContain('CG_MARBLE_GAME_STOP');
  push('GC_MARBLE_GAME_DETAIL', { info: { ...info, curCnt: 1, gamePoint: runNow().points } });
  expect(names()).toContain('CG_MARBLE_GAME_STOP');
});

test('a shot that went down with the line is had again though the ball still flies, unless it has hit more since', () => {
  const sturdy = { ...monster, curHp: 99, maxHp: 99, hitScore: 5 };
  const info = { x: 278, y: 600, curCnt: 0, maxCnt: 2, list: [sturdy] };
  const hit = () => {
    sent.length = 0;
    while (!names().includes('CG_MARBLE_GAME_OP')) runNow().step();
  };
  const loseShot = () => {
    runNow().shoot(new Vector2(278, 700));
    hit();
    PanelManager.onReconnect();
  };
  push('GC_MARBLE_GAME_DETAIL', { info });
  loseShot();
  push('GC_MARBLE_GAME_DETAIL', { info });
  expect(panel).toHaveProperty('run.shots', 0);

  loseShot();
  const run = runNow();
  hit();
  push('GC_MARBLE_GAME_DETAIL', { info });
  expect(panel, 'that was asked before the hit').toHaveProperty('run', run);
  sent.length = 0;
  Object.assign(run, { position: new Vector2(100, 700), velocity: Vector2.ZERO });
  run.step();
  expect(names(), 'what tells that the ball rests would count the shot').toEqual(['CG_PANEL_OPEN']);
  push('GC_MARBLE_GAME_DETAIL', { info });
  expect(panel).toHaveProperty('run.shots', 0);
});

test('where the ball rests is told once the server has shown that nothing was lost', () => {
  const info = { x: 278, y: 600, curCnt: 0, maxCnt: 3, list: [monster] };
  push('GC_MARBLE_GAME_DETAIL', { info });
  const run = runNow();
  run.shoot(new Vector2(278, 700));
  while (!names().includes('CG_MARBLE_GAME_OP')) run.step();
  PanelManager.onReconnect();
  while (run.isMoving) run.step();
  sent.length = 0;
  const heard = { ...info, curCnt: 1, gamePoint: 50, list: [] };
  for (let times = 0; times < 2; times++) push('GC_MARBLE_GAME_DETAIL', { info: heard });
  const { x, y } = run.position;
  expect(sent).toMatchObject([{ fields: { curCnt: 1, score: 0, x: Math.floor(x), y: Math.floor(y), unitID: 0 } }]);
});

test('after a run there is a start button, and playing again asks once', () => {
  push('GC_MARBLE_GAME_DETAIL', { info: { maxCnt: 3, list: [] } });
  panel.ui.btnEnd.emit('click');
  push('GC_MARBLE_GAME_STOP', { score: 10, maxScore: 300, needScore: 20 });
  expect(panel.ui.btnStart.visible).toBe(true);
  const end = showBlank(MarbleEndPanel);
  expect(end.ui.txtVerdict.text).toBe('再接再厉');
  sent.length = 0;
  end.ui.btnAgain.emit('click');
  panel.ui.btnStart.emit('click');
  expect(names()).toEqual(['CG_MARBLE_GAME_START']);
  expect(end.isOpen).toBe(false);
});

test('nothing of a run is left on a field that opens without one', () => {
  push('GC_MARBLE_GAME_DETAIL', { info: { maxCnt: 3, list: [monster] } });
  panel.close();
  panel.open();
  push('GC_MARBLE_GAME_DETAIL', { info: null });
  expect(panel.ui.field.children.filter(({ visible, children }) => visible && children.length)).toHaveLength(1);
});

test('a list of tasks for the other tab is dropped', () => {
  const dialog = showBlank(MarbleTaskPanel);
  const show = vi.spyOn(dialog.ui.list, 'array', 'set');
  dialog.ui.tab.selectedIndex = 1;
  push('GC_MARBLE_TASK_QUERY', { list: [{ index: 1, content: 'task' }] });
  frame.tick();
  expect(show.mock.calls.flat(2)).toEqual([]);
  push('GC_MARBLE_CHENGJIU_QUERY', {
    list: [
      { index: 2, content: 'goal', state: 2 },
      { index: 3, content: 'goal', state: 1 },
    ],
  });
  expect(show.mock.lastCall?.[0]).toMatchObject([{ key: 3 }, { key: 2 }]);
});

test('a chest tells what it will bring, or is claimed once', () => {
  push('GC_MARBLE_QUERY', { dailyReward: [chest(50, 1)], dailyPoint: 60, leftTime: 60 });
  const preview = vi.spyOn(panels.CommonRewardPreviewPanel, 'show');
  const [, station] = panel.ui.chests.children;
  station.children[0].emit('click');
  station.children[0].emit('click');
  expect(names()).toEqual(['CG_MARBLE_DAILY_REWARD_GET']);
  expect(preview).not.toHaveBeenCalled();
});

test('the lives of a monster are counted on its bar as long as they can be told apart', () => {
  const partsOf = (node: Node): number => node.children.reduce((sum, child) => sum + partsOf(child), 1);
  const parts = [1, 5, 5000].map((maxHp) =>
    partsOf(Marble.take(Object.assign(new MarbleUnitInfo(), monster, { maxHp }))),
  );
  expect(parts.map((count) => count - parts[0])).toEqual([0, 4, 0]);
});
