import type { Flow, Player } from '../Player';
import {
  findRoot,
  gardenOf,
  infoOf,
  rootDetails as pages,
  placesOf,
  rootAttrs,
  rootPrices,
  rootSkill,
  stageAttrs,
} from '../world/roots';

/** What changes the roots; all that is only asked answers itself. */
export const flow: Flow = {
  CG_LINGGEN_STAR_UP(player, { lingGenID }) {
    const { world } = player;
    const root = findRoot(world, lingGenID);
    if (!player.pay(rootPrices.star(world, root))) return;
    const isNew = root.star < 0;
    root.star++;
    player.send('GC_LINGGEN_STAR_UP', {
      ...{ op: isNew ? 1 : 2, lingGenItem: infoOf(world, root) },
      ...{ curAttrs: isNew ? [] : rootAttrs(root.star - 1), nextAttrs: rootAttrs(root.star) },
      ...{ skill1: isNew ? rootSkill(root, true) : null, skill2: isNew ? rootSkill(root, false) : null },
    });
    player.send('GC_LINGGEN_DETAIL_QUERY', pages.GC_LINGGEN_DETAIL_QUERY(world, { lingGenID }));
  },
  CG_LINGGEN_GONGMING_DO(player, { id }) {
    const { world } = player;
    const { bonds } = gardenOf(world);
    const bond = pages.GC_LINGGEN_GONGMING_QUERY(world).list[id - 1];
    if (!bond?.list?.every((member) => Number(member.star) > bonds[id - 1])) return player.say('条件不足');
    bonds[id - 1]++;
    player.send('GC_LINGGEN_GONGMING_DO', { id, lv: bonds[id - 1] });
    player.send('GC_LINGGEN_GONGMING_QUERY', pages.GC_LINGGEN_GONGMING_QUERY(world));
  },
  CG_LINGGEN_LINGSHI_ACTIVE(player, { id }) {
    const { world } = player;
    const { lit } = gardenOf(world);
    const chosen = lit.flatMap((isLit, index) => (!isLit && (!id || id === index + 1) ? [index] : []));
    if (!player.pay(rootPrices.lamps(world, chosen.length))) return;
    for (const index of chosen) lit[index] = true;
    player.send('GC_LINGGEN_LINGSHI_ACTIVE', { id });
    tellStage(player);
  },
  CG_LINGGEN_LINGSHI_JINJIE_DO(player) {
    const { world } = player;
    const garden = gardenOf(world);
    if (garden.lit.includes(false)) return player.say('请先点燃所有莲花灯');
    if (!player.pay(rootPrices.stage(world))) return;
    garden.stage++;
    garden.lit.fill(false);
    const attrs = { oldAttrs: stageAttrs(world, garden.stage - 1), newAttrs: stageAttrs(world, garden.stage) };
    player.send('GC_LINGGEN_LINGSHI_JINJIE_DO', { lv: garden.stage, ...attrs });
    tellStage(player);
  },
  CG_LINGGEN_PEIDAI_CHANGE_HERO(player, { from, to }) {
    const { heroes } = gardenOf(player.world);
    [heroes[from - 1], heroes[to - 1]] = [heroes[to - 1], heroes[from - 1]];
    const list = placesOf(player.world).filter(({ indexHero }) => indexHero === from || indexHero === to);
    player.send('GC_LINGGEN_PEIDAI_CHANGE_HERO', { list });
  },
  CG_LINGGEN_PEIDAI_CHANGE_LINGGEN_DO(player, { indexPeiDai, lingGenID }) {
    const { world } = player;
    const { worn } = gardenOf(world);
    const former = worn.indexOf(lingGenID);
    if (lingGenID && former >= 0) worn[former] = 0;
    worn[indexPeiDai - 1] = lingGenID;
    player.send('GC_LINGGEN_PEIDAI_QUERY', pages.GC_LINGGEN_PEIDAI_QUERY(world));
    const dialog = pages.GC_LINGGEN_PEIDAI_CHANGE_LINGGEN_QUERY(world, { indexPeiDai });
    player.send('GC_LINGGEN_PEIDAI_CHANGE_LINGGEN_QUERY', dialog);
  },
};

const tellStage = (player: Player) =>
  player.send('GC_LINGGEN_LINGSHI_QUERY', pages.GC_LINGGEN_LINGSHI_QUERY(player.world));
