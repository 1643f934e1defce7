import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { Node } from '../../../engine/ui';
import { LogEntry } from '../../../net/wire/records';
import { Barrage } from './Barrage';
import { byDay, LogList } from './LogList';

const box = new Node().setSize(400, 300);
const clocks = (...days: number[]) => days.map((day) => new Date(2026, 4, day, 9, 5).getTime() / 1000);

beforeEach(() => {
  stage.addChild(box);
});
afterEach(() => {
  for (const part of box.children.slice()) part.destroy();
});

test('a log has a heading wherever the day changes, and stays where it is read while lines come in at its end', () => {
  const lines = byDay(clocks(1, 1, 2, 1).map((time) => new LogEntry('青云<b>胜</b>', time)));
  expect(lines[0]).toEqual({ heading: '2026年5月1日', html: '09:05，青云<b>胜</b>' });
  const log = new LogList(box);
  log.lines = lines;
  const texts = () => log.entries.map(({ above }) => above);
  expect(texts()).toEqual(['2026年5月1日', '', '2026年5月2日', '2026年5月1日']);

  log.lines = Array(40).fill(lines).flat();
  log.settle();
  log.scrollValue = 500;
  log.lines = Array(41).fill(lines).flat();
  log.settle();
  expect(log.scrollValue).toBe(500);
  log.lines = [{ html: '别的' }, ...lines];
  log.settle();
  expect(log.scrollValue).toBe(0);
});

test('lines fly one behind the other, over and over, and are gone with a tap', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const shown: string[] = [];
  const barrage = box.addChild(
    new Barrage<{ text: string }>({
      lanes: 4,
      every: 500,
      make: () => new Node(),
      show: (_row, { text }) => shown.push(text),
    }),
  );
  barrage.lines = [{ text: 'a' }, { text: 'b' }];
  const run = (ms: number) => {
    for (let time = 0; time < ms; time += 100) frame.tick(100);
  };
  run(600);
  expect(shown).toEqual(['a']);
  run(1000);
  expect(shown).toEqual(['a']);
  run(8000);
  expect(shown.slice(0, 4)).toEqual(['a', 'b', 'a', 'b']);

  barrage.isOn = false;
  expect(barrage.children).toHaveLength(0);
  shown.length = 0;
  run(2000);
  expect(shown).toEqual([]);
  barrage.isOn = true;
  run(600);
  expect(shown).toEqual(['a']);
});
