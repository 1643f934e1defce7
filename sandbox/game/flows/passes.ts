import type { Flow, Player } from '../Player';
import { claim, contentOf, gift, hadBy } from '../world/gifts';
import { JADE } from '../world/items';
import { offer } from '../world/payments';

const VALUE = 95;
/** The pass of the first tower, and the two that can be reached from it. */
const towers = [3, 6, 7];
/** Alchemists pay with jade. */
const STOVE = 20;

const tiersOf = ({ world }: Player, type: number) =>
  Array.from({ length: 30 }, (_, index) => {
    const name = `pass ${type}`;
    const isReached = 10 * (index + 1) <= VALUE;
    const paid = gift(world, `${name} paid ${index}`, isReached && hadBy(world).has(name), index % 3 ? 2 : 1);
    const free = gift(world, `${name} free ${index}`, isReached);
    return { value: 10 * (index + 1), valueName: '', ...free, itemsBuy: paid.items, stateBuy: paid.state };
  });

function showPass(player: Player, type: number) {
  const { world } = player;
  const price =
    type === STOVE
      ? { costItem: { id: JADE, cnt: 500 } }
      : { buyItem: offer(world, `pass ${type}`, 68, (buyer) => showPass(buyer, type)) };
  player.send('GC_TOWER_KING_LIST', { list: tiersOf(player, type) });
  player.send('GC_TOWER_KING_QUERY', {
    info: {
      ...{ type, nowValue: VALUE, leftTime: 20 * 86_400, title: '问道战令', name: '仙途令', noticeID: 25 },
      buyInfo: hadBy(world).has(`pass ${type}`)
        ? null
        : { costItem: null, buyItem: null, ...price, items: gift(world, `pass ${type}`, false, 2).items },
      tabList: towers.includes(type)
        ? towers.map((id, index) => ({ type: id, tabName: `第${index + 1}期`, isRed: 0 }))
        : [],
      ...{ valueName1: '当前进度', valueName2: '进度', desc: '进度越高，奖励越丰厚', value1: 3, value1Max: 10 },
      valueName3: type === STOVE ? '今日次数' : '',
    },
  });
}

export const flow: Flow = {
  CG_TOWER_KING_QUERY: (player, { kingType }) => showPass(player, kingType),
  CG_TOWER_KING_BUY(player, { type }) {
    if (!player.pay([{ id: JADE, cnt: 500 }])) return;
    hadBy(player.world).add(`pass ${type}`);
    player.win(contentOf(player.world, `pass ${type}`));
    showPass(player, type);
  },
  CG_TOWER_KING_GET(player, { type }) {
    claim(player, `pass ${type}`);
    showPass(player, type);
  },
};
