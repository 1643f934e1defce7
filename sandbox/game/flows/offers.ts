import type { Flow, Player } from '../Player';
import { shownPage } from '../pages';
import { type Item, JADE } from '../world/items';
import { LAST_VIP, NEXT_VIP, offerDetails, offersOf } from '../world/offers';

/** What a first payment brings over three days. */
interface Tier {
  id: number;
  states: number[];
  item2s: Item[];
  item3s: Item[];
}

interface Reward {
  state: number;
  items: Item[];
}

/** Payments raise the VIP level, with a celebration. */
export function gainVip(player: Player, exp: number) {
  const { world } = player;
  const oldLv = world.vipLv;
  world.vipExp += exp;
  while (world.vipExp >= NEXT_VIP && world.vipLv < LAST_VIP) {
    world.vipExp -= NEXT_VIP;
    world.vipLv++;
  }
  const { vipLv, vipExp } = world;
  player.send('GC_VIP_INFO', { vipLv, maxVipLv: LAST_VIP, curExp: vipExp, nextExp: NEXT_VIP });
  if (vipLv === oldLv) return;
  const changes = offerDetails.GC_VIP_POWER_QUERY(world, { lv: vipLv }).list.slice(2);
  const list = changes.map((change, index) => ({
    isNew: Number(index > 1),
    desc: 'desc' in change ? change.desc : '',
  }));
  player.send('GC_VIP_CHANGE', { oldLv, newLv: vipLv, list });
}

/** The pack of a level, or its gift of the day. */
function take(player: Player, kind: 'pack' | 'gift', lv: number) {
  const { world } = player;
  const [pack, gift] = offerDetails.GC_VIP_POWER_QUERY(world, { lv }).list as unknown as Reward[];
  const level = kind === 'pack' ? pack : gift;
  const price = kind === 'pack' && lv > 0 ? [{ ...world.item(JADE)!, cnt: 300 }] : [];
  if (level.state !== 1) return player.say('今日已领取');
  if (price.length && !player.pay(price)) return;
  offersOf(world).add(`${kind} ${lv}`);
  player.send('GC_VIP_POWER_QUERY', offerDetails.GC_VIP_POWER_QUERY(world, { lv }) as never);
  player.win(level.items);
}

export const flow: Flow = {
  /** Every code brings something, and does so once. */
  CG_CDK(player, { code }) {
    const used = offersOf(player.world);
    player.send('GC_CDK');
    if (used.has(`code ${code}`)) return player.say('福利码已使用');
    used.add(`code ${code}`);
    player.win([{ ...player.world.item(JADE)!, cnt: 100 }]);
  },
  CG_VIP_GIFT_BUY: (player, { id }) => take(player, 'pack', id),
  CG_VIP_GIFT_GET: (player, { id }) => take(player, 'gift', id),
  CG_VIP_DAILY_GET(player) {
    offersOf(player.world).add('exp');
    player.send('GC_VIP_DAILY_GET', { dailyGetExp: 7200 });
    gainVip(player, 50);
  },
  CG_YUEKA_TEQUAN_GET(player, { card: number }) {
    const page = shownPage(player, 'GC_YUEKA_TEQUAN_QUERY');
    const card = (page?.list as unknown as { dailyGet: number; itemsDaily: Item[] }[] | undefined)?.[number - 1];
    if (!card || card.dailyGet) return player.say('今日已领取');
    card.dailyGet = 1;
    player.send('GC_YUEKA_TEQUAN_QUERY', page as never);
    player.win(card.itemsDaily);
  },
  CG_FIRST_CHARGE_GET(player, { id, day }) {
    const page = shownPage(player, 'GC_FIRST_CHARGE_QUERY');
    const tier = (page?.list as unknown as Tier[] | undefined)?.find((entry) => entry.id === id);
    if (tier?.states[day - 1] !== 1) return player.say('奖励已领取');
    tier.states[day - 1] = 2;
    player.send('GC_FIRST_CHARGE_QUERY', page as never);
    player.win(day === 2 ? tier.item2s : tier.item3s);
  },
  CG_TEHUIDAILY_FREE_GET(player) {
    const page = shownPage(player, 'GC_TEHUIDAILY_QUERY');
    if (!page || page.freeFlag) return player.say('今日已领取');
    page.freeFlag = 1;
    player.send('GC_TEHUIDAILY_FREE_GET', {});
    player.win(page.freeItems as unknown as Item[]);
  },
  CG_TEQUANSHOP_BUY(player, { id }) {
    const page = shownPage(player, 'GC_TEQUANSHOP_QUERY');
    const card = (page?.list as { id: number; cnt: number }[] | undefined)?.find((entry) => entry.id === id);
    if (!card || !player.pay([{ ...player.world.item(JADE)!, cnt: 680 }])) return;
    card.cnt = 1;
    player.send('GC_TEQUANSHOP_QUERY', page as never);
  },
};
