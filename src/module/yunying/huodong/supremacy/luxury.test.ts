import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../../protocol/fakeServer';
import { panels } from '../../../../core/screen';
import { showBlank, tap } from '../../../../core/ui/testing';
import { MsgSender } from '../../../../net/MsgSender';
import { PlatformData } from '../../../channel/PlatformData';
import '../../../popup/CommonBuyPanel';
import '../../chongzhi/PayHelper';
import '../ActivityDispatch';
import { HeroDiscountPanel } from '../heroGift/HeroDiscountPanel';
import { HeroGiftPanel } from '../heroGift/HeroGiftPanel';
import { WishWeekGiftPanel } from '../heroGift/WishWeekGiftPanel';
import { LoginLuxuryBuyPanel } from './LoginLuxuryBuyPanel';
import { LoginLuxuryPanel } from './LoginLuxuryPanel';
import { firstOwed, tierOf } from './paidSteps';
import { openingStep, SupremacyPanel } from './SupremacyPanel';

PlatformData.cur = new PlatformData();
const { sent, push, said, cut } = fakeServer();

beforeEach(() => {
  sent.length = 0;
});

describe('a step with free and paid rewards', () => {
  const step = (getflag: number) => ({ need: 3, freeItems: [{}], buyItems: [{}, {}, {}], getflag }) as never;
  test.each([
    ['not reached', 0, 2, true, [0, 0, 0]],
    ['reached', 0, 3, false, [1, 0, 0]],
    ['reached and paid for', 0, 3, true, [1, 1, 1]],
    ['its free side claimed', 1, 4, true, [2, 1, 1]],
    ['all claimed', 3, 4, true, [2, 2, 2]],
  ])('%s', (_name, flag, value, isBought, expected) => {
    const { free, paid } = tierOf(step(flag), value, isBought);
    expect([...free, ...paid].map(({ state }) => state)).toEqual(expected);
  });
});

test('the list opens at what is owed, else at the next step', () => {
  const days = [3, 1, 0, 0].map((getflag, index) => ({ need: index + 1, getflag }));
  expect([firstOwed(days, 2, false), firstOwed(days, 2, true), firstOwed(days, 3, false)]).toEqual([-1, 1, 2]);
  const list = days.map(({ need, getflag }) => ({ value: need, getflag })) as never;
  expect([2, 3, 9].map((nowValue) => openingStep({ list, nowValue, isBuy: 0 }))).toEqual([2, 2, 2]);
  expect(openingStep({ list: [{ value: 1, getflag: 3 }] as never, nowValue: 5, isBuy: 1 })).toBe(0);
});

test('a login event is unlocked in a dialog, which ends with the next answer that says more than the time', () => {
  MsgSender.CG_PANEL_OPEN(2316, '');
  push('GC_ABS_LOGINHL_QUERY', { info: { absID: 9, isBuy: 0, list: [], leftTime: 500 } });
  const page = showBlank(LoginLuxuryPanel);
  said();
  for (const _tap of [1, 2]) tap(page.ui.btnUnlock);
  expect(said()).toEqual(['CG_ABS_LOGINHL_BUY_DETAIL 9']);
  push('GC_ABS_LOGINHL_BUY_DETAIL', { absID: 9, buyItem: { buyID: 5, cost: 6 }, itemList: [] });
  const dialog = showBlank(LoginLuxuryBuyPanel);
  tap(dialog.ui.price.children[0]);
  expect(said()).toEqual(['CG_BUY_CHECK 5']);
  cut()();
  push('GC_ABS_LOGINHL_QUERY', { info: { absID: 9, isBuy: 0, list: [], leftTime: 498 } });
  expect(dialog.isOpen).toBe(true);
  cut()();
  push('GC_ABS_LOGINHL_QUERY', { info: { absID: 9, isBuy: 1, list: [], leftTime: 496 } });
  expect([dialog.isOpen, page.ui.btnUnlock.visible]).toEqual([false, false]);
  page.close();
});

test('an event that the server has opened by itself asks for itself after a lost connection', () => {
  push('GC_ABS_LOGINHL_QUERY', { info: { absID: 9, list: [] } });
  const page = showBlank(LoginLuxuryPanel);
  said();
  cut()();
  expect(said()).toEqual(['CG_PANEL_OPEN 2316 9 0']);
  page.close();
});

