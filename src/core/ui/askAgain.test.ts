import { expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { ScrollPanel } from '../../engine/controls/ScrollPanel';
import { frame } from '../../engine/frame';
import { Node } from '../../engine/node';
import { asPartOf, presses } from '../../engine/presses';
import { install } from '../../net/install';
import { MsgSender } from '../../net/MsgSender';
import { routes } from '../../net/routes';
import { panel } from '../panel';
import { askAgain } from './askAgain';
import { takeOffer } from './offers';
import { showBlank } from './testing';

const SHOP = 9902;

class Shop extends panel({ scene: 'shop.scene', full: true, controls: { list: ScrollPanel } }) {
  chosen = 0;
  kept = 0;
  GC_MAIL_QUERY() {
    this.chosen = 0;
    if (!this.isToldAgain) this.kept = 0;
  }
  protected override draw() {
    this.ui.list.scrollValue = 0;
  }
  GC_ITEM_DESC_QUERY() {}
}

class Elsewhere extends panel({ scene: 'elsewhere.scene', full: true, controls: {} }) {}
class Gifts extends panel({ scene: 'gifts.scene', controls: {} }) {}

declare module '../../net/routes' {
  interface Consumers {
    TestShop: Shop;
  }
}

routes({
  GC_MAIL_QUERY: { opens: 'TestShop', answers: SHOP },
  GC_ITEM_DESC_QUERY: { fills: 'TestShop', answers: 'CG_MAIL_GET' },
  // The page shows a store that this fills.
  GC_HERO_DETAIL: () => Shop.getInstance().redraw(),
});

/** The player presses something. */
const press = (work: () => void) => asPartOf(++presses.count, work, true);

test('after a lost connection a page asks anew for what it shows, with its tab and choice, and opens no other', () => {
  const { sent, push, cut } = fakeServer();
  const shop = showBlank(Shop);
  install({ panel: () => shop });
  const reconnect = () => {
    sent.length = 0;
    cut()();
    return sent.map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));
  };
  const show = (id: number) => {
    press(() => MsgSender.CG_ITEM_DESC_QUERY(id, 0));
    push('GC_ITEM_DESC_QUERY', {});
  };
  press(() => MsgSender.CG_PANEL_OPEN(SHOP, 'today'));
  push('GC_MAIL_QUERY', {});
  show(1);
  show(2);
  press(() => MsgSender.CG_MAIL_GET('a deed'));
  push('GC_ITEM_DESC_QUERY', {});
  const asked = [`CG_PANEL_OPEN ${SHOP} today 0`, 'CG_ITEM_DESC_QUERY 2 0'];
  expect(reconnect()).toEqual(asked);
  push('GC_MAIL_QUERY', {});
  push('GC_ITEM_DESC_QUERY', {});
  // The answer to the last one is lost on the way.
  press(() => MsgSender.CG_ITEM_DESC_QUERY(3, 0));
  expect(reconnect()).toEqual([asked[0], 'CG_ITEM_DESC_QUERY 3 0']);

  press(() => shop.close());
  push('GC_MAIL_QUERY', {});
  push('GC_ITEM_DESC_QUERY', {});
  expect([shop.isOpen, reconnect()]).toEqual([false, []]);
  press(() => MsgSender.CG_PANEL_OPEN(SHOP, ''));
  expect(reconnect()).toEqual([`CG_PANEL_OPEN ${SHOP}  0`]);
  push('GC_MAIL_QUERY', {});
  expect(shop.isOpen).toBe(true);

  // Refused: the server was still there when it should have answered.
  press(() => MsgSender.CG_ITEM_DESC_QUERY(4, 0));
  frame.tick(11_000);
  push('GC_HEART_BEAT', {});
  expect(reconnect()).toEqual([`CG_PANEL_OPEN ${SHOP}  0`]);
});

test('a page asks for what its messages have answered, and not for whatever has made it draw', () => {
  const { sent, push, cut } = fakeServer();
  const shop = showBlank(Shop);
  install({ panel: () => shop });
  press(() => MsgSender.CG_PANEL_OPEN(SHOP, ''));
  push('GC_MAIL_QUERY', {});
  press(() => MsgSender.CG_HERO_DETAIL('li'));
  push('GC_HERO_DETAIL', {});
  sent.length = 0;
  cut()();
  expect(sent.map(({ name }) => name)).toEqual(['CG_PANEL_OPEN']);
});

test('who has asked for another tab is not taken back to the former one by a page that is told anew', () => {
  const { sent, push } = fakeServer();
  const shop = showBlank(Shop);
  install({ panel: () => shop });
  press(() => MsgSender.CG_PANEL_OPEN(SHOP, 'today'));
  push('GC_MAIL_QUERY', {});
  press(() => MsgSender.CG_MAIL_QUERY(2));
  sent.length = 0;
  askAgain(shop);
  expect(sent).toEqual([]);
  push('GC_MAIL_QUERY', {});
  askAgain(shop);
  expect(sent).toMatchObject([{ name: 'CG_MAIL_QUERY' }]);
  press(() => shop.close());
});

