import { GuideEvent } from '../../core/tables/GuideEvent';
import { Circle, type HitArea, type Point, Rect } from '../../engine/geometry';
import type { GuideStep } from '../../net/wire/records';

/** How a step holds the player. Whatever has no name here keeps him from everything. */
export const StepType = {
  /** He may do what he likes. */
  FREE: 0,
  /** Ends by itself once its panel is open. */
  OPENING: 1,
  CIRCLE: 2,
  /** Without a finger. */
  AREA: 96,
  BUTTON: 97,
  /** The finger shows him how to drag. */
  DRAG: 98,
  STORY: 99,
} as const;

const { CIRCLE, AREA, BUTTON, DRAG } = StepType;
const RADIUS = 30;

/** How far above the middle of its area the finger points. */
const lifts: Record<number, number> = { [BUTTON]: 0, [DRAG]: 30 };

export const pointsAt = (type: number) => ([CIRCLE, AREA, BUTTON, DRAG] as number[]).includes(type);

/**
 * What of the stage can be pressed in a step whose target stands at `at` and covers `box`, and where the finger points.
 * `middle` is a spot that the player can press.
 */
export function aimOf({ type, args }: Pick<GuideStep, 'type' | 'args'>, at: Point, box: Rect) {
  const [dx = 0, dy = 0, width = 0, height = 0] = args;
  const corner = { x: at.x + dx, y: at.y + dy };
  if (type === CIRCLE) {
    const hole: HitArea = new Circle(corner.x, corner.y, width || RADIUS);
    return { hole, middle: corner, finger: corner };
  }
  // Through an area without a size nobody could press anything.
  const hasSize = width > 0 && height > 0;
  const hole = hasSize ? new Rect(corner.x, corner.y, width, height) : box;
  const middle = { x: hole.x + hole.width / 2, y: hole.y + hole.height / 2 };
  const finger = type in lifts ? { x: middle.x, y: middle.y - lifts[type] } : undefined;
  return { hole: hole as HitArea, middle, finger };
}

/** Windows that come by themselves. */
const { COMMREWARD_CLOSE, HEROTIP_CLOSE, LEADERUP_CLOSE, NEXT_ZHANG_CLOSE, CREATE_ROLE_CLOSE } = GuideEvent;
const { COMBAT_END_CLOSE, JULING_REWARD_CLOSE, DRAWCARD_LIST_CLOSE, HERO_BREAK_CLOSE } = GuideEvent;
const closings: readonly number[] = [
  ...[COMMREWARD_CLOSE, HEROTIP_CLOSE, LEADERUP_CLOSE, NEXT_ZHANG_CLOSE, CREATE_ROLE_CLOSE],
  ...[COMBAT_END_CLOSE, JULING_REWARD_CLOSE, DRAWCARD_LIST_CLOSE, HERO_BREAK_CLOSE],
];

/** Whether a step is over when a window closes that has come by itself. */
export const isClosing = (code: number) => closings.includes(code);
