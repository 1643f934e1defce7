import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank, tap } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { OnlineRewardPanel } from '../yunying/fuli/OnlineRewardPanel';
import '../popup/CommonRewardPanel';
import '../yunying/fuli/OnlineRewardDispatch';
import '../yunying/YunyingDispatch';
import { FarmingPanel } from './FarmingPanel';

const { sent, push, sentNow } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const farm = showBlank(FarmingPanel);
const dialog = showBlank(OnlineRewardPanel);

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: 0 });
  sent.length = 0;
});

const plot = (id: number, cnt: number, state = 1) => ({ id, state, cnt, vipLv: 5, lv: 60 });

test('what is harvested is seen to go before the plots change; missing plots are no plots', () => {
  const rewards = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
  push('GC_SHOUCAI_QUERY', { tianDi: [plot(1, 3), plot(2, 0, 0)] });
  farm.redraw();
  const { item1, item2, item3, btnGet } = farm.ui;
  expect([item1.ui.txtCnt.text, item3.visible]).toEqual(['3', false]);
  tap(item2);
  expect([tips.mock.lastCall, sentNow()]).toEqual([['仙班5或等级60级开启'], []]);
  // One request harvests all plots, whichever is tapped.
  for (const place of [item1, btnGet, item1]) tap(place);
  expect(sentNow()).toEqual([['CG_SHOUCAI_GET']]);
  push('GC_SHOUCAI_GET', { items: [{ id: 7, cnt: 3 }] });
  tap(btnGet);
  expect(sentNow()).toEqual([]);
  push('GC_SHOUCAI_QUERY', { tianDi: [plot(1, 0), plot(2, 0, 0)] });
  expect(item1.ui.txtCnt.text).toBe('3');
  frame.tick(1100);
  expect([item1.ui.txtCnt.text, rewards.mock.calls.length]).toEqual(['', 1]);
});

test.each([
  ['all rounds are done', 0, 3, [2, 2], ''],
  ['the next round is tomorrow', 0, 1, [2, 2], '下一轮将在明天开始'],
  ['one can be claimed now', 0, 1, [2, 1], ''],
])('rewards for staying: %s', (_, leftTime, finishRound, states, text) => {
  const allItem = states.map((status, index) => ({ id: index + 1, status, item: { id: 7, cnt: 1 } }));
  push('GC_ONLINE_REWARD_DATA', { allItem, leftTime, finishRound, maxRound: 3 });
  dialog.redraw();
  expect(dialog.ui.txtTime.html).toBe(text);
});

test('the time to the next reward rounds up, and its end asks once, when it is over for a server that rounds down, too', () => {
  push('GC_ONLINE_REWARD_DATA', { allItem: [], leftTime: 2, finishRound: 0, maxRound: 3 });
  dialog.redraw();
  const pass = (ms: number) => {
    vi.advanceTimersByTime(ms);
    frame.tick(ms);
  };
  pass(1500);
  expect(dialog.ui.txtTime.html).toContain('00:01');
  pass(1000);
  expect([dialog.ui.txtTime.html.includes('00:01'), sentNow()]).toEqual([true, []]);
  pass(1000);
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', 2501, '', 0]]);
});
