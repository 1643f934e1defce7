import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { screenRates } from '../../../core/games/testing';
import { Alert } from '../../../core/ui/Alert';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import './FanpaiDispatch';
import { FanpaiPanel } from './FanpaiPanel';

const { sent, push } = fakeServer();
const panel = showBlank(FanpaiPanel);
const alert = showBlank(Alert, 1, '');
const { board } = panel.ui;

const wait = (ms: number, rate = 60) => {
  for (let time = 0; time < ms; time += 1000 / rate) frame.tick(1000 / rate);
};
const deal = (count: number) => {
  const cards = Array.from({ length: count }, (_, index) => ({
    index: index + 1,
    cardID: 1 + (index >> 1),
    isShow: 0,
    isMatch: 0,
  }));
  push('GC_FANPAI_GAME_DETAIL', { curCnt: 0, maxCnt: 10, cards });
};
const tap = (place: number) => board.children[place].onClick?.();
const countCards = () => board.children.filter(({ onClick }) => onClick).length;
const answer = (index1: number, index2 = 0, isMatch = 0) =>
  push('GC_FANPAI_DO', { curCnt: 1, maxCnt: 10, index1, index2, isMatch, dailyPoint: 5 });

beforeEach(() => {
  panel.close();
  panel.open();
  deal(4);
  sent.length = 0;
});

test('one search at a time, and none while a wrong pair turns back', () => {
  tap(0);
  tap(1);
  expect(sent).toMatchObject([{ name: 'CG_FANPAI_DO', fields: { index: 1 } }]);
  answer(1);
  wait(600);
  tap(0);
  tap(2);
  answer(1, 3);
  wait(1000);
  tap(1);
  expect(sent).toHaveLength(2);
  wait(300);
  tap(0);
  expect(sent).toHaveLength(3);
});

test.each(screenRates)('a pair floats away before the next deal is laid out, at %i frames a second', (rate) => {
  answer(1);
  wait(600, rate);
  answer(1, 2, 1);
  deal(6);
  wait(1800, rate);
  expect(countCards()).toBe(4);
  wait(300, rate);
  expect(countCards()).toBe(6);
});

test('without searches a card leads to buying more', () => {
  push('GC_FANPAI_DO', { curCnt: 10, maxCnt: 10, index1: 9, index2: 0, isMatch: 0, dailyPoint: 5 });
  wait(600);
  tap(0);
  alert.ui.btnYes.emit('click');
  panel.ui.btnReset.emit('click');
  expect(sent.map(({ name }) => name)).toEqual(['CG_FANPAI_BUY_CNT', 'CG_FANPAI_DAILY_REWARD_RESET_QUERY']);
});
