import type { ItemData, XilianAttr } from '../../../net/wire/records';

type Lines = readonly XilianAttr[];
type Worn = ItemData | null | undefined;

/** How many rerolled lines a yufu can hold. */
export const MOST_LINES = 4;
/** No row is chosen. */
export const NONE = -1;

export const linesOf = (yufu: Worn): Lines => yufu?.yufu?.xilianAttrs ?? [];

const levelOf = ({ yufu }: ItemData) => yufu?.needLv ?? 0;

/** The best first. */
export const byWorth = (a: ItemData, b: ItemData) => levelOf(b) - levelOf(a) || b.color - a.color || a.id - b.id;

/** Whether a yufu is worth more than the worn one: its first main attribute counts. */
export function canEquip(worn: Worn, candidate: Worn) {
  if (!candidate || !worn) return Boolean(candidate);
  const [now, next] = [worn, candidate].map(({ yufu }) => yufu?.attrs[0]);
  return now !== undefined && next !== undefined && next.value > now.value;
}

/** Whether a yufu has a line that the worn one could use. */
export function canXilian(worn: Worn, candidate: Worn) {
  if (!worn || !candidate) return false;
  const values = new Map(linesOf(worn).map(({ key, value }) => [key, value]));
  return linesOf(candidate).some(({ key, value }) => !values.get(key) || value > values.get(key)!);
}

/** The first line that the given one would improve. */
export const hasBetter = (lines: Lines, line: XilianAttr) =>
  lines.findIndex(({ key, value }) => key === line.key && value < line.value);

/** The first line about the same attribute. */
export const hasSame = (lines: Lines, { key }: XilianAttr) => lines.findIndex((line) => line.key === key);

/** Which row of the worn yufu gives way to which row of the other one. */
export interface Swap {
  /** A row beyond the lines is an empty place. */
  replaced: number;
  wanted: number;
  /** Why the last choice could not stand. */
  refusal?: string;
}

const ONE_OF_A_KIND = '同类属性只能有1条哦~';
const IS_HIGHER = '被替换的属性更高哦~';

/** What the player most likely wants: the first line that improves one, else the first new one if there is room. */
export function proposeSwap(worn: Lines, offered: Lines): Swap {
  const better = offered.findIndex((line) => hasBetter(worn, line) !== NONE);
  if (better !== NONE) return { replaced: hasBetter(worn, offered[better]), wanted: better };
  const fresh = worn.length < MOST_LINES ? offered.findIndex((line) => hasSame(worn, line) === NONE) : NONE;
  return fresh === NONE ? { replaced: NONE, wanted: NONE } : { replaced: worn.length, wanted: fresh };
}

/** The player has chosen the row that gives way, or none. */
export function chooseReplaced(worn: Lines, offered: Lines, { wanted }: Swap, replaced: number): Swap {
  const line = offered[wanted];
  const same = line && replaced !== NONE ? hasSame(worn, line) : NONE;
  if (same === NONE) return { replaced, wanted };
  if (same !== replaced) return { replaced: NONE, wanted, refusal: ONE_OF_A_KIND };
  return hasBetter(worn, line) === replaced ? { replaced, wanted } : { replaced: NONE, wanted, refusal: IS_HIGHER };
}

/** The player has chosen the row that he wants, or none. */
export function chooseWanted(worn: Lines, offered: Lines, { replaced }: Swap, wanted: number): Swap {
  const line = offered[wanted];
  if (!line) return { replaced, wanted: NONE };
  const better = hasBetter(worn, line);
  if (better !== NONE) return { replaced: better, wanted };
  return hasSame(worn, line) === NONE ? { replaced, wanted } : { replaced, wanted: NONE, refusal: ONE_OF_A_KIND };
}
