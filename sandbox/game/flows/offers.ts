import type { Flow, Player } from '../Player';
import { shownPage } from '../pages';
import { claim, hadBy } from '../world/gifts';
import { JADE } from '../world/items';
import { LAST_VIP, NEXT_VIP, offerDetails } from '../world/offers';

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

function tellLevel(player: Player, lv: number) {
  player.send('GC_VIP_POWER_QUERY', offerDetails.GC_VIP_POWER_QUERY(player.world, { lv }));
}

export const flow: Flow = {
  /** Every code brings something, and does so once. */
  CG_CDK(player, { code }) {
    player.send('GC_CDK');
    if (hadBy(player.world).has(`code ${code}`)) return player.say('福利码已使用');
    hadBy(player.world).add(`code ${code}`);
    player.win([{ id: JADE, cnt: 100 }]);
  },
  CG_VIP_GIFT_BUY(player, { id }) {
    if (hadBy(player.world).has(`vip pack ${id}`)) return player.say('已售罄');
    if (id && !player.pay([{ id: JADE, cnt: 300 }])) return;
    claim(player, `vip pack ${id}`);
    tellLevel(player, id);
  },
  CG_VIP_GIFT_GET(player, { id }) {
    claim(player, `vip gift ${id}`);
    tellLevel(player, id);
  },
  CG_VIP_DAILY_GET(player) {
    hadBy(player.world).add('vip exp');
    player.send('GC_VIP_DAILY_GET', { dailyGetExp: 7200 });
    gainVip(player, 50);
  },
  CG_YUEKA_TEQUAN_GET(player, { card: number }) {
    const page = shownPage(player, 'GC_YUEKA_TEQUAN_QUERY');
    const card = page?.list[number - 1];
    if (!card || card.dailyGet) return player.say('今日已领取');
    card.dailyGet = 1;
    player.send('GC_YUEKA_TEQUAN_QUERY', page);
    player.win(card.itemsDaily);
  },
  CG_FIRST_CHARGE_GET(player, { id, day }) {
    const page = shownPage(player, 'GC_FIRST_CHARGE_QUERY');
    const tier = page?.list.find((entry) => entry.id === id);
    if (tier?.states[day - 1] !== 1) return player.say('奖励已领取');
    tier.states[day - 1] = 2;
    player.send('GC_FIRST_CHARGE_QUERY', page);
    player.win(day === 2 ? tier.item2s : tier.item3s);
  },
  CG_TEHUIDAILY_FREE_GET(player) {
    const page = shownPage(player, 'GC_TEHUIDAILY_QUERY');
    if (!page || page.freeFlag) return player.say('今日已领取');
    page.freeFlag = 1;
    player.send('GC_TEHUIDAILY_FREE_GET', {});
    player.win(page.freeItems);
  },
  CG_TEQUANSHOP_BUY(player, { id }) {
    const page = shownPage(player, 'GC_TEQUANSHOP_QUERY');
    const card = page?.list.find((entry) => entry.id === id);
    if (!card || !player.pay([{ id: JADE, cnt: 680 }])) return;
    card.cnt = 1;
    player.send('GC_TEQUANSHOP_QUERY', page);
  },
};
