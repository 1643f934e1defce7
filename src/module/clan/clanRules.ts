import type { UnionApplyMsgInfo, UnionInfo, UnionUpdateMemberMsgInfo } from '../../net/wire/records';

/** Posts: the smaller, the higher. */
export const LEADER = 1;
export const ELDER = 2;
export const postName = ['', '掌门', '长老', '成员'];

/** What the server is asked to do with a member. The same request makes an elder and dismisses him. */
export const EXPEL = 1;
export const PROMOTE = 2;
export const HAND_OVER = 3;

/** Of the level that a clan asks of those who join. */
const HIGHEST = 150;
export const clampLevel = (level: number) => Math.min(Math.max(Math.floor(level) || 1, 1), HIGHEST);

export const isFull = ({ unionBase: { curCnt, maxCnt } }: UnionInfo) => curCnt >= maxCnt;

/** Clans with the most members come first, full ones last; equals stay as they are. */
export function clanOrder(one: UnionInfo, other: UnionInfo) {
  const [first, second] = [isFull(one), isFull(other)];
  if (first || second) return Number(first) - Number(second);
  return other.unionBase.curCnt - one.unionBase.curCnt;
}

const isOnline = (member: UnionUpdateMemberMsgInfo) => member.lastLogoutTime <= 0;

/** Whoever is there comes first, then who was there last; among those, who has done most for the clan. */
export function memberOrder(one: UnionUpdateMemberMsgInfo, other: UnionUpdateMemberMsgInfo) {
  const sinceLeft = (member: UnionUpdateMemberMsgInfo) => (isOnline(member) ? 0 : member.lastLogoutTime);
  return (
    sinceLeft(one) - sinceLeft(other) ||
    other.livenessSum - one.livenessSum ||
    other.roleBase.zhandouli - one.roleBase.zhandouli
  );
}

export function applicantOrder(one: UnionApplyMsgInfo, other: UnionApplyMsgInfo) {
  return Number(other.isOnline > 0) - Number(one.isOnline > 0) || other.roleBase.zhandouli - one.roleBase.zhandouli;
}

/** The lines of the clan's log, "day|text" each, as one block for each run of a day. */
export function logBlocks(lines: readonly { logMsg: string }[]) {
  const blocks: { day: string; html: string }[] = [];
  for (const { logMsg } of lines) {
    const [day, text = ''] = logMsg.split('|');
    const last = blocks.at(-1);
    if (last?.day === day) last.html += `${text}<br/>`;
    else blocks.push({ day, html: `${text}<br/>` });
  }
  return blocks;
}
