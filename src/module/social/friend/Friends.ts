import { BlackList } from '../../../data/BlackList';
import { onFreshLogin } from '../../../data/freshLogin';
import { set } from '../../../engine/set';
import { MsgSender } from '../../../net/MsgSender';
import type { FriendData } from '../../../net/wire/records';

/** Whom the server has lists of. */
export const FRIENDS = 0;
export const SUGGESTED = 1;
export const REQUESTS = 2;
export const BLOCKED = 3;
export type FriendKind = typeof FRIENDS | typeof SUGGESTED | typeof REQUESTS | typeof BLOCKED;

const RECRUIT_MS = 10_000;

const atFirst = {
  /** Hearts received today, and how many can be. */
  received: 0,
  mostReceived: 0,
  /** Nobody may ask the player to be his friend. */
  refuses: false,
  /** The suggestions are what a search has found. */
  isFound: false,
  /** Somebody whom the player has not looked at yet wants to be his friend. */
  hasRequest: false,
  hasSeenRequests: false,
  /** When friends can be called for again, in ms; -1 while nobody has been. */
  recruitEnd: -1,
};

const isNot = (uuid: string) => (friend: FriendData) => friend.roleBase.uuid !== uuid;

/** What the client knows of the player's friends, and of those who may become friends or never will. */
export class Friends {
  /** Counts the changes. */
  static version = 0;
  static readonly state = { ...atFirst };

  private static readonly lists = new Map<FriendKind, readonly FriendData[]>();
  /** Those whom the player has asked since he has turned to the present list. */
  private static readonly applied = new Set<string>();

  /** Nothing until the server has told. */
  static list(kind: FriendKind) {
    return Friends.lists.get(kind);
  }

  static get friends() {
    return Friends.list(FRIENDS) ?? [];
  }

  static hasApplied(uuid: string) {
    return Friends.applied.has(uuid);
  }

  static set(kind: FriendKind, list: readonly FriendData[], more: Partial<typeof atFirst> = {}) {
    const { state } = Friends;
    Friends.lists.set(kind, list);
    if (kind === REQUESTS && list.length && !state.hasSeenRequests) {
      state.hasRequest = state.hasSeenRequests = true;
    }
    if (kind === BLOCKED) BlackList.set(list.map(({ roleBase }) => roleBase.uuid));
    Friends.change(more);
  }

  /** Adds somebody to a list that is known; he is in it only once. */
  static add(kind: FriendKind, friend: FriendData) {
    const { uuid } = friend.roleBase;
    const others = Friends.list(kind)?.filter(isNot(uuid));
    if (others) Friends.lists.set(kind, [...others, friend]);
    if (kind === BLOCKED) BlackList.add(uuid);
    Friends.change(kind === REQUESTS ? { hasRequest: true } : {});
  }

  static remove(kind: FriendKind, uuid: string) {
    const others = Friends.list(kind)?.filter(isNot(uuid));
    if (others) Friends.lists.set(kind, others);
    if (kind === BLOCKED) BlackList.delete(uuid);
    Friends.change(kind === REQUESTS && !others?.length ? { hasRequest: false } : {});
  }

  static setApplied(uuid: string, hasApplied: boolean) {
    if (hasApplied) Friends.applied.add(uuid);
    else Friends.applied.delete(uuid);
    Friends.change();
  }

  /** The player turns to a list. All but that of his friends come anew. */
  static enter(kind: FriendKind) {
    Friends.applied.clear();
    if (kind !== FRIENDS) Friends.lists.delete(kind);
    Friends.change(kind === REQUESTS ? { hasRequest: false } : {});
  }

  /** Tells the world that the player looks for friends. */
  static recruit() {
    const left = Friends.state.recruitEnd - Date.now();
    // More than that is left only where the device's clock has been set back.
    if (left > 0 && left <= RECRUIT_MS) return;
    MsgSender.CG_FRIEND_ZHENG();
    Friends.change({ recruitEnd: Date.now() + RECRUIT_MS });
  }

  static change(fields: Partial<typeof atFirst> = {}) {
    set(Friends.state, fields);
    Friends.version++;
  }

  static forget() {
    Friends.lists.clear();
    Friends.applied.clear();
    Friends.change(atFirst);
  }
}

onFreshLogin(() => {
  Friends.forget();
  // Whoever is blocked stays unseen from the start.
  MsgSender.CG_FRIEND_BLACK_QUERY();
});
