import type { Given } from '../../../protocol/codec';
import type { UnionWishInfo } from '../../../src/net/wire/records';
import { GOLD, JADE } from './items';
import type { Clan, Role } from './people';
import type { World } from './World';

/** The smaller, the higher. */
export const [LEADER, ELDER, MEMBER] = [1, 2, 3];

interface Grab {
  player: Role;
  zuanshi: number;
  ts: number;
}

export interface Packet {
  index: number;
  desc: string;
  sender: Role;
  jade: number;
  shares: number;
  grabs: Grab[];
}

/** What all members of a clan share, whoever plays them. */
export interface ClanLife {
  posts: Map<string, number>;
  members: Map<string, Role>;
  applicants: Map<string, Role>;
  needLv: number;
  asksFirst: number;
  wishes: Map<string, Given<UnionWishInfo>>;
  packets: Packet[];
  log: string[];
}

const SHARES = 5;
const DAY = 86_400;
const wished = [111, 122, 203, 281, 501, 504];
const helps = new WeakMap<World, number>();
const sentPackets = new WeakMap<World, Map<number, number>>();
const lives = new WeakMap<Clan, ClanLife>();

const now = () => Math.floor(Date.now() / 1000);

export function lifeOf(world: World, clan: Clan): ClanLife {
  const known = lives.get(clan);
  if (known) return known;
  const members = new Map(
    world.roles.filter((role) => role.unionUuid === clan.unionUuid).map((role) => [role.uuid, role]),
  );
  const [leader, elder, wisher] = [...members.values()];
  const life: ClanLife = {
    posts: new Map([...members.keys()].map((uuid, place) => [uuid, [LEADER, ELDER, ELDER][place] ?? MEMBER])),
    members,
    applicants: new Map((leader ? world.roles.slice(60, 64) : []).map((role) => [role.uuid, role])),
    needLv: 1,
    asksFirst: 1,
    wishes: new Map(wisher ? [[wisher.uuid, wishOf(world, wisher, [0, 1])]] : []),
    packets: elder ? [{ index: 1, desc: '参与门派试炼', sender: elder, jade: 500, shares: SHARES, grabs: [] }] : [],
    log: [`05月20日|${leader?.name ?? ''}建立了门派`, '05月20日|门派升至2级', '05月21日|门派升至3级'],
  };
  lives.set(clan, life);
  return life;
}

/** The player's own clan, of which everybody who plays belongs to the members. */
export function ownLife(world: World) {
  const { myClan, me } = world;
  if (!myClan) return undefined;
  const life = lifeOf(world, myClan);
  if (!life.members.has(me.uuid)) join(world, myClan, me);
  return life;
}

export function join(world: World, clan: Clan, role: Role, post = MEMBER) {
  const life = lifeOf(world, clan);
  role.unionUuid = clan.unionUuid;
  life.applicants.delete(role.uuid);
  life.members.set(role.uuid, role);
  life.posts.set(role.uuid, post);
  clan.curCnt = life.members.size;
  life.log.push(`05月22日|${role.name}加入了门派`);
}

export function leave(world: World, clan: Clan, role: Role) {
  const life = lifeOf(world, clan);
  role.unionUuid = '';
  for (const list of [life.members, life.posts, life.wishes]) list.delete(role.uuid);
  clan.curCnt = life.members.size;
  life.log.push(`05月22日|${role.name}离开了门派`);
}

const items = (world: World, places: readonly number[]) =>
  places.map((place) => ({ ...world.item(wished[place])!, cnt: 5 }));

function wishOf(world: World, role: Role, places: readonly number[]): Given<UnionWishInfo> {
  const vipLv = world.me === role ? world.vipLv : 2;
  return { roleBaseSend: role, time: now(), curCnt: 0, maxCnt: 5, wishItems: items(world, places), vipLv };
}

export function makeWish(world: World, indexes: readonly number[]) {
  ownLife(world)?.wishes.set(world.me.uuid, wishOf(world, world.me, indexes));
}

/** Three free helps a day. */
export const freeHelps = (world: World) => helps.get(world) ?? 3;

export function help(world: World, uuid: string) {
  const wish = ownLife(world)?.wishes.get(uuid);
  if (!wish || wish.curCnt! >= wish.maxCnt!) return false;
  wish.curCnt!++;
  helps.set(world, Math.max(0, freeHelps(world) - 1));
  return true;
}

/** Gives the player his share, if there is one left for him. */
export function grab(world: World, index: number) {
  const packet = ownLife(world)?.packets.find((one) => one.index === index);
  if (!packet || packet.grabs.length >= packet.shares || packet.grabs.some(({ player }) => player === world.me))
    return 0;
  const zuanshi = Math.round((packet.jade / packet.shares) * (0.6 + 0.2 * packet.grabs.length));
  packet.grabs.push({ player: world.me, zuanshi, ts: now() });
  return zuanshi;
}

export function sendPacket(world: World, id: number) {
  const life = ownLife(world);
  if (!life) return undefined;
  const index = life.packets.length + 1;
  const packet = { index, desc: taskNames[id - 1], sender: world.me, jade: 200 * id, shares: SHARES, grabs: [] };
  life.packets.push(packet);
  sentPackets.set(world, new Map([...(sentPackets.get(world) ?? []), [id, index]]));
  return packet;
}

const taskNames = ['参与门派试炼', '累计充值', '登录七日', '完成建设'];

