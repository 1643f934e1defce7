import type { Flow, Player } from '../Player';
import { BUY_PRICE, canRaiseSkill, combinationOf, fateDetails, fatePrices, skyOf } from '../world/fates';
import { JADE } from '../world/items';

/** What changes destinies; all that is only asked answers itself. */
export const flow: Flow = {
  CG_TIANMING_INFO_QUERY: (player, { groupID }) => tell(player, groupID),
  CG_TIANMING_COMB_STAR_UP(player, { combID, isBuy }) {
    const { world } = player;
    const combination = skyOf(world).combinations.find(({ id }) => id === combID);
    if (!combination) return;
    const cost = fatePrices.star(world, combination);
    const missing = cost.map((price) => ({ ...price, cnt: price.cnt - (world.item(price.id)?.cnt ?? 0) }));
    const lacks = missing.filter(({ cnt }) => cnt > 0);
    const price = BUY_PRICE * lacks.reduce((sum, { cnt }) => sum + cnt, 0);
    if (price && !isBuy) {
      const text = lacks.map(({ name, cnt }) => `${name}x${cnt}`).join('、');
      return player.send('GC_TIANMING_COMB_STAR_UP_BUY', { combID, text, price });
    }
    if (price && !player.pay([{ id: JADE, cnt: price }])) return;
    for (const { id, cnt } of lacks) player.give(id, cnt);
    if (!player.pay(cost)) return;
    combination.star++;
    player.send('GC_TIANMING_COMB_STAR_UP', { info: combinationOf(world, combination) });
    tell(player, combination.group);
  },
  CG_TIANMING_COMB_FAV(player, { groupId, combID, isFav }) {
    const combination = skyOf(player.world).combinations.find(({ id }) => id === combID);
    if (combination) combination.isFav = isFav === 1;
    player.send('GC_TIANMING_COMB_FAV', { groupID: groupId, combID, isFav });
  },
  CG_TIANMING_SKILL_UP(player, { groupID, skillIndex }) {
    const { world } = player;
    const levels = skyOf(world).skills[groupID - 1];
    if (!canRaiseSkill(world, groupID, skillIndex - 1)) return player.say('命格灵值不足');
    if (!player.pay([fatePrices.skill(world, levels[skillIndex - 1])])) return;
    levels[skillIndex - 1]++;
    player.send('GC_TIANMING_SKILL_UP', { groupID, skillIndex });
    player.send('GC_TIANMING_SKILL_QUERY', fateDetails.GC_TIANMING_SKILL_QUERY(world, { groupID, skillIndex }));
    tell(player, groupID);
  },
  CG_TIANMING_RESET_DO(player, { groupID, index }) {
    const sky = skyOf(player.world);
    const isCooling = fateDetails.GC_TIANMING_RESET_QUERY(player.world, { groupID }).leftTime > 0;
    if (!index && isCooling) return player.say('重置冷却中');
    if (index) sky.skills[groupID - 1][index - 1] = 0;
    else {
      sky.skills[groupID - 1] = [0, 0];
      sky.resets[groupID - 1] = Date.now();
      for (const combination of sky.combinations) if (combination.group === groupID) combination.star = -1;
    }
    player.send('GC_TIANMING_RESET_DO', { groupID, index });
    tell(player, groupID);
  },
};

function tell(player: Player, groupID: number) {
  const { world } = player;
  player.send('GC_TIANMING_MINGE_COMB_LIST', fateDetails.GC_TIANMING_MINGE_COMB_LIST(world, { groupID }));
  player.send('GC_TIANMING_INFO_QUERY', fateDetails.GC_TIANMING_INFO_QUERY(world, { groupID }));
}
