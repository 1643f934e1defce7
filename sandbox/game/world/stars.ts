import type { Given } from '../../../protocol/codec';
import type { HeroStarInfo } from '../../../src/net/wire/records';
import { attrsOf, detailOf } from './growth';
import type { Hero } from './heroes';
import type { World } from './World';

const STAR_STONE = 122;
const HIGHEST = 25;
const SKILL_STARS = [16, 18, 20, 21];

/** The stages that an awakened hero has behind him, and the star skills that he uses. */
export const stagesOf = new WeakMap<Hero, readonly number[]>();
export const skillsOf = new WeakMap<Hero, readonly number[]>();

/** The heroes that the next star takes. */
export function materialsOf({ id, name, icon, camp, star }: Hero) {
  const cond = (type: number, ofStar: number) => ({ type, id, name, icon, camp, star: ofStar, cnt: 1 });
  if (star < 4) return [cond(1, star), cond(3, 3)];
  return star < 16 ? [cond(2, 3), cond(3, 4)] : [cond(3, 3)];
}

export const costOf = (world: World, { star }: Hero) => ({ ...world.item(STAR_STONE)!, cnt: 1 + Math.floor(star / 2) });

/** Three for each of some stars. */
export function starSkills() {
  return SKILL_STARS.flatMap((needStar, group) =>
    [0, 1, 2].map((place) => {
      const id = 3001 + 3 * group + place;
      return {
        index: group + 1,
        needStar,
        skill: { id, icon: id, lv: 1, type: 0, pos: group + 1, need: 0, needLv: 0 },
      };
    }),
  );
}

/** The one that is used of each star, if one is. */
function usedSkills(hero: Hero) {
  const used = skillsOf.get(hero) ?? [];
  return SKILL_STARS.map((needStar, group) => {
    const choices = starSkills().filter((entry) => entry.needStar === needStar);
    const chosen = choices.find(({ skill }) => used.includes(skill.id)) ?? (needStar > hero.star ? choices[0] : null);
    return { index: group + 1, needStar, skill: chosen?.skill ?? null };
  });
}

export function starInfo(world: World, hero: Hero, asked = 0): Given<HeroStarInfo> {
  const done = stagesOf.get(hero) ?? [];
  const hasStages = hero.star > 15 && hero.star < 21;
  const canRise = hero.star < HIGHEST;
  const names = hasStages ? ['筑基', '凝神', '归元', '化境'] : [];
  const heroStage = names.map((name, index) => {
    const isActive = done.includes(index + 1);
    return { stageIndex: index + 1, name, isActive: Number(isActive), isRed: Number(!isActive) };
  });
  const [leftAttr, rightAttr] = [hero.star, hero.star + 1].map((star) => attrsOf({ ...hero, star }, hero.lv));
  return {
    hero: { ...detailOf(hero), stage: done.length },
    upData: canRise ? [{ leftAttr, rightAttr, skillUp: [] }] : [],
    costItem: canRise ? [costOf(world, hero)] : [],
    list: canRise ? materialsOf(hero) : [],
    qianNengShow: 16,
    qianNeng: hero.star > 14 ? usedSkills(hero) : [],
    stageIndex: hasStages ? asked || (heroStage.find(({ isActive }) => !isActive)?.stageIndex ?? 1) : 0,
    heroStage,
    needLv: hero.star > 22 ? 120 : 0,
  };
}
