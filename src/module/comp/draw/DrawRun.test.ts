import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panel } from '../../../core/screen';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { MsgSender } from '../../../net/MsgSender';
import { routes } from '../../../net/routes';
import { DrawRun } from './DrawRun';

const { sent, push } = fakeServer();
class Page extends panel({ scene: '', controls: {} }) {}
const page = showBlank(Page);
const stopped = vi.fn();
const shown = vi.fn();
let playOn = () => {};
const run = new DrawRun<string>(page, {
  play(result, done) {
    if (result === 'nowhere') return undefined;
    playOn = done;
    return stopped;
  },
  show: (result, again) => shown(result, again),
  answer: 'GC_ABS_ZHUANPAN_DRAW',
});
routes({ GC_ABS_ZHUANPAN_DRAW: () => run.take('prize') });
const ask = () => run.ask(() => MsgSender.CG_ABS_ZHUANPAN_DRAW(1, 1));
const answer = () => push('GC_ABS_ZHUANPAN_DRAW', {});
const isFree = () => !run.isBusy && !run.visible === !run.isPlaying && (run.parent === null || !run.visible);

beforeEach(() => {
  page.close();
  showBlank(Page);
  sent.length = 0;
  vi.clearAllMocks();
});

test.each<[string, () => void, number]>([
  ['to its end', () => playOn(), 1],
  ['until a double tap', () => [1, 2].map(() => run.emit('click')), 1],
  ['until the page closes', () => page.close(), 0],
])('a draw plays %s, shows what was won once, and gives the input back', (_name, end, times) => {
  for (const _tap of [1, 2]) ask();
  answer();
  ask();
  expect([sent.length, run.isPlaying, run.parent, shown.mock.calls.length]).toEqual([1, true, page, 0]);
  end();
  playOn();
  expect([shown.mock.calls.length, isFree()]).toEqual([times, true]);
  showBlank(Page);
  ask();
  expect([sent.length, isFree()]).toEqual([2, false]);
});

test('a refusal lets the player draw again', () => {
  ask();
  frame.tick(11_000);
  ask();
  expect(sent.length).toBe(2);
});

test('"again" shows the next result at once; a result that lies nowhere needs no play', () => {
  ask();
  answer();
  playOn();
  shown.mock.lastCall?.[1]();
  answer();
  expect([sent.length, shown.mock.calls.length, run.isPlaying]).toEqual([2, 2, false]);
  run.take('nowhere');
  expect([shown.mock.lastCall?.[0], run.isPlaying]).toEqual(['nowhere', false]);
});
