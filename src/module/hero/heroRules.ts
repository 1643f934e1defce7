import { SAINTS } from '../../core/Skins';
import { HeroData } from '../../data/HeroData';
import type { HeroDetailInfo, HeroSimple } from '../../net/wire/records';

/** From these stars on a hero no longer simply gains stars: he awakens, then becomes a saint. */
const AWAKENING = 16;
const SAINTHOOD = 21;

/** What the growth by stars is called for a hero with so many. */
export function starWords(star: number) {
  if (star >= SAINTHOOD) return '入圣';
  return star >= AWAKENING ? '觉醒' : '升星';
}

/** A hero of the sixth camp takes his stars from a core hero, once he is linked to one. */
export const canGainStars = ({ camp, linkHeroUuid }: HeroSimple) => camp !== SAINTS || linkHeroUuid !== '';

/** The heroes of a camp in the order in which the hero screen goes through them; 0 is all camps. */
export function heroesOfCamp(camp: number) {
  return HeroData.getMyHeros().filter((hero) => !camp || hero.camp === camp);
}

const EXP_BAR = 330;

/** How much of the bar of 330 pixels a hero's experience fills. */
export function expLength({ nowExp, needExp }: Pick<HeroDetailInfo, 'nowExp' | 'needExp'>) {
  return Math.min(EXP_BAR, Math.floor((nowExp / needExp) * EXP_BAR));
}
