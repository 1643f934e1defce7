const names = {
  STAND: 'idle',
  FIGHT: 'idle1',
  MOVE: 'move',
  RUN: 'move1',
  ATTACK: 'attack',
  ATTACK2: 'attack2',
  JUMP: 'jump1',
  JUMP2: 'jump2',
  SKILL: 'skill1',
  SKILL2: 'skill2',
  SKILL3: 'skill3',
  SKILL4: 'skill4',
  SKILL_1: 'skill1_1',
  SKILL_2: 'skill1_2',
  SKILL_3: 'skill1_3',
  SKILL_4: 'skill1_4',
  SKILL_5: 'skill1_5',
  SKIL2_1: 'skill2_1',
  SKIL2_2: 'skill2_2',
  SKIL2_3: 'skill2_3',
  SKIL2_4: 'skill2_4',
  SKIL2_5: 'skill2_5',
  HIT: 'hit',
  STUN: 'stun',
  SHOW: 'show',
  SHOW1: 'show1',
  DEAD: 'dead',
  ATTACK_RIDE: 'attack_ride',
  DEAD_RIDE: 'dead_ride',
  HIT_RIDE: 'hit_ride',
  STAND_RIDE: 'idle_ride',
  FIGHT_RIDE: 'idle1_ride',
  MOVE_RIDE: 'move_ride',
  SHOW_RIDE: 'show_ride',
  SKILL_RIDE: 'skill1_ride',
  SKILL2_RIDE: 'skill2_ride',
  SKILL3_RIDE: 'skill3_ride',
  STUN_RIDE: 'stun_ride',
  /** What most effects call their only action. */
  ANIMATION: 'animation',
  ANIMATION2: 'animation2',
  COLLECT: 'collect',
  MINING: 'mining',
} as const;

/** The numbers by which fights and rooms name actions. */
const byID: Record<number, string> = {
  1: names.ATTACK,
  2: names.SKILL,
  3: names.SKILL2,
  4: names.SKILL3,
  5: names.JUMP,
  6: names.JUMP2,
  7: names.STAND,
  8: names.RUN,
  9: names.SKILL4,
  10: names.ATTACK2,
  12: names.SKILL_1,
  13: names.SKILL_2,
  14: names.SKILL_3,
  15: names.SKILL_4,
  16: names.SKILL_5,
  17: names.SKIL2_1,
  18: names.SKIL2_2,
  19: names.SKIL2_3,
  20: names.SKIL2_4,
  21: names.SKIL2_5,
};

const idle: readonly unknown[] = [names.STAND, names.MOVE, names.STAND_RIDE, names.MOVE_RIDE];

/** The actions as the skeletons name them. */
export const ActionName = {
  ...names,

  getActionByID(id: number): string | undefined {
    return byID[id];
  },

  /** Whether a figure that plays this may set out for somewhere. */
  canMove(action: string | number) {
    return idle.includes(action);
  },
};
