import type { Flow, Player } from '../Player';
import { makeTargets } from '../world/furnace';
import { detailOf, powerOf } from '../world/growth';
import type { Hero } from '../world/heroes';
import { costOf, materialsOf, skillsOf, stagesOf, starInfo, starSkills } from '../world/stars';

const STAGES = 4;
const AT_FURNACE = 1;

export const flow: Flow = {
  CG_HERO_STAR_QUERY: (player, { heroUuid, stageIndex }) => tell(player, find(player, heroUuid), stageIndex),
  CG_HERO_STAR_DO(player, { heroUuid, itemIDs, selectIndexes, source }) {
    const hero = find(player, heroUuid);
    if (!hero) return;
    if (source === AT_FURNACE) {
      raiseAtFurnace(player, hero, itemIDs, selectIndexes);
    } else if (pay(player, hero, itemIDs, selectIndexes)) {
      rise(player, hero, 0);
      tell(player, hero);
    }
  },
  CG_HERO_STAGE_DO(player, { heroUuid, itemIDs, selectIndexes, stageIndex }) {
    const hero = find(player, heroUuid);
    const stage = hero && starInfo(player.world, hero).heroStage?.find((one) => one.stageIndex === stageIndex);
    if (!hero || !stage || !pay(player, hero, itemIDs, selectIndexes)) return;
    const before = detailOf(hero);
    const after = { ...before, attrs: before.attrs?.map(({ key, value }) => ({ key, value: Number(value) + 60 })) };
    const done = [...(stagesOf.get(hero) ?? []), stageIndex];
    stagesOf.set(hero, done);
    player.send('GC_HERO_STAGE_DO', { heroUuid, stageName: stage.name, stageIndex, before, after, items: [] });
    if (done.length === STAGES) rise(player, hero, stageIndex);
    tell(player, hero);
  },
  CG_HERO_STAR_SKILL_QUERY(player, { heroUuid }) {
    const hero = find(player, heroUuid);
    const usingSkillID = [...((hero && skillsOf.get(hero)) ?? [])];
    player.send('GC_HERO_STAR_SKILL_QUERY', { heroUuid, qianNeng: starSkills(), usingSkillID });
  },
  CG_HERO_STAR_SKILL_ACTIVE(player, { heroUuid, id }) {
    const hero = find(player, heroUuid);
    if (!hero) return;
    const starOf = (skill: number) => starSkills().find((entry) => entry.skill?.id === skill)?.needStar;
    const others = (skillsOf.get(hero) ?? []).filter((used) => starOf(used) !== starOf(id));
    skillsOf.set(hero, [...others, id]);
    player.send('GC_HERO_STAR_SKILL_ACTIVE', { heroUuid, usingSkillID: [...others, id] });
    tell(player, hero);
  },
};

const find = ({ world }: Player, uuid: string) => world.heroes.find(({ heroUuid }) => heroUuid === uuid);

function tell(player: Player, hero: Hero | undefined, stageIndex = 0) {
  if (hero) player.send('GC_HERO_STAR_QUERY', { info: starInfo(player.world, hero, stageIndex), flag: 0 });
}

/** The furnace takes two heroes, and shows what else it can make now. */
function raiseAtFurnace(player: Player, hero: Hero, ids: readonly number[], indexes: readonly number[]) {
  if (ids.length !== 2) return player.say('材料不足');
  giveAway(player, ids, indexes);
  rise(player, hero, 0, AT_FURNACE);
  player.send('GC_HERO_ADD', { hero });
  player.send('GC_HECHENG_HERO_QUERY', { list: makeTargets(player.world) });
}

function rise(player: Player, hero: Hero, stageIndex: number, source = 0) {
  const { heroUuid } = hero;
  const before = detailOf({ ...hero });
  hero.star++;
  hero.zhandouli = powerOf(hero);
  stagesOf.delete(hero);
  const qianNeng = starSkills().filter(({ needStar }) => needStar === hero.star);
  const after = detailOf(hero);
  player.send('GC_HERO_STAR_DO', { heroUuid, before, after, skills: [], qianNeng, stageIndex, items: [], source });
}

/** Takes the heroes and items that the player gives for a step. */
function pay(player: Player, hero: Hero, ids: readonly number[], indexes: readonly number[]) {
  const cost = costOf(player.world, hero);
  const needed = materialsOf(hero).reduce((sum, { cnt }) => sum + cnt, 0);
  if (ids.length !== needed) return player.say('材料不足');
  if (!player.pay([cost])) return;
  giveAway(player, ids, indexes);
  return true;
}

/** An index of 0 means an item. */
export function giveAway(player: Player, ids: readonly number[], indexes: readonly number[]) {
  const { heroes } = player.world;
  ids.forEach((id, place) => {
    const at = heroes.findIndex(({ bagIndex }) => bagIndex === indexes[place]);
    if (!indexes[place]) player.give(id, -1);
    else if (at >= 0) player.send('GC_HERO_DEL', { heroUuid: heroes.splice(at, 1)[0].heroUuid });
  });
}
