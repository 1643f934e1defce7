import type { Asked } from '../details';
import { JADE } from './items';
import type { World } from './World';

const OWN = 1;
const [CAMP, LARGE, SMALL, MINE] = [0, 1, 2, 10];
const BATTLE = 3;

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

const wars = new WeakMap<World, Team[]>();

/** Every side has three teams in each of its cities, and the player's clan has some more. */
function makeTeams(): Team[] {
  const placed = plan.flatMap(([kind], place) =>
    kind === MINE ? [] : [1, 2, 3].map((role) => ({ city: place + 1, role: role + place, index: 1, beatenBy: 0 })),
  );
  const free = [0, 4, 5, 6].map((role) => ({ city: 0, role, index: 2, beatenBy: 0 }));
  return [...placed, ...free];
}

export function teamsOf(world: World): Team[] {
  const teams = wars.get(world) ?? makeTeams();
  wars.set(world, teams);
  return teams;
}

/** The player has beaten a team: "city|player|server|team". */
export function beatTeam(world: World, params: string) {
  const [city, uuid, , index] = params.split('|');
  const key = [city, uuid, index].join();
  const beaten = teamsOf(world).find((team) => [team.city, world.roles[team.role].uuid, team.index].join() === key);
  if (beaten) beaten.beatenBy = OWN;
}

const sideOf = (city: number) => plan[city - 1]?.[1] ?? OWN;

function cityOf(world: World, id: number) {
  const [lv, pos, state, x, y] = plan[id - 1];
  const cnt = teamsOf(world).filter(({ city }) => city === id).length;
  return {
    ...{ id, lv, pos, state, x, y, cnt, name: names[id - 1], icon: 101, isLink: Number(id !== 5) },
    ...{ isGather: Number(id === 7), maxCnt: lv === LARGE ? 10 : 5, cd: id === 8 ? 600 : 0, perJifen: 10 * (lv + 1) },
  };
}

const member = (world: World, { city, role, index, beatenBy }: Team) => ({
  ...{ uuid: world.roles[role].uuid, teamIndex: index, roleBase: world.roles[role] },
  ...{ heroList: world.heroes.slice(role, role + 5), cityID: city, cityName: names[city - 1] ?? '' },
  ...{ cd: role === 5 && !city ? 90 : 0, pos: beatenBy, pilao: role % 4 },
});

const clans = ['太虚观[S1]', '月影宗[S2]', '天机阁[S3]'];
const attempts = (world: World) => ({ item: { ...world.item(JADE), cnt: 10 }, nowCnt: 7 });

export const xumiDetails = {
  GC_XMWAR_MAP_QUERY: (world: World) => ({
    ...{ state: BATTLE, leftTime: 3600, list: plan.map((_, place) => cityOf(world, place + 1)), ...attempts(world) },
    unionList: clans.map((unionName, index) => ({
      ...{ pos: index + 1, unionName, jifen: 12000 - 900 * index, perJifen: 60, cnt: 3 },
    })),
    ...{ nowBuyCnt: 1, buyMax: 10, recoverTime: 900, contribution: 320, myPos: OWN, post: 1 },
  }),
  GC_XMWAR_CITY_QUERY(world: World, { id }: Asked) {
    const city = cityOf(world, Number(id) || 7);
    const defendList = teamsOf(world).filter((team) => team.city === city.id);
    return {
      ...{ city, unionName: clans[city.pos - 1], defendList: defendList.map((team) => member(world, team)) },
      ...{ post: 1, myPos: OWN, isQuick: 0, ...attempts(world) },
    };
  },
  GC_XMWAR_MEMBER_QUERY: (world: World) => ({
    list: teamsOf(world)
      .filter(({ city }) => sideOf(city) === OWN)
      .map((team) => member(world, team)),
  }),
  GC_XMWAR_BUY_QUERY: (world: World) => ({ item: { ...world.item(JADE), cnt: 1 }, price: 50 }),
  GC_XMWAR_LOG_UNION: () => ({
    list: ['太虚观|归墟|4|60', '月影宗|玄圃|3|40', '太虚观|听雨|归墟|月影宗|南山客', '天机阁|500', '500'].map(
      (params, index) => ({ upTime: Math.floor(Date.now() / 1000) - 600 * index, logType: index + 1, params }),
    ),
  }),
  GC_XMWAR_LOG_MEMBER: () => ({
    list: [1, 2, 3, 4, 5].map((logType) => ({
      ...{ upTime: Math.floor(Date.now() / 1000) - 900 * logType, logType, post: 2, name: '一剑霜寒' },
      ...{ teamIndex: 1, contribution: 320, addContribution: 20, cityName: '弱水' },
    })),
  }),
  GC_XMWAR_COMBAT_UNION_TIP: (world: World) => ({
    ...{ curRound: 2, maxRound: 3, beatCnt: 21, holdCnt: 5, defendCnt: 9 },
    rank: clans.map((unionName, index) => ({
      ...{ rank: index + 1, jiFen: 12000 - 900 * index },
      union: { unionName, bannerID: index + 1, unionUuid: index ? `clan${index}` : world.me.unionUuid },
    })),
    roles: [1, 2, 3].map((type) => ({ type, cnt: 40 * type, role: type === 3 ? { uuid: '' } : world.roles[type] })),
  }),
};
