import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { isFresh } from '../../core/ui/freshPages';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { BagModel } from '../../data/BagModel';
import { RoleData } from '../../data/RoleData';
import { frame } from '../../engine/frame';
import { GcldLogInfo, RoleBase } from '../../net/wire/records';
import { GoodsRow } from '../comp/feature/GoodsRow';
import '../popup/CommonBuyPanel';
import { GcldCityCallPanel } from './GcldCityCallPanel';
import { GcldCityPanel } from './GcldCityPanel';
import { GcldData } from './GcldData';
import './GcldDispatch';
import { GcldEnrollPanel } from './GcldEnrollPanel';
import { GcldMainPanel } from './GcldMainPanel';
import { GcldMarketPanel } from './GcldMarketPanel';
import { targetsOf } from './GcldRoads';
import { warLine } from './warLog';

const { sent, bring, push, sentNow: said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const pass = (ms: number) => {
  for (let left = ms; left > 0; left -= 20) frame.tick(20);
};
RoleData.data = Object.assign(new RoleBase(), { uuid: 'me' });

/** The player stands in city 5, to which all others are linked. */
const owners = [1, 2, 3, 4, 1, 0, 2, 3];
const enter = (fields = {}) =>
  push('GC_GCLD_ENTER', {
    source: {
      ...{ leftTime: 0, camp: 1, id: 5, flag: 0, campList: [2], isShop: 20, ...fields },
      itemList: [{ cnt: 4, leftTime: 0 }, { leftTime: 0 }],
      cityConfList: owners.map((_, index) => ({ id: index + 1, lv: 2, link: [1, 2, 3, 4, 6, 7, 8], scale: 0 })),
      cityList: owners.map((camp, index) => ({ id: index + 1, camp, item: [] })),
    },
  });

beforeEach(() => {
  enter();
  sent.length = 0;
});
afterEach(() => vi.clearAllMocks());

test('friends are all whom the camp does not fight at the moment, and nobody is no friend', () => {
  expect([0, 1, 2, 3].map((camp) => GcldData.isFriend(camp))).toEqual([false, true, false, true]);
  push('GC_GCLD_DISPATCH', { uuid: 'other', myId: 7, targetCampList: [3] });
  expect([GcldData.isFriend(2), GcldData.isFriend(3), GcldData.myId]).toEqual([true, false, 5]);
  push('GC_GCLD_DISPATCH', { uuid: 'me', myId: 7, targetCampList: [3] });
  expect(GcldData.myId).toBe(7);
});

test('roads lead to those cities alone that can be attacked', () => {
  const targets = () => targetsOf(GcldData.cityBaseDatas.get(GcldData.myId)).map(({ id }) => id);
  // The homes of the camps are safe, allies and the own camp are spared.
  expect(targets()).toEqual([6, 7]);
  push('GC_GCLD_CITY', { cities: [{ id: 8, camp: 2 }] });
  expect(targets()).toEqual([6, 7, 8]);
});

describe('the map', () => {
  const map = showBlank(GcldMainPanel);

  // The page of a city covers it.
  beforeEach(() => GcldCityPanel.getInstance().close());

  test('says when the merchant comes, and when all can be collected again', () => {
    const { txtShop, btnOneKey } = map.ui;
    expect(txtShop.text).toBe('20点出现');
    push('GC_GCLD_ONEKEY_LEFTTIME', { oneTime: -1 });
    expect(btnOneKey.disabled).toBe(true);
    push('GC_GCLD_ONEKEY_LEFTTIME', { oneTime: 0 });
    expect(btnOneKey.disabled).toBe(false);
  });

  test('a merchant with 0 seconds left goes this very second: the next state is asked for', () => {
    enter({ isShop: 1, shopLeftTime: 0 });
    const clock = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
    pass(1000);
    clock.mockRestore();
    expect(said()).toEqual([['CG_PANEL_OPEN', 2226, '', 0]]);
  });

  test('things of the war are sold until the day has enough', () => {
    bring('GC_GCLD_ITEM_QUERY', { leftCnt: 0 });
    expect(tips).toHaveBeenCalledWith('已达到今天最高兑换次数');
  });
});

describe('a city', () => {
  const page = showBlank(GcldCityPanel);
  beforeEach(() => page.open());
  const show = (id: number, fields = {}) =>
    push('GC_GCLD_CITY_QUERY', { info: { id, attr: [], items: [], specItems: [], ...fields } });

  test('offers its friends to stay and others to attack', () => {
    page.show(6);
    show(6, { camp: 0, cnt: 13, buttonFlag: 1 });
    const { btnAct, btnCall, txtPage, btnLeft, btnRight } = page.ui;
    expect([btnAct.label, btnAct.disabled, btnCall.label, btnCall.disabled]).toEqual(['进攻', false, '派兵', true]);
    expect([txtPage.text, btnLeft.disabled, btnRight.disabled]).toEqual(['1/3', true, false]);
    show(5, { camp: 1 });
    expect(btnAct.label).toBe('进攻');
    page.show(5);
    show(5, { camp: 1, buttonFlag: 6 });
    expect([btnAct.label, btnAct.disabled, btnCall.label, btnCall.disabled]).toEqual(['驻守', false, '调遣', false]);
  });

  test('can be garrisoned just as it is told anew, but not right after the player has done so', () => {
    const isResting = (cnt: number) => {
      show(1, { camp: 1, buttonFlag: 6, cnt });
      return isFresh(page.ui.btnAct);
    };
    page.show(1);
    isResting(1);
    pass(400);
    const isRestingBefore = isResting(2);
    push('GC_GCLD_DISPATCH', { uuid: 'me', myId: 1 });
    expect([isRestingBefore, isResting(3)]).toEqual([false, true]);
  });

  test.each([
    [[1], [2], '驻守'],
    [[2], [1], '进攻'],
  ])(
    'whose owners are no longer fought, or are from now on, is first seen as such: %j, then %j',
    (before, now, label) => {
      const tell = (targetCampList: number[], cnt: number) => {
        push('GC_GCLD_DISPATCH', { uuid: 'bob', myId: 1, targetCampList });
        show(1, { camp: 1, buttonFlag: 7, cnt });
      };
      page.show(1);
      tell(before, 1);
      pass(400);
      tell(now, 2);
      expect([page.ui.btnAct.label, isFresh(page.ui.btnAct)]).toEqual([label, true]);
    },
  );

  test('with fewer defenders the page goes back to the last one', () => {
    page.show(6);
    show(6, { cnt: 13 });
    page.ui.btnRight.emit('click');
    page.ui.btnRight.emit('click');
    expect(said().at(-1)).toEqual(['CG_GCLD_CITY_DEFEND', 6, 3]);
    show(6, { cnt: 2 });
    expect([page.ui.txtPage.text, said().at(-1)]).toEqual(['1/1', ['CG_GCLD_CITY_DEFEND', 6, 1]]);
  });

  test('what is there again is asked for once, though the map beneath counts, too', () => {
    vi.useFakeTimers({ toFake: ['Date'] });
    page.close();
    GcldMainPanel.getInstance().open();
    push('GC_GCLD_ITEM', { itemList: [{ leftTime: 60 }] });
    frame.tick(20);
    page.open();
    show(page.id);
    vi.setSystemTime(Date.now() + 400);
    push('GC_GCLD_ITEM', { itemList: [{ leftTime: 60 }] });
    frame.tick(20);
    sent.length = 0;
    vi.setSystemTime(Date.now() + 61_000);
    pass(1000);
    expect(said().filter(([name]) => name === 'CG_GCLD_ITEM')).toHaveLength(1);
    vi.useRealTimers();
  });

  test('is at peace once the fight is over, whatever else is told then', () => {
    vi.useFakeTimers({ toFake: ['Date'] });
    page.show(6);
    show(6, { flag: 4, leftTime: 5 });
    frame.tick(20);
    expect(page.ui.txtState.text).toMatch('交战中');
    vi.setSystemTime(Date.now() + 5000);
    pass(1000);
    push('GC_GCLD_ITEM', { itemList: [] });
    frame.tick(20);
    expect(page.ui.txtState.text).toBe('和平');
    vi.useRealTimers();
  });

  test('is asked for at once and after a pause, however often it changes', () => {
    page.show(6);
    show(6);
    sent.length = 0;
    for (let change = 0; change < 5; change++) push('GC_GCLD_CITY', { cities: [{ id: 6 }] });
    const asked = () => said().filter(([name]) => name === 'CG_GCLD_CITY_QUERY');
    expect(asked()).toEqual([['CG_GCLD_CITY_QUERY', 6]]);
    show(6);
    pass(2100);
    expect(asked()).toHaveLength(1);
    show(6);
    pass(2100);
    expect(asked()).toHaveLength(0);
  });
});

test('whoever was sent leaves the list', () => {
  const dialog = showBlank(GcldCityCallPanel);
  const list = ['a', 'b'].map((uuid) => ({ roleBase: { uuid, name: `<${uuid}>` } }));
  push('GC_GCLD_DISPATCH_QUERY', { list, item: { id: 1, cnt: 2 } });
  push('GC_GCLD_DISPATCH', { uuid: 'b', myId: 6, targetCampList: [2] });
  expect(dialog.ui.list.array).toHaveLength(1);
  expect(tips).toHaveBeenCalledExactlyOnceWith('成功调遣&lt;b&gt;');
  push('GC_GCLD_ITEM', { itemList: [{ cnt: 2, maxCnt: 9 }, {}] });
  expect(dialog.ui.txtItem.text).toBe('2/9');
});

test('the merchant asks before he sells, one piece at a time', () => {
  vi.spyOn(BagModel, 'getCountByID').mockReturnValue(100);
  const open = vi.spyOn(panels.CommonBuyPanel, 'open').mockImplementation(() => {});
  const { list } = showBlank(GcldMarketPanel).ui;
  push('GC_GCLD_SHOP_QUERY', { list: [{ costItem: { id: 102, cnt: 5 }, buyCnt: 1, buyCntMax: 4 }] });
  const card = blankWidget(GoodsRow);
  list.renderHandler?.(card, 0, list.array[0]);
  sent.length = 0;
  card.ui.price.children[0].emit('click');
  expect([said(), open.mock.lastCall?.[0]]).toMatchObject([[], { nowBuy: 1, maxCanBuy: 2 }]);
  open.mock.lastCall?.[1]?.(1);
  expect(said()).toEqual([['CG_GCLD_SHOP_BUY', 1]]);
});

test('an advert of the war that nobody follows is reported once', () => {
  const dialog = showBlank(GcldEnrollPanel);
  dialog.close();
  dialog.GC_GCLD_TIP(9, 1, 0, 12, 15, []);
  expect(dialog.ui.btnGo.label).toBe('报名');
  push('GC_GCLD_SIGN');
  expect([dialog.ui.btnGo.label, dialog.ui.btnGo.disabled]).toEqual(['已报名', true]);
  sent.length = 0;
  dialog.close();
  expect(said()).toEqual([['CG_COMMON_AD_CLOSE', 9]]);
});

test.each([
  [{ logType: 12, arg1: '<b>', arg2: 'city' }, '我被&lt;b&gt;在city击败了'],
  [{ logType: 31, arg1: 'a', arg2: 'b', arg3: 'c', arg4: 0 }, '我调遣了a到b对c发起进攻，很遗憾，战斗失败了。'],
  [{ logType: 99 }, ''],
])('the log tells: %o', (fields, text) => {
  const line = warLine(Object.assign(new GcldLogInfo(), fields));
  expect(line.replace(/<[^>]*>/g, '')).toBe(text);
});
