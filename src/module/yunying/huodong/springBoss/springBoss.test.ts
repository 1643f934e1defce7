import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../../protocol/fakeServer';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../../../core/ui/testing';
import { frame } from '../../../../engine/frame';
import { type DabiaoReward, ItemData } from '../../../../net/wire/records';
import '../../YunyingDispatch';
import { SpringBossDabiaoItem } from './SpringBossDabiaoItem';
import { goalsReached, SpringBossPanel } from './SpringBossPanel';

const { sent, push, sentNow } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const hub = { close() {} } as never;
const page = SpringBossPanel.getInstance();
const info = { absID: 3, leftTime: -1, state: 1, curCnt: 2, maxHurt: 5, bossSpec: null, bossBuff: null };

function show(more: object = {}) {
  page.comeTo(hub, { id: 3, panelID: 2372, name: '', red: 0 });
  push('GC_SPRING_BOSS_QUERY', { info: { ...info, ...more } });
  if (!page.isReady) showBlank(SpringBossPanel);
  sent.length = 0;
}

beforeEach(() => tips.mockClear());

test('the bar ends at the last goal that was reached', () => {
  const goals = [1000, 5000, 20_000].map((hurt) => ({ hurt }));
  expect([500, 6000, 20_000].map((hurt) => goalsReached(goals, hurt))).toEqual([0, 2, 3]);
});

test('the boss is there as long as his time lasts, without an end if there is none', () => {
  show();
  const controls = () => [page.ui.btnFight, page.ui.redFight, page.ui.imgOver].map(({ visible }) => visible);
  frame.tick(2000);
  expect(controls()).toEqual([true, true, false]);
  show({ leftTime: 0 });
  frame.tick(1000);
  expect([controls(), page.ui.txtTime.text]).toEqual([[false, false, true], '本期试炼已结束']);
  show({ state: 0 });
  expect(controls()).toEqual([false, false, true]);
});

test('a sweep needs a fight, and attempts', () => {
  show({ curCnt: 0 });
  page.ui.btnQuick.emit('click');
  show({ maxHurt: 0 });
  page.ui.btnQuick.emit('click');
  expect([tips.mock.calls.flat(), sentNow()]).toEqual([['挑战奖励次数已用完', '需要先进行挑战'], []]);
});

test('a goal is claimed once, by a tap on any of its rewards', () => {
  const goal = { id: 4, hurt: 1, state: 1, list: [new ItemData(), new ItemData()] } as DabiaoReward;
  show({ dabiaoList: [goal] });
  const row = blankWidget(SpringBossDabiaoItem);
  const draw = () => row.show(page.ui.list.array[0] as DabiaoReward);
  const tap = () => row.ui.grid1.emit('click', { stop() {} });
  draw();
  expect([row.ui.grid1, row.ui.grid2, row.ui.grid3].map(({ visible }) => visible)).toEqual([true, false, true]);
  for (const _tap of [1, 2]) tap();
  push('GC_SPRING_BOSS_DABIAO_GET', { id: 4 });
  draw();
  tap();
  expect(sentNow().filter(([name]) => name === 'CG_SPRING_BOSS_DABIAO_GET')).toEqual([
    ['CG_SPRING_BOSS_DABIAO_GET', 4],
  ]);
});
