import type { AtkMemberInfo, AtkUnionInfo, UnionHuntDabiaoInfo } from '../../../net/wire/records';

/** How far the match is. */
export const [OVER, RUNNING, SHUT_OUT] = [0, 1, 2];

/** Where the hunters stand, the own ones on the left. */
export const ownPlaces = [
  [305, 1026],
  [236, 942],
  [236, 1141],
  [154, 903],
  [154, 1054],
  [154, 1173],
  [64, 861],
  [64, 988],
  [64, 1109],
  [64, 1233],
] as const;
export const otherPlaces = [
  [431, 1026],
  [504, 942],
  [504, 1141],
  [580, 903],
  [580, 1054],
  [580, 1173],
  [662, 861],
  [662, 988],
  [662, 1109],
  [662, 1233],
] as const;

/** A clan with its server in front. */
export const fullName = ({ svrName, name }: AtkUnionInfo) => `[${svrName}]${name}`;

/** What share of the longest bar somebody's damage is. Before anybody has struck all bars are empty. */
export const shareOf = (hurt: number, most: number) => (most > 0 ? Math.min(hurt / most, 1) : 0);

/** Members of both clans side by side. */
export function pairsOf(own: readonly AtkMemberInfo[], others: readonly AtkMemberInfo[]) {
  return Array.from({ length: Math.max(own.length, others.length) }, (_, index) => ({
    own: own[index] as AtkMemberInfo | undefined,
    other: others[index] as AtkMemberInfo | undefined,
    rank: index + 1,
  }));
}

/** How much of the bar beside the goals is full: from the first goal on, evenly between two of them. */
export function filledShare(hurt: number, goals: readonly Pick<UnionHuntDabiaoInfo, 'hurt'>[]) {
  const reached = goals.filter((goal) => hurt >= goal.hurt).length - 1;
  if (reached < 0) return 0;
  const next = goals[reached + 1];
  if (!next) return 1;
  const here = goals[reached].hurt;
  return ((hurt - here) / (next.hurt - here) + reached) / (goals.length - 1);
}
