import type { BuffConfig, SkillConfig } from '../../../src/net/wire/records';
import { fightEffects as effects } from '../../skeletons/skeleton';

const blankSkill: SkillConfig = {
  skillID: 0,
  skillType: 0,
  name: '',
  action: 1,
  action2: 0,
  fireEffect: [],
  firePos: [],
  hitEffect: effects.slash,
  hitAhead: 0,
  hitEffectArg: [],
  flyEffect: 0,
  flyScale: 100,
  flyLayer: 1,
  bombEffect: 0,
  bombAhead: 0,
  speed: 900,
  hitPos: [{ list: [3] }],
  contrail: 0,
  delayTime: 0,
  hardTime: 0,
  fireSound: 0,
  hitSound: 0,
  cvSound: 0,
  contentType: 0,
  content: '',
  contentArgs: [],
  flyDy: 0,
  foreground: 0,
  background: 0,
  sceneEffect: 0,
  shakeList: [],
};

const blankBuff: BuffConfig = {
  buffID: 0,
  buffType: 0,
  name: '',
  icon: 0,
  keepPos: 0,
  hitEffect: 0,
  keepEffect: 0,
  holdOnDie: 0,
  pos: [{ list: [0] }],
  scale: 100,
  priority: 0,
  action: 0,
  replaceBody: [],
};

/** Numbers of the actions that all figures have. */
const act = { attack: 1, skill: 2, skill2: 3, skill3: 4, jump: 5, idle: 7 };

const both = 3;
const middle = [{ list: [3] }];
const feet = [{ list: [2] }];

/** How the skills of the recorded fight look, by their names in its script. */
const skillLooks = {
  slash: { hitSound: 220, fireSound: 210 },
  /** Begins before the blow lands. */
  flurry: { action: act.skill, hitEffect: effects.flurry, hitAhead: 120, fireSound: 211 },
  shoot: { action: act.skill, flyEffect: effects.shot, hitEffect: effects.frost, speed: 1100 },
  fireball: {
    action: act.skill2,
    flyEffect: effects.fireShot,
    bombEffect: effects.fire,
    hitEffect: 0,
    contrail: 1,
    speed: 700,
    bombAhead: 60,
  },
  speech: {
    action: act.skill,
    contentType: 1,
    content: '休得猖狂<br/><font color="#ae3539">看招！</font>',
    contentArgs: [1100, 900],
    fireEffect: [effects.strengthen],
    firePos: feet,
  },
  great: {
    skillType: 3,
    name: '万剑归宗',
    action: act.skill3,
    contentType: 2,
    content: '1',
    contentArgs: [1300, 1100],
    fireEffect: [effects.strengthen],
    firePos: feet,
    hitEffect: effects.flurry,
    hitEffectArg: [0, 160, 1],
    shakeList: [{ type: both, dist: 7, time: 1500, cnt: 8 }],
  },
  charge: { action: act.attack, hitEffect: effects.flurry, shakeList: [{ type: 1, dist: 5, time: 0, cnt: 5 }] },
  chain: { action: act.skill2, flyEffect: effects.beam, hitEffect: effects.thunder, hitPos: [{ list: [0] }] },
  blizzard: { action: act.skill2, flyEffect: effects.shot, bombEffect: effects.hail, hitEffect: 0 },
  leap: { action: act.jump, fireEffect: [effects.strengthen], firePos: feet, hitEffect: effects.fire },
  vanish: { action: 0, action2: 0, fireEffect: [500202], hitEffect: effects.cloud },
  song: { action: 0, action2: act.skill3, hitEffect: effects.heal, hitPos: [{ list: [0] }] },
  wisp: { flyEffect: effects.fireShot, flyScale: 80, flyLayer: 2, contrail: 1, speed: 520, hitEffect: effects.fire },
  blessing: { fireEffect: [effects.heal], firePos: [{ list: [0] }], hitEffect: effects.heal, hitPos: [{ list: [0] }] },
  pet: {
    action: act.skill,
    contentType: 3,
    contentArgs: [0, 500, 600009],
    fireEffect: [effects.strengthen],
    firePos: feet,
    hitEffect: effects.thunder,
    hitPos: [{ list: [0] }],
  },
  revive: { action: 0, hitEffect: effects.heal, hitPos: [{ list: [0] }] },
} satisfies Record<string, Partial<SkillConfig>>;

const buffLooks = {
  strength: { keepPos: 4, keepEffect: effects.shield, hitEffect: effects.strengthen, pos: middle },
  poison: { keepPos: 4, keepEffect: effects.poison, pos: [{ list: [0] }] },
  stun: { keepPos: 3, keepEffect: effects.dizzy, pos: [{ list: [4] }] },
  stone: { buffType: 9, keepPos: 5, hitEffect: effects.weaken },
  veil: { buffType: 27, keepPos: 5 },
  fury: { buffType: 28, keepPos: 5 },
  /** Body, rate, width, height. */
  beast: { buffType: 46, keepPos: 6, hitEffect: 500202, replaceBody: [9002, 80, 110, 120] },
  blessed: { keepPos: 1, keepEffect: effects.shield, holdOnDie: 1, pos: middle },
} satisfies Record<string, Partial<BuffConfig>>;

export type Skill = keyof typeof skillLooks;
export type BuffName = keyof typeof buffLooks;

const skillNames = Object.keys(skillLooks) as Skill[];
const buffNames = Object.keys(buffLooks) as BuffName[];

const FIRST_SKILL = 9101;
const FIRST_BUFF = 9201;

export const skillID = (name: Skill) => FIRST_SKILL + skillNames.indexOf(name);
export const buffID = (name: BuffName) => FIRST_BUFF + buffNames.indexOf(name);

/** Any skill can be asked for; those that the fight doesn't know are plain blows. */
export const skillConfig = (id: number): SkillConfig => ({
  ...blankSkill,
  ...skillLooks[skillNames[id - FIRST_SKILL]],
  skillID: id,
});

export const buffConfig = (id: number): BuffConfig => ({
  ...blankBuff,
  ...buffLooks[buffNames[id - FIRST_BUFF]],
  buffID: id,
});
