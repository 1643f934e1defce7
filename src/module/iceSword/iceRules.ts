import { getLang } from '../../core/screen';
import type { Point } from '../../engine/geometry';
import type { Size } from '../../engine/ui';
import type { IceSwordPointInfo, IceswordDiffInfo } from '../../net/wire/records';

/** The map climbs from the lower left to the upper right. */
export const MAP = { width: 2160, height: 3457 };
const RISE = 1230;

/** How far down the slope is at `x`, seen from the right end. */
const slope = (x: number) => RISE * (1 - x / MAP.width);

/** Keeps the view on the slanted map. */
export function climb({ x, y }: Point, { width, height }: Size): Point {
  const left = Math.max(0, Math.min(x, MAP.width - width));
  const [top, bottom] = [slope(left), MAP.height - RISE + slope(left + width) - height];
  return { x: left, y: Math.max(top, Math.min(y, bottom)) };
}

const isSame = (one: IceSwordPointInfo, other: IceSwordPointInfo | undefined) =>
  one.id === other?.id && one.x === other.x && one.fightBody === other.fightBody && one.boxBody === other.boxBody;

/** Whether a list goes on from a former one, whose first entries are done with. */
export function goesOn(list: readonly IceSwordPointInfo[], former: readonly IceSwordPointInfo[]) {
  const done = former.length - list.length;
  return done >= 0 && list.every((point, index) => isSame(point, former[done + index]));
}

/** Whether there is nothing left at a place. */
export const isEmpty = (point: IceSwordPointInfo | undefined) => !point?.boxBody && !point?.fightBody;

const difficulties = ['行者', '入圣', '齐天'];

/** Why a difficulty can't be chosen, if it can't. */
export function lockOf({ diff, isOpen, needZhandouli }: IceswordDiffInfo) {
  if (!isOpen) return getLang('通关{1}难度后解锁', [difficulties[diff - 2] ?? '']);
  return needZhandouli ? getLang('战力达到{1}后解锁', [needZhandouli]) : '';
}
