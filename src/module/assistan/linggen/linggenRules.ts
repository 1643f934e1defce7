import type { AttrPair, LinggenInfo } from '../../../net/wire/records';

/** It is the player's own. One without a star may be, too. */
export const isActive = ({ star }: LinggenInfo) => star >= 0;

/** Places 1 to 6 are those of the line-up; who assists stands on 7 or 8. */
export const isAssistPlace = (place: number) => place > 6;

// Skills

/** Which of a skill's tiers counts at so many stars; the first one before any does. */
export function tierAt(needed: readonly number[], star: number) {
  const reached = needed.filter((need) => need <= star).at(-1);
  return reached === undefined ? 0 : needed.indexOf(reached);
}

// The next stage

/** Attributes now and after the next stage, without those that it doesn't have any more: pairs stay pairs. */
export function stepAttrs(now: readonly AttrPair[], next: readonly AttrPair[]) {
  const stays = (_: AttrPair, index: number) => next[index]?.value !== 0;
  return [now.filter(stays), next.filter(stays)] as const;
}

/** What all roots gain at a stage, in percent. */
export const stageBonus = (rate: number, stage: number) => Number(((rate / 100) * (stage - 1)).toFixed(2));

// Wearing

/** Whether a root is in any of the slots. */
export const isWorn = (slots: readonly LinggenInfo[], id: number) =>
  id > 0 && slots.some(({ lingGenID }) => lingGenID === id);
