import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { CopyStyle } from '../../core/tables/CopyStyle';
import { FloatTip } from '../../core/ui/FloatTip';
import { blankWidget, showBlank, tap } from '../../core/ui/testing';
import { type Image, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { TowerKingTier } from '../../net/wire/records';
import { PlatformData } from '../channel/PlatformData';
import '../yunying/chongzhi/PayHelper';
import { lastReached } from './passRules';
import './TowerKingDispatch';
import { TowerKingItem } from './TowerKingItem';
import { TowerKingPanel } from './TowerKingPanel';
import { TowerKingRewardPanel } from './TowerKingRewardPanel';

PlatformData.cur = new PlatformData();
const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const buyInfo = { costItem: null, buyItem: { buyID: 5, cost: 68 }, items: [{ id: 7, cnt: 1 }] };
const tiers = [10, 20, 30].map((value) => ({
  value,
  items: [{ id: 7, cnt: 3 }],
  itemsBuy: [
    { id: 7, cnt: 5 },
    { id: 2, cnt: 1 },
  ],
}));

beforeEach(() => {
  sent.length = 0;
  tips.mockClear();
});

test.each([
  [5, 0],
  [25, 1],
  [30, 2],
  [35, 0],
])('with %i reached, the list opens at tier %i', (value, index) => {
  expect(lastReached(tiers, value)).toBe(index);
});

test('of equal tiers the last one counts; without any, the list opens at its top', () => {
  const equals = [10, 20, 20, 30].map((value) => ({ value }));
  expect([lastReached(equals, 20), lastReached([{ value: 10 }, { value: 10 }], 10), lastReached([], 5)]).toEqual([
    2, 1, 0,
  ]);
});

test('a pass needs its tiers first, and opens for whoever has asked', () => {
  const page = TowerKingPanel.getInstance();
  MsgSender.CG_TOWER_KING_QUERY(3);
  bring('GC_TOWER_KING_QUERY', { info: { type: 3 } });
  expect(page.isOpen).toBe(false);
  push('GC_TOWER_KING_LIST', { list: tiers });
  MsgSender.CG_TOWER_KING_QUERY(3);
  bring('GC_TOWER_KING_QUERY', { info: { type: 3 } });
  expect(page.isOpen).toBe(true);
  page.close();
});

describe('a tier', () => {
  const row = blankWidget(TowerKingItem);
  const tierOf = (more: object) => Object.assign(new TowerKingTier(), structuredClone(tiers[0]), more);
  const { free, paid1, paid2 } = row.ui;

  test('claims everything with one press, until the answer has come', () => {
    row.setData(tierOf({ state: 1, stateBuy: 1 }), 15, false, 3);
    for (const slot of [free, free, paid1, paid2]) tap(slot);
    expect(said()).toEqual(['CG_TOWER_KING_GET 3']);
    push('GC_TOWER_KING_QUERY', { info: { type: 3 } });
    tap(paid2);
    expect(said()).toEqual(['CG_TOWER_KING_GET 3']);
  });

  test('tells that its paid side is locked', () => {
    row.setData(tierOf({ state: 1 }), 15, true, 3);
    tap(paid1);
    expect([tips.mock.lastCall, said()]).toEqual([['解锁即可领取高级奖励'], []]);
    expect([free.marks.lock, paid1.marks.lock, free.marks.glow]).toEqual([false, true, true]);
  });

  test('has a look whatever its type is', () => {
    expect(CopyStyle.getStyle(99)).toBe(CopyStyle.getStyle(CopyStyle.TYPE_TJMAZE));
    row.setData(tierOf({}), 15, false, 99);
    expect(row.ui.imgMark.skin).toBe('ui/com/zhanling/style_2_light.png');
  });
});

test('tiers that have come ahead of their pass leave the one that is shown alone', () => {
  push('GC_TOWER_KING_LIST', { list: tiers });
  push('GC_TOWER_KING_QUERY', { info: { type: 3 } });
  const page = showBlank(TowerKingPanel);
  push('GC_TOWER_KING_LIST', { list: tiers.slice(1) });
  page.redraw();
  expect(page.ui.list.array).toHaveLength(3);
  push('GC_TOWER_KING_QUERY', { info: { type: 6 } });
  expect(page.ui.list.array).toHaveLength(2);
  page.close();
});

test('lines lead from tier to tier, filled as far as the player has come', () => {
  push('GC_TOWER_KING_LIST', { list: tiers });
  push('GC_TOWER_KING_QUERY', { info: { type: CopyStyle.TYPE_TJMAZE, nowValue: 25 } });
  const page = showBlank(TowerKingPanel);
  const lines = () => page.ui.list.content.children[0].children.map((line) => [(line as Image).skin.slice(16), line.y]);
  expect(lines()).toEqual([
    ['style_2_line.png', 125],
    ['style_2_rate.png', 125],
    ['style_2_line.png', 274],
    ['style_2_rate.png', 274],
  ]);
  const fills = page.ui.list.content.children[0].children.filter((_, index) => index % 2);
  expect(fills.map(({ height }) => height)).toEqual([50, 25]);
  push('GC_TOWER_KING_QUERY', { info: { type: CopyStyle.TYPE_TASK1, nowValue: 25 } });
  expect(lines()).toEqual([['frame_juanzhoudi.png', 0]]);
  page.close();
});

test('the mark of a period moves with its pass: what is unlocked is what is named', () => {
  const tabList = [20, 21, 0].map((type) => ({ type, tabName: `第${type}期` }));
  push('GC_TOWER_KING_LIST', { list: tiers });
  push('GC_TOWER_KING_QUERY', { info: { type: 20, tabList, buyInfo } });
  const page = showBlank(TowerKingPanel);
  const marked = () => page.ui.tabList.cells.findIndex((cell) => cell.childByName('spSelect')?.visible);
  const pick = (index: number) => {
    page.ui.tabList.mouseHandler?.('click', index, undefined as never);
    page.ui.tabList.settle();
  };
  page.ui.tabList.template = () => {
    const cell = new Node();
    cell.addChild(new Node()).name = 'spSelect';
    return cell;
  };
  page.redraw();
  page.ui.tabList.settle();
  for (const index of [2, 1]) pick(index);
  expect([marked(), said()]).toEqual([0, ['CG_TOWER_KING_QUERY 21']]);
  push('GC_TOWER_KING_QUERY', { info: { type: 21, tabList, buyInfo } });
  page.ui.tabList.settle();
  expect(marked()).toBe(1);
  page.close();
});

test('unlocking tells the sum of all rewards, and ends with the next pass', () => {
  push('GC_TOWER_KING_LIST', { list: tiers });
  push('GC_TOWER_KING_QUERY', { info: { type: 20, buyInfo, name: '仙令' } });
  const page = showBlank(TowerKingPanel);
  const dialog = showBlank(TowerKingRewardPanel);
  tap(page.ui.btnBuy);
  expect(dialog.ui.total.list.array).toMatchObject([
    { id: 2, cnt: 3 },
    { id: 7, cnt: 25 },
  ]);
  tap(dialog.ui.price.children[0]);
  expect(said()).toEqual(['CG_BUY_CHECK 5']);
  push('GC_TOWER_KING_QUERY', { info: { type: 20, buyInfo: null } });
  expect([dialog.isOpen, page.ui.btnBuy.visible]).toEqual([false, false]);
});
