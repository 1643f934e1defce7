import type { HeroTujianInfo } from '../../../net/wire/records';
import { BookState } from '../../comp/card/HeroCard';

/** From the top of the book. */
export const qualities = [6, 5, 4];

/** The heroes of each quality, in the order in which they come. */
export const byQuality = (entries: readonly HeroTujianInfo[]) =>
  qualities.map((quality) => entries.filter(({ hero }) => hero.color === quality));

/** In the order in which the book shows them. */
const campOrder = [6, 4, 5, 1];
/** What the book counts core heroes of the highest qualities as. */
const CORE = 7;

const colorOf = ({ hero }: HeroTujianInfo) => (hero.colorBiaoQian && hero.color >= 6 ? CORE : hero.color);

export const bookSort = (a: HeroTujianInfo, b: HeroTujianInfo) =>
  colorOf(b) - colorOf(a) || campOrder.indexOf(a.hero.camp) - campOrder.indexOf(b.hero.camp) || a.hero.id - b.hero.id;

/** An entry can be activated, or raised. */
export const canAct = ({ state }: HeroTujianInfo) => state === BookState.CAN_ACTIVATE || state === BookState.CAN_RISE;

/** By their place among the buttons of the filter, behind that of all camps. */
const campButtons = [4, 5, 1, 6];

/** The camps with heroes who can be activated. */
export function campsToActivate(entries: readonly HeroTujianInfo[]) {
  const camps = new Set(entries.filter(({ state }) => state === 1).map(({ hero }) => hero.camp));
  return campButtons.flatMap((camp, index) => (camps.has(camp) ? [index + 1] : []));
}

/** The next hero after one, round the book, who can be activated or raised. */
export function nextToRaise(entries: readonly HeroTujianInfo[], heroID: number) {
  const place = Math.max(
    0,
    entries.findIndex(({ hero }) => hero.id === heroID),
  );
  return [...entries.slice(place), ...entries.slice(0, place)].find(
    (entry) => canAct(entry) && entry.hero.id !== heroID,
  );
}
