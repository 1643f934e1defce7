/** Things that strengthen each other. They reach a level together. */
interface Resonance {
  lv: number;
  maxLv: number;
}

/** Of a resonance, or of one of its members. */
const INACTIVE = -1;

export const isActivated = ({ lv }: Resonance) => lv > INACTIVE;

/** It has the highest level; nothing can raise it then. */
export const isFull = ({ lv, maxLv }: Resonance) => lv >= maxLv;

/** All its members have what the next level takes. The first one takes that they are the player's. */
export const canRise = (group: Resonance, levels: readonly number[]) =>
  !isFull(group) && levels.every((level) => level > group.lv);

/** It waits for a member of this level. */
export const isBehind = (group: Resonance, level: number) =>
  level === INACTIVE || (level > INACTIVE && !isFull(group) && level <= group.lv);
