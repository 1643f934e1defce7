import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { showBlank, tap } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import type { FirstChargeInfo } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import '../chongzhi/PayHelper';
import '../chongzhi/TehuiDailyDispatch';
import '../chongzhi/JulingTequan';
import { TequanPanel } from '../chongzhi/TequanPanel';
import { Vip } from '../chongzhi/Vip';
import '../chongzhi/VipDispatch';
import { VipGetExpDialog } from '../chongzhi/VipGetExpDialog';
import { discountOf, levelName } from '../chongzhi/vipRules';
import { FuliPanel } from '../fuli/FuliPanel';
import '../YunyingDispatch';
import { bundleDiscount, firstShown, isFinished, nextDay, nextTier } from './offerRules';
import { ScLeiChongPanel } from './ScLeiChongPanel';
import { ScTeHuiPanel } from './ScTeHuiPanel';
import { ShouChongPanel } from './ShouChongPanel';

PlatformData.cur = new PlatformData();
const { sent, push, sentNow } = fakeServer();
const tier = (id: number, states: number[], isBuy = 1) => ({ id, states, isBuy }) as FirstChargeInfo;

beforeEach(() => {
  sent.length = 0;
});

test('the rules of offers', () => {
  expect([firstShown([tier(1, [2, 1, 0]), tier(2, [])]), firstShown([tier(1, [2, 0, 0]), tier(2, [])])]).toEqual([
    0, 1,
  ]);
  expect([nextDay(tier(1, [2, 0, 0])), nextDay(tier(1, [2, 2, 2]))]).toEqual([2, 0]);
  const lists = [
    [tier(1, [2, 2, 2])],
    [tier(2, [2, 0, 0])],
    [tier(1, [2, 1, 0])],
    [tier(1, [2, 2, 2]), tier(2, [], 0)],
    [],
  ];
  expect(lists.map(isFinished)).toEqual([true, true, false, false, true]);
  expect([bundleDiscount([6, 12, 30], 30), bundleDiscount([6, 12], 18), bundleDiscount([], 0)]).toEqual([6.2, 0, 0]);
  expect(
    [
      [1, 1],
      [2, 0],
      [2, 2],
    ].map((states) => nextTier(states.map((state) => ({ state })))),
  ).toEqual([0, 1, 1]);
  expect([discountOf(300, 1000), discountOf(255, 1000), discountOf(0, 1000), discountOf(5, 0)]).toEqual([3, 2, 0, 0]);
  expect([levelName(0), levelName(15)]).toEqual(['零级', '十五级']);
});

test('the first charge claims what is due, closes when all is done, and tells its advert once', () => {
  push('GC_FIRST_CHARGE_QUERY', { list: [tier(1, [2, 1, 0]), tier(2, [0, 0, 0], 0)] });
  const dialog = showBlank(ShouChongPanel);
  const { btnGet, btnRight, price } = dialog.ui;
  expect([btnGet.visible, btnGet.disabled, price.visible]).toEqual([true, false, false]);
  for (const _tap of [1, 2]) tap(btnGet);
  expect(sentNow()).toEqual([['CG_FIRST_CHARGE_GET', 1, 2]]);
  tap(btnRight);
  expect([btnGet.visible, price.visible]).toEqual([false, true]);
  dialog.adID = 7;
  push('GC_FIRST_CHARGE_QUERY', { list: [tier(1, [2, 2, 2])] });
  expect([dialog.isOpen, sentNow()]).toEqual([false, [['CG_COMMON_AD_CLOSE', 7]]]);
  push('GC_FIRST_CHARGE_QUERY', {});
  expect([dialog.isOpen, dialog.adID]).toEqual([false, 0]);
});

test('the way to pay shows the offers, also where their hub lies behind the dialog', () => {
  const offers = ['CG_PANEL_OPEN', 2700, '1055', 0];
  const pay = () => {
    push('GC_DAILY_TOPUP_QUERY', { list: [{ id: 1, max: 6 }], isGoto: 1 });
    const dialog = showBlank(ScLeiChongPanel);
    frame.tick();
    sentNow();
    tap(dialog.ui.claim.children.find(({ visible }) => visible)!);
    return [sentNow(), dialog.isOpen];
  };
  expect(pay(), 'he finds it again').toEqual([[offers], true]);
  const hub = showBlank(FuliPanel);
  expect(pay(), 'it would cover them').toEqual([[offers], false]);
  hub.close();
});

test('all packs of a day are sold together only as long as none is paid for', () => {
  const libao = [0, 0].map((state, id) => ({ id, state, desc: '小礼|x', buyItem: { buyID: id, cost: 6 } }));
  push('GC_TEHUIDAILY_QUERY', { desc: 'a|b|c|一键购买', libao, buyAll: { buyID: 9, cost: 10 } });
  const page = showBlank(ScTeHuiPanel);
  const { btnAll, txtDiscount } = page.ui;
  expect([btnAll.disabled, btnAll.label.endsWith('一键购买'), txtDiscount.text]).toEqual([false, true, '8.3折']);
  push('GC_TEHUIDAILY_LIBAO_GET', { info: { ...libao[1], state: 1 } });
  page.redraw();
  expect(btnAll.disabled).toBe(true);
});

test('while the next privilege is on its way, the former one can not be bought under its name', () => {
  const ask = (panelID: number) =>
    push('GC_TEQUANSHOP_QUERY', { panelID, list: [{ id: 1 }], tabs: [2016, 2021, 2015] });
  ask(2016);
  const page = showBlank(TequanPanel);
  const { tabList } = page.ui;
  expect(panels.JulingTequan.isOpen).toBe(true);
  sent.length = 0;
  tabList.mouseHandler!('click', 1, new Press(tabList, 0, 0));
  expect([panels.JulingTequan.isOpen, sentNow()]).toEqual([false, [['CG_PANEL_OPEN', 2017, '2021', 0]]]);
  ask(2021);
  page.redraw();
  expect(panels.JulingTequan.isOpen).toBe(true);
  ask(2015);
  page.redraw();
  expect(panels.JulingTequan.isOpen, 'what is credited late turns to no other tab').toBe(true);
});

test('the VIP page asks for nothing by itself, and its box opens when its time is over', () => {
  vi.useFakeTimers({ now: Date.now() });
  const list = [
    { id: 4, needZuanshi: 0, state: 1 },
    { id: 5, state: 1 },
    { desc: '特权', needLv: 9 },
  ];
  const page = showBlank(Vip);
  push('GC_VIP_POWER_QUERY', { nowLv: 3, maxLv: 15, list, dailyGetExp: 90, dotList: [0, 1] });
  const { listLevels, listPowers, claim, boxExp, redExp, price } = page.ui;
  expect([listLevels.array.length, listPowers.array.length, redExp.visible, sentNow()]).toEqual([16, 1, false, []]);
  for (const _tap of [1, 2]) tap(claim.children[0]);
  for (const _tap of [1, 2]) tap(price.children[0]);
  expect(sentNow()).toEqual([
    ['CG_VIP_GIFT_GET', 4],
    ['CG_VIP_GIFT_BUY', 4],
  ]);
  tap(boxExp);
  expect([panels.VipGetExpDialog.isGet, sentNow()]).toEqual([true, [['CG_VIP_DAILY_GET_QUERY']]]);
  vi.advanceTimersByTime(91_000);
  tap(boxExp);
  expect(showBlank(VipGetExpDialog).ui.btnGet.label).toBe('领取');
  vi.useRealTimers();
});
