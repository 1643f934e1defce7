import type { Given } from '../../../protocol/codec';
import type { InviteInfo, JjcTeamLogInfo, TeamData } from '../../../src/net/wire/records';
import type { Hero } from './heroes';
import { fightersOf } from './lineUps';
import { at, clanNames, serverNames } from './names';
import type { Role } from './people';
import { perWorld } from './perWorld';
import { lineUpOf, rosterOf, tiers } from './roster';
import type { World } from './World';

const DAY = 86_400;
const PLACES = 3;
/** Of the teams that are there from the start, so many have signed up; the others look for members. */
const FULL = 16;
const OPEN = 4;
const MOST_ATTEMPTS = 5;
const GAIN = 18;

export interface Mate {
  role: Role;
  heroes: Hero[];
}

export interface Team {
  identity: number;
  teamName: string;
  /** By the place in which they fight. */
  mates: (Mate | undefined)[];
  captain: string;
  joinZdl: number;
  verify: number;
  permit: number;
  applicants: Mate[];
  hasSignedUp: boolean;
  points: number;
}

/** What one player sees of the season. */
interface Season {
  beaten: Set<number>;
  attempts: number;
  refreshes: number;
  /** Teams that want to have him. */
  invitations: Set<number>;
  /** Whom he has asked. */
  asked: Set<string>;
  logs: Given<JjcTeamLogInfo>[];
}

/** Teams belong to all who play in a sandbox, as the clans do. */
const all = new WeakMap<World['clans'], Team[]>();
export const matesOf = ({ mates }: Team) => mates.filter((mate) => mate !== undefined);
export const powerOf = (team: Team) => matesOf(team).reduce((sum, { role }) => sum + role.zhandouli, 0);
export const myself = (world: World): Mate => ({ role: world.me, heroes: fightersOf(world, 56) });

function firstTeams(world: World): Team[] {
  const people = rosterOf(world).filter(({ role }) => role !== world.me);
  return Array.from({ length: FULL + OPEN }, (_, index) => {
    const mates = people.slice(index * PLACES, index * PLACES + (index < FULL ? PLACES : 1 + (index % 2)));
    return {
      ...{ identity: index + 1, teamName: `${at(clanNames, index)}${'甲乙'[Math.floor(index / clanNames.length)]}队` },
      mates: Array.from({ length: PLACES }, (_place, place) => mates[place]),
      captain: mates[0].role.uuid,
      ...{ joinZdl: 500_000 * (1 + (index % 9)), verify: index % 2, permit: 1, applicants: [] },
      ...{ hasSignedUp: index < FULL, points: index < FULL ? 1900 - 30 * index : 0 },
    };
  });
}

export function teamsOf(world: World) {
  if (!all.has(world.clans)) all.set(world.clans, firstTeams(world));
  return all.get(world.clans)!;
}

export const seasonOf = perWorld(
  (): Season => ({
    ...{ beaten: new Set(), attempts: 3, refreshes: 0, invitations: new Set([FULL + 1, FULL + 3]), asked: new Set() },
    logs: [],
  }),
);

export const teamOf = (world: World, uuid = world.me.uuid) =>
  teamsOf(world).find((team) => matesOf(team).some(({ role }) => role.uuid === uuid));

const ranked = (world: World) =>
  teamsOf(world)
    .filter(({ hasSignedUp }) => hasSignedUp)
    .sort((one, other) => other.points - one.points);

function tell(world: World, team: Team): Given<TeamData> {
  const members = team.mates.flatMap((mate, index) => {
    return mate ? [{ ...mate, isMaster: mate.role.uuid === team.captain ? 1 : 0, pos: index + 1 }] : [];
  });
  const { identity, teamName, joinZdl, verify, points, hasSignedUp, applicants } = team;
  const hasApplied = applicants.some(({ role }) => role.uuid === world.me.uuid);
  return {
    ...{ identity, teamName, joinZdl, verify, zhandouli: powerOf(team), svrName: serverNames[identity % 4] },
    ...{ rank: ranked(world).indexOf(team) + 1, score: hasSignedUp ? points : Number(hasApplied) },
    simpleList: members.map(({ role, isMaster, pos }) => ({ roleBase: role, isMaster, pos })),
    detailList: members.map(({ role, heroes, isMaster, pos }) => ({ roleBase: role, objList: heroes, isMaster, pos })),
    isWin: seasonOf(world).beaten.has(identity) ? 1 : 0,
  };
}

/** Players without a team. */
export function free(world: World, name = ''): Given<InviteInfo>[] {
  const { asked } = seasonOf(world);
  return world.roles.flatMap((roleBase, index) => {
    if (!index || teamOf(world, roleBase.uuid) || !roleBase.name.includes(name)) return [];
    return [{ roleBase, objList: lineUpOf(world, index), isInvite: Number(asked.has(roleBase.uuid)) }];
  });
}

/** Four of those who could be fought, others after each refresh. */
function opponents(world: World, own: Team) {
  const others = ranked(world).filter((team) => team !== own);
  const first = (seasonOf(world).refreshes * 4) % (others.length - 3);
  return others.slice(first, first + 4);
}

