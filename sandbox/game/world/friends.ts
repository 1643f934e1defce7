import type { Given } from '../../../protocol/codec';
import type { FriendData } from '../../../src/net/wire/records';
import type { Role } from './people';
import { perWorld } from './perWorld';
import type { World } from './World';

export type Friend = Given<FriendData> & { roleBase: Role };

const MOST_HEARTS = 20;
const HOUR = 3600;

/** Can be sent or received, and has been. */
export const [HEART, HEART_DONE] = [1, 2];

/** Whom a player knows, by uuid. */
interface Circle {
  friends: Map<string, Friend>;
  requests: Map<string, Friend>;
  blocked: Map<string, Friend>;
  hearts: number;
  refuses: boolean;
}

/** Everybody begins with friends of all sorts, and some who want to be friends. */
export const circleOf = perWorld((world): Circle => {
  const people = (from: number, to: number) =>
    new Map(world.roles.slice(from, to).map((role, index) => [role.uuid, friendOf(world, role, index)]));
  return {
    friends: people(2, 26),
    requests: people(30, 36),
    blocked: new Map(),
    hearts: 3,
    refuses: false,
  };
});

/** How somebody is shown in any of the lists. */
export function friendOf({ clans }: World, roleBase: Role, index = 0): Friend {
  const online = index % 3 === 0 ? 1 : 0;
  return {
    roleBase,
    unionName: clans.find(({ unionUuid }) => unionUuid === roleBase.unionUuid)?.unionName ?? '',
    online,
    logoutSecond: online ? 0 : Math.floor(0.4 * (index % 24) ** 3) * HOUR + 60 * (index + 1),
    getHeartState: index % 3,
    sendHeartState: 1 + (index % 2),
  };
}

export function friendList(world: World) {
  const { friends, hearts, refuses } = circleOf(world);
  return { friends: [...friends.values()], heartCurCnt: hearts, heartMaxCnt: MOST_HEARTS, noAddOp: refuses ? 1 : 0 };
}

/** Sends hearts to these friends and takes those that wait. */
export function shareHearts(world: World, uuids: Iterable<string>, ways: { sends: boolean; takes: boolean }) {
  const circle = circleOf(world);
  for (const uuid of uuids) {
    const friend = circle.friends.get(uuid);
    if (friend && ways.sends) friend.sendHeartState = HEART_DONE;
    if (!friend || !ways.takes || friend.getHeartState !== HEART || circle.hearts === MOST_HEARTS) continue;
    friend.getHeartState = HEART_DONE;
    circle.hearts++;
  }
}

export const friendDetails = {
  GC_FRIEND_LIST: friendList,
  GC_FRIEND_REQUEST_LIST: (world: World) => ({ friends: [...circleOf(world).requests.values()] }),
  GC_FRIEND_BLACK_QUERY: (world: World) => ({ friends: [...circleOf(world).blocked.values()] }),
};