test.each([
  ['on the page of another', { absID: 8 }, false],
  ['to whoever has paid', { isBuy: 1 }, false],
  ['to whoever has not', {}, true],
])('what unlocks an event, offered %s', (_, more, isOffered) => {
  push('GC_ABS_SUPREMACY_QUERY', { info: { absID: 9, list: [], ...more } });
  const page = showBlank(SupremacyPanel);
  const dialog = LoginLuxuryBuyPanel.getInstance();
  tap(page.ui.btnUnlock);
  push('GC_ABS_SUPREMACY_BUY_DETAIL', { absID: 9 });
  expect(dialog.isOpen).toBe(isOffered);
  dialog.close();
});

test('points of an event can be bought where it says so', () => {
  push('GC_ABS_SUPREMACY_QUERY', { info: { absID: 9, canBuyProgress: 1, progressItem: { id: 7 }, list: [] } });
  const page = showBlank(SupremacyPanel);
  const offer = vi.spyOn(panels.CommonBuyPanel, 'open').mockImplementation((_goods, onBuy) => onBuy?.(20));
  // Nothing is offered for an event that the player has turned away from.
  for (const absID of [8, 9]) {
    page.ui.num.btnAddFun?.();
    push('GC_ABS_SUPREMACY_HUOYUE_QUERY', { absID, price: 10, maxCnt: 30 });
  }
  const asked = 'CG_ABS_SUPREMACY_HUOYUE_QUERY 9';
  expect([offer.mock.calls.length, said()]).toEqual([1, [asked, asked, 'CG_ABS_SUPREMACY_HUOYUE_BUY 9 20']]);
  push('GC_ABS_SUPREMACY_QUERY', { info: { absID: 9, canBuyProgress: 0, progressItem: { id: 7 }, list: [] } });
  expect([page.ui.num.bgClickFun, page.ui.num.iconTipShow]).toEqual([undefined, true]);
});

describe('packs for heroes', () => {
  const hero = (name: string) => ({ hero: { name, body: 0 }, isBuy: 0, buyItem: { buyID: 5 }, reward: [] });

  test('a new answer keeps the chosen hero; without heroes there is nothing to buy', () => {
    push('GC_ABS_HERO_GIFT_QUERY', { info: { list: [hero('ann'), hero('bob')] } });
    const page = showBlank(HeroDiscountPanel);
    page.ui.heads.onTap?.({} as never, 1);
    push('GC_ABS_HERO_GIFT_QUERY', { info: { list: [hero('ann'), { ...hero('bob'), isBuy: 1 }] } });
    expect([page.ui.txtName.text, page.ui.price.visible, page.ui.imgBought.visible]).toEqual(['bob', false, true]);
    push('GC_ABS_HERO_GIFT_QUERY', { info: { list: [hero('ann')] } });
    expect([page.ui.txtName.text, page.ui.heads.marksOf?.({} as never, 0)]).toEqual(['ann', { glow: true }]);
    push('GC_ABS_HERO_GIFT_QUERY', { info: { list: [] } });
    expect([page.ui.txtName.text, page.ui.price.visible]).toEqual(['', false]);
  });

  test('heroes present themselves in turn, and nobody is no fault', () => {
    const heroes = ['ann', 'bob'].map((name) => ({ hero: { name, body: 1004 } }));
    push('GC_ABS_DRAW_HERO_GIFT_QUERY', { info: { list: heroes, reward: [] } });
    const page = showBlank(HeroGiftPanel);
    const names = [0, 1, 2].map(() => {
      const { text } = page.ui.txtName;
      (page as unknown as { goOn(): void }).goOn();
      return text;
    });
    expect(names).toEqual(['ann', 'bob', 'ann']);
    page.close();
    push('GC_ABS_DRAW_HERO_GIFT_QUERY', { info: { list: [], reward: [] } });
    expect(showBlank(HeroGiftPanel).ui.txtName.text).toBe('');
  });

  test('a week card that was bought has no price', () => {
    push('GC_ABS_WEEK_CARD_QUERY', { info: { panelID: 2337, absID: 9, flag: 2 } });
    const page = showBlank(WishWeekGiftPanel);
    expect(page.ui.price.visible).toBe(false);
  });
});
