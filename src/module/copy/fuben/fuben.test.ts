import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import { FubenInfo, FubenSaodangInfo, GujianInfo } from '../../../net/wire/records';
import '../../combat/ready/CombatReady';
import { RewardRow } from '../../comp/feature/RewardRow';
import './FubenDispatch';
import { FubenPanel } from './FubenPanel';
import { FubenRewardPanel } from './FubenRewardPanel';
import { FubenSlot } from './FubenSlot';
import { bonusText, FubenSweepRow } from './FubenSweepRow';
import { chosenSweeps, costOf } from './sweepRules';

const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const page = FubenPanel.getInstance();
const dialog = FubenRewardPanel.getInstance();

beforeEach(() => {
  page.close();
  dialog.close();
  frame.tick(3000);
  sent.length = 0;
  tips.mockClear();
});

describe('sweeps', () => {
  const row = (more = {}) => Object.assign(new FubenSaodangInfo(), { fubenID: 1, leftCnt: 2, hadBuyCnt: 1, ...more });

  test.each([
    [2, 0],
    [3, 20],
    [5, 100],
  ])('%i cost %i: the free ones first, then ever dearer, at last all alike', (count, cost) => {
    expect(costOf(row(), count, [10, 20, 40])).toBe(cost);
  });

  test('without prices nothing is asked for; only chosen chapters are swept', () => {
    expect(costOf(row(), 5, [])).toBe(0);
    const rows = [row({ fubenID: 1 }), row({ fubenID: 2 }), row({ fubenID: 3 })];
    const counts = new Map([
      [1, 0],
      [3, 2],
    ]);
    expect(chosenSweeps(rows, counts)).toEqual({ ids: [3], counts: [2] });
  });

  test('one bonus names its book, several stand in one pair of brackets, and names stay text', () => {
    const bonus = (effName: string, gujianAdd: number) =>
      Object.assign(new GujianInfo(), { gujianName: '<b>', effName, gujianAdd });
    const text = (...bonuses: GujianInfo[]) => bonusText(bonuses).replace(/<span[^>]*>|<.span>/g, '');
    expect(text()).toBe('');
    expect(text(bonus('灵石', 15))).toBe('（&lt;b&gt;加成：灵石+15）');
    expect(text(bonus('灵石', 15), bonus('仙玉', 5))).toBe('（门派灵册加成：灵石+15，仙玉+5）');
  });

  test('the dialog counts what is chosen, and asks for it once', () => {
    showBlank(FubenRewardPanel);
    expect(said()).toEqual(['CG_FUBEN_SAODANG_QUERY']);
    const list = [
      { fubenID: 1, state: 1, leftCnt: 2, leftBuyCnt: 3, hadBuyCnt: 0, defaultCnt: 2 },
      { fubenID: 2, state: 1, leftCnt: 0, leftBuyCnt: 0, defaultCnt: 0 },
      { fubenID: 3, state: 0, defaultCnt: 1 },
    ];
    push('GC_FUBEN_SAODANG_QUERY', { prices: [10, 20], list });
    const { sweeps, btnSweep, txtTotal } = dialog.ui;
    const first = blankWidget(FubenSweepRow);
    sweeps.renderHandler?.(first, 0, sweeps.array[0]);
    first.ui.stepper.setCount(5);
    expect([txtTotal.text, first.ui.txtCost.text]).toEqual(['50', '50']);
    tap(btnSweep);
    tap(btnSweep);
    expect(said()).toEqual(['CG_FUBEN_SAODANG_ONEKEY 1 5']);

    push('GC_FUBEN_SAODANG_QUERY', { prices: [10, 20], list: list.slice(1) });
    tap(btnSweep);
    expect([said(), tips.mock.calls]).toEqual([[], [['没有可以领取的奖励']]]);
  });
});

test('rewards that can be claimed come first, and each is asked for once', () => {
  showBlank(FubenRewardPanel, 1);
  expect(said()).toEqual(['CG_FUBEN_REWARD_QUERY 1']);
  const rewards = [0, 2, 1, 1, 0].map((state, index) => ({ diff: index + 1, state, showItems: [] }));
  push('GC_FUBEN_REWARD_QUERY', { tabs: [], fubenID: 4, rewards });
  const list = dialog.ui.rewards;
  expect(list.array.map((reward) => (reward as { diff: number }).diff)).toEqual([3, 4, 1, 5, 2]);
  const row = blankWidget(RewardRow);
  list.renderHandler?.(row, 0, list.array[0]);
  const [button] = row.ui.claim.children;
  tap(button);
  tap(button);
  expect(said()).toEqual(['CG_FUBEN_REWARD_GET 4 3']);
});

describe('a chapter', () => {
  const chapter = (more = {}) =>
    Object.assign(new FubenInfo(), { fubenID: 2, name: '云栈', state: 1, lv: 40, zhandouli: 500, ...more });

  test('a tap prepares its fight once; its chest and an empty place do not', () => {
    const slot = blankWidget(FubenSlot);
    slot.show(undefined, 500);
    tap(slot);
    expect(said()).toEqual([]);
    slot.show(chapter(), 500);
    slot.ui.btnFirst.emit('click', new Press(slot.ui.btnFirst, 0, 0));
    expect(said()).toEqual(['CG_FUBEN_FIRST_REWARD_QUERY 2']);
    tap(slot);
    tap(slot);
    expect(said()).toEqual(['CG_COMBAT_READY 7 2 0 0']);
  });

  test.each([
    [{ state: 0 }, '40级解锁', 'bar chest'],
    [{ state: 1 }, '', 'enter chest'],
    [{ state: 2 }, '全部通关', 'bar'],
  ])('%o', (more, text, parts) => {
    const { ui } = (() => {
      const slot = blankWidget(FubenSlot);
      slot.show(chapter(more), 500);
      return slot;
    })();
    const seen = [ui.boxBar.visible && 'bar', ui.boxEnter.visible && 'enter', ui.btnFirst.visible && 'chest'];
    expect(seen.filter(Boolean).join(' ')).toBe(parts);
    if (text) expect(ui.txtBar.text).toBe(text);
  });

  test('a power above the own one is red, an equal one is not', () => {
    const slot = blankWidget(FubenSlot);
    const colorFor = (power: number) => {
      slot.show(chapter(), power);
      return slot.ui.txtPower.color;
    };
    expect([colorFor(500), colorFor(499)]).toEqual(['#6e5039', '#D45C54']);
  });
});

test('the page is redrawn by its answers, and a late one does not bring it back', () => {
  showBlank(FubenPanel);
  bring('GC_FUBEN_LIST', { chapters: [], isRed: 2 });
  expect([page.ui.redDaily.visible, page.ui.redProgress.visible]).toEqual([false, true]);
  page.onRefresh();
  page.close();
  push('GC_FUBEN_LIST', { chapters: [], isRed: 3 });
  expect(page.isOpen).toBe(false);
});
