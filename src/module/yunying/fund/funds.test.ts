import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank, tap } from '../../../core/ui/testing';
import { Press } from '../../../engine/input';
import { presses } from '../../../engine/presses';
import { Label, type List, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { PlatformData } from '../../channel/PlatformData';
import { Grid } from '../../comp/grid/Grid';
import { ActivateEvent } from '../../mainUI/ActivateEvent';
import '../chongzhi/PayHelper';
import { LimitGiftPanel } from '../limitGift/LimitGiftPanel';
import { bob } from '../limitGift/limitPacks';
import '../YunyingDispatch';
import { FundDay7 } from './FundDay7';
import { FundDay30 } from './FundDay30';
import { FundPanel } from './FundPanel';
import { QuanminFuli } from './QuanminFuli';

PlatformData.cur = new PlatformData();
const { sent, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

beforeEach(() => {
  MsgSender.clearMsgQueue();
  sent.length = 0;
  tips.mockClear();
});

test('the tabs ask for their funds; where the selected one has gone, the last one is shown', () => {
  const tabs = [2027, 2028, 2025].map((panelID) => ({ panelID, name: 'fund' }));
  const hub = showBlank(FundPanel);
  push('GC_FUND_TAB', { panelID: 2029, tabs });
  hub.ui.tabList.mouseHandler?.('click', 2, new Press(hub, 0, 0));
  expect(said()).toEqual(['CG_PANEL_OPEN 2027 0 0', 'CG_PANEL_OPEN 2025 0 0']);
  push('GC_FUND_TAB', { panelID: 2029, tabs: tabs.slice(0, 2) });
  push('GC_FUND_TAB', { panelID: 2029, tabs: tabs.slice(0, 2) });
  expect(said()).toEqual(['CG_PANEL_OPEN 2028 0 0', 'CG_PANEL_OPEN 2028 0 0']);
  hub.close();
});

describe('the fund of thirty days', () => {
  const cell = new Node();
  for (const [name, part] of Object.entries({ imgBg: new Node(), txtDay: new Label(), grid: new Grid() })) {
    cell.addChild(part).name = name;
  }
  const tell = (state: number, list: object[]) =>
    push('GC_SUPER_FUND_QUERY', { info: { panelID: 2027, state, nowDay: 7, list, buyItem: { buyID: 5, cost: 30 } } });

  test.each([
    [{ day: 5, isGet: 0 }, '已解锁'],
    [{ day: 9, isGet: 0 }, '第9天'],
    [{ day: 1, isGet: 1 }, '已领取'],
    [{ day: 2, isGet: 2 }, '可领取'],
  ])('%j reads %s', (day, text) => {
    tell(0, [day]);
    const page = showBlank(FundDay30);
    vi.spyOn(console, 'error').mockImplementationOnce(() => {});
    page.ui.list.renderHandler?.(cell, 0, page.ui.list.array[0]);
    expect((cell.childByName('txtDay') as Label).text).toBe(text);
  });

  test('a reward is claimed and never bought, also before the fund is', () => {
    tell(1, [{ day: 1, isGet: 2, item: { id: 7 } }]);
    const page = showBlank(FundDay30);
    vi.spyOn(console, 'error').mockImplementationOnce(() => {});
    page.ui.list.renderHandler?.(cell, 0, page.ui.list.array[0]);
    tap(cell.childByName('grid')!);
    tap(page.ui.btnBuy);
    expect(said()).toEqual(['CG_SUPER_FUND_GET 2027', 'CG_BUY_CHECK 5']);
  });
});

test('rewards for the whole server: what can be claimed comes first', () => {
  const list = [2, 0, 1, 1].map((state, index) => ({ id: 4 - index, state, needCnt: 100 }));
  push('GC_SUPER_FUND_FULI_QUERY', { list });
  const page = showBlank(QuanminFuli);
  expect(page.ui.list.array.map((goal) => (goal as { key: number }).key)).toEqual([1, 2, 3, 4]);
  page.close();
});

test('the fund that grows claims free and paid rewards apart; what is bought for nothing claims its own way', () => {
  const item = { id: 7 };
  const row = { id: 3, freeItems: [item], items: [item, item], freeState: 1, state: 1 };
  const page = FundDay7.getInstance();
  const slotsNow = () => {
    const [tier] = (page.ui.track.children[0] as List).cells;
    return tier.children.filter((part) => part instanceof Grid);
  };
  push('GC_GROW_FUND_QUERY', { panelID: 2028, list: [{ ...row, desc: '' }], buyItem: null, stageText: '等级$$$text' });
  showBlank(FundDay7);
  page.ui.track.setSize(600, 400);
  page.redraw();
  expect([page.ui.txtTitle.text, page.ui.txtStage.html]).toEqual(['等级', 'text']);
  const [free, paid] = slotsNow();
  tap(free);
  tap(paid);
  expect(said()).toEqual(['CG_GROW_FUND_GET 2028 1']);
  push('GC_GROW_FUND_QUERY', { panelID: 2028, list: [{ ...row, freeState: 2 }], buyItem: null });
  tap(paid);
  expect(said()).toEqual(['CG_GROW_FUND_GET 2028 2']);
  push('GC_ZEROBUY_QUERY', { panelID: 2025, list: [row], buyItem: null, stageText: 'text' });
  tap(slotsNow()[0]);
  expect([said(), page.ui.txtTitle.text]).toEqual([['CG_ZEROBUY_GET'], '']);
});

describe('packs on offer for a short time', () => {
  const pack = (id: number, leftTime: number, more = {}) => ({
    id,
    leftTime,
    maxCnt: 2,
    cnt: 0,
    buyItem: { buyID: id },
    ...more,
  });
  const tell = (libaos: object[], targetID = 0, first = true) => {
    if (first) push('GC_LIMITLIBAO_QUERY', { flag: 0, libaos: [], targetID });
    push('GC_LIMITLIBAO_QUERY', { flag: 2, libaos, targetID });
  };
  const page = LimitGiftPanel.getInstance();
  const idsNow = () => page.libaos.map(({ id }) => id);

  beforeEach(() => page.close());

  test('they come by the time that is left; told anew, none is doubled', () => {
    tell([pack(3, 50), pack(2, 9), pack(1, 50)], 3);
    showBlank(LimitGiftPanel);
    expect([idsNow(), page.curIndex]).toEqual([[2, 1, 3], 2]);
    tell([pack(2, 90), pack(4, 60)], 9, false);
    expect([idsNow(), page.curIndex]).toEqual([[1, 3, 4, 2], 1]);
  });

  test('none left: nothing is offered any more', () => {
    tell([pack(1, 50)], 1);
    showBlank(LimitGiftPanel);
    tell([]);
    expect(page.isOpen).toBe(false);
  });

  test('what is sold out or over takes no money; the last purchase closes them', () => {
    tell([pack(1, 50), pack(2, 60, { cnt: 2 }), pack(3, 0)], 1);
    showBlank(LimitGiftPanel);
    const place = (id: number) => idsNow().indexOf(id);
    for (const id of [3, 2, 1]) {
      page.curIndex = place(id);
      tap(page.ui.btnBuy);
    }
    expect([tips.mock.calls, said()]).toEqual([[['已结束'], ['购买次数已到上限']], ['CG_BUY_CHECK 1']]);
    push('GC_LIMITLIBAO_BUY', { id: 1 });
    expect(page.isOpen).toBe(true);
    push('GC_LIMITLIBAO_BUY', { id: 1 });
    expect(page.isOpen).toBe(false);
  });

  test('a new one waits for the city, and is not offered once it has been bought', () => {
    push('GC_LIMITLIBAO_ACTIVE', { activateID: 5 });
    expect(said()).toEqual([]);
    ActivateEvent.activate();
    expect(said()).toEqual(['CG_PANEL_OPEN 1052 5 0']);
    // It comes when he has gone on.
    const city = { popPanel: ['closure', () => {}] as ['closure', () => void] };
    register({ TiangongPanel: { getInstance: () => city } });
    presses.moved = presses.count + 1;
    tell([pack(5, 60)], 5);
    expect([page.isOpen, said()]).toEqual([false, []]);
    city.popPanel[1]();
    expect(said(), 'he is back').toEqual(['CG_PANEL_OPEN 1052 5 0']);
    push('GC_LIMITLIBAO_ACTIVE', { activateID: 6 });
    push('GC_LIMITLIBAO_BUY', { id: 6 });
    ActivateEvent.activate();
    expect(said()).toEqual([]);
  });

  test('their bubbles swing one after the other', () => {
    expect([bob(0, 0), bob(125, 0), bob(500, 0), bob(25, 1)].map(Math.round)).toEqual([0, 8, 0, 8]);
  });
});
