import { SAINTS } from '../../core/Skins';
import { HeroData } from '../../data/HeroData';
import type { HeroDetailInfo, HeroSimple } from '../../net/wire/records';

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

const shownFields = ['lv', 'star', 'linkHeroUuid', 'isHuanHua', 'body'] as const;

/** Whether a hero is no longer as his screen shows him. */
export const hasChanged = (shown: HeroSimple, now: HeroSimple) =>
  shownFields.some((field) => shown[field] !== now[field]);
