import { getLang } from '../../../core/screen';
import { addZero, font, toDayHour2 } from '../../../core/text';
import type { BattleInfo, SkillConfig } from '../../../net/wire/records';

// How the discs turn

/** The discs turn so far, in degrees, from one encounter to the next. */
export const LEG = 30;
/** The middle of a disc, in its own pixels. */
export const CENTRE = 1060;

const GROUPS = 360 / LEG;
/** So many monsters stand in the player's way at once. */
export const MOST_MONSTERS = 3;
const FIRST_SPOT = { x: 1136, y: 46 };
/** Between one monster and the next, in degrees. */
const STEP = 2;

function turned({ x, y }: { x: number; y: number }, degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  const [dx, dy, cos, sin] = [x - CENTRE, y - CENTRE, Math.cos(angle), Math.sin(angle)];
  return { x: Math.floor(CENTRE + dx * cos - dy * sin), y: Math.floor(CENTRE + dx * sin + dy * cos) };
}

/** Where monsters wait on the disc, by the leg that leads to them. */
export const monsterSpots = Array.from({ length: GROUPS }, (_, group) =>
  Array.from({ length: MOST_MONSTERS }, (_spot, index) => turned(FIRST_SPOT, group * LEG + index * STEP)),
);

/** The spots that come next when the disc has turned so far. */
export const nextGroup = (rotation: number) => (Math.abs(Math.floor(rotation / LEG)) + 1) % GROUPS;

// How the hero strikes

type Blow = Pick<SkillConfig, 'delayTime' | 'hardTime'>;

/** When each of the blows lands that follow each other, in ms from the first one's beginning. */
export function blowTimes(blows: readonly Blow[]) {
  let begun = 0;
  return blows.map(({ delayTime, hardTime }) => {
    const lands = begun + delayTime;
    begun = lands + hardTime;
    return lands;
  });
}

export const lengthOf = (blows: readonly Blow[]) =>
  blows.reduce((sum, { delayTime, hardTime }) => sum + delayTime + hardTime, 0);

// What the screen tells

/** Where nothing can be stored, nothing is. */
export const shareOf = (value: number, most: number) => (most > 0 ? Math.min(value / most, 1) : 0);

type Store = Pick<BattleInfo, 'time' | 'maxTime'>;

export const isFull = ({ time, maxTime }: Store) => maxTime > 0 && time >= maxTime;

const FOUR_HOURS = 14_400;

/** More than the player should let lie, but not yet all that can. */
export const isPlenty = ({ time, maxTime }: Store) => time >= FOUR_HOURS && time < maxTime;

/** 07:05; the hours go beyond 99. */
export const idleClock = (seconds: number) =>
  `${addZero(Math.floor(seconds / 3600))}:${addZero(Math.floor((seconds % 3600) / 60))}`;

/** What the player still waits for, in whole minutes: the last one counts to its end. */
export const waitText = (seconds: number) => toDayHour2(Math.ceil(seconds / 60) * 60);

export const unlockText = (level: number, seconds: number) =>
  getLang('{1}解锁，还需<br/>挂机{2}', [
    font(getLang('{1}级', [level]), '#974c3f'),
    font(waitText(seconds), '#48765f'),
  ]);

/** Something must be collected before the next fight. */
export const isLocked = ({ canNextChapter, canBattle }: Pick<BattleInfo, 'canNextChapter' | 'canBattle'>) =>
  canNextChapter === 0 && canBattle === 0;

interface FightLook {
  label: string;
  picture: number;
  color: string;
  strokeColor: string;
}

const RUNNING: FightLook = { label: '挑战', picture: 1, color: '#f2e9cb', strokeColor: '#3b2925' };

/** How the fight button looks, by `canNextChapter`. */
const fightLooks: Record<number, FightLook> = {
  1: { label: '下一章', picture: 3, color: '#e5e1ce', strokeColor: '#3c2f4d' },
  2: { label: '敬请期待', picture: 4, color: '#e9e2d3', strokeColor: '#2b2624' },
};

export const fightLook = (canNextChapter: number) => fightLooks[canNextChapter] ?? RUNNING;

/** The stage that comes next, or that there is none left. */
export function stageName({ canNextChapter, posList, nowFinishID }: BattleInfo) {
  if (canNextChapter) return '已通关';
  return posList.find(({ battleID }) => battleID === nowFinishID + 1)?.name ?? '';
}
