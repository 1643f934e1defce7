import { set } from '../../src/engine/set';
import { EventButton, offerOf } from '../../src/module/comp/draw/EventButton';
import { type Pack, PackRow } from '../../src/module/comp/draw/PackRow';
import { BuyItem, ItemData, LongtengLibaoInfo, YunyingIconInfo } from '../../src/net/wire/records';
import { text } from '../looks';
import type { Page } from '../Page';

const item = (id: number, cnt: number) => set(new ItemData(), { id, icon: id, cnt, color: 5, name: `${id}` });
const goods = [item(501, 2), item(203, 20), item(122, 5)];

const pack = (name: string, type: number, nowCnt: number, more: Partial<Pack>) =>
  Object.assign(new LongtengLibaoInfo(), { name, type, items: goods, nowCnt, maxCnt: 3, ...more }) as Pack;

export function show(page: Page) {
  const heard = page.add('heard', text('-', { width: 400 }));
  const sale = {
    limit: '活动限购{1}/{2}',
    buy: ({ name }: Pack) => set(heard, { text: `bought ${name}` }),
    answer: 'GC_LONGTENGSEA_LIBAO_QUERY' as const,
  };

  page.heading('Packs that go with a draw');
  page.add('for an item', new PackRow()).show(pack('修行礼包', 1, 0, { cost: item(102, 880) }), sale);
  const price = set(new BuyItem(), { cost: 68 });
  page
    .add('for money', new PackRow())
    .show(Object.assign(pack('唤龙礼包', 2, 1, { buyItem: price }), { jiaoBiao: 1 }), sale);
  page.add('sold out', new PackRow()).show(pack('名字特别特别长的一个礼包', 2, 3, { buyItem: price }), sale);

  page.heading('An event beside a draw');
  const event = (name: string, leftTime: number, red: number) => set(new YunyingIconInfo(), { name, leftTime, red });
  page.add('for a while', new EventButton()).show(offerOf(event('限时探宝', 90_000, 1)));
  page.add('over in 15 seconds', new EventButton()).show(offerOf(event('名字很长的活动', 15, 0)));
}
