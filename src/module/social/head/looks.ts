import { greenColor } from '../../../core/text';
import { AttrSet } from '../../../data/AttrSet';
import type { AttrPair, ChenghaoInfo, RoleHeadInfo } from '../../../net/wire/records';

/** What a player can change about his looks, as the server numbers it. */
export const [HEAD, FRAME, FIGURE, TITLE, BUBBLE] = [1, 2, 3, 4, 5];

/** The end of what is the player's for good. */
export const NEVER = -1;
const missingColor = '#9b4e41';

/** One of the heads, frames, figures, titles or bubbles that there are. */
export interface Look {
  id: number;
  isOwned: boolean;
  name: string;
  /** What it takes to get it, and where. */
  condition: string;
  source: string;
  /** The effect that shows it; 0 for a still picture. */
  effect: number;
  /** When it is lost, in ms; 0 if nothing is told. */
  end: number;
  order: number;
  /** A spirit that goes with the figure. */
  isFollower: boolean;
  attrs: readonly AttrPair[];
}

/** With a second more, so that the server's time is over before ours. */
const endOf = (seconds: number, now: number) => (seconds > 0 ? now + (seconds + 1) * 1000 : seconds);

export function lookOf(info: RoleHeadInfo, now: number): Look {
  const { headID: id, name, order, desc: condition, unlockDesc: source, headDynamic } = info;
  return {
    ...{ id, name, order, condition, source },
    isOwned: info.isActive === 1,
    effect: headDynamic ? id : 0,
    end: endOf(info.keepTime, now),
    isFollower: info.isTuTeng === 1,
    attrs: [],
  };
}

export function titleOf(info: ChenghaoInfo, now: number): Look {
  const { id, name, desc: condition, icon: effect, attrs } = info;
  const isOwned = info.isActive === 1;
  // All titles tell their time: 0 is the last second of one.
  const end = endOf(info.keepTime, now) || now + 1000;
  return {
    ...{ id, name, condition, effect, attrs, isOwned, end },
    ...{ source: '', order: 0, isFollower: false },
  };
}

/** Those that the player has come first. */
export function inOrder(looks: readonly Look[]) {
  return [...looks].sort((a, b) => Number(b.isOwned) - Number(a.isOwned) || a.order - b.order || a.id - b.id);
}

/** The same, but the title that he bears stands before all others. */
export function titlesInOrder(titles: readonly Look[], worn: number) {
  return inOrder(titles).sort((a, b) => Number(b.id === worn) - Number(a.id === worn));
}

export const stateColor = ({ isOwned }: Look) => (isOwned ? greenColor : missingColor);

/** Until when the player has it: in words, or as a moment to count down to. */
export function durationOf({ isOwned, end }: Look, kind: number): string | number {
  if (!isOwned) return '未获得';
  const isForGood = kind === HEAD || kind === FIGURE || end === NEVER;
  return isForGood ? '永久' : end;
}

/** What titles add to everybody in the line-up: two lines at most. */
export function bonusLines({ attrs }: Look, sign: string) {
  const named = attrs.filter(({ key }) => AttrSet.getKey(key));
  return named.slice(0, 2).map(({ key, value }) => `${AttrSet.getKey(key)}${sign}${AttrSet.getValue(key, value)}`);
}