/** How a challenge has ended. */
export function endTeamFight(world: World, identity: number, isWon: boolean) {
  const [own, other] = [teamOf(world), teamsOf(world).find((team) => team.identity === identity)];
  if (!own || !other) return;
  const season = seasonOf(world);
  const change = isWon ? GAIN : -GAIN;
  if (isWon) season.beaten.add(identity);
  season.attempts = Math.max(0, season.attempts - 1);
  own.points += change;
  season.logs.unshift({
    ...{ time: 1, isWin: isWon ? 1 : 0, videoUuid: 'v1', leftName: own.teamName, rightName: other.teamName },
    ...{ leftZhandouli: powerOf(own), rightZhandouli: powerOf(other) },
    ...{ leftScoreChange: change, rightScoreChange: -change },
  });
}

export const teamDetails = {
  /** `phase team 0` closes the season, 2 lets it be awaited. */
  GC_JJCTEAM_QUERY(world: World) {
    const own = teamOf(world);
    const season = seasonOf(world);
    const isMaster = own?.captain === world.me.uuid;
    const open = teamsOf(world).filter((team) => !team.hasSignedUp && matesOf(team).length < PLACES);
    const canSignUp = isMaster && !own.hasSignedUp && matesOf(own).length === PLACES;
    const flags = [season.invitations.size > 0 && !own, isMaster && own.applicants.length > 0, false, canSignUp];
    const now = Math.floor(Date.now() / 1000);
    return {
      info: {
        ...{ sysState: world.phases.team ?? 1, state: own ? (own.hasSignedUp ? 2 : 1) : 0, leftTime: 18 * DAY },
        teamList: (own?.hasSignedUp ? opponents(world, own) : open).map((team) => tell(world, team)),
        myTeamData: own ? tell(world, own) : null,
        ...{ inviteList: free(world).slice(0, 8), isMaster: isMaster ? 1 : 0, myZhandouli: world.me.zhandouli },
        ...{ tili: season.attempts, tiliMax: MOST_ATTEMPTS, tiliLeftTime: season.attempts < MOST_ATTEMPTS ? 3725 : 0 },
        redflags: flags.reduce((sum, flag, bit) => sum + (flag ? 1 << bit : 0), 0),
        ...{ startTime: now - 12 * DAY, endTime: now + 18 * DAY, lastTeamData: tell(world, ranked(world)[0]) },
        ...{ permit: own?.permit ?? 1, panelParam: 0 },
      },
    };
  },
  GC_JJCTEAM_DETAIL(world: World, { op, identity }: { op?: unknown; identity?: unknown }) {
    const team = teamsOf(world).find((one) => one.identity === Number(identity)) ?? teamsOf(world)[0];
    return { op: Number(op) || 1, team: tell(world, team) };
  },
  GC_JJCTEAM_FIND_TEAM(world: World, { teamName }: { teamName?: unknown }) {
    const found = teamsOf(world).filter((team) => !team.hasSignedUp && team.teamName.includes(String(teamName ?? '')));
    return { teams: found.map((team) => tell(world, team)) };
  },
  GC_JJCTEAM_FIND_MEMBER: (world: World, { playerName }: { playerName?: unknown }) => ({
    list: free(world, String(playerName ?? '')),
  }),
  GC_JJCTEAM_MEMBER_REFRESH: (world: World) => ({ list: free(world).reverse().slice(0, 8) }),
  GC_JJCTEAM_APPLY_LIST: (world: World) => ({
    list: (teamOf(world)?.applicants ?? []).map(({ role, heroes }) => ({ roleBase: role, objList: heroes })),
  }),
  GC_JJCTEAM_INVITE_LIST: (world: World) => ({
    list: teamsOf(world)
      .filter(({ identity }) => seasonOf(world).invitations.has(identity))
      .map((team) => tell(world, team)),
  }),
  GC_JJCTEAM_SET_QUERY(world: World) {
    const { joinZdl = 0, verify = 0, permit = 1 } = teamOf(world) ?? {};
    return { state: 0, zhandouli: joinZdl, verify, permit };
  },
  GC_JJCTEAM_BOARD_LIST: (world: World) => ({ list: ranked(world).map((team) => tell(world, team)) }),
  GC_JJCTEAM_BOARD_QUERY(world: World, { isLast }: { isLast?: unknown }) {
    const own = teamOf(world);
    return { isLast: Number(isLast) || 0, myData: own && !isLast ? tell(world, own) : null };
  },
  GC_JJCTEAM_LOG: (world: World) => ({ list: seasonOf(world).logs }),
  GC_JCTEAM_REWARD_QUERY(world: World, { type }: { type?: unknown }) {
    const own = teamOf(world);
    return {
      list: tiers('rankMin', 'rankMax'),
      myRank: own ? ranked(world).indexOf(own) + 1 : 0,
      type: Number(type) || 1,
    };
  },
};
