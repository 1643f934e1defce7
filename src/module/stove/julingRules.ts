import { getLang } from '../../core/screen';
import { font, greenColor } from '../../core/text';
import { addZero } from '../../core/text/time';
import type { ItemData, JulingItemShow, JulingLianInfo } from '../../net/wire/records';

/** What is collected calls the player from so many seconds on. */
const WORTH_COLLECTING = 1200;
const HOUR = 3600;

/** What counts within a line. */
export const mark = (text: string | number, size = 22) => font(text, greenColor, size);

export const isWorthCollecting = (pile: readonly ItemData[], seconds: number) =>
  pile.length > 0 && seconds > WORTH_COLLECTING;

/** The best first; of one quality the higher ids. */
export const byColor = (a: ItemData, b: ItemData) => b.color - a.color || b.id - a.id;

/** Hours and minutes; days are hours, too. */
export function idleTime(seconds: number, longest: number) {
  const clock = `${addZero(Math.floor(seconds / HOUR))}:${addZero(Math.floor((seconds % HOUR) / 60))}`;
  return seconds >= longest ? clock + getLang('(已满)') : clock;
}

/** What is gathered now, and what a later chapter of the main story brings. */
export function splitByChapter(shown: readonly JulingItemShow[]) {
  const locked = shown.filter(({ needChapter }) => needChapter !== '');
  return {
    now: shown.filter(({ needChapter }) => needChapter === '').map(({ item }) => item),
    /** "" when nothing is left to unlock. */
    chapter: locked.at(-1)?.needChapter ?? '',
  };
}

/** What the dialog for quick gathering offers. */
export interface QuickOffer {
  button: 'free' | 'paid' | 'privilege' | 'cooling';
  /** Markup. While it cools down, the time is written in its place. */
  line?: string;
}

/** The first time is free whatever the counts are. */
export function quickOffer({ freeLeftCnt, extraLeftCnt, isTqActive }: JulingLianInfo, isFirst: boolean): QuickOffer {
  const count = (label: string, left: number) => getLang(label) + mark(left);
  if (isFirst) return { button: 'free', line: getLang('首次免费') };
  if (freeLeftCnt > 0) return { button: 'free', line: count('免费次数:', freeLeftCnt) };
  if (extraLeftCnt > 0) return { button: 'paid', line: count('剩余次数:', extraLeftCnt) };
  if (isTqActive > 0) return { button: 'cooling' };
  return { button: 'privilege', line: count('剩余次数:', 0) };
}
