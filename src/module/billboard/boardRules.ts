import { BillboardType } from '../../core/tables/BillboardType';
import type { BillboardAimInfo } from '../../net/wire/records';
import { claimableFirst } from '../comp/feature/claims';

const { TYPE_UNION, TYPE_UNIONHUNT, TYPE_XMWAR_UNION, TYPE_LIULIU } = BillboardType;

const clanBoards: readonly number[] = [TYPE_UNION, TYPE_UNIONHUNT, TYPE_XMWAR_UNION];

/** On these the roles are clans: the head is the flag, and the level is the clan's. */
export const isClanBoard = (boardType: number) => clanBoards.includes(boardType);

/** The first of these boards may put words into the mouth of his statue. */
export const hasBubbles = (boardType: number) => boardType < TYPE_UNION || boardType === TYPE_LIULIU;

/** What can be claimed comes first, then what is to come, each in its order. */
export const sortGoals = (goals: readonly BillboardAimInfo[]) =>
  [...goals].sort((one, other) => claimableFirst(one, other) || one.aimID - other.aimID);
