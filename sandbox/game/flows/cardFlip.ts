import type { Flow, Player } from '../Player';
import { claimChests, dealCards, gameDetails, gamesOf } from '../world/games';
import { claim } from '../world/gifts';
import { JADE } from '../world/items';

const tellDay = (player: Player) => player.send('GC_FANPAI_QUERY', gameDetails.GC_FANPAI_QUERY(player.world));
const tellCards = (player: Player) =>
  player.send('GC_FANPAI_GAME_DETAIL', gameDetails.GC_FANPAI_GAME_DETAIL(player.world));

/** The server turns the cards, and deals anew once all pairs are found. */
export const flow: Flow = {
  CG_FANPAI_DO(player, { index }) {
    const games = gamesOf(player.world);
    const { cards, days } = games;
    const cardAt = (wanted: number) => cards.left.find((card) => card.index === wanted);
    const [first, card] = [cardAt(cards.open), cardAt(index)];
    if (!card || card.isShow || cards.used >= cards.most) return player.say('寻物次数不足');
    cards.used++;
    card.isShow = 1;
    const isMatch = first?.cardID === card.cardID;
    if (first && isMatch) for (const found of [first, card]) found.isMatch = 1;
    else if (first) for (const wrong of [first, card]) wrong.isShow = 0;
    days.cards.point += isMatch ? 5 : 1;
    cards.open = first ? 0 : index;
    const turned = first ? { index1: Number(first.index), index2: index } : { index1: index, index2: 0 };
    const counts = { curCnt: cards.used, maxCnt: cards.most, dailyPoint: days.cards.point };
    player.send('GC_FANPAI_DO', { ...counts, ...turned, isMatch: isMatch ? 1 : 0 });
    if (!cards.left.every((one) => one.isMatch)) return;
    games.cards = { ...dealCards(), used: cards.used, most: cards.most };
    tellCards(player);
  },
  CG_FANPAI_BUY_CNT(player) {
    if (!player.pay([{ id: JADE, cnt: 20 }])) return;
    gamesOf(player.world).cards.most += 2;
    tellCards(player);
  },
  CG_FANPAI_DAILY_REWARD_GET(player) {
    claimChests(player, 'cards');
    tellDay(player);
  },
  CG_FANPAI_TASK_QUERY(player, { type }) {
    if (type === 1) player.send('GC_FANPAI_TASK_QUERY', gameDetails.GC_FANPAI_TASK_QUERY(player.world));
    else player.send('GC_FANPAI_CHENGJIU_QUERY', gameDetails.GC_FANPAI_CHENGJIU_QUERY(player.world));
  },
  CG_FANPAI_TASK_GET(player, { type, index }) {
    claim(player, `cards ${type === 1 ? 'task' : 'goal'} ${index}`);
    flow.CG_FANPAI_TASK_QUERY?.(player, { type });
  },
};
