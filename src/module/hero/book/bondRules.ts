import type { HeroJibanInfo, HeroJibanLvInfo } from '../../../net/wire/records';

/** The next level of a bond; nothing at the top. */
export const nextLevel = (levels: readonly HeroJibanLvInfo[], now: number) =>
  levels.find(({ jiBanLv }) => jiBanLv > now);

/** Which level stands at the top of the list: the one before that which the bond has reached. */
export function firstShown(levels: readonly HeroJibanLvInfo[], now: number) {
  const reached = levels.findIndex(({ jiBanLv }) => jiBanLv >= now);
  return reached > 1 ? reached - 1 : 0;
}

/** Whether a bond on either side of one calls the player. */
export function redsBeside(bonds: readonly HeroJibanInfo[], index: number) {
  const calls = ({ isDot }: HeroJibanInfo) => isDot === 1;
  return { left: bonds.slice(0, Math.max(index, 0)).some(calls), right: bonds.slice(index + 1).some(calls) };
}
