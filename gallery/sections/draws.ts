/*
 * Shows rows that sell packs and goods, and buttons for events, all fed with records built on the
 * spot. A row is given two things: what it offers, and a sale that pairs a buy callback with the
 * name of an answer. Both kinds of rows share one callback, which writes to the 'heard' text at
 * the top.
 */
import { set } from '../../src/engine/set';
import { EventButton, offerOf } from '../../src/module/comp/draw/EventButton';
import { type Offer, PackRow } from '../../src/module/comp/draw/PackRow';
import { GoodsRow } from '../../src/module/comp/feature/GoodsRow';
import '../../src/module/yunying/chongzhi/PayHelper';
import { BuyItem, ItemData, YunyingIconInfo } from '../../src/net/wire/records';
import { text } from '../looks';
import type { Page } from '../Page';

const item = (id: number, cnt: number) => set(new ItemData(), { id, icon: id, cnt, color: 5, name: `${id}` });
const contents = [item(501, 2), item(203, 20), item(122, 5)];

const pack = (name: string, bought: number, price: Partial<Offer>): Offer => {
  // `price` is spread last and adds what differs between packs. The limit text has its 3 written
  // out, so it must change together with `most`.
  return { name, items: contents, bought, most: 3, limit: `活动限购${bought}/3`, ...price };
};

export function show(page: Page) {
  const heard = page.add('heard', text('-', { width: 400 }));
  const sale = {
    buy: () => set(heard, { text: 'bought' }),
    answer: 'GC_LONGTENGSEA_LIBAO_QUERY' as const,
  };

  page.heading('Packs to buy');
  page.add('for an item', new PackRow()).show(pack('修行礼包', 0, { cost: item(102, 880) }), sale);
  const price = set(new BuyItem(), { cost: 68 });
  page.add('for money', new PackRow()).show(pack('唤龙礼包', 1, { buyItem: price, isBest: true }), sale);
  page.add('for nothing', new PackRow()).show(pack('每日赠礼', 0, { cost: item(102, 0), discount: '8折' }), sale);
  // Sold out because `bought` is 3, the same as `most`.
  page.add('sold out', new PackRow()).show(pack('名字特别特别长的一个礼包', 3, { buyItem: price }), sale);

  page.heading('Goods of a shop');
  const goods = { itemData: item(203, 1), needItem: item(102, 60), nowBuy: 1, maxCanBuy: 5 };
  const shop = { buy: sale.buy, answer: 'GC_SHOP_BUY' as const };
  page.add('on sale', new GoodsRow()).show({ ...goods, limitBuy: 2, zhekou: 8 }, shop);
  // Fields after the spread win, so `nowBuy` goes from 1 to 5 and meets `maxCanBuy`.
  page.add('sold out', new GoodsRow()).show({ ...goods, limitBuy: 1, nowBuy: 5 }, shop);
  page.add('not yet', new GoodsRow()).show({ ...goods, openDesc: '60级开放' }, shop);

  page.heading('An event beside a draw');
  const event = (name: string, leftTime: number, red: number) => set(new YunyingIconInfo(), { name, leftTime, red });
  // `leftTime` counts seconds, so 90,000 is 25 hours.
  page.add('for a while', new EventButton()).show(offerOf(event('限时探宝', 90_000, 1)));
  page.add('over in 15 seconds', new EventButton()).show(offerOf(event('名字很长的活动', 15, 0)));
}
