import type { Flow, Player } from '../Player';
import type { Item } from '../world/items';
import {
  codexNeed,
  detailOf,
  findTreasure,
  growthOf,
  levelOf,
  needed,
  stepCosts,
  treasureDetails,
  treasuresOf,
} from '../world/treasures';

/** Ids and counts as the client joins them, as prices. */
function chosen(player: Player, ids: string, counts: string): Item[] {
  const numbers = counts.split('|').map(Number);
  return ids ? ids.split('|').map((id, index) => ({ ...player.world.item(Number(id))!, cnt: numbers[index] })) : [];
}

function rise(player: Player, id: number, answer: 'GC_FABAO_ACTIVE' | 'GC_FABAO_LV_DO') {
  const treasure = findTreasure(player.world, id);
  treasure.lv++;
  growthOf(player.world).points += 10;
  player.send(answer, { id, info: treasure, lvShow: levelOf(treasure) });
  player.send('GC_FABAO_DETAIL_LIST', treasureDetails.GC_FABAO_DETAIL_LIST(player.world));
  player.send('GC_FABAO_LV_QUERY', { faBao: detailOf(treasure), ...stepCosts(player.world, treasure) });
  player.send('GC_FABAO_MAIN', treasureDetails.GC_FABAO_MAIN(player.world));
}

const tellRefining = (player: Player) =>
  player.send('GC_FABAO_LIANXIN_QUERY', treasureDetails.GC_FABAO_LIANXIN_QUERY(player.world));

export const flow: Flow = {
  CG_FABAO_ACTIVE(player, { id }) {
    const { activeCost } = stepCosts(player.world, findTreasure(player.world, id));
    if (player.pay([activeCost])) rise(player, id, 'GC_FABAO_ACTIVE');
  },
  CG_FABAO_LV_DO(player, { id, ids1, counts1, ids2, counts2 }) {
    const { lvCostBase, lvCostExtra1, lvCostExtra2 } = stepCosts(player.world, findTreasure(player.world, id));
    const given = [chosen(player, ids1, counts1), chosen(player, ids2, counts2)];
    const isComplete = [lvCostExtra1, lvCostExtra2].every(
      (need, index) => given[index].reduce((sum, { cnt }) => sum + cnt, 0) === (need?.cnt ?? 0),
    );
    if (!isComplete) player.say('材料不足');
    else if (player.pay([lvCostBase, ...given.flat()])) rise(player, id, 'GC_FABAO_LV_DO');
  },
  CG_FABAO_TUJIAN_DO(player) {
    const growth = growthOf(player.world);
    if (growth.points < codexNeed) return player.say('图鉴值不足');
    growth.points -= codexNeed;
    growth.codex++;
    player.send('GC_FABAO_TUJIAN_DO');
    player.send('GC_FABAO_MAIN', treasureDetails.GC_FABAO_MAIN(player.world));
  },
  CG_FABAO_GONGMING_DO(player, { groupID }) {
    const { groups } = growthOf(player.world);
    groups.set(groupID, (groups.get(groupID) ?? -1) + 1);
    const { color } = treasuresOf(player.world)[4 * (groupID - 1)];
    player.send('GC_FABAO_GONGMING_QUERY', treasureDetails.GC_FABAO_GONGMING_QUERY(player.world, { color }));
  },
  CG_FABAO_LIANXIN_INPUT_DO(player, { color, itemIDs, counts }) {
    const given = itemIDs.map((id, index) => ({ ...player.world.item(id)!, cnt: counts[index] }));
    if (!player.pay(given)) return;
    growthOf(player.world).refined[color - 4] += counts.reduce((sum, count) => sum + count, 0);
    tellRefining(player);
  },
  CG_FABAO_LIANXIN_LV_UP(player) {
    const growth = growthOf(player.world);
    if (needed(growth).some((need, index) => growth.refined[index] < need)) return player.say('材料不足');
    Object.assign(growth, { level: growth.level + 1, refined: [0, 0, 0, 0] });
    player.send('GC_FABAO_LIANXIN_LV_UP');
    tellRefining(player);
  },
  CG_FABAO_LIANXIN_JIE_UP(player) {
    const { jieData } = treasureDetails.GC_FABAO_LIANXIN_QUERY(player.world);
    if (!player.pay(jieData?.costItems ?? [])) return;
    const growth = growthOf(player.world);
    const steps = { oldJie: growth.stage, newJie: growth.stage + 1 };
    Object.assign(growth, { stage: growth.stage + 1, level: 0 });
    player.send('GC_FABAO_LIANXIN_JIE_UP', { ...steps, attrs: jieData!.attrAdd });
    tellRefining(player);
  },
};
