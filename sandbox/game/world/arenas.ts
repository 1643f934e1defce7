import type { Given } from '../../../protocol/codec';
import type { JjcLadderLogsInfo, JjcLogsInfo } from '../../../src/net/wire/records';
import type { Player } from '../Player';
import { gift, READY } from './gifts';
import type { Role } from './people';
import { perWorld } from './perWorld';
import { addPoints, type Contender, rankOf, rosterOf, tiers } from './roster';
import { endTeamFight } from './teams';
import type { World } from './World';

const DAY = 86_400;
const TICKET = 111;
const OPPONENTS = 5;
const LADDER_START = 36;
export const POINTS = 9;
export const LADDER = 41;
const TEAMS = 56;
/** After these, fights for points take a ticket. */
const FREE = 14;
const freeFights = ({ fights }: Arenas) => Math.max(0, FREE - fights);
/** A won fight brings so much, a lost one costs as much. */
const GAIN = 18;

interface Arenas {
  /** Fights for points, which fill the boxes. */
  fights: number;
  liked: Set<string>;
  /** Whether fights are skipped, by kind of fight. */
  skips: Set<number>;
  /** How often other opponents were asked for. */
  refreshes: number;
  rank: number;
  tickets: number;
  buys: number;
  logs: Given<JjcLogsInfo>[];
  ladderLogs: Given<JjcLadderLogsInfo>[];
}

export const arenasOf = perWorld(
  (): Arenas => ({
    ...{ fights: 12, liked: new Set(), skips: new Set(), refreshes: 0 },
    ...{ rank: LADDER_START, tickets: 5, buys: 3, logs: [], ladderLogs: [] },
  }),
);

/** Some of those around the player, who may be among them. */
function around(world: World, rank: number) {
  const roster = rosterOf(world).filter(({ role }) => role !== world.me);
  const first = Math.max(0, rank - 4 - 3 * (arenasOf(world).refreshes % 4));
  return roster.slice(first, first + OPPONENTS);
}

const likes = (world: World, { uuid }: Role, place: number) => {
  const isMobai = arenasOf(world).liked.has(uuid) ? 1 : 0;
  return { beMobaiCnt: 12_860 - 1200 * place + isMobai, isMobai };
};

const entry = (world: World, { role, points }: Contender, place: number) => ({
  ...{ rank: place + 1, jifen: points, roleBase: role, isRed: arenasOf(world).liked.has(role.uuid) ? 0 : 1 },
  ...likes(world, role, place),
});

/** What the player's points bring. */
const pointGifts = (world: World) =>
  [1200, 1400, 1600, 1800, 2000, 2400].map((need, index) => {
    const isReached = rosterOf(world)[rankOf(world) - 1].points >= need;
    return { id: index + 1, need, ...gift(world, `arena points ${index + 1}`, isReached, 3) };
  });

/** How a fight in an arena has ended; the page and the log tell of it. */
export function endDuel(player: Player, combatType: number, uuid: string, isWon: boolean) {
  const { world } = player;
  if (combatType === TEAMS) endTeamFight(world, Number.parseInt(uuid, 10), isWon);
  const arenas = arenasOf(world);
  const { role: opponent } = rosterOf(world).find(({ role }) => role.uuid === uuid) ?? rosterOf(world)[0];
  const isWin = isWon ? 1 : 0;
  if (combatType === POINTS) {
    const change = isWon ? GAIN : -GAIN;
    if (!freeFights(arenas)) player.pay([{ id: TICKET, cnt: 1 }]);
    arenas.fights++;
    addPoints(world, change);
    const roles = { atkRoleBase: world.me, defRoleBase: opponent };
    arenas.logs.unshift({
      videoUuid: 'v1',
      time: 1,
      isWin,
      ...roles,
      scoreChangeLeft: change,
      scoreChangeRight: -change,
    });
  }
  if (combatType === LADDER) {
    const oldRank = arenas.rank;
    if (isWon) arenas.rank = Math.max(1, arenas.rank - 3);
    arenas.tickets--;
    const content = `你挑战了${opponent.name}，${isWon ? '名次上升' : '名次不变'}`;
    const time = Math.floor(Date.now() / 1000);
    arenas.ladderLogs.unshift({ videoUuid: 'v1', time, content, isWin, oldRank, newRank: arenas.rank });
  }
}