function packetTasks(world: World) {
  const sent = sentPackets.get(world) ?? new Map<number, number>();
  const all = taskNames.map((desc, place) => ({
    ...{ id: place + 1, index: sent.get(place + 1) ?? 0, isDaily: place % 2, order: place, desc },
    ...{ curDescCnt: place === 1 ? 30 : 1, maxDescCnt: place === 1 ? 100 : 1, zuanshi: 200 * (place + 1) },
    status: sent.has(place + 1) ? 2 : place === 1 ? 0 : 1,
  }));
  return { list: all.filter(({ status }) => status !== 2), listSend: all.filter(({ status }) => status === 2) };
}

function packetState({ grabs, shares }: Packet, me: Role) {
  if (grabs.some(({ player }) => player === me)) return 2;
  return grabs.length < shares ? 1 : 3;
}

/** What the players of a clan see of it. */
export const clanDetails = {
  GC_UNION_QUERY: (world: World) => ({ list: world.clans.map((clan) => clanEntry(world, clan)) }),
  GC_UNION_ENTER: (world: World) => ({ unionJob: ownLife(world)?.posts.get(world.me.uuid) ?? 0 }),
  GC_UNION_MSG: (world: World) => ({
    info: { unionBase: world.myClan, rank: 3, unionExp: 12_800, lvUpExp: 36_000, post: postOf(world) },
  }),
  GC_UNION_HALL_QUERY: (world: World) => ({
    myPost: postOf(world),
    applyRed: ownLife(world)?.applicants.size ?? 0,
    isFirstJoin: 0,
  }),
  GC_UNION_UPDATE_MEMBER_MSG(world: World) {
    const life = ownLife(world);
    const list = [...(life?.members.values() ?? [])].map((roleBase, place) => {
      const lastLogoutTime = roleBase === world.me || place < 4 ? 0 : 900 * place * place;
      const livenessSum = 9000 - 170 * place;
      return {
        roleBase,
        post: life!.posts.get(roleBase.uuid),
        lastLogoutTime,
        livenessSum,
        livenessDaily: 20 * (place % 9),
      };
    });
    return { list };
  },
  GC_UNION_APPLY_MSG: (world: World) => ({
    list: [...(ownLife(world)?.applicants.values() ?? [])].map((roleBase, place) => ({
      roleBase,
      isOnline: place % 2,
    })),
  }),
  GC_UNION_GET_LOG: (world: World) => ({ list: (ownLife(world)?.log ?? []).map((logMsg) => ({ logMsg })) }),
  GC_UNION_CHANGE_LIMIT_QUERY(world: World) {
    const { needLv = 1, asksFirst = 0 } = ownLife(world) ?? {};
    return { needLv, needApproval: asksFirst };
  },
  GC_UNION_WISH_ITEMS_QUERY: (world: World) => ({
    list1: items(world, [0, 1, 2]).map((item, index) => ({ index, item })),
    list2: items(world, [3, 4, 5]).map((item, index) => ({ index: index + 3, item })),
  }),
  GC_UNION_WISH_QUERY(world: World) {
    const wishes = ownLife(world)?.wishes;
    const own = wishes?.get(world.me.uuid);
    return {
      ...{
        donateCnt: freeHelps(world),
        donateCost: { ...world.item(GOLD)!, cnt: 1000 },
        list: [...(wishes?.values() ?? [])],
      },
      ...{ nowCnt: own?.curCnt ?? 0, maxCnt: own?.maxCnt ?? 5, wishItems: own?.wishItems ?? [] },
    };
  },
  GC_UNION_HONGBAO_QUERY_GET(world: World) {
    const packets = ownLife(world)?.packets ?? [];
    const own = packets.flatMap(({ grabs }) => grabs.filter(({ player }) => player === world.me));
    return {
      listGet: packets.map((packet) => ({
        ...{ index: packet.index, desc: packet.desc, senderName: packet.sender.name, zuanshi: packet.jade },
        status: packetState(packet, world.me),
      })),
      ...{ nowCnt: own.length, maxCnt: 10, getZuanshi: own.reduce((sum, { zuanshi }) => sum + zuanshi, 0) },
    };
  },
  GC_UNION_HONGBAO_QUERY_SEND: packetTasks,
  GC_UNION_HONGBAO_DETAIL_QUERY(world: World, { index }: { readonly [field: string]: unknown }) {
    const packets = ownLife(world)?.packets ?? [];
    const packet = packets.find((one) => one.index === index) ?? packets[0];
    const next = packets.find((one) => packetState(one, world.me) === 1 && one !== packet);
    return {
      ...{ index: packet?.index, id: 1, desc: packet?.desc, sender: packet?.sender, maxCnt: packet?.jade },
      ...{ maxZuanshi: packet?.shares, list: packet?.grabs ?? [], leftTime: DAY, hasNextIndex: next?.index ?? 0 },
    };
  },
  GC_CREATE_UNION_ITEM: (world: World) => ({
    needItem: { ...world.item(JADE)!, cnt: 500 },
    vipLv: 3,
    bannerList: [1, 2, 3, 4, 5, 6, 7, 8],
  }),
  GC_UNION_CHANGE_NAME_QUERY: (world: World) => ({
    needItem: { ...world.item(JADE)!, cnt: 300 },
    ...{ bannerList: [1, 2, 3, 4, 5, 6, 7, 8], curName: world.myClan?.unionName, curBannerID: world.myClan?.bannerID },
  }),
};

export function clanEntry(world: World, clan: Clan) {
  const life = lifeOf(world, clan);
  return { unionBase: clan, needLv: life.needLv, isApply: life.applicants.has(world.me.uuid) ? 1 : 0 };
}

const postOf = (world: World) => ownLife(world)?.posts.get(world.me.uuid) ?? 0;
