import { ActionName } from '../../core/actor/ActionName';
import type { TjMazePoint } from '../../net/wire/records';

const MONSTER = 1;
const LEADER = 2;
const KING = 3;
const IMMORTAL = 7;
const IMMORTAL_BODY = 8005;

/** What lies at a place: a sign, or a body of its own. */
const signs: Record<number, string> = {
  4: 'yingxiongzhuzhen',
  5: 'fuhuozhiquan',
  6: 'tianjihulu',
  8: 'xuanwo',
  9: 'xuanwo',
};
const nameColors: Record<number, string> = { [MONSTER]: '#53514b', [LEADER]: '#7e558c', [KING]: '#ae3539' };

/** How a place is: only its pad is to be seen, or also what lies there. */
const PAD = 1;
const NEXT = 3;
const LOST = 5;
const shown: readonly number[] = [2, NEXT, LOST];

const picture = (name: string) => `ui/com/maze/${name}.png`;

export const isShown = ({ pointState }: TjMazePoint) => shown.includes(pointState);
export const isNext = ({ pointState }: TjMazePoint) => pointState === NEXT;
export const hasMonster = ({ pointType }: TjMazePoint) => pointType >= MONSTER && pointType <= KING;
export const nameColorOf = ({ pointType }: TjMazePoint) => nameColors[pointType] ?? '#508769';
export const padOf = ({ id }: TjMazePoint, ground: number) => picture(`maze_base${ground}_${id % 2}`);

/** Whether the pad shows of a place where nothing else does. A change lets fewer of them show than a new floor. */
export function hasPad(point: TjMazePoint, isHere: boolean, isNewFloor: boolean) {
  return isShown(point) || isHere || point.pointState === PAD || (isNewFloor && point.pointState === 4);
}

/** The picture of what lies there; none where there is a body. */
export function signOf({ pointType, pointState }: TjMazePoint) {
  if (pointState === LOST) return picture('icon_shibai');
  return signs[pointType] ? picture(`maze_${signs[pointType]}`) : '';
}

interface Body {
  id: number;
  scale: number;
  /** What it does once when it appears. */
  entrance?: string;
}

/** Who stands there. */
export function bodyOf({ pointType, pointState, bossBody }: TjMazePoint): Body | undefined {
  if (pointType === IMMORTAL) return { id: IMMORTAL_BODY, scale: 0.35 };
  if (pointState === LOST) return undefined;
  if (pointType === KING) return { id: bossBody, scale: 0.5 };
  return pointType === MONSTER || pointType === LEADER
    ? { id: bossBody, scale: 0.35, entrance: ActionName.JUMP }
    : undefined;
}
