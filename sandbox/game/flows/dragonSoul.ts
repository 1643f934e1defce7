import type { Flow, Player } from '../Player';
import {
  type Line,
  nestOf,
  soulDetails as pages,
  rerollAttrs,
  rollLines,
  type Soul,
  slotOf,
  soulPrices,
  starAttr,
  starNeed,
  tierAttr,
  tierOf,
} from '../world/souls';

type Page = 'GC_LONGHUN_QIANGHUA_QUERY' | 'GC_LONGHUN_STAR_QUERY' | 'GC_LONGHUN_XILIAN_QUERY';

/** By the tab that the player has open. */
const slotPages: (Page | undefined)[] = [
  undefined,
  'GC_LONGHUN_QIANGHUA_QUERY',
  'GC_LONGHUN_STAR_QUERY',
  'GC_LONGHUN_XILIAN_QUERY',
];
const [, ADVANCED, CANCEL, SAVE] = [1, 2, 3, 4];

/** What changes dragon souls; all that is only asked answers itself. */
export const flow: Flow = {
  CG_LONGHUN_PUT(player, { tabIdx, pos, index }) {
    const { bag } = nestOf(player.world);
    const best = (slot: number) =>
      bag
        .filter(({ subType }) => subType === slot)
        .sort((a, b) => b.color - a.color || b.longhun.star - a.longhun.star)[0];
    if (pos)
      wear(
        player,
        pos,
        bag.find((soul) => soul.index === index),
      );
    else for (const slot of [1, 2, 3, 4, 5, 6, 7, 8]) wear(player, slot, best(slot), true);
    player.send('GC_LONGHUN_PUT', { pos });
    const page = slotPages[tabIdx];
    if (page) tell(player, page, pos || 1);
    else player.send('GC_LONGHUN_QUERY', pages.GC_LONGHUN_QUERY(player.world));
  },
  CG_LONGHUN_QIANGHUA_DO(player, { curPos, times }) {
    const { world } = player;
    if (!player.pay(soulPrices.levels(world, curPos, times))) return;
    const tier = tierOf(world);
    nestOf(world).levels[curPos - 1] += times;
    player.send('GC_LONGHUN_QIANGHUA_DO', { pos: curPos, times });
    tell(player, 'GC_LONGHUN_QIANGHUA_QUERY', curPos);
    const gongmingLv = tierOf(world);
    if (gongmingLv === tier) return;
    player.send('GC_LONGHUN_GOGNMING_UPDATE', { gongmingLv, preAttr: tierAttr(tier), attr: tierAttr(gongmingLv) });
  },
  CG_LONGHUN_STAR_UP(player, { curPos, indexes }) {
    const nest = nestOf(player.world);
    const soul = nest.worn[curPos - 1];
    if (!soul) return;
    for (const food of nest.bag.filter(({ index }) => indexes.includes(index))) {
      nest.fed[curPos - 1] += food.longhun.exp;
      leave(player, food);
    }
    const { star } = soul.longhun;
    for (let need = starNeed(star); need && nest.fed[curPos - 1] >= need; need = starNeed(soul.longhun.star)) {
      nest.fed[curPos - 1] -= need;
      soul.longhun.star++;
    }
    const attrs = { oldAttrs: [starAttr(star)], newAttrs: [starAttr(soul.longhun.star)] };
    player.send('GC_LONGHUN_STAR_UP', { star: soul.longhun.star, ...attrs });
    tell(player, 'GC_LONGHUN_STAR_QUERY', curPos);
  },
  CG_LONGHUN_XILIAN_OP(player, { curPos, op, lockList }) {
    const { world } = player;
    const nest = nestOf(world);
    const soul = nest.worn[curPos - 1];
    if (!soul) return;
    nest.locks[curPos - 1] = [...lockList];
    if (op === SAVE) soul.longhun.xilianAttrs = nest.pending;
    if (op === SAVE || op === CANCEL) nest.pending = [];
    else if (
      player.pay([op === ADVANCED ? soulPrices.advanced(world, lockList) : soulPrices.reroll(world, lockList)])
    ) {
      nest.pending = rollLines(world, soul.longhun.xilianAttrs, lockList);
      learn(player, 20);
    }
    player.send('GC_LONGHUN_XILIAN_OP', { pos: curPos, op });
    tell(player, 'GC_LONGHUN_XILIAN_QUERY', curPos);
  },
  CG_LONGHUN_XILIAN_AUTO_DO(player, { curPos, color, isGood, rate, lockList }) {
    const { world } = player;
    const nest = nestOf(world);
    const attrs = nest.worn[curPos - 1]?.longhun.xilianAttrs ?? [];
    if (!player.pay([soulPrices.auto(world, lockList, rate)])) return;
    const power = (lines: readonly Line[]) => lines.reduce((sum, { zdl }) => sum + zdl, 0);
    nest.hits = Array.from({ length: rate }, () => rollLines(world, attrs, lockList)).filter((lines) => {
      const hasColor = lines.some((line, index) => lockList[index] !== 1 && line.color >= color);
      return hasColor && (!isGood || power(lines) > power(attrs));
    });
    learn(player, 2 * rate);
    const list = nest.hits.map((lines, index) => ({ id: index + 1, attrs: lines }));
    player.send('GC_LONGHUN_XILIAN_AUTO_DO', { curPos, list, attrs, xilianLv: nest.reroll.lv });
  },
  CG_LONGHUN_XILIAN_AUTO_CHOOSE(player, { curPos, curID }) {
    const nest = nestOf(player.world);
    const [soul, hit] = [nest.worn[curPos - 1], nest.hits[curID - 1]];
    if (soul && hit) soul.longhun.xilianAttrs = hit;
    player.send('GC_LONGHUN_XILIAN_AUTO_CHOOSE', { pos: curPos, id: curID });
    tell(player, 'GC_LONGHUN_XILIAN_QUERY', curPos);
  },
};

const tell = (player: Player, page: Page, pos: number) => player.send(page, pages[page](player.world, { pos }));

function leave(player: Player, soul: Soul) {
  const nest = nestOf(player.world);
  nest.bag = nest.bag.filter((other) => other !== soul);
  player.send('GC_LONGHUN_BAG_CHANGE', { item: { ...soul, cnt: 0 } });
}

function wear(player: Player, slot: number, soul: Soul | undefined, onlyBetter = false) {
  const { worn } = nestOf(player.world);
  const former = worn[slot - 1];
  if (!soul || (onlyBetter && former && former.color >= soul.color)) return;
  worn[slot - 1] = soul;
  leave(player, soul);
  if (former) {
    nestOf(player.world).bag.push(former);
    player.send('GC_LONGHUN_BAG_CHANGE', { item: former });
  }
  player.send('GC_LONGHUN_POS_CHANGE', { slot: slotOf(player.world, slot) });
}

function learn(player: Player, exp: number) {
  const { reroll } = nestOf(player.world);
  reroll.exp += exp;
  if (reroll.exp < 100) return;
  reroll.exp -= 100;
  reroll.lv++;
  const attrs = { oldAttrs: rerollAttrs(reroll.lv - 1), newAttrs: rerollAttrs(reroll.lv) };
  player.send('GC_LONGHUN_XILIAN_UP', { lv: reroll.lv, ...attrs });
}