test('an answer that says the same once more takes back nothing that the player has chosen', () => {
  const { push, cut } = fakeServer();
  const shop = showBlank(Shop);
  install({ panel: () => shop });
  const ask = () => press(() => MsgSender.CG_PANEL_OPEN(SHOP, ''));
  const chooseBefore = (work: () => void) => {
    shop.chosen = 2;
    work();
    return shop.chosen;
  };
  const tell = (dotFlag = 1) => push('GC_MAIL_QUERY', { dotFlag });
  const tellAgain = (dotFlag?: number) => {
    cut()();
    tell(dotFlag);
  };
  // He has tapped twice, and waits for longer than answers usually take.
  ask();
  frame.tick(1900);
  ask();
  frame.tick(900);
  tell();
  expect(chooseBefore(tell)).toBe(2);
  expect([chooseBefore(tellAgain), chooseBefore(() => tellAgain(3))]).toEqual([2, 0]);
  // What else has come since may have changed the page, and so may what he has done.
  push('GC_ITEM_DESC_QUERY', {});
  expect([chooseBefore(() => tellAgain(3)), chooseBefore(() => tellAgain(3))]).toEqual([0, 2]);
  press(() => MsgSender.CG_ITEM_USE(1, 1));
  expect([chooseBefore(() => tellAgain(3)), chooseBefore(() => tellAgain(3))]).toEqual([0, 2]);
  // He has asked for it himself.
  ask();
  expect(chooseBefore(() => tell(3))).toBe(0);
});

test('what a page is told again with other figures leaves it as the player has turned and scrolled it', () => {
  const { push, cut } = fakeServer();
  const shop = showBlank(Shop);
  install({ panel: () => shop });
  const { list } = shop.ui;
  list.setSize(100, 100).content.addChild(new Node()).setSize(100, 500);
  const tell = (dotFlag: number) => {
    shop.kept = 2;
    list.scrollValue = 300;
    push('GC_MAIL_QUERY', { dotFlag });
    return [shop.kept, list.scrollValue];
  };
  press(() => MsgSender.CG_PANEL_OPEN(SHOP, ''));
  expect(tell(1)).toEqual([0, 0]);
  cut()();
  expect(tell(2)).toEqual([2, 300]);
  press(() => MsgSender.CG_PANEL_OPEN(SHOP, ''));
  expect(tell(3)).toEqual([0, 0]);
});

test('whoever comes back to a page that asks anew then finds it as he has left it', () => {
  const { push } = fakeServer();
  const shop = showBlank(Shop);
  const elsewhere = showBlank(Elsewhere);
  install({ panel: () => shop });
  const ask = () => MsgSender.CG_PANEL_OPEN(SHOP, '');
  press(ask);
  push('GC_MAIL_QUERY', {});
  Object.assign(shop, { kept: 5, onRefresh: ask });
  press(() => elsewhere.open());
  press(() => elsewhere.close());
  push('GC_MAIL_QUERY', { dotFlag: 1 });
  expect([shop.visible, shop.kept]).toEqual([true, 5]);
});

test('who has done something in a dialog comes back to a page that is told anew', () => {
  const { push, said } = fakeServer();
  const shop = showBlank(Shop);
  install({ panel: () => shop });
  press(() => MsgSender.CG_PANEL_OPEN(SHOP, ''));
  push('GC_MAIL_QUERY', {});
  const claim = () => MsgSender.CG_MAIL_GET('a gift');
  const askedAfter = (...steps: ((gifts: Gifts) => void)[]) => {
    const gifts = showBlank(Gifts);
    for (const step of steps) press(() => step(gifts));
    gifts.close();
    push('GC_MAIL_QUERY', {});
    return said().filter((words) => words.startsWith('CG_PANEL_OPEN'));
  };
  said();
  const close = (gifts: Gifts) => gifts.close();
  expect(askedAfter(claim, close)).toEqual([`CG_PANEL_OPEN ${SHOP}  0`]);
  expect(askedAfter(() => MsgSender.CG_MAIL_QUERY(1), close)).toEqual([]);
  // The page itself hears what comes of it.
  expect(askedAfter((gifts) => [claim(), gifts.close()])).toEqual([]);
});

test('what is free once is taken again only when the page has been told that it still is', () => {
  const { push, said } = fakeServer();
  const shop = showBlank(Shop);
  install({ panel: () => shop });
  press(() => MsgSender.CG_PANEL_OPEN(SHOP, ''));
  push('GC_MAIL_QUERY', {});
  said();
  const offer = {};
  const take = () => {
    press(() => takeOffer(shop, offer, () => MsgSender.CG_ITEM_USE(1, 1)));
    return said().map((words) => words.split(' ')[0]);
  };
  expect([take(), take(), take()]).toEqual([['CG_ITEM_USE'], ['CG_PANEL_OPEN'], []]);
  push('GC_MAIL_QUERY', {});
  expect([take(), take()]).toEqual([['CG_ITEM_USE'], ['CG_PANEL_OPEN']]);
});
