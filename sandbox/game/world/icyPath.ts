import type { Given } from '../../../protocol/codec';
import type { IceSwordPointInfo, IceswordInfo } from '../../../src/net/wire/records';
import { icyWayAt } from '../../maps/paths';
import { ANY_HERO, JADE } from './items';
import { at } from './names';
import { perWorld } from './perWorld';
import type { Asked, World } from './World';

const CHEST = 602099;
const enemies: [name: string, body: number][] = [
  ['雪妖', 2014],
  ['冰魄', 3010],
  ['寒蛟', 1014],
  ['霜将', 2003],
];
const PLACES = 9;

interface Trial {
  diff: number;
  /** How many places are done with. */
  passed: number;
  sneaked: boolean;
  cured: Set<string>;
  borrowed: string;
  lent: string;
}

export const trialOf = perWorld(
  (): Trial => ({ diff: 0, passed: 0, sneaked: false, cured: new Set(), borrowed: '', lent: '' }),
);

/** Every third place is a treasure. */
const place = (index: number): Given<IceSwordPointInfo> => {
  const x = 160 + 225 * index;
  const spot = { id: index + 1, x: x - 50, y: Math.round(icyWayAt(x)) - 90 };
  if (index % 3 === 2) return { ...spot, boxBody: CHEST, rate: 100, fightBody: 0 };
  const [name, fightBody] = at(enemies, index);
  return { ...spot, name, fightBody, boxBody: 0, rate: index % 3 ? 70 : 55 };
};

const stones: Given<IceswordInfo>[] = Array.from({ length: 5 }, (_, index) => {
  const x = 300 + 430 * index;
  return { x, y: Math.round(icyWayAt(x)) - 290, rate: 70, icon: 101 + index, body: '' };
});

/** A fight that is won leads to the next place. */
export function passIce(world: World, id: number) {
  const trial = trialOf(world);
  if (id !== trial.passed + 1) return;
  trial.passed++;
  trial.sneaked = false;
}

const helpers = ({ roles, heroes }: World) =>
  [1, 2, 3, 4].map((index) => {
    const { uuid: ownUuid, name: ownName } = roles[index];
    return { hero: heroes[index], ownUuid, ownName };
  });

const wounds = [10_000, 7200, 3500, 0, 0, 8800];

export const iceDetails = {
  GC_ICESWORD_QUERY(world: World) {
    const { diff, passed } = trialOf(world);
    const list = Array.from({ length: PLACES - passed }, (_, index) => place(passed + index));
    return { leftTime: 93_600, diff: diff || 1, list, mapPoint: stones, maxLv: 3 };
  },
  GC_ICESWORD_DIFF_QUERY: () => ({
    list: [1, 2, 3].map((diff) => ({
      ...{ diff, isOpen: diff < 3 ? 1 : 0, needZhandouli: diff === 2 ? 4_200_000 : 0 },
      showItems: [{}, {}, {}, {}],
    })),
  }),
  GC_ICESWORD_COPY_CHECK(world: World, { id }: Asked) {
    const [enemy] = [world.roles[3 + (Number(id) % 8)]];
    const heros = world.heroes.slice(3, 8);
    const touXiCost = { ...world.item(ANY_HERO), cnt: 2 };
    const hpLeftRate = heros.map((_, index) => (index ? 10_000 : 6400));
    const { sneaked } = trialOf(world);
    return {
      id: Number(id),
      diffName: '行者',
      enemy,
      heros,
      hpLeftRate,
      touXiCost,
      isTouXi: sneaked ? 1 : 0,
      down: 20,
    };
  },
  GC_ICESWORD_CURE_QUERY(world: World) {
    const { cured } = trialOf(world);
    const list = wounds.map((hpLeft, index) => ({ heroUuid: world.heroes[index].heroUuid, hpLeft }));
    return {
      list: list.filter(({ heroUuid, hpLeft }) => hpLeft < 10_000 && !cured.has(heroUuid)),
      cost1: { ...world.item(JADE), cnt: 20 },
      cost2: { ...world.item(JADE), cnt: 50 },
    };
  },
  GC_ICESWORD_HELP_FRIEND_LIST: (world: World) => ({ list: helpers(world) }),
  GC_ICESWORD_HELP_FRIEND_QUERY(world: World) {
    const { borrowed } = trialOf(world);
    const helpData = helpers(world).find(({ ownUuid }) => ownUuid === borrowed) ?? null;
    return { helpData, maxCnt: 3, leftCnt: borrowed ? 2 : 3, maxLv: 120 };
  },
  GC_ICESWORD_HELP_MY(world: World) {
    const { lent } = trialOf(world);
    return { help: world.heroes.find(({ heroUuid }) => heroUuid === lent) ?? null, reward: world.item(JADE) };
  },
};
