import type { Flow, Player } from '../Player';
import { shownPage } from '../pages';
import { buyStrikes, clanWarDetails, openBox, strikeBeast } from '../world/clanWars';
import { claim, gift } from '../world/gifts';
import { GOLD, JADE } from '../world/items';
import { perWorld } from '../world/perWorld';

const NEEDED = [20, 40, 60, 80];
const WORTH = 20;
const LEVELS = 12;
const works = [
  { desc: '炼制', item: GOLD, cnt: 10_000 },
  { desc: '巡阵', item: JADE, cnt: 20 },
  { desc: '清杂', item: JADE, cnt: 50 },
];

/** What a player has done for his clan today. */
const stateOf = perWorld((): { liveness: number; done: Set<number> } => ({ liveness: WORTH, done: new Set<number>() }));

const chestOf = (place: number, level: number) => [{ id: JADE, cnt: 10 * place * level }];

function show(player: Player) {
  const { world } = player;
  const { liveness, done } = stateOf(world);
  const chests = NEEDED.map((need, place) => {
    const reward = Array.from({ length: LEVELS }, (_, level) => {
      return { lv: level + 1, rewards: chestOf(place + 1, level + 1) };
    });
    const { state } = gift(world, `clan chest ${place + 1}`, liveness >= need, chestOf(place + 1, LEVELS));
    return { index: place + 1, liveness: need, state, reward };
  });
  const tasks = works.map(({ desc, item, cnt }, place) => {
    const costItem = { id: item, cnt };
    return { id: place + 1, desc, state: done.has(place + 1) ? 2 : 0, reward: [{ id: 501, cnt: 2 }], costItem };
  });
  const all = { unionLV: LEVELS, nowLiveness: liveness, livenessReward: chests, unionLiveness: tasks };
  player.send('GC_UNION_LIVENESS_QUERY', all);
}

const showBeast = (player: Player) =>
  player.send('GC_UNION_BOSS_QUERY', clanWarDetails.GC_UNION_BOSS_QUERY(player.world));

export const flow: Flow = {
  CG_UNION_WAR_BOX_GET: (player, { ind }) => openBox(player, ind),
  CG_UNION_WAR_SHOP_BUY(player, { type, id, count }) {
    const goods = shownPage(player, 'GC_UNION_WAR_SHOP_QUERY')?.list.find((one) => one.id === id);
    if (!goods || !player.pay([{ id: JADE, cnt: goods.cost * count }])) return;
    goods.cnt += count;
    player.send('GC_UNION_WAR_SHOP_BUY', { type, id, cnt: goods.cnt });
    player.win([{ ...goods.item, cnt: goods.item.cnt * count }]);
  },
  CG_UNION_BOSS_SAODANG(player) {
    strikeBeast(player.world);
    showBeast(player);
  },
  CG_UNION_BOSS_BUY(player, { nowCount }) {
    buyStrikes(player, nowCount);
    showBeast(player);
  },
  /** All that has been earned is given at once. */
  CG_UNION_HUNT_DABIAO_GET(player) {
    const page = shownPage(player, 'GC_UNION_HUNT_DABIAO');
    const due = page?.list.filter(({ state }) => state === 1) ?? [];
    if (!due.length) return;
    for (const goal of due) goal.state = 2;
    player.win(due.flatMap(({ items }) => items));
    player.send('GC_UNION_HUNT_DABIAO', shownPage(player, 'GC_UNION_HUNT_DABIAO'));
  },
  CG_UNION_LIVENESS_QUERY: show,
  CG_UNION_LIVENESS_DO(player, { id }) {
    const { world } = player;
    const { item, cnt } = works[id - 1];
    const state = stateOf(world);
    if (state.done.has(id) || !player.pay([{ id: item, cnt }])) return;
    state.done.add(id);
    state.liveness += WORTH;
    player.win([{ id: 501, cnt: 2 }]);
    show(player);
  },
  CG_UNION_LIVENESS_REWARD_GET(player, { index }) {
    if (claim(player, `clan chest ${index}`)) player.send('GC_UNION_LIVENESS_REWARD_GET', { index });
  },
};
