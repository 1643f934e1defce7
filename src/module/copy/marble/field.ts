import type { MarbleUnitInfo } from '../../../net/wire/records';

/** Where the ball runs, in pixels, and how large it is. */
export const FIELD = { width: 556, height: 780 };
export const RADIUS = 45;

/** What lies on the field, by `unitType`. */
export const Unit = { BOSS: 1, MONSTER: 2, DAMAGE: 3, SPEED: 4 } as const;

export const isMonster = ({ unitType }: MarbleUnitInfo) => unitType === Unit.BOSS || unitType === Unit.MONSTER;
