import { Global } from '../../../core/Global';
import { getLang } from '../../../core/screen';
import type {
  HeroSimple,
  ItemData,
  ShenbingInfo,
  ShenbingSkillInfo,
  ShenbingStarInfo,
} from '../../../net/wire/records';
import { bonusText } from '../../comp/attrUp/attrTexts';

/** Names on dark grounds, by quality. */
const paleColors: Record<number, string> = { 4: '#b582c6', 5: '#e38e58', 6: '#dd665e', 7: '#edc154' };

export const paleColor = (color: number) => paleColors[color] ?? Global.color[color];

/** The grades, as the tabs show them from left to right. */
export const grades = [7, 6, 5];

// What can be done with a weapon, by its state

const WAKE = 1;
const RISE = 2;

export const isOwn = ({ isActive }: ShenbingInfo) => isActive === 1;
export const canWake = (weapon: ShenbingInfo) => !isOwn(weapon) && weapon.state === WAKE;
export const canRise = (weapon: ShenbingInfo) => isOwn(weapon) && weapon.state === RISE;

/** What a star brings: 【3星激活】气血+120、攻击+40. */
export const starText = ({ star, attrs }: ShenbingStarInfo) =>
  getLang('【{1}星激活】', [star]) + attrs.map(bonusText).join('、');

// Materials

/** A stack holds no more. */
const FULL_STACK = 50;

export type Stack = Pick<ItemData, 'id' | 'cnt'>;

export const countOf = (stacks: readonly Stack[]) => stacks.reduce((sum, { cnt }) => sum + cnt, 0);

/** What can be given for a star, without the fragments of the weapon itself that it takes. */
export const spare = <Item extends Stack>(items: readonly Item[], own: Stack): Item[] =>
  items.map((item) => (item.id === own.id ? { ...item, cnt: item.cnt - own.cnt } : item)).filter(({ cnt }) => cnt > 0);

/** The items as they are offered. Each stack is chosen as a whole. */
export function splitStacks<Item extends Stack>(items: readonly Item[]): Item[] {
  return items.flatMap((item) => {
    const stacks = Array.from({ length: Math.ceil(item.cnt / FULL_STACK) }, (_, index) => index * FULL_STACK);
    return stacks.map((taken) => ({ ...item, cnt: Math.min(FULL_STACK, item.cnt - taken) }));
  });
}

/**
 * What is sent of the chosen stacks: exactly as many as are needed, by item. What is too much comes off the last item
 * and, if that isn't enough, off those before it. Nothing if there are too few.
 */
export function payWith(chosen: readonly Stack[], need: number): Stack[] | undefined {
  const sums = new Map<number, number>();
  for (const { id, cnt } of chosen) sums.set(id, (sums.get(id) ?? 0) + cnt);
  let rest = need;
  const paid = [...sums].map(([id, cnt]) => {
    const part = Math.min(cnt, rest);
    rest -= part;
    return { id, cnt: part };
  });
  return rest > 0 ? undefined : paid.filter(({ cnt }) => cnt > 0);
}

// Skills of the groups

/** How a skill is carried; all other kinds have one carrier. */
export const FOR_ALL = 1;
const BY_TWO = 3;

export const carriersOf = ({ type }: Pick<ShenbingSkillInfo, 'type'>) => (type === BY_TWO ? 2 : 1);

export const bySkillLevel = (a: ShenbingSkillInfo, b: ShenbingSkillInfo) =>
  b.lv - a.lv || a.skillGroupID - b.skillGroupID;

/** Only heroes of so many stars can carry one. */
const CARRIER_STAR = 5;

/** Who can carry a group's skill: first those who do, then those who would give up another. */
export function candidatesFor(group: number, heroes: readonly HeroSimple[]) {
  const isCarrier = ({ shenBingGroupID }: HeroSimple) => Number(shenBingGroupID === group);
  const able = heroes.filter(({ star }) => star >= CARRIER_STAR);
  return able.sort((a, b) => isCarrier(b) - isCarrier(a) || b.shenBingGroupID - a.shenBingGroupID);
}

/** The choice after a tap on a hero; of one carrier a tap on another takes the place. */
export function chooseCarrier<Hero>(chosen: readonly Hero[], hero: Hero, most: number): readonly Hero[] {
  if (chosen.includes(hero)) return chosen.filter((other) => other !== hero);
  if (most === 1) return [hero];
  return chosen.length < most ? [...chosen, hero] : chosen;
}
