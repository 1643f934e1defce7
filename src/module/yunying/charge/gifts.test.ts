import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import '../../../core/ui/Alert';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { PlatformData } from '../../channel/PlatformData';
import type { Goal } from '../../comp/feature/goals';
import '../../popup/CommonRewardPanel';
import '../huodong/ActivityDispatch';
import { PandaRewardPanel } from '../starGifts/PandaRewardPanel';
import { StarDiscountPanel } from '../starGifts/StarDiscountPanel';
import { StarPlanItem } from '../starGifts/StarPlanItem';
import { StarPlanPanel } from '../starGifts/StarPlanPanel';
import { UpStarGiftPanel } from '../starGifts/UpStarGiftPanel';
import '../YunyingDispatch';
import { AbsTotalCharge } from './AbsTotalCharge';
import { QiYuanPanel } from './QiYuanPanel';

PlatformData.cur = new PlatformData();
const { sent, push, sentNow } = fakeServer();
const item = { id: 7, cnt: 1 };

beforeEach(() => {
  sent.length = 0;
});

test('payments of an event: what is due first; news of another event changes nothing', () => {
  const list = [2, 0, 1].map((state, index) => ({
    index: index + 1,
    state,
    need: index === 2 ? 0 : 60,
    reward: [item],
  }));
  push('GC_ABS_CHARGEREWARD_QUERY', { info: { absID: 9, list, dailyReward: 0, ad: 1 } });
  const page = showBlank(AbsTotalCharge);
  const shown = () => page.ui.list.array.map((goal) => [(goal as Goal).key, (goal as Goal).state]);
  expect(shown()).toEqual([
    [3, 1],
    [2, 0],
    [1, 2],
  ]);
  expect((page.ui.list.array[0] as Goal).label).toBe('免费');
  push('GC_ABS_CHARGEREWARD_GET', { absID: 8, index: 3 });
  push('GC_ABS_CHARGEREWARD_DAILY_GET', { absID: 8 });
  expect([shown()[0], page.ui.btnDaily.disabled]).toEqual([[3, 1], false]);
  push('GC_ABS_CHARGEREWARD_GET', { absID: 9, index: 3 });
  push('GC_ABS_CHARGEREWARD_DAILY_GET', { absID: 9 });
  expect([shown().map(([key]) => key), page.ui.btnDaily.disabled]).toEqual([[2, 1, 3], true]);
});

test('a wish is made once; when all prizes are won the player hears of it after the last one', () => {
  const show = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
  const tell = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
  const rewards = [1, 2, 3].map((id) => ({ item: { id, cnt: 1 }, state: id === 1 ? 1 : 0 }));
  const page = showBlank(QiYuanPanel);
  push('GC_ABS_DAILY_TOPUP_QUERY', { absID: 9, rewards, cnt: 2, maxCnt: 2, leftTime: -1, maxRound: 1 });
  page.redraw();
  const { grid1, grid3, grid4, txtRound, btnWish } = page.ui;
  expect([grid1.data?.id, grid3.marks.select, grid4.visible, txtRound.visible]).toEqual([3, true, false, false]);
  for (const _tap of [1, 2]) tap(btnWish);
  expect(sentNow()).toEqual([['CG_ABS_DAILY_TOPUP_DO', 9]]);
  push('GC_ABS_DAILY_TOPUP_DO', { absID: 8, item, isReset: 0 });
  expect(show).not.toHaveBeenCalled();
  push('GC_ABS_DAILY_TOPUP_DO', { absID: 9, item, isReset: 1 });
  expect(tell).not.toHaveBeenCalled();
  show.mock.lastCall?.[1]?.();
  expect(tell.mock.lastCall?.[1]).toBe('本轮奖励已全部领取，将自动重置');
});

test('star gifts: the great goal leads there until it is claimed; without it there is none', () => {
  const goals = [1, 2, 3].map((id) => ({ id, state: 1, reward: item }));
  const page = showBlank(StarDiscountPanel);
  push('GC_UP_STAR_GIFT_QUERY', { taskList: goals.slice(1), leftTime: 0 });
  page.redraw();
  const { main, btnGo, list } = page.ui;
  expect([main.visible, btnGo.visible, list.array.length]).toEqual([false, false, 2]);
  push('GC_UP_STAR_GIFT_QUERY', { taskList: goals, leftTime: 0 });
  page.redraw();
  expect(btnGo.visible).toBe(true);
  push('GC_UP_STAR_GIFT_GET', { id: 1 });
  page.redraw();
  expect([main.visible, btnGo.visible]).toEqual([true, false]);
});

test('the gift of a star is for a hero who has it now; without a hero there is nothing to claim or buy', () => {
  const rows = [8, 9].map((star) => ({ id: star, star, itemsFree: [item], itemsBuy: [item], isGetFree: 0, isBuy: 0 }));
  const page = showBlank(StarPlanPanel);
  const draw = (heroSimple: object | null) => {
    push('GC_HEROSTAR_PLAN_QUERY', { list: rows, maxStar: 8, heroSimple });
    page.redraw();
    return page.ui.list.array.map((entry, index) => {
      const row = blankWidget(StarPlanItem);
      page.ui.list.renderHandler?.(row, index, entry);
      return row;
    });
  };
  // The chosen hero has lost stars since.
  const [reached, ahead] = draw({ id: 5, star: 3 });
  expect([reached, ahead].map(({ ui }) => [ui.grid.marks.glow, ui.price.disabled])).toEqual([
    [true, false],
    [false, true],
  ]);
  tap(reached.ui.grid);
  expect(sentNow()).toEqual([]);
  tap(draw({ id: 5, star: 8 })[0].ui.grid);
  expect(sentNow()).toEqual([['CG_HEROSTAR_PLAN_GET', 8]]);
  // He has come further than the plan has counted.
  tap(draw({ id: 5, star: 9 })[1].ui.grid);
  expect(sentNow()).toEqual([['CG_HEROSTAR_PLAN_GET', 9]]);
  const [row] = draw(null);
  expect([row.ui.grid.visible, row.ui.price.disabled]).toEqual([false, true]);
});

test('an advert for stars comes a moment later, and what was reached waits for its end', () => {
  const [advert, reached] = [showBlank(UpStarGiftPanel), showBlank(PandaRewardPanel, '', 0, 1)];
  for (const popup of [advert, reached]) popup.close();
  push('GC_UP_STAR_GIFT_TIP', { commonAd: { adID: 5, panelID: 2100, showItems: [] } });
  expect(advert.isOpen).toBe(false);
  frame.tick(1000);
  push('GC_UP_STAR_GIFT_BIG_REWARD', { state: 1 });
  expect([advert.isOpen, reached.isOpen]).toEqual([true, false]);
  sent.length = 0;
  tap(advert.ui.btnGo);
  expect(sentNow().map(([name]) => name)).toEqual(['CG_PANEL_OPEN']);
  expect(reached.isOpen).toBe(true);
});
