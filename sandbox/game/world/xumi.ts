import { arenasOf } from './arenas';
import { JADE } from './items';
import { perWorld } from './perWorld';
import type { Asked, World } from './World';

export const OWN = 1;
const [CAMP, LARGE, SMALL, MINE] = [0, 1, 2, 10];
const [DEPLOYMENT, BATTLE] = [2, 3];
const GUARDED = 3;
/** The kind of fight for a city. */
const FIGHT = 69;
const GAIN = 20;
/** In jade. */
export const ATTEMPT_PRICE = 50;

/** Kind, side, state and place of each city: three clans around a gold mine. */
const plan = [
  [CAMP, 1, 0, 630, 1600],
  [CAMP, 2, 0, 130, 260],
  [CAMP, 3, 0, 1130, 260],
  [LARGE, 1, 3, 360, 1330],
  [SMALL, 1, 3, 900, 1330],
  [LARGE, 2, 0, 170, 640],
  [SMALL, 2, 1, 320, 980],
  [LARGE, 3, 2, 1090, 640],
  [SMALL, 3, 0, 940, 980],
  [MINE, 0, 0, 630, 820],
] as const;
const names = '昆仑墟 蓬莱渚 方壶山 玄圃 弱水 瀛洲 归墟 岱舆 员峤 金矿'.split(' ');

interface Team {
  city: number;
  role: number;
  index: number;
  beatenBy: number;
}

const logOf = (logType: number, minutes: number) => ({ upTime: Math.floor(Date.now() / 1000) - 60 * minutes, logType });

/** Every side has three teams in each of its cities, and the player's clan has some more. */
function makeWar({ roles, clans }: World) {
  const [own, second, third] = clans.map(({ unionName }) => unionName);
  const placed = plan.flatMap(([kind], place) =>
    kind === MINE
      ? []
      : [1, 2, 3].map((role) => ({ city: place + 1, role: role + place, index: 1 + (place % 3), beatenBy: 0 })),
  );
  const free = [0, 20, 21, 22].map((role) => ({ city: 0, role, index: 1, beatenBy: 0 }));
  const victory = [own, roles[4].name, '归墟', second, roles[7].name].join('|');
  const story = [`${second}|玄圃|3|40`, victory, `${third}|500`, '500'];
  return {
    teams: [...placed, ...free] as Team[],
    sides: plan.map(([, side]) => side as number),
    states: plan.map(([, , state]) => state as number),
    rallies: new Set([6]),
    hasSigned: 0,
    hasReward: 0,
    /** What the player has guessed, question by question. */
    guesses: [0, 0, 0],
    contribution: 320,
    attempts: 7,
    bought: 1,
    clanLog: story.map((params, index) => ({ ...logOf(index + 2, 10 * (index + 1)), params })),
    ownLog: [2, 3, 4, 5].map((logType) => ({
      ...{ ...logOf(logType, 15 * logType), post: 2, name: roles[3].name, teamIndex: 1, cityName: '弱水' },
      ...{ contribution: 320, addContribution: GAIN },
    })),
  };
}

export const xumiOf = perWorld((world): ReturnType<typeof makeWar> => makeWar(world));

/** The player has beaten a team: "city|player|server|team". With the last one the city falls to his clan. */
export function beatTeam(world: World, params: string) {
  const war = xumiOf(world);
  const [city, uuid, , index] = params.split('|');
  const defenders = war.teams.filter((team) => team.city === Number(city));
  const beaten = defenders.find(({ role, index: own }) => world.roles[role].uuid === uuid && own === Number(index));
  if (!beaten) return;
  beaten.beatenBy = OWN;
  war.attempts = Math.max(0, war.attempts - 1);
  war.contribution += GAIN;
  const { name } = world.roles[beaten.role];
  war.ownLog.unshift({
    ...{ ...logOf(1, 0), post: 0, name, teamIndex: 1, cityName: names[Number(city) - 1] },
    ...{ contribution: war.contribution, addContribution: GAIN },
  });
  if (defenders.some(({ beatenBy }) => !beatenBy)) return;
  for (const team of defenders) team.city = 0;
  war.sides[Number(city) - 1] = OWN;
  war.states[Number(city) - 1] = GUARDED;
  war.clanLog.unshift({ ...logOf(1, 0), params: `${world.clans[0].unionName}|${names[Number(city) - 1]}|4|60` });
}

