import type { SevenDayGiftEntry, SevenDayGiftInfo, SevenDayGiftPage, SevenDayGiftTag } from '../../../net/wire/records';

export const ON_SALE = 1;
export const BOUGHT = 2;

export interface Series {
  tag: SevenDayGiftTag | undefined;
  page: SevenDayGiftPage;
}

/** The series that have opened, each with its own packs. Without tabs there is but one. */
export function openSeries({ tags, data }: Pick<SevenDayGiftInfo, 'tags' | 'data'>): Series[] {
  const open = tags.filter(({ openDay }) => openDay === 0);
  // Closed ones may have their packs in the list as well: they keep their place there.
  const own = data.length === tags.length ? data.filter((_page, index) => tags[index].openDay === 0) : data;
  const series = open.flatMap((tag, index) => (own[index] ? [{ tag, page: own[index] }] : []));
  return series.length ? series : data.slice(0, 1).map((page) => ({ tag: undefined, page }));
}

/** The day to look at: the first that is on sale or is today, else the last. */
export function presentEntry(entries: readonly Pick<SevenDayGiftEntry, 'state' | 'day'>[], today: number) {
  const found = entries.findIndex(({ state, day }) => state === ON_SALE || day === today);
  return found < 0 ? Math.max(0, entries.length - 1) : found;
}

/** "#fff,#000": one colour for the days, another for title and time. Unless there are two, they stay as they are. */
export function colorsOf(colors: string): readonly [days?: string, title?: string] {
  const [days, title] = colors.split(',');
  return title === undefined ? [days || undefined] : [days || undefined, title || undefined];
}
