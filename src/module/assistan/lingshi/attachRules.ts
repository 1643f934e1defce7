import { HeroData } from '../../../data/HeroData';
import type { HeroSimple, TutengZhuzhanInfo } from '../../../net/wire/records';
import { isSaint } from './lingshiRules';

/** A hero needs so many stars to be assisted. */
const LEAST_STARS = 11;

const strongHeroes = () => HeroData.heros.filter(({ star }) => star >= LEAST_STARS);

/** The heroes who can be chosen for a place, whoever is there now first. */
export function candidatesFor({ heroList }: TutengZhuzhanInfo, seated: HeroSimple | undefined) {
  const taken = new Set(heroList.map(({ heroUuid }) => heroUuid));
  const free = strongHeroes().filter(({ heroUuid }) => !taken.has(heroUuid));
  return seated ? [seated, ...free] : free;
}

/** For each place whether it is open and empty, and there are heroes enough to fill it. */
export function redSeats({ base, heroList }: TutengZhuzhanInfo) {
  const count = strongHeroes().length;
  return heroList.map(({ star, heroUuid }, index) => !isSaint(base) && !star && !heroUuid && count > index + 1);
}
