import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Alert } from '../../../core/ui/Alert';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import '../../yunying/huodong/ActivityDispatch';
import { FlappyBirdPanel } from './FlappyBirdPanel';

const { sent, push, cut } = fakeServer();
const query = (more: object = {}) =>
  push('GC_ABS_MERRY_GAME_QUERY', {
    info: { absID: 8, leftTime: 600, curCnt: 0, maxFreeCnt: 1, curBuyCnt: 0, maxBuyCnt: 2, buyCost: 50, ...more },
  });
query();
const panel = showBlank(FlappyBirdPanel);
const alert = showBlank(Alert, 1, '');
const { btnStart, boxStart, field } = panel.ui;
field.setSize(720, 1000);

const begin = () =>
  push('GC_ABS_MERRY_GAME_START', { absID: 8, curCnt: 1, maxFreeCnt: 1, curBuyCnt: 0, maxBuyCnt: 2, units: [] });
const wait = (ms: number) => {
  for (let time = 0; time < ms; time += 1000 / 60) frame.tick();
};

beforeEach(() => {
  panel.close();
  // Nobody waits for an answer to the test before.
  frame.tick(12_000);
  query();
  panel.open();
  sent.length = 0;
});

test('free tries come first; the next ones are paid for after a question, once', () => {
  btnStart.emit('click');
  btnStart.emit('click');
  expect(sent).toMatchObject([{ name: 'CG_ABS_MERRY_GAME_START', fields: { absID: 8 } }]);
  begin();
  panel.close();
  panel.open();
  sent.length = 0;
  btnStart.emit('click');
  expect(sent).toEqual([]);
  alert.ui.btnYes.emit('click');
  btnStart.emit('click');
  alert.ui.btnYes.emit('click');
  expect(sent).toHaveLength(1);
});

test('a run that comes when the player has left waits for him', () => {
  btnStart.emit('click');
  panel.close();
  begin();
  panel.open();
  expect([field.run, boxStart.visible]).toEqual([undefined, true]);
  btnStart.emit('click');
  expect([field.run !== undefined, boxStart.visible, sent.length]).toEqual([true, false, 1]);
});

test('the score stays to be seen when the bird has hit a pipe', () => {
  begin();
  wait(2000);
  const run = field.run!;
  run.nowScore = 7;
  run.pipes.push({ x: run.x, y: run.y - 100, isPassed: true, isUpper: false });
  wait(100);
  expect(field.run).toBeUndefined();
  query({ dailyPoint: 7 });
  frame.tick();
  expect(panel.ui.txtScore.text).toBe('本轮积分：7');
});

test('news of the day leaves the run alone, and a closed page tells its score', () => {
  begin();
  wait(2000);
  const { run } = field;
  query({ dailyPoint: 5 });
  expect(field.run).toBe(run);
  expect(boxStart.visible).toBe(false);
  run!.nowScore = 7;
  panel.close();
  expect(sent).toMatchObject([{ name: 'CG_ABS_MERRY_GAME_FINISH', fields: { absID: 8, nowScore: 7, itemCnt: 0 } }]);
});

test('while the connection is lost the bird waits, and what it had won before arrives over the next one', () => {
  begin();
  wait(2000);
  const { y } = field.run!;
  const comeBack = cut();
  wait(5000);
  expect(field.run!.y).toBe(y);
  comeBack();
  wait(1000);
  expect(field.run!.y).toBe(y);
  wait(1000);
  expect(field.run!.y).not.toBe(y);

  // The same after a call on the phone.
  const { y: lower } = field.run!;
  frame.tick(60_000);
  wait(1000);
  expect(field.run!.y).toBe(lower);

  sent.length = 0;
  panel.close();
  wait(1500);
  cut()();
  expect(sent.map(({ name }) => name)).toEqual(Array(2).fill('CG_ABS_MERRY_GAME_FINISH'));
  query();
  cut()();
  expect(sent).toHaveLength(2);
});
