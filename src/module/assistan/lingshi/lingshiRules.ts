import { getBitBool } from '../../../core/bits';
import { AttrSet } from '../../../data/AttrSet';
import { BagModel } from '../../../data/BagModel';
import type {
  AttrPair,
  ItemData,
  SkillInfo,
  TutengBase,
  TutengDetail,
  TutengInfo,
  TutengZhuzhanInfo,
} from '../../../net/wire/records';

const SAINT = 1;

/** The one kind that has stages in place of levels, and follows the best of the others. */
export const isSaint = ({ type }: TutengBase) => type === SAINT;

// What the server tells of an entry of the list

const WAKE = 1;
const REDS = [2, 4];
const RISE = 3;

export const canWake = ({ status }: TutengInfo) => getBitBool(status, WAKE);
/** A star or a stage can be had. */
export const canRise = ({ status }: TutengInfo) => getBitBool(status, RISE);
export const hasRed = ({ status }: TutengInfo) => REDS.some((bit) => getBitBool(status, bit));

/** The best first. */
export const byRank = (a: TutengBase, b: TutengBase) => b.color - a.color || b.star - a.star || a.id - b.id;

/** Those that can be woken or raised come first, then all that the player has. */
export function sortList(a: TutengInfo, b: TutengInfo) {
  const isYetToCome = ({ activeCost }: TutengInfo) => Number(activeCost !== null);
  return (
    Number(canWake(b)) - Number(canWake(a)) ||
    Number(canRise(b)) - Number(canRise(a)) ||
    isYetToCome(a) - isYetToCome(b) ||
    byRank(a.base, b.base)
  );
}

/** Each skill counts from its star, or stage, on; before the first of these it is the first one. */
function skillAt(skills: readonly SkillInfo[], starts: readonly number[], now: number): SkillInfo | undefined {
  const next = starts.findIndex((start) => now < start);
  return skills[Math.max(0, (next < 0 ? starts.length : next) - 1)];
}

export const skillOf = ({ skills, skillsOpen, base }: TutengDetail) => skillAt(skills, skillsOpen, base.star);
/** What a saint can do beside that. */
export const saintSkillOf = ({ skills2, skillsOpen2, base }: TutengDetail) => skillAt(skills2, skillsOpen2, base.lv);

/** The one before or after, round and round; none where there is nobody. */
export function neighbour(ids: readonly number[], id: number, way: 1 | -1): number | undefined {
  const index = ids.indexOf(id) + way;
  return index < 0 ? ids.at(-1) : (ids[index] ?? ids[0]);
}

// Seals

/** The best first. */
const byWorth = (a: ItemData, b: ItemData) => b.color - a.color || b.id - a.id;

export const sortSeals = <Entry>(entries: readonly Entry[], sealOf: (entry: Entry) => ItemData) =>
  [...entries].sort((a, b) => byWorth(sealOf(a), sealOf(b)));

/** The seals in the bag that fit a place. */
export const sealsFor = (subType: number) =>
  sortSeals(
    BagModel.shouhun.filter((seal) => seal.id > 0 && seal.subType === subType),
    (seal) => seal,
  );

/** Whether the bag has something better than what a place holds. */
export const hasBetterSeal = (subType: number, worn: ItemData | null) =>
  BagModel.shouhun.some((seal) => seal.id > (worn?.id ?? 0) && seal.subType === subType);

const RISES = '#508769';
const FALLS = '#9b4e41';

/** What an attribute of a seal would bring against the seal that is worn; nothing if it stays the same. */
export function compareAttr({ key, value }: AttrPair, worn: ItemData | null | undefined) {
  const now = worn?.shouhun?.attrs.find((attr) => attr.key === key)?.value ?? 0;
  if (now === value) return undefined;
  const change = AttrSet.getValue(key, Math.abs(value - now));
  return value > now ? { text: `（+${change}）`, color: RISES } : { text: `（-${change}）`, color: FALLS };
}

// Commands of the saint

/** The flags after a press on one of them; none if he commands his most heroes already. */
export function flipCommand({ yumingList, yumingCnt }: TutengZhuzhanInfo, place: number): number[] | undefined {
  const flags = yumingList.map((flag, index) => (index === place ? Number(flag === 0) : flag));
  return flags[place] && countCommands(flags) > yumingCnt ? undefined : flags;
}

export const countCommands = (flags: readonly number[]) => flags.filter((flag) => flag === 1).length;
