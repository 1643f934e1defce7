import type { HerowarChooseHeroInfo } from '../../../../net/wire/records';

export type Offer = Pick<HerowarChooseHeroInfo, 'zizhi'> & { hero: { id: number; color: number; job: number } };

export const MOST_HEROES = 6;

/** The dearest come first, then the best. */
export const inOrder = <Hero extends Offer>(offers: readonly Hero[]) =>
  [...offers].sort(
    (one, other) => other.zizhi - one.zizhi || other.hero.color - one.hero.color || one.hero.id - other.hero.id,
  );

export const spent = (picked: readonly Offer[]) => picked.reduce((sum, { zizhi }) => sum + zizhi, 0);

/** Why a hero can't join those who are picked; "" if he can. */
export function refusal(picked: readonly Offer[], { zizhi }: Offer, budget: number) {
  if (picked.length >= MOST_HEROES) return '最多可选择6个英雄';
  return spent(picked) + zizhi > budget ? '剩余资质点不足' : '';
}

/** By job: in which of the four columns they stand, from behind to the front. Others stand in the middle. */
const columns: Record<number, number | undefined> = { 2: 0, 3: 0, 4: 1, 1: 2, 6: 2, 5: 3 };
const MIDDLE_COLUMN = 1;
const LEFT = 250;
const WIDTH = 125;
const MIDDLE_Y = 410;

/** Where so many heroes of a column stand, from its middle. Six stand in two files. */
const files: readonly (readonly number[])[] = [
  [],
  [0],
  [-75, 75],
  [-100, 0, 100],
  [-135, -45, 45, 135],
  [-160, -80, 0, 80, 160],
];

function spotIn(column: number, index: number, count: number) {
  const left = LEFT + WIDTH * column;
  const middle = left + WIDTH / 2;
  if (count < MOST_HEROES) return { x: middle, y: MIDDLE_Y + files[count][index] };
  return { x: index % 2 ? left + 83 - 6 * index : middle, y: 310 + 44 * index };
}

/** Tells the server who fights and where: "2,id,x,y|...@". */
export function positionsOf(picked: readonly Offer[]) {
  const columnOf = ({ hero }: Offer) => columns[hero.job] ?? MIDDLE_COLUMN;
  const texts = picked.map((offer) => {
    const column = columnOf(offer);
    const beside = picked.filter((other) => columnOf(other) === column);
    const { x, y } = spotIn(column, beside.indexOf(offer), beside.length);
    return `2,${offer.hero.id},${x},${y}|`;
  });
  return `${texts.join('')}@`;
}

/** Shifts and shrinks places on a battlefield so that they lie within a room. */
export function fitInto(places: readonly { x: number; y: number }[], width: number, height: number) {
  const [xs, ys] = [places.map(({ x }) => x), places.map(({ y }) => y)];
  const middleOf = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;
  const spanOf = (values: number[]) => Math.max(1, Math.max(...values) - Math.min(...values));
  const scale = Math.min(1, width / spanOf(xs), height / spanOf(ys));
  return places.map(({ x, y }) => ({
    x: width / 2 + (x - middleOf(xs)) * scale,
    y: height / 2 + (y - middleOf(ys)) * scale,
  }));
}
