import { getLang } from '../../../../core/screen';
import { greenColor } from '../../../../core/text';
import type { RoleBase } from '../../../../net/wire/records';
import type { Ranked } from '../../../comp/rank/RankRow';
import type { BoardTier } from './BoardTierRow';

/** A place on any of the event boards. */
export interface BoardPlace {
  readonly rank: number;
  readonly roleBase: RoleBase | null;
  readonly value: number;
  readonly needValue: number;
  /** On boards of servers. */
  readonly svrName?: string;
  /** 1: he wants to be listed without his name. */
  readonly isNoShow?: number;
}

interface Wording {
  /** What was reached, with {1} for the value. */
  value: string;
  /** What a free place asks for. */
  vacant?: string;
  /** It ranks servers, not players. */
  isServer?: boolean;
}

/** A template of the server's; one that it has left out says nothing. */
const fillIn = (template: string, value: number) => (template ? getLang(template, [value]) : '');

/** Who holds a place, as a row of a ranking. */
export function rankedOf(place: BoardPlace, { value, vacant = '', isServer = false }: Wording): Ranked {
  const { rank, roleBase, svrName = '', isNoShow } = place;
  const reached = fillIn(value, place.value);
  if (isServer) return { rank, name: svrName || getLang('虚位以待'), value: svrName && reached };
  if (!roleBase) return { rank, value: fillIn(vacant, place.needValue) };
  if (isNoShow) return { rank, name: getLang('神秘玩家'), nameColor: greenColor, value: reached };
  return { rank, role: roleBase, value: reached };
}

const holds = ({ minRank, maxRank }: BoardTier, rank: number) => minRank <= rank && rank <= maxRank;

/** The tier that tells what a rank gets: the first one that holds it. 0 is no rank. */
export const tierOf = (tiers: readonly BoardTier[], rank: number) =>
  rank > 0 ? tiers.find((tier) => holds(tier, rank)) : undefined;

/** The last one, on boards that reward those without a rank as well. */
export const lastTierOf = (tiers: readonly BoardTier[], rank: number) =>
  tiers.filter((tier) => holds(tier, rank)).at(-1);

/** The ranks that a tier is for, where there are several. */
export const rangeOf = ({ minRank, maxRank }: BoardTier) => (maxRank > minRank ? `${minRank}-${maxRank}` : '');

/** The same, as a row of a ranking tells them. */
export const ranksOf = ({ minRank, maxRank }: BoardTier) => ({ rank: minRank, last: maxRank });