/** Both sides of the last fight for points: what they have now, and how that has changed. */
export function lastPoints(world: World) {
  const [{ atkRoleBase, defRoleBase, scoreChangeLeft, scoreChangeRight } = {}] = arenasOf(world).logs;
  const pointsOf = (own?: object) => rosterOf(world).find(({ role }) => role === own)?.points;
  return atkRoleBase && [`${pointsOf(atkRoleBase)}|${scoreChangeLeft}`, `${pointsOf(defRoleBase)}|${scoreChangeRight}`];
}

export const arenaDetails = {
  GC_JJC_QUERY(world: World) {
    const { fights, skips } = arenasOf(world);
    const roster = rosterOf(world);
    const place = roster.findIndex(({ role }) => role === world.me);
    const goals = [5, 10, 15, 20, 30, 40, 50];
    return {
      info: {
        ...{ leftSec: 12 * DAY, fightCnt: fights, myRank: place + 1, myJifen: roster[place].points },
        boxList: goals.map((needCnt, index) => ({
          ...{ id: index + 1, needCnt, ...gift(world, `arena box ${needCnt}`, fights >= needCnt) },
        })),
        ...{ isQuick: skips.has(POINTS) ? 1 : 0, quickTip: '', leftFreeCnt: freeFights(arenasOf(world)), refreshCD: 0 },
        fightItem: { ...world.item(TICKET), cnt: 1 },
        ...{
          leftMobaiCnt: 3,
          myZhandouli: 2_400_000,
          isChengJiuRed: pointGifts(world).some(({ state }) => state === READY) ? 1 : 0,
        },
      },
      opponents: around(world, place).map((rival) => entry(world, rival, roster.indexOf(rival))),
      topThree: roster.slice(0, 3).map((leader, index) => entry(world, leader, index)),
    };
  },
  GC_JJC_REWARD_QUERY: (world: World, { type }: { type?: unknown }) => ({
    ...{ type: Number(type) || 1, myRank: rankOf(world) },
    list: tiers('minRank', 'maxRank'),
  }),
  GC_JJC_LOGS: (world: World) => ({ list: [...arenasOf(world).logs, ...formerLogs(world)] }),
  GC_JJC_CHENGJIU_REWARD_QUERY(world: World) {
    return { nowJiFen: rosterOf(world)[rankOf(world) - 1].points, list: pointGifts(world) };
  },
  GC_JJC_BEFIGHT_QUERY: () => ({ winCnt: 3, loseCnt: 5, scoreChange: -24 }),

  GC_JJC_LADDER_QUERY(world: World) {
    const { rank, tickets, buys, skips } = arenasOf(world);
    const role = ({ role: roleBase }: Contender, at: number) => ({ rank: at, roleBase, ...likes(world, roleBase, at) });
    return {
      info: {
        ...{ state: 1, leftTime: 3 * DAY, myRank: rank, myZhandouli: 2_400_000 },
        ...{ leftCnt: tickets, leftBuyCnt: buys, buyCost: 50, leftMobaiCnt: 3, refreshCD: 5, saodang: 1 },
        targetList: around(world, rank).map((rival, index) => role(rival, Math.max(1, rank - 1 - 4 * index))),
        topList: rosterOf(world)
          .slice(0, 3)
          .map((leader, index) => role(leader, index + 1)),
        ...{ isQuick: skips.has(LADDER) ? 1 : 0, quickTip: '' },
      },
    };
  },
  GC_JJC_LADDER_REWARD_QUERY: (world: World) => ({
    list: tiers('rankMin', 'rankMax'),
    myRank: arenasOf(world).rank,
  }),
  GC_JJC_LADDER_LOGS: (world: World) => ({ list: arenasOf(world).ladderLogs }),
};

/** Who has challenged the player before. */
const formerLogs = (world: World): Given<JjcLogsInfo>[] =>
  [1, 0, 1].map((isWin, index) => ({
    ...{ videoUuid: 'v1', time: 3600 * (index * 9 + 2), isWin, defRoleBase: world.me },
    atkRoleBase: rosterOf(world)[30 + index].role,
    ...{ scoreChangeLeft: isWin ? 12 : -9, scoreChangeRight: isWin ? -12 : 9 },
  }));
