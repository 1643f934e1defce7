import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { Global } from '../../core/Global';
import { panel, register } from '../../core/screen';
import { PanelManager } from '../../core/ui/PanelManager';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import type { Press } from '../../engine/input';
import { asPartOf, presses } from '../../engine/presses';
import { Image, Label, type List, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { AbsShopInfo } from '../../net/wire/records';
import { ActivityPage } from '../comp/activity/ActivityPage';
import './chongzhi/BuyDispatch';
import { ChongzhiMainPanel } from './chongzhi/ChongzhiMainPanel';
import { ChongzhiPanel } from './chongzhi/ChongzhiPanel';
import './huodong/ActivityDispatch';
import { HDEntrancePanel } from './huodong/HDEntrancePanel';
import { HuodongPanel } from './huodong/HuodongPanel';
import './huodong/YunyingGroupDispatch';

const [EVENTS, RECHARGE, FEAST] = [2391, 2000, 2405];
const [SHOP, SHOP2, SALE, TOPUP, VIP] = [2346, 2378, 2303, 2001, 1062];

const { sent, push, sentNow } = fakeServer();

/** One page for two tabs, and another one. */
class HdShop2Panel extends panel({ scene: 'shop.scene', controls: {} }, ActivityPage<AbsShopInfo>) {
  GC_ABS_SHOP_QUERY(info: AbsShopInfo) {
    return this.take(info);
  }
  get title() {
    return this.info.title;
  }
}
class HdShopPanel extends HdShop2Panel {}
class Alone extends HdShop2Panel {
  protected override get standsAlone() {
    return true;
  }
}
register({ HdShop2Panel, HdShopPanel } as never);

const [shop, sale, topup] = [HdShop2Panel, HdShopPanel, ChongzhiPanel].map((Page) =>
  showBlank(Page as typeof HdShop2Panel),
);
const hub = showBlank(HuodongPanel);
const recharge = showBlank(ChongzhiMainPanel);
const feast = showBlank(HDEntrancePanel);

const plates = (['plate1', 'plate2', 'plate3', 'plate4', 'plate5', 'plate6', 'plate7', 'plate8'] as const).map(
  (name) => {
    const plate = feast.ui[name];
    const parts = { imgFrame: new Image(), txtName: new Label(), red: new Node() };
    for (const [name, part] of Object.entries(parts)) plate.addChild(part).name = name;
    return plate;
  },
);

const tabs = [SHOP, SHOP2, SALE, 9999].map((panelID, index) => ({
  id: 70 + index,
  panelID,
  name: `${panelID}`,
  red: 0,
}));
const payTabs = [VIP, TOPUP].map((panelID, index) => ({ id: 90 + index, panelID }));

function openHub(panelID: number, subPanelID = 0, more = {}) {
  MsgSender.CG_PANEL_OPEN(panelID, '');
  sent.length = 0;
  push('GC_YUNYING_GROUP_LIST', { panelID, subPanelID, dataSource: panelID === RECHARGE ? payTabs : tabs, ...more });
}
const press = (list: List, index: number) => list.mouseHandler!('click', index, {} as Press);
const answer = (panelID: number, absID: number, title = '') =>
  push('GC_ABS_SHOP_QUERY', { info: { panelID, absID, title } });
const openPages = () => [shop, sale, topup].filter(({ isOpen }) => isOpen);

beforeEach(() => {
  for (const screen of [shop, sale, topup, hub, recharge, feast]) screen.close();
  sent.length = 0;
});

test('a hub turns to the page that is wanted, and asks for it once', () => {
  openHub(EVENTS, SALE);
  expect([hub.isOpen, sentNow()]).toEqual([true, [['CG_PANEL_OPEN', SALE, '72', 0]]]);
  press(hub.ui.tabList, 2);
  expect(sentNow(), 'it is selected already').toEqual([]);
  answer(SALE, 72);
  expect(openPages()).toEqual([sale]);
  openHub(EVENTS, SALE);
  expect([openPages(), sentNow()], 'a new list begins anew').toEqual([[], [['CG_PANEL_OPEN', SALE, '72', 0]]]);
});

test('who waits for a page sees that it is on its way, until it comes or he leaves', () => {
  const wait = (ms: number) => frame.tick(ms);
  const before = hub.children.length;
  openHub(EVENTS, SALE);
  wait(300);
  expect(hub.children.length, 'a quick answer needs no sign').toBe(before);
  wait(200);
  expect(hub.children.length).toBeGreaterThan(before);
  answer(SALE, 72);
  wait(200);
  expect(hub.children.length).toBe(before);
  press(hub.ui.tabList, 0);
  wait(500);
  expect(hub.children.length).toBeGreaterThan(before);
  hub.close();
  expect(hub.children.length).toBe(before);
});

test('a tab without a page shows an empty hub, and no tabs at all none either', () => {
  openHub(EVENTS, 9999);
  expect([hub.isOpen, sentNow(), openPages()]).toEqual([true, [], []]);
  openHub(EVENTS, 0, { dataSource: [] });
  expect([hub.isOpen, sentNow()]).toEqual([true, []]);
});

test('the page is always that of the selected tab, however late and in whichever order answers come', () => {
  openHub(EVENTS, SALE);
  press(hub.ui.tabList, 0);
  press(hub.ui.tabList, 1);
  answer(SHOP2, 71, 'second');
  answer(SALE, 72, 'late');
  answer(SHOP, 70, 'first');
  expect([openPages(), shop.title]).toEqual([[shop], 'second']);
  hub.close();
  answer(SHOP2, 71);
  push('GC_YUNYING_GROUP_LIST', { panelID: EVENTS, dataSource: tabs });
  expect([hub.isOpen, openPages()], 'nothing comes back once the player has left').toEqual([false, []]);
});

test('a page that another hub has shown meanwhile comes back to the first one', () => {
  openHub(EVENTS, SALE);
  answer(SALE, 72);
  openHub(FEAST, SALE, { jieri: null });
  answer(SALE, 72);
  expect([sale.parentPanel, sentNow()]).toEqual([feast, [['CG_PANEL_OPEN', SALE, '72', 0]]]);
  frame.tick(1000);
  feast.close();
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', SALE, '72', 0]]);
  answer(SALE, 72);
  expect([openPages(), sale.parentPanel]).toEqual([[sale], hub]);
});

test('a changed tab keeps its page; one that is not in the list changes nothing', () => {
  openHub(EVENTS);
  answer(SHOP, 70);
  for (const id of [72, 99]) push('GC_YUNYING_GROUP_UPDATE', { panelID: EVENTS, tab: { ...tabs[2], id, red: 1 } });
  expect([hub.ui.tabList.array.map((tab) => (tab as { red: number }).red), openPages()]).toEqual([
    [0, 0, 1, 0],
    [shop],
  ]);
});

test('a tab that changes while its hub is still on its way shows so when the hub has come', () => {
  hub.GC_YUNYING_GROUP_LIST(EVENTS, tabs, 0, 0, null);
  push('GC_YUNYING_GROUP_UPDATE', { panelID: EVENTS, tab: { ...tabs[2], red: 1 } });
  hub.open();
  expect(hub.ui.tabList.array.map((tab) => (tab as { red: number }).red)).toEqual([0, 0, 1, 0]);
});

test('the recharge hub keeps its page when it is listed again, and passes on what part of it is wanted', () => {
  openHub(RECHARGE, TOPUP, { flag: 2016 });
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', TOPUP, '2016', 0]]);
  push('GC_TOPUP_QUERY');
  openHub(RECHARGE, TOPUP);
  expect([openPages(), sentNow()]).toEqual([[topup], []]);
});

test('whoever is led to a page of the recharge hub gets the hub; what is pushed after a payment opens nothing', () => {
  MsgSender.CG_PANEL_OPEN(TOPUP, '');
  sent.length = 0;
  push('GC_TOPUP_QUERY');
  expect([sentNow(), openPages()]).toEqual([[['CG_PANEL_OPEN', RECHARGE, '2001', 0]], []]);
  push('GC_YUNYING_GROUP_LIST', { panelID: RECHARGE, subPanelID: TOPUP, dataSource: payTabs });
  push('GC_TOPUP_QUERY');
  expect(openPages()).toEqual([topup]);
  recharge.close();
  sent.length = 0;
  push('GC_TOPUP_QUERY');
  expect([sentNow(), openPages()]).toEqual([[], []]);
});

test('a page that has only asked for its hub rises above nothing, also where an earlier page is still loading', () => {
  const slow = new (class extends panel({ scene: 'slow.scene', full: true, controls: {} }) {})();
  slow.open();
  asPartOf(++presses.count, () => MsgSender.CG_PANEL_OPEN(TOPUP, ''), true);
  push('GC_TOPUP_QUERY');
  expect(PanelManager.openList).toEqual([slow]);
  slow.close();
});

test('every tab of the recharge hub asks, and whatever page answers comes into it', () => {
  openHub(RECHARGE, 0, { dataSource: [7777, 8888].map((panelID, id) => ({ id, panelID })) });
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', 7777, '0', 0]]);
  push('GC_TOPUP_QUERY');
  expect([openPages(), topup.parentPanel]).toEqual([[topup], recharge]);
  press(recharge.ui.tabList, 1);
  expect([openPages(), sentNow()]).toEqual([[], [['CG_PANEL_OPEN', 8888, '0', 0]]]);
  push('GC_TOPUP_QUERY');
  expect([openPages(), topup.parentPanel]).toEqual([[topup], recharge]);
});

test('what the server sends by itself makes way for the page of the selected tab', () => {
  openHub(RECHARGE, TOPUP);
  answer(SALE, 72);
  expect(openPages()).toEqual([sale]);
  push('GC_TOPUP_QUERY');
  expect([openPages(), topup.parentPanel]).toEqual([[topup], recharge]);
});

test.each([
  ['an id of the operator', () => MsgSender.CG_PANEL_OPEN(8888, '')],
  ['the question of its page', () => MsgSender.CG_TOPUP_QUERY()],
])('the recharge hub is asked for after %s, too', (_name, ask) => {
  asPartOf(++presses.count, ask, true);
  sent.length = 0;
  push('GC_TOPUP_QUERY');
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', RECHARGE, '2001', 0]]);
});

test('the plates of a feast follow the ids, and its pages lead back to them', () => {
  const shown = () => plates.filter(({ visible }) => visible).length;
  const places = [3, 1].map((id) => ({ id, x: 100 * id, y: 7 }));
  openHub(FEAST, SHOP2, { dataSource: [tabs[2], tabs[0], tabs[1]], jieri: { bg: 1, tabs: places, leftTime: 90 } });
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', SHOP2, '71', 0]]);
  expect([plates.slice(0, 3).map(({ name }) => name), plates[0].x, plates[1].x]).toEqual([
    ['tab2346', 'tab2378', 'tab2303'],
    100,
    300,
  ]);
  answer(SHOP2, 71);
  expect([openPages(), shown(), feast.ui.boxTime.visible]).toEqual([[shop], 0, false]);
  feast.ui.btnBack.emit('click');
  expect([openPages(), shown(), feast.ui.boxTime.visible, feast.isOpen]).toEqual([[], 3, true, true]);
  expect(feast.ui.txtTime.html).toMatch(/^剩余时间：.*1分(30|29)秒/);
  feast.ui.btnBack.emit('click');
  expect(feast.isOpen).toBe(false);
  openHub(FEAST, 0, { jieri: null });
  frame.tick(1000);
  expect([feast.isOpen, sentNow()]).toEqual([true, []]);
});

test('a page that also opens by itself is a screen like any other then, and a page of its hub again after that', () => {
  const page = showBlank(Alone);
  page.close();
  const open = () => {
    asPartOf(++presses.count, () => page.arrive(undefined, true, true), true);
    return [page.isOpen, page.parent === Global.uiLayer, PanelManager.openList.includes(page)];
  };
  page.setParent(hub.ui.right);
  expect(open()).toEqual([true, true, true]);
  PanelManager.clear();
  expect(page.isOpen, 'it does not outlive a new login').toBe(false);
  page.setParent(hub.ui.right);
  page.standIn(hub, tabs[0]);
  expect(open()).toEqual([true, false, false]);
  page.close();
  expect(open()).toEqual([true, true, true]);
});
