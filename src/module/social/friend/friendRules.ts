import type { FriendData } from '../../../net/wire/records';

const DAY = 86_400;

/** A frame to the server holds 1024 bytes. */
const MOST_CHARACTERS = 1000;

const isOnline = ({ online }: FriendData) => online === 1;
const morePower = (one: FriendData, other: FriendData) => other.roleBase.zhandouli - one.roleBase.zhandouli;

/** Those who are there come first, the strongest in front; then those who have left last. */
export function friendOrder(one: FriendData, other: FriendData) {
  if (isOnline(one) !== isOnline(other)) return isOnline(one) ? -1 : 1;
  return isOnline(one) ? morePower(one, other) : one.logoutSecond - other.logoutSecond;
}

/** Those who have been away for longest come first. */
export function deleteOrder(one: FriendData, other: FriendData) {
  if (isOnline(one) !== isOnline(other)) return isOnline(one) ? 1 : -1;
  return isOnline(one) ? morePower(one, other) : other.logoutSecond - one.logoutSecond;
}

/** For how many whole days a friend has been away. */
export const daysAway = (friend: FriendData) => (isOnline(friend) ? 0 : Math.floor(friend.logoutSecond / DAY));

/** Whether a heart can be sent, or received: of these there are only so many a day. */
export function hasHeart(friends: readonly FriendData[], received: number, most: number) {
  return friends.some(
    ({ sendHeartState, getHeartState }) => sendHeartState === 1 || (getHeartState === 1 && received < most),
  );
}

/** Ids joined by "|", in as many texts as it takes for each to fit into a message. */
export function joinIds(uuids: readonly string[]) {
  const texts: string[] = [];
  for (const uuid of uuids) {
    const last = texts.at(-1);
    if (last !== undefined && last.length + 1 + uuid.length <= MOST_CHARACTERS) texts.push(`${texts.pop()}|${uuid}`);
    else texts.push(uuid);
  }
  return texts;
}
