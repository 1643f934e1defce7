import type { Flow, Player } from '../Player';
import { addHero } from '../world/heroes';
import { ANY_HERO, boxes, GOLD, type Item, JADE, RENAMING } from '../world/items';
import { at } from '../world/names';

export const flow: Flow = {
  CG_ITEM_USE(player, { id, useCnt }) {
    // It is taken with the new name.
    if (id === RENAMING) {
      player.send('GC_ROLE_CHANGE_NAME_QUERY', { cost: { ...player.world.item(id)!, cnt: 1 } });
      return;
    }
    if (!take(player, id, useCnt * setOf(player, id))) return;
    player.send('GC_ITEM_USE', { id });
    player.win(open(player, id, useCnt));
  },

  CG_BAG_ITEM_SELL(player, { id, count }) {
    if (!take(player, id, count)) return;
    const gain = { ...player.world.item(GOLD)!, cnt: Number(player.world.item(id)!.price) * count };
    player.giveAll([gain]);
    player.send('GC_BAG_ITEM_SELL', { id, count, gain });
  },

  CG_ITEM_COMMON_BUY(player, { id, cnt }) {
    if (player.pay([{ id: JADE, cnt: 10 * cnt }])) player.win(stacks(player, [[id, cnt]]));
  },

  CG_BOX_SELECT_QUERY(player, { id, mode }) {
    const { type, content } = boxOf(id);
    player.send('GC_BOX_SELECT_QUERY', {
      box: player.world.item(id),
      op: mode,
      boxType: type,
      list: stacks(player, content),
      showList: content.map(() => 1),
      groups: [],
    });
  },

  CG_BOX_SELECT_ITEM(player, { id, position, useCnt }) {
    const chosen = boxOf(id).content[position - 1];
    if (chosen && take(player, id, useCnt)) player.win(stacks(player, [chosen], useCnt));
  },

  CG_BAG_BOX_ONEKEY_DO(player, { ids }) {
    const items = ids.flatMap((id) => {
      const count = Math.min(player.world.item(id)?.cnt ?? 0, 50);
      return take(player, id, count) ? open(player, id, count) : [];
    });
    player.giveAll(items);
    player.send('GC_BAG_BOX_ONEKEY_DO', { items });
  },

  CG_SUIPIAN_HERO_QUERY(player, { id, mode }) {
    player.send('GC_SUIPIAN_HERO_QUERY', { item: player.world.item(id), op: mode, heroes: heroesOf(player, id) });
  },

  CG_SUIPIAN_HERO_USE(player, { id, useCnt }) {
    if (summon(player, [id], useCnt)) player.send('GC_SUIPIAN_HERO_USE', { items: [] });
  },

  CG_SUIPIAN_SUMMON_ONEKEY(player, { ids }) {
    if (summon(player, ids, 50)) player.send('GC_SUIPIAN_SUMMON_ONEKEY', { items: [] });
  },
};

function take(player: Player, id: number, count: number) {
  const isThere = count > 0 && (player.world.item(id)?.cnt ?? 0) >= count;
  if (isThere) player.give(id, -count);
  else player.say('道具数量不足');
  return isThere;
}

/** Anything else that can be used turns into gold. */
const boxOf = (id: number) => boxes[id] ?? { type: 2, content: [[GOLD, 1000]] };

const stacks = ({ world }: Player, content: (typeof boxes)[number]['content'], times = 1): Item[] =>
  content.flatMap(([id, count]) => ({ ...world.item(id), cnt: count * times }) as Item);

function open(player: Player, id: number, count: number) {
  const { type, content } = boxOf(id);
  if (type === 2) return stacks(player, content, count);
  // What comes out by chance walks through the list, and goes on there with the next boxes.
  const found = content.map(() => 0);
  const left = player.world.item(id)?.cnt ?? 0;
  for (let box = 0; box < count; box++) found[(left + box) % content.length]++;
  return content.flatMap((stack, index) => (found[index] ? stacks(player, [stack], found[index]) : []));
}

/** How many pieces make a whole; 1 for anything that is one. */
const setOf = ({ world }: Player, id: number) => world.item(id)?.suipian?.fullcnt ?? 1;

/** Who may come out of a fragment. */
function heroesOf({ world }: Player, id: number) {
  const kinds = [...new Map(world.heroes.map((hero) => [hero.id, hero])).values()];
  return kinds.filter((hero) => (id === ANY_HERO ? hero.color === 4 : hero.id === id));
}

/** Makes heroes of whole sets of fragments; the client keeps them until the answer that follows. */
function summon(player: Player, ids: number[], most: number) {
  const heroes = ids.flatMap((id) => {
    const count = Math.min(most, Math.floor((player.world.item(id)?.cnt ?? 0) / setOf(player, id)));
    const kinds = heroesOf(player, id);
    if (count > 0) player.give(id, -count * setOf(player, id));
    return Array.from({ length: count }, (_, index) => addHero(player.world.heroes, at(kinds, index).id));
  });
  if (!heroes.length) {
    player.say('碎片数量不足');
    return false;
  }
  for (const hero of heroes) player.send('GC_HERO_ADD', { hero });
  const listShowHero = heroes.map((heroSimple) => ({ heroSimple, itemData: null, isHero: 1, isNew: 0 }));
  player.send('GC_SUIPIAN_HERO_FENBAO', { listShowHero });
  return true;
}
