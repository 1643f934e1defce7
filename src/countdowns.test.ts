import { afterAll, expect, test, vi } from 'vitest';
import { fakeServer } from '../protocol/fakeServer';
import type { BasePanel } from './core/ui/BasePanel';
import { showBlank } from './core/ui/testing';
import { frame } from './engine/frame';
import { ArenaPanel } from './module/arena/ArenaPanel';
import { DragonSoulGiftPanel } from './module/assistan/dragonSoul/DragonSoulGiftPanel';
import { PetDrawCardPanel } from './module/assistan/pet/PetDrawCardPanel';
import { PetGiftListPanel } from './module/assistan/pet/PetGiftListPanel';
import { ClanPanel } from './module/clan/ClanPanel';
import { DrawCardMainPanel } from './module/drawCard/DrawCardMainPanel';
import { DrawCardPanel } from './module/drawCard/DrawCardPanel';
import { GcldMainPanel } from './module/gcld/GcldMainPanel';
import { JinBiExchangePanel } from './module/shop/JinBiExchangePanel';
import { ShopPanel } from './module/shop/ShopPanel';
import { XmWarMapPanel } from './module/xmWar/XmWarMapPanel';
import { XuanshangPanel } from './module/xuanShang/XuanshangPanel';
import { MsgSender } from './net/MsgSender';
import { DrawCardInfo, ItemData } from './net/wire/records';
import './game';

const { push, said } = fakeServer();
vi.spyOn(console, 'log').mockImplementation(() => {});
vi.useFakeTimers({ toFake: ['Date'] });
afterAll(() => void vi.useRealTimers());

const pass = (ms: number) => {
  vi.setSystemTime(Date.now() + ms);
  frame.tick(ms);
};

const prices = { useItem1: new ItemData(), useItem2: new ItemData() };

/** What is asked once the time is over, and what shows it; the last function tells how many seconds are left. */
test.each<[question: string, show: () => unknown, tell: (seconds: number) => void]>([
  [
    'CG_SHOP_QUERY 1',
    () => showBlank(ShopPanel),
    (nextRefreshTime) => push('GC_SHOP_QUERY', { shopInfo: { shopType: 1 }, nextRefreshTime }),
  ],
  [
    'CG_PANEL_OPEN 1061  0',
    () => {
      MsgSender.CG_PANEL_OPEN(1061, '');
      showBlank(JinBiExchangePanel);
    },
    (leftTime) => push('GC_JINBI_EXCHANGE_QUERY', { leftTime }),
  ],
  [
    'CG_PANEL_OPEN 2226  0',
    () => showBlank(GcldMainPanel),
    (shopLeftTime) => push('GC_GCLD_ENTER', { source: { isShop: 1, shopLeftTime } }),
  ],
  [
    'CG_GCLD_ITEM',
    () => showBlank(GcldMainPanel),
    (leftTime) => push('GC_GCLD_ENTER', { source: { isShop: 2, itemList: [{ leftTime }] } }),
  ],
  [
    'CG_XMWAR_MAP_QUERY',
    () => showBlank(XmWarMapPanel),
    (recoverTime) => push('GC_XMWAR_MAP_QUERY', { state: 3, recoverTime }),
  ],
  [
    'CG_UNION_XMWAR_STATE',
    () => showBlank(ClanPanel),
    (leftTime) => push('GC_UNION_XMWAR_STATE', { xmWar: { state: 1, leftTime } }),
  ],
  [
    'CG_PANEL_OPEN 2223  0',
    () => showBlank(ArenaPanel),
    (leftTime) => push('GC_JJC_LADDER_QUERY', { info: { leftTime } }),
  ],
  ['CG_PANEL_OPEN 1107  0', () => showBlank(PetDrawCardPanel), (leftTime) => push('GC_RUYIPAINT_QUERY', { leftTime })],
  [
    'CG_RUYIPAINT_LIBAO_QUERY',
    () => showBlank(PetGiftListPanel),
    (leftTime) => {
      push('GC_RUYIPAINT_QUERY', { leftTime });
      push('GC_RUYIPAINT_LIBAO_QUERY');
    },
  ],
  [
    'CG_LONGTENGSEA_LIBAO_QUERY',
    () => showBlank(DragonSoulGiftPanel),
    (leftTime) => push('GC_LONGTENGSEA_LIBAO_QUERY', { leftTime }),
  ],
  [
    'CG_PANEL_OPEN 1004 1 0',
    () => {
      showBlank(DrawCardPanel, Object.assign(new DrawCardInfo(), prices));
      showBlank(DrawCardMainPanel);
    },
    (leftFreeTime) => push('GC_DRAWCARD_QUERY', { info: { drawType: 1, leftFreeCnt: 0, leftFreeTime } }),
  ],
  [
    'CG_PANEL_OPEN 1022  0',
    () => showBlank(XuanshangPanel),
    (qingBaoLeftTime) => push('GC_BARTASK_QUERY', { leftTime: 600, mode: 0, qingBaoLeftTime }),
  ],
])('a page asks once, when the time is over for a server that rounds down, too: %s', (question, show, tell) => {
  tell(2);
  show();
  tell(2);
  frame.tick();
  said();
  pass(1000);
  pass(1000);
  expect(said()).not.toContain(question);
  pass(1000);
  expect(said().filter((line) => line === question)).toEqual([question]);
});

test.each<[question: string, page: BasePanel, show: () => unknown, tell: () => void]>([
  [
    'CG_UNION_XMWAR_STATE',
    ClanPanel.getInstance(),
    () => showBlank(ClanPanel),
    () => push('GC_UNION_XMWAR_STATE', { xmWar: { state: 1, leftTime: 0 } }),
  ],
  [
    'CG_PANEL_OPEN 1004 1 0',
    DrawCardPanel.getInstance(),
    () => showBlank(DrawCardPanel, Object.assign(new DrawCardInfo(), prices)),
    () => push('GC_DRAWCARD_QUERY', { info: { drawType: 1, leftFreeCnt: 0, leftFreeTime: 0 } }),
  ],
])('what follows is asked for though the last second is told as none: %s', (question, page, show, tell) => {
  page.close();
  show();
  tell();
  frame.tick();
  said();
  pass(1000);
  expect(said()).toEqual([question]);
});
