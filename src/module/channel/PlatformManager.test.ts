import { afterEach, expect, test, vi } from 'vitest';
import { Global } from '../../core/Global';
import { FloatTip } from '../../core/ui/FloatTip';
import { RoleData } from '../../data/RoleData';
import { host } from '../../engine/host';
import { BuyItem, RoleBase } from '../../net/wire/records';
import { PlatformData } from './PlatformData';
import { PlatformManager } from './PlatformManager';

const pack = Object.assign(new BuyItem(), { buyID: 7, cost: 6, name: '月卡 & 礼包', desc: '50%' });

afterEach(() => {
  host.global.loadPayPage = undefined;
});

test('what the host says before the start is kept', () => {
  PlatformManager.onShow({ scene: '3041' });
  expect(PlatformData.showRes).toEqual({ scene: '3041' });
});

test("a purchase goes to the host's pay page, with every value safe in an address", () => {
  const loadPayPage = vi.fn();
  host.global.loadPayPage = loadPayPage;
  Object.assign(Global, { ACCOUNT: 'li', GLOBAL_SERVER_ID: 3, GLOBAL_OPENID: 'o=1', GLOBAL_SERVER_NAME: '甲' });
  Object.assign(RoleData, { vipLv: 2, data: Object.assign(new RoleBase(), { name: 'a&b', uuid: 'u1', lv: 9 }) });
  PlatformManager.pay(pack);
  const [[query]] = loadPayPage.mock.calls;
  expect([...new URLSearchParams(query)]).toEqual([
    ['account', '3-li'],
    ['payid', '7'],
    ['role', 'a&b'],
    ['money', '6'],
    ['cnt', '1'],
    ['name', '月卡 & 礼包'],
    ['desc', '50%'],
    ['sid', '3'],
    ['uuid', 'u1'],
    ['openid', 'o=1'],
    ['srvidname', '甲'],
    ['vip', '2'],
    ['roleLevel', '9'],
  ]);
});

test('without one the test servers grant packs by command', () => {
  const tip = vi.spyOn(FloatTip, 'add').mockReturnValue(undefined);
  PlatformManager.init();
  PlatformManager.pay(pack);
  expect(tip).toHaveBeenCalledWith('请使用gm指令充值 buy 7');
});
