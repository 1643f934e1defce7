import { getLang } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import type { CombatFinishTeam, HeroCombatStat, HeroSimple } from '../../../net/wire/records';

export const OWN_SIDE = 1;
export const ENEMY_SIDE = 2;
const WON = 1;

/** The server that a player comes from, behind his name. */
export const serverTag = (svrIndex: number) => `[S${svrIndex % 10000}]`;

// Who is shown

/** The team whose heroes celebrate: the first that has won, or the first of all. */
export const shownTeam = (teams: readonly CombatFinishTeam[]) =>
  teams.find(({ isWin }) => isWin === WON) ?? teams.at(0);

export const ownHeroes = (team: CombatFinishTeam | undefined) =>
  team?.objList.filter(({ side }) => side === OWN_SIDE) ?? [];

type Deed = 'hurt' | 'beHurt' | 'hp';

/** Whoever has done most; of equals the last. */
const bestOf = (heroes: readonly HeroCombatStat[], deed: Deed) =>
  heroes.reduce((best, hero) => (hero[deed] >= best[deed] ? hero : best));

/** What a hero is praised for: his damage, what he has endured, his healing, or that he was there. */
const DAMAGE = 1;
const PRESENCE = 4;
const deeds: readonly Deed[] = ['hurt', 'beHurt', 'hp'];
const FEW = 4;

function praise(count: number, random: number) {
  if (count < FEW || random < 0.5) return DAMAGE;
  return [0.7, 0.9].filter((limit) => random >= limit).length + 2;
}

export interface Praised {
  hero: HeroCombatStat;
  /** 1 to 4. */
  kind: number;
}

/** The hero who stands out of a team that has won; after a defeat the one who has fought hardest. */
export function standOut(
  heroes: readonly HeroCombatStat[],
  hasWon: boolean,
  random = Math.random,
): Praised | undefined {
  if (!heroes.length) return undefined;
  const kind = hasWon ? praise(heroes.length, random()) : DAMAGE;
  if (kind < PRESENCE) return { hero: bestOf(heroes, deeds[kind - 1]), kind };
  const famous = deeds.map((deed) => bestOf(heroes, deed));
  const others = heroes.filter((hero) => !famous.includes(hero));
  return { hero: others[Math.floor(random() * others.length)], kind };
}

// Experience

export interface Experience {
  lv: number;
  exp: number;
  /** What the level needs; 0 or less if there is none above it. */
  full: number;
}

interface ExpLook {
  lv: number;
  text: string;
  /** How much of the bar is filled, 0 to 1. */
  share: number;
  isDone: boolean;
}

const STEPS = 100;
const STEPS_WITH_LEVEL = 80;

const shareOf = (value: number, full: number) => (full > 0 ? Math.min(value / full, 1) : 1);

/** The bar of the player's experience on its way, which leads over the end of the bar if he has risen. */
export function expAt(step: number, from: Experience, to: Experience): ExpLook {
  const hasRisen = from.lv < to.lv;
  const gain = hasRisen ? (to.exp + from.full - from.exp) / STEPS_WITH_LEVEL : (to.exp - from.exp) / STEPS;
  const toEdge = hasRisen ? Math.max(0, Math.ceil((from.full - from.exp) / gain)) : -1;
  const look = ({ lv, full }: Experience, value: number, isDone = false): ExpLook => ({
    lv,
    text: `${Math.round(value)}/${txtNum(full)}`,
    share: shareOf(value, full),
    isDone,
  });
  if (gain > 0 && hasRisen && step <= toEdge) return look(from, from.exp + gain * step);
  const value = hasRisen ? gain * (step - toEdge - 1) : from.exp + gain * step;
  if (gain > 0 && value < to.exp) return look(to, value);
  return to.full > 0 ? look(to, to.exp, true) : { lv: to.lv, text: getLang('已满级'), share: 1, isDone: true };
}

// Statistics

/** A fighter in the statistics; pets have no hero. */
export interface Fighter {
  hero?: HeroSimple;
  isBackUp?: boolean;
  hurt: number;
  beHurt: number;
  hp: number;
}

/** All who have fought on a side: heroes, pets, and those who helped. */
export function fightersOf({ objList, petList, backupList }: CombatFinishTeam, side: number): Fighter[] {
  const fighter = ({ heroSimple: hero, hurt, beHurt, hp }: HeroCombatStat) => ({ hero, hurt, beHurt, hp });
  const isOfSide = (entry: { side: number }) => entry.side === side;
  return [
    ...objList.filter(isOfSide).map(fighter),
    ...petList.filter(isOfSide).map(({ hurt, beHurt, hp }) => ({ hurt, beHurt, hp })),
    ...backupList.filter(isOfSide).map((entry) => ({ ...fighter(entry), isBackUp: true })),
  ];
}

export const totalsOf = (fighters: readonly Fighter[]) =>
  deeds.map((deed) => fighters.reduce((sum, fighter) => sum + fighter[deed], 0));

/** What a fighter has done, in the order of the columns. */
export const deedsOf = (fighter: Fighter) => deeds.map((deed) => fighter[deed]);
