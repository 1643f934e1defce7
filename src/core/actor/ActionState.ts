/** What a figure is doing, whichever action shows it. */
export const ActionState = {
  STAND: 1,
  MOVE: 2,
  MOVE2: 3,
  ATTACK: 4,
  HIT: 5,
  RUSH: 6,
  SKILL: 7,
  STUN: 8,
  LEAVE: 9,
  JUMP: 10,
  FLY: 11,
  COLLECT: 12,
  HARD: 98,
  DEAD: 99,
  REVIVE: 100,
} as const;
