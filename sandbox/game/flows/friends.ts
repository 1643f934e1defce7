import type { Flow, Player } from '../Player';
import { circleOf, friendList, friendOf, shareHearts } from '../world/friends';

const FEW = 8;

export const flow: Flow = {
  CG_FRIEND_RECOMMEND_LIST: (player) =>
    player.send('GC_FRIEND_RECOMMEND_LIST', { friends: strangers(player).slice(0, FEW) }),
  CG_FRIEND_FIND: (player, { name }) =>
    player.send('GC_FRIEND_FIND', {
      friends: strangers(player).filter(({ roleBase }) => roleBase.name.includes(name)),
    }),
  CG_FRIEND_ADD: (player, { uuid }) => apply(player, uuid),
  CG_ADD_FRIEND_QUICK(player) {
    for (const { roleBase } of strangers(player).slice(0, FEW)) apply(player, roleBase.uuid);
    player.send('GC_ADD_FRIEND_QUICK');
  },

  CG_FRIEND_AGREE: (player, { uuid }) => settle(player, [uuid], true),
  CG_FRIEND_REFUSE: (player, { uuid }) => settle(player, [uuid], false),
  CG_FRIEND_AGREE_ALL: (player) => settle(player, circleOf(player.world).requests.keys(), true),
  CG_FRIEND_REFUSE_ALL: (player) => settle(player, circleOf(player.world).requests.keys(), false),
  CG_FRIEND_NO_REQUEST(player, { isAccepting }) {
    circleOf(player.world).refuses = !isAccepting;
    player.send('GC_FRIEND_NO_REQUEST', { noAddOp: isAccepting ? 0 : 1 });
  },

  CG_FRIEND_DEL(player, { uuids }) {
    for (const uuid of uuids.split('|')) part(player, uuid);
  },
  CG_FRIEND_SEND_HEART: (player, { uuid }) => share(player, [uuid], { sends: true, takes: false }),
  CG_FRIEND_GET_HEART: (player, { uuid }) => share(player, [uuid], { sends: false, takes: true }),
  CG_FRIEND_HEART_QUICK: (player) => share(player, circleOf(player.world).friends.keys(), { sends: true, takes: true }),
  CG_FRIEND_ZHENG: (player) => player.say('征友信息已发布'),

  CG_FRIEND_BLACK_ADD(player, { uuid }) {
    const friend = known(player, uuid);
    if (!friend) return player.say('找不到该玩家');
    part(player, uuid);
    circleOf(player.world).blocked.set(uuid, friend);
    player.send('GC_FRIEND_BLACK_ADD', { friend });
    player.send('GC_FRIEND_BLACK_ADD_NOTIFY', { uuid });
    player.say('已加入黑名单');
  },
  CG_FRIEND_BLACK_DEL(player, { uuid }) {
    circleOf(player.world).blocked.delete(uuid);
    player.send('GC_FRIEND_BLACK_DEL', { uuid });
  },
};

/** Anybody, whether played by somebody or not. */
export function known(player: Player, uuid: string) {
  const other = player.find(uuid)?.world.me;
  const role = other ?? player.world.roles.find((one) => one.uuid === uuid);
  return role && friendOf(player.world, role, other ? 0 : player.world.roles.indexOf(role));
}

/** Those who are neither friends nor blocked, players in front. */
function strangers(player: Player) {
  const { friends, requests, blocked } = circleOf(player.world);
  const players = player.others().map(({ world }) => world.me.uuid);
  const uuids = [...players, ...player.world.roles.slice(40).map(({ uuid }) => uuid)];
  const isNew = (uuid: string) => ![friends, requests, blocked].some((list) => list.has(uuid));
  return uuids.filter(isNew).flatMap((uuid) => known(player, uuid) ?? []);
}

function apply(player: Player, uuid: string) {
  const other = player.find(uuid);
  if (other && circleOf(other.world).refuses) return player.send('GC_FRIEND_ADD_FAIL', { uuid });
  player.send('GC_FRIEND_ADD_OK', { uuid });
  player.say('好友申请已发送');
  const { me } = player.world;
  if (!other || circleOf(other.world).blocked.has(me.uuid)) return;
  const friend = friendOf(other.world, me);
  circleOf(other.world).requests.set(me.uuid, friend);
  other.send('GC_FRIEND_ADD_NOTIFY', { friend });
}

function settle(player: Player, uuids: Iterable<string>, isAgreed: boolean) {
  for (const uuid of [...uuids]) {
    circleOf(player.world).requests.delete(uuid);
    player.send('GC_FRIEND_REQUEST_DEL', { uuid });
    if (!isAgreed) continue;
    befriend(player, uuid);
    const other = player.find(uuid);
    if (other) befriend(other, player.world.me.uuid);
  }
}

function befriend(player: Player, uuid: string) {
  const friend = known(player, uuid);
  if (!friend) return;
  circleOf(player.world).friends.set(uuid, friend);
  player.send('GC_FRIEND_ADD', { friend });
}

/** Friends part on both sides. */
function part(player: Player, uuid: string) {
  const other = player.find(uuid);
  for (const [one, lost] of [[player, uuid] as const, ...(other ? [[other, player.world.me.uuid] as const] : [])]) {
    if (circleOf(one.world).friends.delete(lost)) one.send('GC_FRIEND_DEL_NOTIFY', { uuid: lost });
  }
}

function share(player: Player, uuids: Iterable<string>, ways: { sends: boolean; takes: boolean }) {
  shareHearts(player.world, uuids, ways);
  player.send('GC_FRIEND_LIST', friendList(player.world));
}
