import { set } from '../../src/engine/set';
import { EventButton, offerOf } from '../../src/module/comp/draw/EventButton';
import { type Offer, PackRow } from '../../src/module/comp/draw/PackRow';
import '../../src/module/yunying/chongzhi/PayHelper';
import { BuyItem, ItemData, YunyingIconInfo } from '../../src/net/wire/records';
import { text } from '../looks';
import type { Page } from '../Page';

const item = (id: number, cnt: number) => set(new ItemData(), { id, icon: id, cnt, color: 5, name: `${id}` });
const goods = [item(501, 2), item(203, 20), item(122, 5)];

const pack = (name: string, bought: number, price: Partial<Offer>): Offer => {
  return { name, items: goods, bought, most: 3, limit: `活动限购${bought}/3`, ...price };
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
  page.add('sold out', new PackRow()).show(pack('名字特别特别长的一个礼包', 3, { buyItem: price }), sale);

  page.heading('An event beside a draw');
  const event = (name: string, leftTime: number, red: number) => set(new YunyingIconInfo(), { name, leftTime, red });
  page.add('for a while', new EventButton()).show(offerOf(event('限时探宝', 90_000, 1)));
  page.add('over in 15 seconds', new EventButton()).show(offerOf(event('名字很长的活动', 15, 0)));
}
