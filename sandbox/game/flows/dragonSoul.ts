import type { Flow, Player } from '../Player';
import {
  nestOf,
  soulDetails as pages,
  powerOf,
  rollLines,
  slotOf,
  soulPrices,
  starAttr,
  starNeed,
  tierAttr,
  tierOf,
} from '../world/souls';

/** By the tab that the player has open. */
const tabs = ['QUERY', 'QIANGHUA_QUERY', 'STAR_QUERY', 'XILIAN_QUERY'] as const;
const [ADVANCED, CANCEL, SAVE] = [2, 3, 4];

/** What changes dragon souls; all that is only asked answers itself. */
export const flow: Flow = {
  CG_LONGHUN_PUT(player, { tabIdx, pos, index }) {
    const { bag, worn } = nestOf(player.world);
    const empty = worn.flatMap((soul, place) => (soul ? [] : [place + 1]));
    for (const slot of pos ? [pos] : empty) {
      const soul = bag.find((offer) => (pos ? offer.index === index : offer.subType === slot));
      const former = worn[slot - 1];
      if (!soul) continue;
      worn[slot - 1] = soul;
      take(player, [soul.index]);
      if (former) {
        nestOf(player.world).bag.push(former);
        player.send('GC_LONGHUN_BAG_CHANGE', { item: former });
      }
      player.send('GC_LONGHUN_POS_CHANGE', { slot: slotOf(player.world, slot) });
    }
    player.send('GC_LONGHUN_PUT', { pos });
    tell(player, tabs[tabIdx] ?? 'QUERY', pos);
  },
  CG_LONGHUN_QIANGHUA_DO(player, { curPos, times }) {
    const { world } = player;
    if (!player.pay(soulPrices.levels(world, curPos, times))) return;
    const tier = tierOf(world);
    nestOf(world).levels[curPos - 1] += times;
    player.send('GC_LONGHUN_QIANGHUA_DO', { pos: curPos, times });
    tell(player, 'QIANGHUA_QUERY', curPos);
    const next = tierOf(world);
    const bonus = { preAttr: tierAttr(tier), attr: tierAttr(next) };
    if (next > tier) player.send('GC_LONGHUN_GOGNMING_UPDATE', { gongmingLv: next, ...bonus });
  },
  CG_LONGHUN_STAR_UP(player, { curPos, indexes }) {
    const { fed, worn } = nestOf(player.world);
    const soul = worn[curPos - 1]?.longhun;
    if (!soul) return;
    fed[curPos - 1] += take(player, indexes);
    if (fed[curPos - 1] >= starNeed(soul.star)) {
      fed[curPos - 1] -= starNeed(soul.star);
      soul.star++;
      const attrs = { oldAttrs: [starAttr(soul.star - 1)], newAttrs: [starAttr(soul.star)] };
      player.send('GC_LONGHUN_STAR_UP', { star: soul.star, ...attrs });
    }
    tell(player, 'STAR_QUERY', curPos);
  },
  CG_LONGHUN_XILIAN_OP(player, { curPos, op, lockList }) {
    const { world } = player;
    const { worn, pending, locks } = nestOf(world);
    const soul = worn[curPos - 1]?.longhun;
    if (!soul) return;
    locks[curPos - 1] = [...lockList];
    const result = pending[curPos - 1];
    pending[curPos - 1] = [];
    if (op === SAVE) soul.xilianAttrs = result;
    else if (op !== CANCEL && player.pay([soulPrices[op === ADVANCED ? 'advanced' : 'reroll'](world, lockList)])) {
      pending[curPos - 1] = rollLines(world, soul.xilianAttrs, lockList);
    }
    tell(player, 'XILIAN_QUERY', curPos);
  },
  CG_LONGHUN_XILIAN_AUTO_DO(player, { curPos, color, isGood, rate, lockList }) {
    const { world } = player;
    const nest = nestOf(world);
    const attrs = nest.worn[curPos - 1]?.longhun.xilianAttrs ?? [];
    if (!player.pay([soulPrices.reroll(world, lockList, rate)])) return;
    const results = Array.from({ length: rate }, () => rollLines(world, attrs, lockList));
    nest.hits = results.filter((lines) => {
      const fits = lines.some((line, index) => lockList[index] !== 1 && line.color >= color);
      return fits && (!isGood || powerOf(lines) > powerOf(attrs));
    });
    const list = nest.hits.map((lines, index) => ({ id: index + 1, attrs: lines }));
    player.send('GC_LONGHUN_XILIAN_AUTO_DO', { curPos, list, attrs, xilianLv: nest.rerollLv });
  },
  CG_LONGHUN_XILIAN_AUTO_CHOOSE(player, { curPos, curID }) {
    const { worn, hits } = nestOf(player.world);
    const soul = worn[curPos - 1]?.longhun;
    if (soul) soul.xilianAttrs = hits[curID - 1] ?? soul.xilianAttrs;
    player.send('GC_LONGHUN_XILIAN_AUTO_CHOOSE', { pos: curPos, id: curID });
    tell(player, 'XILIAN_QUERY', curPos);
  },
};

const tell = (player: Player, topic: (typeof tabs)[number], pos: number) =>
  player.send(`GC_LONGHUN_${topic}`, pages[`GC_LONGHUN_${topic}`](player.world, { pos }));

/** Takes dragon souls out of the bag, and returns what they are worth as food. */
function take(player: Player, indexes: readonly number[]) {
  const nest = nestOf(player.world);
  const taken = nest.bag.filter(({ index }) => indexes.includes(index));
  nest.bag = nest.bag.filter((soul) => !taken.includes(soul));
  for (const soul of taken) player.send('GC_LONGHUN_BAG_CHANGE', { item: { ...soul, cnt: 0 } });
  return taken.reduce((sum, { longhun }) => sum + longhun.exp, 0);
}
