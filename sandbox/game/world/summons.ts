import type { Given } from '../../../protocol/codec';
import type { DrawResult } from '../../../src/net/wire/records';
import { detailOf } from './growth';
import { addHero, type Hero } from './heroes';
import { JADE } from './items';
import { perWorld } from './perWorld';
import type { World } from './World';

const DESTINY = 1;
const POINTS = 2;
const FRIENDS = 11;
const STARS = 122;
const FULL = 400;

/** What the draws are paid with; all others take the tokens of the camps. */
const tickets: Record<number, number> = { [DESTINY]: 501, [FRIENDS]: 503 };
const CAMP_TOKEN = 123;
/** By the kind of draw. */
const camps: Record<number, number> = { 4: 4, 5: 5, 6: 1 };

interface Stele {
  free: number;
  points: number;
  skips: number;
}

export const steleOf = perWorld((): Stele => ({ free: 1, points: 380, skips: 0 }));

const some = (world: World, id: number, cnt: number) => ({ ...world.item(id)!, cnt });

export const ticketOf = (world: World, drawType: number, count: number) =>
  some(world, tickets[drawType] ?? CAMP_TOKEN, count);

/** What draws cost whoever has no tickets. */
export const jadeFor = (world: World, count: number) => some(world, JADE, count === 1 ? 280 : 2680);

/** How heroes are presented. */
export function resultOf(hero: Hero): Given<DrawResult> {
  const { skillList, beSkill, biaoQian } = detailOf(hero);
  return { heroSimple: hero, itemData: null, isNew: 0, isHero: 1, skillList, beSkill, biaoQian };
}

/** Ten draws bring one of the best and one nearly as good; the points buy one of the best. */
function qualityAt(place: number, count: number, drawType: number) {
  if (drawType === POINTS) return 6;
  if (count === 1) return 3 + Math.floor(Math.random() ** 2 * 4);
  return [4, 3, 5, 3, 4, 3, 3, 6, 3, 4][place];
}

/** Heroes who are drawn: they join the others, but for the weak ones, who become star stones. */
export function draw(world: World, drawType: number, count: number) {
  const camp = camps[drawType];
  const heroes = Array.from({ length: count }, (_, place) => {
    const quality = qualityAt(place, count, drawType);
    const known = world.heroes.filter((hero) => hero.color === quality && (!camp || hero.camp === camp));
    const { id } = known[Math.floor(Math.random() * known.length)] ?? world.heroes[0];
    const hero = addHero(world.heroes, id);
    hero.star = Math.min(quality, 5);
    return hero;
  });
  const weak = heroes.filter(({ color }) => color === 3);
  for (const hero of weak) world.heroes.splice(world.heroes.indexOf(hero), 1);
  return { heroes, weak, items: weak.map(() => some(world, STARS, 2)) };
}

export const summonDetails = {
  GC_DRAWCARD_QUERY: (world: World, { panelParam }: { panelParam?: unknown }) => {
    const drawType = Number(panelParam) || DESTINY;
    const { free, points, skips } = steleOf(world);
    const isDestiny = drawType === DESTINY;
    return {
      info: {
        ...{ drawType, useItem1: ticketOf(world, drawType, 1), useItem2: ticketOf(world, drawType, 10) },
        ...{ buyCost1: 280, buyCost2: 2680, leftFreeTime: free ? 0 : 7200, leftFreeCnt: isDestiny ? free : 0 },
        ...{ jifen: points, maxJifen: drawType === FRIENDS ? 0 : FULL, leftCnt: 0 },
        ...{ redflag: 2 * free, isRefresh: 0, isShowTeHui: isDestiny ? 1 : 0, isSkipAni: skips },
      },
    };
  },
  GC_DRAWCARD_HUANLING_QUERY: (world: World) => ({
    heroes: world.heroes.filter(({ color, star }) => color === 6 && star > 5),
    ...{ jifen: steleOf(world).points, maxJifen: FULL, curCharge: 128, needCharge: 98 },
  }),
};
