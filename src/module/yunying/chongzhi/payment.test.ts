import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Global } from '../../../core/Global';
import { panel, panels } from '../../../core/screen';
import '../../../core/ui/Alert';
import { PanelManager } from '../../../core/ui/PanelManager';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { RoleData } from '../../../data/RoleData';
import { frame } from '../../../engine/frame';
import { BuyItem, TopupInfo } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import { Advert } from '../../comp/activity/Advert';
import './BuyDispatch';
import { ChongzhiPanel } from './ChongzhiPanel';
import { PayHelper } from './PayHelper';
import { TopupCell } from './TopupCell';

const { sent, push, sentNow } = fakeServer();
const pay = vi.fn();
const opened = vi.fn();
const pack = (values: Partial<BuyItem>) => Object.assign(new BuyItem(), values);

beforeEach(() => {
  PlatformData.cur = Object.assign(new PlatformData(), { pay, openWindow: opened });
  Global.GLOBAL_LANG = 'cn';
  pay.mockClear();
  sent.length = 0;
});

test('a press hands its pack over once, as the server has confirmed it', () => {
  const echo = (buyID: number) => push('GC_BUY_CHECK', { buyItem: { buyID, cost: 30, name: 'of the server' } });
  echo(7);
  PayHelper.payItem(pack({ buyID: 7 }));
  PayHelper.payItem(pack({ buyID: 8 }));
  PayHelper.payItem(null);
  expect(sentNow()).toEqual([
    ['CG_BUY_CHECK', 7],
    ['CG_BUY_CHECK', 8],
  ]);
  for (const buyID of [7, 8, 8]) echo(buyID);
  expect(pay.mock.calls).toEqual([[expect.objectContaining({ buyID: 8, name: 'of the server' }), 1]]);
});

test('two taps on a pack of the list ask once', () => {
  const cell = blankWidget(TopupCell);
  cell.show(
    Object.assign(new TopupInfo(), { topupItem: { id: 9, buyItem: pack({ buyID: 5, cost: 6, region: 'CN' }) } }),
  );
  expect([cell.ui.imgIcon.skin, cell.ui.txtPrice.text]).toEqual(['ui/com/chongzhi/x_icon_7.png', '6￥']);
  for (const _tap of [1, 2]) cell.emit('click');
  expect(sentNow()).toEqual([['CG_BUY_CHECK', 5]]);
  push('GC_BUY_CHECK', { buyItem: { buyID: 5 } });
  cell.emit('click');
  expect(sentNow(), 'the page of the store is about to come up').toEqual([]);
  frame.tick(1000);
  cell.emit('click');
  expect(sentNow()).toEqual([['CG_BUY_CHECK', 5]]);
  push('GC_BUY_COUPON_QUERY', { id: 1 });
  cell.emit('click');
  expect(sentNow(), 'the player has been asked whether a coupon shall pay').toEqual([['CG_BUY_CHECK', 5]]);
  push('GC_BUY_CHECK', { buyItem: { buyID: 5 } });
  panels.Alert.close();
  frame.tick(2000);
  push('GC_BUY_COUPON_QUERY', { id: 2 });
  expect(panels.Alert.isOpen, 'he may also be asked while he is paying').toBe(true);
});

test.each([
  ['cn', 'CN', 6, '6￥'],
  ['CN', 'tw', 0, '0￥'],
  ['en', 'us', 0.99, 'US$0.99'],
  ['en', 'TW', 30, 'NT$30'],
  ['en', 'constructor', 4.5, '￥4.5'],
])('prices: %s, %s, %s', (language, region, cost, price) => {
  Global.GLOBAL_LANG = language;
  expect(PayHelper.getPrice(pack({ region, cost }))).toBe(price);
});

test("the price of the player's own store counts, also an empty one", () => {
  PlatformData.cur.getPrice = ({ cost }) => (cost === 1 ? '' : null);
  expect([1, 2].map((cost) => PayHelper.getPrice(pack({ cost })))).toEqual(['', '2￥']);
});

test('the way to the next VIP level, and the pay page, which learns who the player is', () => {
  const page = showBlank(ChongzhiPanel);
  Object.assign(RoleData, { vipLv: 4, vip: { maxLv: 15, curExp: 54, nextExp: 108 }, data: { name: '王&pid=1' } });
  Object.assign(Global, { GLOBAL_WEBSITE: 1, GLOBAL_PUBLISHER_SITE: 'https://pay.test/', GLOBAL_WEBTOKEN: 'a=b' });
  page.redraw();
  expect(page.ui.txtHint.html).toMatch(/^再获得54仙班经验<br\/>可晋升到：.*【仙班五级】/);
  expect([page.ui.txtCount.text, page.ui.imgBar.clip?.width]).toEqual(['54/108', 216]);
  RoleData.vipLv = 15;
  Global.GLOBAL_WEBSITE = 0;
  page.redraw();
  expect([page.ui.txtCount.text, page.ui.imgBar.clip?.width, page.ui.btnWeb.visible]).toEqual(['已满级', 432, false]);

  page.ui.btnWeb.emit('click');
  const { searchParams } = new URL(opened.mock.lastCall![0]);
  expect([searchParams.get('pid'), searchParams.get('role_name'), searchParams.get('access_token')]).toEqual([
    '102',
    '王&pid=1',
    'a=b',
  ]);
  opened.mockClear();
  Global.GLOBAL_PUBLISHER_SITE = 'http://pay.test/';
  page.ui.btnWeb.emit('click');
  expect(opened).not.toHaveBeenCalled();
});

class Offer extends panel({ scene: 'offer.scene', controls: {} }, Advert) {
  show(adID = 4) {
    this.advertise({ adID, panelID: 2303, panelParam: 7 }, { onLeave: () => sent.push({ name: 'left' } as never) });
  }
  go() {
    this.follow();
  }
}

test('an advert tells when it is turned down, once, and not when a new login closes it', () => {
  const names = () => sent.splice(0).map(({ name }) => name);
  const offer = showBlank(Offer);
  offer.show();
  offer.close();
  offer.close();
  expect(names()).toEqual(['CG_COMMON_AD_CLOSE', 'left']);
  offer.show();
  offer.go();
  expect(names()).toEqual(['CG_PANEL_OPEN', 'left']);
  offer.show();
  PanelManager.clear();
  expect(names()).toEqual([]);
});
