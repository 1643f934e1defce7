import type { ServerFields } from '../../../src/net/wire/messages';
import type { UnionWarShopInfo } from '../../../src/net/wire/records';
import type { Flow, Player } from '../Player';
import { shownPage } from '../pages';
import { buyStrikes, clanWarDetails, strikeBeast } from '../world/clanWars';
import { GOLD, type Item, JADE } from '../world/items';
import { perWorld } from '../world/perWorld';
import type { World } from '../world/World';

const NEEDED = [20, 40, 60, 80];
const WORTH = 20;
const LEVELS = 12;
const works = [
  { desc: '炼制', item: GOLD, cnt: 10_000 },
  { desc: '巡阵', item: JADE, cnt: 20 },
  { desc: '清杂', item: JADE, cnt: 50 },
];

/** What a player has done for his clan today, and which chests he has opened. */
const stateOf = perWorld((): { liveness: number; done: Set<number>; opened: Set<number> } => ({
  liveness: WORTH,
  done: new Set<number>(),
  opened: new Set<number>(),
}));

const stack = (world: World, id: number, cnt: number) => ({ ...world.item(id)!, cnt });
const chestOf = (world: World, place: number, level: number) => [stack(world, JADE, 10 * place * level)];

function show(player: Player) {
  const { world } = player;
  const { liveness, done, opened } = stateOf(world);
  const chests = NEEDED.map((need, place) => {
    const reward = Array.from({ length: LEVELS }, (_, level) => {
      return { lv: level + 1, rewards: chestOf(world, place + 1, level + 1) };
    });
    return { index: place + 1, liveness: need, state: opened.has(place + 1) ? 2 : Number(liveness >= need), reward };
  });
  const tasks = works.map(({ desc, item, cnt }, place) => {
    const costItem = stack(world, item, cnt);
    return { id: place + 1, desc, state: done.has(place + 1) ? 2 : 0, reward: [stack(world, 501, 2)], costItem };
  });
  const all = { unionLV: LEVELS, nowLiveness: liveness, livenessReward: chests, unionLiveness: tasks };
  player.send('GC_UNION_LIVENESS_QUERY', all);
}

const showBeast = (player: Player) =>
  player.send('GC_UNION_BOSS_QUERY', clanWarDetails.GC_UNION_BOSS_QUERY(player.world));

export const flow: Flow = {
  CG_UNION_WAR_BOX_GET(player, asked) {
    const answer = clanWarDetails.GC_UNION_WAR_BOX_GET(player.world, asked);
    player.send('GC_UNION_WAR_BOX_GET', answer);
    player.win([answer.box.item as Item]);
  },
  CG_UNION_WAR_SHOP_BUY(player, { type, id, count }) {
    const list = shownPage(player, 'GC_UNION_WAR_SHOP_QUERY')?.list as unknown as UnionWarShopInfo[] | undefined;
    const goods = list?.find((one) => one.id === id);
    if (!goods || !player.pay([stack(player.world, JADE, goods.cost * count)])) return;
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
    const page = shownPage(player, 'GC_UNION_HUNT_DABIAO') as ServerFields['GC_UNION_HUNT_DABIAO'] | undefined;
    const due = page?.list.filter(({ state }) => state === 1) ?? [];
    if (!due.length) return;
    for (const goal of due) goal.state = 2;
    player.win(due.flatMap(({ items }) => items));
    player.send('GC_UNION_HUNT_DABIAO', page!);
  },
  CG_UNION_LIVENESS_QUERY: show,
  CG_UNION_LIVENESS_DO(player, { id }) {
    const { world } = player;
    const { item, cnt } = works[id - 1];
    const state = stateOf(world);
    if (state.done.has(id) || !player.pay([stack(world, item, cnt)])) return;
    state.done.add(id);
    state.liveness += WORTH;
    player.win([stack(world, 501, 2)]);
    show(player);
  },
  CG_UNION_LIVENESS_REWARD_GET(player, { index }) {
    const { opened, liveness } = stateOf(player.world);
    if (opened.has(index) || liveness < NEEDED[index - 1]) return;
    opened.add(index);
    player.win(chestOf(player.world, index, LEVELS));
    player.send('GC_UNION_LIVENESS_REWARD_GET', { index });
  },
};
