import type { Role } from './people';
import { bubbles } from './talk';
import type { Asked, World } from './World';

const CLANS = [6, 120, 121];
const CHALLENGES = 2;

/** The boards of the hall, tab by tab: number and name. */
const halls: Record<number, [boardType: number, name: string][]> = {
  1: [
    [1, '战力榜'],
    [2, '众生榜'],
    [3, '仙家榜'],
    [4, '妖族榜'],
    [6, '门派榜'],
    [7, '等级榜'],
  ],
  2: [
    [8, '竞技榜'],
    [9, '通天塔榜'],
    [11, '九重天榜'],
    [14, '玄境榜'],
  ],
};
/** Those after it are of the clans' war. */
const WARS = 120;
const names = new Map(Object.values(halls).flat());

function ranked({ zhandouli, lv }: Role, boardType: number, place: number) {
  if (boardType === 7) return `${lv}级`;
  if (boardType > WARS) return String(5200 - 60 * place);
  return boardType > 7 ? `第${240 - 3 * place}层` : String(zhandouli);
}

/** Everybody by rank; clans are told as if they were players. */
function entries(world: World, boardType: number) {
  if (!CLANS.includes(boardType)) {
    return world.roles.map((roleBase, place) => ({
      rank: place + 1,
      // Our figures are tall: a title would lie across the leader's face.
      roleBase: place ? roleBase : { ...roleBase, chenghaoIcon: 0 },
      value: ranked(roleBase, boardType, place),
    }));
  }
  return world.clans.map(({ unionUuid, unionName, bannerID, unionLV, zhandouli }, place) => ({
    rank: place + 1,
    roleBase: { uuid: unionUuid, name: unionName, head: bannerID, lv: unionLV },
    value: String(zhandouli),
  }));
}

/** The others bring nothing. */
const hasGoals = (boardType: number) => boardType !== 8;

const boardInfo = (world: World, [boardType, name]: [number, string], index: number) => ({
  ...{ boardType, name, bg: 1 + index, red: hasGoals(boardType) ? Number(world.isDue('GC_BILLBOARD_AIM_QUERY')) : -1 },
  firstItem: boardType === 14 ? null : entries(world, boardType)[0],
});

/** What the leader's statue can say. */
export const sayings = [...bubbles, '今日宜闭关，不宜下山。', '仙途漫漫，且行且歌。'];
const chosen = new WeakMap<World, readonly number[]>();
export const setBubbles = (world: World, ids: readonly number[]) => chosen.set(world, ids);

export const boardDetails = {
  GC_BILLBOARD_MAIN_QUERY(world: World, { panelParam, tag }: Asked) {
    const tagType = Number(tag ?? panelParam) === CHALLENGES ? CHALLENGES : 1;
    const listRed = world.isDue('GC_BILLBOARD_AIM_QUERY') ? 6 : 0;
    return { tagType, list: halls[tagType].map((board, index) => boardInfo(world, board, index)), listRed };
  },
  GC_BILLBOARD_QUERY(world: World, { boardType: asked, directQuery }: Asked) {
    const boardType = Number(asked);
    const list = entries(world, boardType);
    const tabs = Object.values(halls).find((boards) => boards.some(([type]) => type === boardType)) ?? [];
    return {
      ...{ boardType, list, boardName: names.get(boardType) ?? '排行榜', title1: '玩家', title2: '成绩', queryType: 0 },
      directQuery: boardType > WARS && boardType < 124 ? 1 : Number(directQuery),
      myData: list[0],
      ...{ red: hasGoals(boardType) ? Number(world.isDue('GC_BILLBOARD_AIM_QUERY')) : -1, helpMiscID: boardType },
      tabDatas: tabs.map((board, index) => boardInfo(world, board, index)),
    };
  },
  GC_BILLBOARD_AIM_QUERY: ({ roles }: World) => ({
    list: [0, 1, 1, 2, 0, 0].map((state, index) => ({
      ...{ aimID: index + 1, state, desc: `首位战力达到${(index + 1) * 100}万的玩家` },
      roleBase: index < 4 ? roles[index + 3] : null,
    })),
  }),
  GC_BUBBLE_QUERY: (world: World) => ({
    bubbles: sayings.map((desc, index) => ({
      ...{ id: index + 1, desc },
      isChoose: (chosen.get(world) ?? [1, 2, 3]).includes(index + 1) ? 1 : 0,
    })),
  }),
};
