import type { Flow, Player } from '../Player';
import { shownPage } from '../pages';
import { addHero } from '../world/heroes';
import { resultOf } from '../world/summons';
import { lot } from '../world/wheels';

/** After so many draws something great is sure. */
const ROUND = 80;
const countDown = (left: number, count: number) => (left > count ? left - count : left - count + ROUND);

const ROCK = 2;
/** How a hand ends: each beats the one before it. */
const against = (hand: number) => [2, 1, 3][(hand - ROCK + 3) % 3];

type Page =
  'GC_ABS_ZHUANPAN_QUERY' | 'GC_ABS_DRAWHERO_QUERY' | 'GC_ABS_CAISHEN_ZHUANPAN_QUERY' | 'GC_ABS_FINGER_GUESS_QUERY';

const tell = (player: Player, name: Page) => player.send(name, shownPage(player, name));

/** What is drawn on the pages of events, which tell the price and how many draws are left. */
export const flow: Flow = {
  CG_ABS_ZHUANPAN_DRAW(player, { absID, drawCnt: count }) {
    const { info } = shownPage(player, 'GC_ABS_ZHUANPAN_QUERY') ?? {};
    if (!info || !player.pay([count > 1 ? info.costItem2 : info.costItem1])) return;
    info.goodLeftCnt = countDown(info.goodLeftCnt, count);
    const rewards = Array.from({ length: count }, () => lot());
    const extra = count > 1 ? { ...info.costItem1, cnt: 2 } : null;
    player.giveAll(extra ? [...rewards, extra] : rewards);
    player.send('GC_ABS_ZHUANPAN_DRAW', { absID, panelID: info.panelID, count, rewards, extra });
    tell(player, 'GC_ABS_ZHUANPAN_QUERY');
  },
  CG_ABS_DRAWHERO_DO(player, { count }) {
    const { world } = player;
    const { info } = shownPage(player, 'GC_ABS_DRAWHERO_QUERY') ?? {};
    if (!info || !player.pay([count > 1 ? info.useItem2 : info.useItem1])) return;
    const items = Array.from({ length: count }, () => lot());
    player.giveAll(items);
    // The hero who is wished for comes with ten draws, and when he is due.
    const wish = info.wishHero?.heroSimple;
    const hero = wish && (count > 1 || info.drawLeftCnt <= count) ? addHero(world.heroes, wish.id) : undefined;
    info.drawLeftCnt = countDown(info.drawLeftCnt, count);
    if (hero) player.send('GC_HERO_ADD', { hero });
    player.send('GC_ABS_DRAWHERO_DO', { items, result: hero ? resultOf(hero) : null });
    tell(player, 'GC_ABS_DRAWHERO_QUERY');
  },
  CG_ABS_CAISHEN_ZHUANPAN_DO(player, { absID }) {
    const page = shownPage(player, 'GC_ABS_CAISHEN_ZHUANPAN_QUERY');
    if (!page?.leftCnt) return player.say('次数不足');
    page.leftCnt--;
    const item = page.items[Math.floor(Math.random() * page.items.length)];
    player.giveAll([item]);
    player.send('GC_ABS_CAISHEN_ZHUANPAN_DO', { absID, item });
    tell(player, 'GC_ABS_CAISHEN_ZHUANPAN_QUERY');
  },
  CG_ABS_FINGER_GUESS_DO(player, { absID, hand }) {
    const page = shownPage(player, 'GC_ABS_FINGER_GUESS_QUERY');
    if (!page || page.choose || !player.pay([page.item])) return;
    Object.assign(page, { choose: hand, result: against(hand) });
    const { result, itemList } = page;
    const list = itemList.find((outcome) => outcome.result === result)?.list ?? [];
    player.giveAll(list);
    const sides = { leftBody: 3014, leftName: player.world.me.name, leftChoose: hand, rightChoose: ROCK };
    player.send('GC_ABS_FINGER_GUESS_DO', { absID, result, list, ...sides, rightBody: 2014, rightName: '孙悟空' });
    tell(player, 'GC_ABS_FINGER_GUESS_QUERY');
  },
};
