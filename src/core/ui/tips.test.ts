import { afterEach, expect, test } from 'vitest';
import { frame } from '../../engine/frame';
import { Global } from '../Global';
import { FloatTip } from './FloatTip';
import { FloatTipStack } from './FloatTipStack';
import './testing';

const START = 1280 / 2 - 45;

afterEach(() => {
  for (let passed = 0; passed < 5000; passed += 100) frame.tick(100);
});

test('six tips leave five, the newest lowest', () => {
  const texts = ['1', '2', '3', '4', '5', '6'];
  const lines = texts.map((text) => {
    FloatTip.add(text);
    return FloatTip.itemList.at(-1)!;
  });
  frame.tick(500);
  expect(FloatTip.itemList).toEqual(lines.slice(1));
  expect(lines.slice(1).map((line) => line.y)).toEqual([220, 190, 160, 130, 100].map((rise) => START - rise));
  expect(lines[0].destroyed).toBe(true);
});

test('a tip wider than the screen has several lines, which the others make room for', () => {
  FloatTip.add('early');
  FloatTip.add('很长'.repeat(40));
  frame.tick(500);
  const [early, long] = FloatTip.itemList;
  const ground = long.children[0];
  expect(ground.width).toBeLessThanOrEqual(Global.STAGE_WIDTH);
  expect([long.y + ground.height, early.y]).toEqual([START - 100 + 42, long.y - 30]);
  expect(long.surplus).toBeGreaterThan(50);
});

test('gained items stack without a limit', () => {
  FloatTipStack.showArr(
    [],
    [],
    Array.from({ length: 7 }, (_, index) => ({ name: '<b>', cnt: index, color: 4 })),
  );
  frame.tick(500);
  expect(FloatTipStack.itemList).toHaveLength(7);
  expect(FloatTipStack.itemList[0].y).toBe(START - 100 - 180);
  expect(FloatTipStack.itemList[3].children.at(-1)).toMatchObject({ html: '&lt;b&gt;x3', color: '#7E558C' });
});

test('lines stay until 1200 ms after the last one, then fade, oldest first', () => {
  FloatTip.add('first');
  frame.tick(1000);
  FloatTip.add('second');
  frame.tick(1000);
  const [first, second] = FloatTip.itemList;
  expect(first.alpha).toBe(1);
  frame.tick(200);
  expect(FloatTip.itemList).toEqual([]);
  for (let passed = 0; passed < 300; passed += 50) frame.tick(50);
  expect(first.alpha).toBeLessThan(second.alpha);
  for (let passed = 0; passed < 400; passed += 50) frame.tick(50);
  expect([first.destroyed, second.destroyed]).toEqual([true, true]);
});

test('what was gained stands below the word that it was sold', () => {
  FloatTip.add('出售成功');
  FloatTipStack.showSingle('', '', { name: '灵石', cnt: 400, color: 4 });
  frame.tick(500);
  expect([FloatTip.itemList[0].y, FloatTipStack.itemList[0].y]).toEqual([START - 130, START - 100]);
});
