import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Game2048Panel } from './Game2048Panel';
import './SixRuyiDispatch';

const { sent, push } = fakeServer();
const panel = showBlank(Game2048Panel);
const { board, next, btnStart } = panel.ui;

const names = () => sent.map(({ name }) => name);
const cells = (...levels: number[]) => [...levels, ...Array(20 - levels.length).fill(0)];
const query = (more: object = {}) =>
  push('GC_SIXRUYI_QUERY', { info: { grids: cells(1), newGrid: 1, leftTime: 600, rewards: [], ...more } });
const wait = (ms: number) => {
  for (let time = 0; time < ms; time += 1000 / 60) frame.tick();
};

push('GC_SIXRUYI_INFO', { list: [1, 2, 3].map((lv) => ({ lv, addJiFen: 10, icon: lv })) });

beforeEach(() => {
  panel.close();
  push('GC_SIXRUYI_TOUCH_FINISH', { nextLv: 1, rewards: [] });
  query();
  panel.open();
  sent.length = 0;
});

test('a shot is told once all has merged; until its answer nothing else is shot, and no older board comes back', () => {
  board.emit('column', 0);
  board.emit('column', 1);
  wait(300);
  query();
  wait(1000);
  expect(sent).toMatchObject([{ name: 'CG_SIXRUYI_TOUCH_FINISH', fields: { grids: cells(2), score: 10 } }]);
  query();
  board.emit('column', 1);
  wait(1000);
  expect(sent).toHaveLength(1);
  push('GC_SIXRUYI_TOUCH_FINISH', { nextLv: 2, rewards: [] });
  board.emit('column', 0);
  wait(1000);
  expect(sent[1]).toMatchObject({ fields: { grids: cells(3), score: 10 } });
});

test('whoever leaves in the middle of a chain has made his shot, and can shoot again', () => {
  board.emit('column', 0);
  wait(250);
  panel.close();
  expect(sent).toMatchObject([{ fields: { grids: cells(2), score: 10 } }]);
  push('GC_SIXRUYI_TOUCH_FINISH', { nextLv: 1, rewards: [] });
  panel.open();
  board.emit('column', 1);
  wait(1000);
  expect(sent).toHaveLength(2);
});

test('with the event its run ends, once, after the last shot; without a run nothing is told', () => {
  query({ leftTime: 0 });
  board.emit('column', 1);
  panel.redraw();
  (panel as unknown as { endLate(): void }).endLate();
  expect(names()).toEqual([]);
  wait(1000);
  expect(names()).toEqual(['CG_SIXRUYI_TOUCH_FINISH', 'CG_SIXRUYI_FINISH']);
  (panel as unknown as { endLate(): void }).endLate();
  push('GC_SIXRUYI_FINISH', { jifen1: 10, maxLv: 2, info: null });
  expect([next.visible, btnStart.visible]).toEqual([false, true]);
  (panel as unknown as { endLate(): void }).endLate();
  expect(sent).toHaveLength(2);
});