function cityOf(world: World, id: number) {
  const { teams, sides, states, rallies } = xumiOf(world);
  const [lv, , , x, y] = plan[id - 1];
  const cnt = teams.filter(({ city }) => city === id).length;
  return {
    ...{ id, lv, pos: sides[id - 1], state: states[id - 1], x, y, cnt, name: names[id - 1], icon: 101 },
    ...{
      isLink: Number(id !== 5),
      isGather: Number(rallies.has(id)),
      maxCnt: lv === LARGE ? 10 : lv === CAMP ? cnt : 5,
    },
    ...{ cd: id === 8 ? 600 : 0, perJifen: 10 * (lv + 1) },
  };
}

const member = (world: World, { city, role, index, beatenBy }: Team) => ({
  ...{ uuid: world.roles[role].uuid, teamIndex: index, roleBase: world.roles[role] },
  ...{ heroList: world.heroes.slice(role, role + 5), cityID: city, cityName: names[city - 1] ?? '' },
  ...{ cd: role === 21 ? 90 : 0, pos: beatenBy, pilao: role % 4 },
});

/** The player's clan and those that it meets, named with their servers. */
export const warClans = ({ clans }: World) =>
  clans.slice(0, 3).map((clan, index) => ({ ...clan, unionName: `${clan.unionName}[S${index + 1}]` }));

const attempts = (world: World) => ({ item: { ...world.item(JADE), cnt: 10 }, nowCnt: xumiOf(world).attempts });

export const xumiDetails = {
  GC_XMWAR_MAP_QUERY: (world: World) => ({
    state: world.phases.sumeru === DEPLOYMENT ? DEPLOYMENT : BATTLE,
    ...{ leftTime: 3600, list: plan.map((_, place) => cityOf(world, place + 1)), ...attempts(world) },
    unionList: warClans(world).map(({ unionName }, index) => ({
      ...{ pos: index + 1, unionName, jifen: 12000 - 900 * index, perJifen: 60 },
      cnt: xumiOf(world).sides.filter((side) => side === index + 1).length,
    })),
    ...{ nowBuyCnt: xumiOf(world).bought, buyMax: 10, recoverTime: 900 },
    ...{ contribution: xumiOf(world).contribution, myPos: OWN, post: 1 },
  }),
  GC_XMWAR_CITY_QUERY(world: World, { id }: Asked) {
    const city = cityOf(world, Number(id) || 7);
    const defendList = xumiOf(world).teams.filter((team) => team.city === city.id);
    return {
      ...{
        city,
        unionName: warClans(world)[city.pos - 1]?.unionName,
        defendList: defendList.map((team) => member(world, team)),
      },
      ...{ post: 1, myPos: OWN, isQuick: Number(arenasOf(world).skips.has(FIGHT)), ...attempts(world) },
    };
  },
  GC_XMWAR_MEMBER_QUERY(world: World) {
    const { teams, sides } = xumiOf(world);
    return {
      list: teams
        .filter(({ city, beatenBy }) => !beatenBy && (sides[city - 1] ?? OWN) === OWN)
        .map((team) => member(world, team)),
    };
  },
  GC_XMWAR_BUY_QUERY: (world: World) => ({ item: { ...world.item(JADE), cnt: 1 }, price: ATTEMPT_PRICE }),
  GC_XMWAR_LOG_UNION: (world: World) => ({ list: xumiOf(world).clanLog }),
  GC_XMWAR_LOG_MEMBER: (world: World) => ({ list: xumiOf(world).ownLog }),
  GC_XMWAR_COMBAT_UNION_TIP: (world: World) => ({
    ...{ curRound: 2, maxRound: 3, beatCnt: 21, holdCnt: 5, defendCnt: 9 },
    rank: warClans(world).map((union, index) => ({ rank: index + 1, jiFen: 12000 - 900 * index, union })),
    roles: [1, 2, 3].map((type) => ({ type, cnt: 40 * type, role: type === 3 ? { uuid: '' } : world.roles[type] })),
  }),
};
