import { SAINTS } from '../../../core/Skins';
import type { CombatBackupAttrInfo, HeroSimple, ReadyHero } from '../../../net/wire/records';

const FREE = 0;
const IN_LINE_UP = 1;
/** The code of the first who helps; the second has the next one. */
export const HELPER = 3;

// The bonus

const valueAt = (rows: readonly CombatBackupAttrInfo[], cond: number) =>
  rows.find((row) => row.cond === cond)?.value ?? 0;

/** Hundredths of a percent, as the player reads them. */
export const percent = (value: number) => `${Math.round(value) / 100}%`;

/** What the helpers give to all heroes: by their stars and, of saints, by their faxiang level, too. */
export function bonusOf(
  heroes: readonly HeroSimple[],
  starAttrs: readonly CombatBackupAttrInfo[],
  shenmoAttrs: readonly CombatBackupAttrInfo[],
) {
  const values = heroes.map(({ star, camp, faXiangLv }) => {
    return valueAt(starAttrs, star) + (camp === SAINTS ? valueAt(shenmoAttrs, faXiangLv) : 0);
  });
  return percent(values.reduce((sum, value) => sum + value, 0));
}

// The list

const campOrder = [SAINTS, 4, 5, 1];

const rankOf = ({ isSelect }: ReadyHero) => (isSelect >= HELPER ? 0 : isSelect === FREE ? 1 : 2);

/** Who helps, who could, and who stands in a line-up. */
export function sortList(one: ReadyHero, other: ReadyHero) {
  const [hero, next] = [one.heroSimple, other.heroSimple];
  return (
    rankOf(one) - rankOf(other) ||
    campOrder.indexOf(hero.camp) - campOrder.indexOf(next.camp) ||
    next.color - hero.color ||
    next.id - hero.id
  );
}

// Who can't help

interface Refusal {
  text: string;
  /** The words that the question turns on. Without them it is no question: the text only tells. */
  point?: string;
}

/** What keeps a hero from helping beside those who are chosen. Most of it the server can settle. */
export function refusalOf(
  { isSelect, heroSimple: hero }: ReadyHero,
  heroes: readonly ReadyHero[],
  chosen: readonly HeroSimple[],
): Refusal | undefined {
  const isLink = ({ heroUuid }: HeroSimple) => hero.linkHeroUuid !== '' && heroUuid === hero.linkHeroUuid;
  const linked = heroes.find(({ heroSimple }) => isLink(heroSimple));
  if (isSelect === IN_LINE_UP) {
    return {
      text: '该英雄{1}，不可同时进行助阵，是否先该英雄在所有布阵中下阵？',
      point: '已在玩法阵容中上阵',
    };
  }
  if (chosen.some(({ id }) => id === hero.id)) return { text: '同名英雄已助阵' };
  if (linked?.isSelect === IN_LINE_UP) {
    return { text: '该英雄的链接英雄{1}，是否将链接目标在所有布阵中下阵？', point: '已在玩法阵容中上阵' };
  }
  if (chosen.some(isLink)) {
    return { text: '该英雄链接英雄{1}，是否先将链接英雄从助阵中下阵？', point: '已在助阵中' };
  }
  return undefined;
}
