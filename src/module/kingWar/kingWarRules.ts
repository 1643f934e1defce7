import type { KingBattleInfo } from '../../net/wire/records';

// The states of a season
export const BATTLE = 1;
export const CLOSED = 2;

/** Tells the server that a player was tapped here. */
export const QUERY = 4;

/** Which of the five marks a division with so many steps has. */
const marks: Record<number, readonly number[]> = { 3: [0, 2, 4], 4: [0, 1, 3, 4] };

/** For each of the five marks whether it is reached; undefined where there is none. */
export function stepsOf({ jie, maxJie }: Pick<KingBattleInfo, 'jie' | 'maxJie'>) {
  const used = marks[maxJie] ?? [0, 1, 2, 3, 4];
  return [0, 1, 2, 3, 4].map((mark) => {
    const step = used.indexOf(mark);
    return step < 0 ? undefined : step < jie;
  });
}

/** The best division of all, one that is filled and leads to the matches for the next, or one on the way. */
export function standOf({ score, maxScore }: Pick<KingBattleInfo, 'score' | 'maxScore'>) {
  if (!maxScore) return 'top';
  return score >= maxScore ? 'promotion' : 'climbing';
}

export const divisionIcon = (icon: number) => (icon ? `res/image/com/kingBattle/${icon}.png` : '');
