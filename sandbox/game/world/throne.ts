import type { Given } from '../../../protocol/codec';
import type { RoleBase, ThroneRecordInfo } from '../../../src/net/wire/records';
import { fightersOf } from './lineUps';
import type { Role } from './people';
import { lineUpOf, rankOf, rosterOf } from './roster';
import type { World } from './World';

const THRONE = 54;
const SEATS = 6;
/** Seats 1, 2 and 3, 4 to 6. */
const tierOf = (id: number) => (id > 3 ? 2 : id > 1 ? 1 : 0);
const names = ['混元金仙', '大罗真仙', '太乙散仙'];
const needs = [10, 30, 60];

interface Seat {
  holder: Role | undefined;
  protectors: Role[];
  records: Given<ThroneRecordInfo>[];
}

interface Throne {
  seats: Seat[];
  applicants: Role[];
  /** Seats that the player wants to protect. */
  applied: Set<number>;
}

const known = new WeakMap<World, Throne>();

/** The last seat is vacant at first. */
export function throneOf(world: World): Throne {
  const people = rosterOf(world).filter(({ role }) => role !== world.me);
  const throne = known.get(world) ?? {
    seats: Array.from({ length: SEATS }, (_, index) => ({
      holder: index === SEATS - 1 ? undefined : people[index].role,
      protectors:
        index === SEATS - 1 ? [] : people.slice(10 + index * 3, 10 + index * 3 + (index % 3)).map(({ role }) => role),
      records: [],
    })),
    applicants: people.slice(40, 43).map(({ role }) => role),
    applied: new Set(),
  };
  known.set(world, throne);
  return throne;
}

/** Others have taken the player's seat: `phase throne 0`. */
function loseSeat(world: World) {
  const seat = throneOf(world).seats.find(({ holder }) => holder === world.me);
  if (seat) seat.holder = world.roles[60];
  delete world.phases.throne;
}

export const seatOf = (world: World) => throneOf(world).seats.findIndex(({ holder }) => holder === world.me) + 1;

/** A challenge has ended: whoever wins sits down. */
export function endChallenge(world: World, combatType: number, params: string, isWon: boolean) {
  const id = Number.parseInt(params, 10);
  const seat = combatType === THRONE ? throneOf(world).seats[id - 1] : undefined;
  if (!seat) return;
  seat.records.unshift({
    ...{ roleBase: world.me, heroList: fightersOf(world, 54), time: 1, videoUuid: 'v1', evolveCnt: 1 },
    isWin: isWon ? 1 : 0,
  });
  if (!isWon) return;
  for (const other of throneOf(world).seats) if (other.holder === world.me) other.holder = undefined;
  seat.holder = world.me;
  seat.protectors = [];
}

const titleOf = (id: number) => ({
  ...{ name: names[tierOf(id)], icon: 716_020 + id },
  attrs: [
    { key: 101, value: 1200 - 300 * tierOf(id) },
    { key: 102, value: 8600 - 2000 * tierOf(id) },
  ],
});

const roleOf = (role: Role | undefined): Given<RoleBase> => role ?? {};

export const throneDetails = {
  GC_THRONE_QUERY(world: World) {
    if (world.phases.throne === 0) loseSeat(world);
    const own = seatOf(world);
    const { seats, applicants } = throneOf(world);
    return {
      list: seats.map(({ holder, protectors }, index) => ({
        ...{ id: index + 1, body: holder?.body ?? 0, name: holder?.name ?? '', ownerUuid: holder?.uuid ?? '' },
        ...{
          chenghaoIcon: titleOf(index + 1).icon,
          state: 1,
          tuTengBody: 0,
          hufaList: protectors,
          hufaCnt: 3 - tierOf(index + 1),
        },
      })),
      ranks: names.map((desc, index) => ({ desc, rank: needs[index] })),
      ...{ isRed: own && applicants.length ? 1 : 0, applyID: own ? 1 : 0 },
    };
  },
  GC_THRONE_DETAIL(world: World, { id: asked }: { id?: unknown }) {
    const id = Number(asked) || 1;
    const { holder } = throneOf(world).seats[id - 1];
    return {
      ...{
        id,
        owner: holder ?? null,
        body: holder?.body ?? 0,
        evolveCnt: 3,
        needRank: needs[tierOf(id)],
        myRank: rankOf(world),
      },
      ...{ heroes1: lineUpOf(world, id), heroes5: lineUpOf(world, id + 1), heroes10: lineUpOf(world, id + 2) },
      ...{ titleBody: titleOf(id).icon, attrs: titleOf(id).attrs },
    };
  },
  GC_THRONE_RECORD_QUERY: (world: World, { id }: { id?: unknown }) => ({
    list: throneOf(world).seats[(Number(id) || 1) - 1].records,
  }),
  GC_THRONE_HUFA_APPLY_LIST: (world: World) => ({
    list: throneOf(world).applicants.map((role) => ({ role, unionName: '凌霄阁' })),
  }),
  GC_THRONE_HUFA_QUERY(world: World, { id: asked }: { id?: unknown }) {
    const id = Number(asked) || 1;
    const { seats, applied } = throneOf(world);
    const { holder, protectors } = seats[id - 1];
    return {
      ...{ id, ownerRoleBase: roleOf(holder), hufaList: protectors, chenghao: titleOf(id) },
      ...{ isApply: applied.has(id) ? 1 : 0, hufaCnt: 3 - tierOf(id) },
    };
  },
  GC_THRONE_HUFA_ROLE_QUERY(world: World, { id: asked, index }: { id?: unknown; index?: unknown }) {
    const id = Number(asked) || 2;
    const slot = Number(index) || 1;
    const protector = throneOf(world).seats[id - 1].protectors[slot - 1];
    return { id, index: slot, hufaRoleBase: roleOf(protector), chenghao: titleOf(id) };
  },
};
