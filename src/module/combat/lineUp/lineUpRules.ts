import { getNumPos } from '../../../core/display/place';
import { HeroData } from '../../../data/HeroData';
import { Rect } from '../../../engine/geometry';
import type { BackupSlot, HeroSimple, ReadyHero } from '../../../net/wire/records';

/** Where a hero is, as his `isSelect` says. From `HELPER` on it is the first, then the second who helps. */
export const Standing = { FREE: 0, PLACED: 1, FIXED: 2, HELPER: 3 } as const;

/** Whose hero it is, as `heroType` says: the player's own, or one that the fight lends him. */
const OWN = 1;
export const LENT = 2;

/** Heroes of so many stars can help from behind the line-up. */
export const HELPER_STARS = 16;

/** The left, upper, right and lower edge of where heroes can stand. */
export type Area = readonly number[];

export const isHelping = ({ isSelect }: ReadyHero) => isSelect >= Standing.HELPER;
export const isStanding = ({ isSelect }: ReadyHero) => isSelect === Standing.PLACED || isSelect === Standing.FIXED;

// Who can't stand beside whom

export const areSame = (one: ReadyHero, other: ReadyHero) => one.heroSimple.id === other.heroSimple.id;

/** Two of the player's own heroes of one kind. */
export const areCopies = (one: ReadyHero, other: ReadyHero) =>
  areSame(one, other) && one.heroType === OWN && other.heroType === OWN;

const leadsTo = (hero: HeroSimple, other: HeroSimple) =>
  hero.linkHeroUuid !== '' && hero.linkHeroUuid === other.heroUuid;

/** A linked pair lives on one strength. */
export const areLinked = (one: HeroSimple, other: HeroSimple) => leadsTo(one, other) || leadsTo(other, one);

/** Whether somebody keeps a hero out of the line-up. */
const isKeptOut = (hero: ReadyHero, placed: readonly ReadyHero[]) =>
  placed.some((other) => areCopies(hero, other) || areLinked(hero.heroSimple, other.heroSimple));

/** The best heroes that can still be placed, in the order of the list: as many as there is room for. */
export function fill(
  shown: readonly ReadyHero[],
  placed: readonly ReadyHero[],
  room: number,
  fits: (hero: ReadyHero, chosen: readonly ReadyHero[]) => boolean = () => true,
) {
  const chosen: ReadyHero[] = [];
  for (const hero of shown) {
    if (chosen.length >= room) break;
    const isFree = hero.isSelect === Standing.FREE && !isKeptOut(hero, [...placed, ...chosen]);
    if (isFree && fits(hero, chosen)) chosen.push(hero);
  }
  return chosen;
}

// The order of the list

type Order<Entry> = (one: Entry, other: Entry) => number;

const isIn = (slots: readonly BackupSlot[], { heroSimple }: ReadyHero) =>
  slots.some((slot) => slot.heroSimple?.heroUuid === heroSimple.heroUuid);

/** Those who are fixed, who are placed, who help, who are free, and last the doubles of those who help. */
function rankOf(hero: ReadyHero, slots: readonly BackupSlot[]) {
  const { isSelect } = hero;
  if (isSelect === Standing.FREE) return 10;
  if (isIn(slots, hero)) return [0, 2, 1, 4, 3][isSelect] + 4;
  return isHelping(hero) ? 20 - isSelect : 2 - isSelect;
}

/** The order of a list in which `byWorth` tells who of the free heroes comes first. */
export function lineUpOrder(slots: readonly BackupSlot[], byWorth: Order<ReadyHero>): Order<ReadyHero> {
  return (one, other) => rankOf(one, slots) - rankOf(other, slots) || (one.isSelect ? 0 : byWorth(one, other));
}

export const byStrength: Order<ReadyHero> = ({ heroSimple: one }, { heroSimple: other }) =>
  other.star - one.star || other.lv - one.lv || one.sortid - other.sortid;

// Places

/** The job's column of four, from the back to the front. */
const columns: Record<number, number> = { 5: 3, 1: 2, 6: 2, 4: 1 };
const EDGE = 30;

/** Where a hero begins who has no place yet. */
export function startPoint(job: number, [left, top, right, bottom]: Area) {
  const column = Math.floor((right - left) / 4);
  const height = bottom - top - 2 * EDGE;
  return {
    x: left + (columns[job] ?? 0) * column + column / 2,
    y: Math.round(top + EDGE + Math.random() * height),
  };
}

export const clampTo = ([left, top, right, bottom]: Area, x: number, y: number) =>
  [Math.min(Math.max(x, left), right), Math.min(Math.max(y, top), bottom)] as const;

/** Who stands behind (0) and who in front (1); others stay where they are. */
const lines: Record<number, number> = { 2: 0, 4: 0, 6: 0, 1: 1, 5: 1 };
const MOST_IN_LINE = 4;

/** Puts a team into two lines: where each of its heroes belongs. */
export function arrange(heroes: readonly ReadyHero[], [left, top, right, bottom]: Area) {
  const width = Math.floor((right - left) / 2);
  const filled: [ReadyHero[], ReadyHero[]] = [[], []];
  for (const hero of heroes) {
    const line = lines[hero.heroSimple.job];
    if (line !== undefined) filled[filled[line].length < MOST_IN_LINE ? line : 1 - line].push(hero);
  }
  return filled.flatMap((line, index) => {
    const spots = getNumPos(new Rect(left + index * width, top, width, bottom - top), line.length);
    const ordered = [...line].sort((one, other) => HeroData.heroSort(one.heroSimple, other.heroSimple));
    return ordered.map((hero, place) => ({ hero, ...spots[place] }));
  });
}

// Helpers

const clashes: readonly [question: string, applies: (hero: HeroSimple, helper: HeroSimple) => boolean][] = [
  [
    '该英雄{1}，不可同时在玩法阵容中上阵，是否先将该英雄从助阵中下阵？',
    (hero, helper) => hero.heroUuid === helper.heroUuid,
  ],
  ['已有同名英雄{1}，是否先将同名英雄从助阵中下阵？', (hero, helper) => hero.id === helper.id],
  ['该英雄链接英雄{1}，该英雄不可同时在玩法阵容中上阵，是否先将链接英雄从助阵中下阵？', areLinked],
];

/** What to ask about a hero who can't be placed because of one who helps, and which slot that one is in. */
export function clashOf(hero: HeroSimple, slots: readonly BackupSlot[]) {
  for (const [slot, { heroSimple }] of slots.entries()) {
    const clash = heroSimple && clashes.find(([, applies]) => applies(hero, heroSimple));
    if (clash) return { slot, question: clash[0] };
  }
  return undefined;
}

/** The helpers without one of them, as the server is told. */
export function helpersBut(left: number, slots: readonly BackupSlot[]) {
  const last = slots.length - 1;
  const texts = slots.map(({ heroSimple }, place) => {
    return heroSimple && place !== left ? heroSimple.heroUuid + (place < last ? '|' : '') : '';
  });
  return texts.join('');
}

/** Whether a place for a helper is empty although somebody could take it. */
export function lacksHelper(heroes: readonly ReadyHero[], placed: readonly ReadyHero[], slots: readonly BackupSlot[]) {
  if (!slots.some(({ isLock, heroSimple }) => !isLock && !heroSimple)) return false;
  return heroes.some(({ isSelect, heroSimple: hero }) => {
    const isFree = isSelect === Standing.FREE && hero.star >= HELPER_STARS;
    return isFree && !placed.some(({ heroSimple }) => areLinked(hero, heroSimple));
  });
}
