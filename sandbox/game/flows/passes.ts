import type { Flow, Player } from '../Player';
import { JADE } from '../world/items';
import { claimAll, offer, passesOf, stateOf } from '../world/passes';

const VALUE = 95;
/** The pass of the first tower, and the two that can be reached from it. */
const towers = [3, 6, 7];
/** Alchemists pay with jade. */
const STOVE = 20;

const tiersOf = ({ world }: Player, type: number) =>
  Array.from({ length: 30 }, (_, index) => {
    const isReached = 10 * (index + 1) <= VALUE;
    const isUnlocked = passesOf(world).has(`pass ${type}`);
    return {
      ...{ value: 10 * (index + 1), valueName: '', items: [{}], itemsBuy: index % 3 ? [{}, {}] : [{}] },
      state: stateOf(world, `free ${type} ${index}`, isReached),
      stateBuy: stateOf(world, `paid ${type} ${index}`, isReached && isUnlocked),
    };
  });

function showPass(player: Player, type: number) {
  const { world } = player;
  const unlock = (buyer: Player) => {
    passesOf(world).add(`pass ${type}`);
    showPass(buyer, type);
  };
  const price =
    type === STOVE ? { costItem: { id: JADE, cnt: 500 } } : { buyItem: offer(world, `pass ${type}`, 68, unlock) };
  player.send('GC_TOWER_KING_LIST', { list: tiersOf(player, type) });
  player.send('GC_TOWER_KING_QUERY', {
    info: {
      ...{ type, nowValue: VALUE, leftTime: 20 * 86_400, title: '问道战令', name: '仙途令', noticeID: 25 },
      buyInfo: passesOf(world).has(`pass ${type}`)
        ? null
        : { costItem: null, buyItem: null, ...price, items: [{}, {}] },
      tabList: towers.includes(type)
        ? towers.map((id, index) => ({ type: id, tabName: `第${index + 1}期`, isRed: index }))
        : [],
      ...{ valueName1: '当前进度', valueName2: '进度', desc: '进度越高，奖励越丰厚', value1: 3, value1Max: 10 },
      valueName3: type === STOVE ? '今日次数' : '',
    },
  });
}

export const flow: Flow = {
  CG_TOWER_KING_QUERY: (player, { kingType }) => showPass(player, kingType),
  CG_TOWER_KING_BUY(player, { type }) {
    const price = { ...player.world.item(JADE)!, cnt: 500 };
    if (player.pay([price])) passesOf(player.world).add(`pass ${type}`);
    showPass(player, type);
  },
  CG_TOWER_KING_GET(player, { type }) {
    const rewards = tiersOf(player, type).flatMap(({ state, stateBuy }, index) => [
      [`free ${type} ${index}`, state],
      [`paid ${type} ${index}`, stateBuy],
    ]);
    claimAll(player, Object.fromEntries(rewards));
    showPass(player, type);
  },
};
