import { ActionName } from '../../core/actor/ActionName';
import { ActionState } from '../../core/actor/ActionState';
import type { Panels } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { tween, tweenChain } from '../../engine/tweens';
import { MsgSender } from '../../net/MsgSender';
import { CombatManager } from '../combat/CombatManager';
import type { RoleActor } from '../combat/RoleActor';

/** The page of the campaign, as far as the story plays on it. */
export type Stage = Pick<
  Panels['YouliPanel'],
  | 'visible'
  | 'inStage'
  | 'setGuideMode'
  | 'setSpeed'
  | 'start'
  | 'startDrop'
  | 'onDie'
  | 'addLeftRole'
  | 'addRightRole'
  | 'delLeftRole'
  | 'delRightRole'
>;

type Spot = readonly [x: number, y: number, rotation: number];
type Stranger = readonly [body: number, x: number, y: number, rotation: number];
interface Figure {
  /** Those on the right ride on the turning ground. */
  side: 'left' | 'right';
  body: number;
  at: Spot;
}

const left = (body: number, ...at: Spot): Figure => ({ side: 'left', body, at });
const right = (body: number, ...at: Spot): Figure => ({ side: 'right', body, at });

/** Those who take part in more than one scene, and where they appear. */
export const cast = {
  zzb: left(3002, 320, 150, 0),
  zbjL: left(3013, 240, 160, 0),
  zbjR: right(3013, 1595, 215, 30),
  yt: right(1002, 1600, 210, 30),
  xiong: right(2004, 1170, 68, 0),
  long: right(3007, 1150, 60, 0),
  tangseng: right(3010, 1150, 60, 0),
  huli: right(2013, 1150, 60, 0),
};
export type Role = keyof typeof cast;

/** What a scene has at hand. */
export interface Told {
  readonly stage: Stage;
  finish(): void;
  role(name: Role): RoleActor;
  leave(name: Role): void;
  later(ms: number, act: () => void): void;
  /** The world turns on to the next place. */
  walk(done: () => void): void;
}

interface Scene {
  /** Begins on an empty stage. */
  clears?: boolean;
  roles?: readonly Role[];
  others?: readonly Stranger[];
  /** Without it the scene is over as soon as everybody stands there. */
  act?(told: Told, others: readonly RoleActor[]): void;
  /** A scene in the city. */
  tell?(city: Pick<Panels['MainCityScene'], 'tweenTask'>, finish: () => void): void;
}

const BRIDGE = [1170, 68, 0] as const;
const SMOKE = 'eff010';
const HERE: readonly Role[] = ['zzb', 'zbjL'];

const walk: Scene['act'] = ({ walk, finish }) => walk(finish);
const jump = (figure: RoleActor, done?: () => void) => figure.play(ActionName.JUMP, false, done);

/** One comes running, is gone, and belongs to the player's heroes. */
const joins =
  (name: Role, x: number, star = 0): Scene['act'] =>
  ({ role, leave, finish }) => {
    const { body } = cast[name];
    const end = () => {
      if (star) MsgSender.CG_HERO_VIEW(body, star, 1);
      finish();
    };
    const welcome = () => {
      leave(name);
      role('zzb').addTeamHead(body, end);
    };
    const friend = role(name);
    friend.play(ActionName.MOVE);
    tweenChain(friend, [
      { to: { x }, ms: 500 },
      { to: { alpha: 0 }, ms: 140, done: welcome },
    ]);
  };

/** A cloud in which somebody comes or goes. */
function puff(stage: Stage, side: Figure['side'], [x, y, rotation]: Spot, action: string | 0 = ActionName.ANIMATION) {
  const isLeft = side === 'left';
  const smoke = isLeft ? stage.addLeftRole(SMOKE, x, y, rotation) : stage.addRightRole(SMOKE, x, y, rotation);
  smoke.state = ActionState.DEAD;
  smoke.play(action, false, () => (isLeft ? stage.delLeftRole(smoke) : stage.delRightRole(smoke)));
}

const vanishes =
  (name: Role, spot: Spot): Scene['act'] =>
  ({ stage, role, later, finish }) => {
    tween(role(name), { alpha: 0 }, 400);
    puff(stage, cast[name].side, spot);
    later(1000, finish);
  };

/** The scenes by their numbers. */
export const scenes: Record<number, Scene> = {
  899: {
    clears: true,
    act({ finish }) {
      CombatManager.readyByItself(CombatType.COMBAT_TYPE1, '', 0);
      finish();
    },
  },
  900: { clears: true, act: ({ role, finish }) => jump(role('zzb'), finish) },
  901: { roles: ['zzb', 'zbjR'], act: walk },
  902: { others: [[2002, 1670, 265, 35]], act: ({ finish }, [fox]) => jump(fox, finish) },
  903: {
    act({ role, leave, finish }) {
      const friend = role('zbjR');
      friend.play(ActionName.MOVE);
      const arrive = () => {
        leave('zbjR');
        role('zbjL');
        finish();
      };
      tween(friend, { x: 240 }, 500, { done: arrive });
    },
  },
  904: { clears: true, roles: HERE, others: [[2002, 1236, 72, 0]] },
  905: { clears: true, roles: HERE },
  906: { roles: ['yt'], act: walk },
  907: { act: joins('yt', 320, 4) },
  908: {
    others: [[2004, 1670, 265, 35]],
    act({ stage, later, finish }, [bear]) {
      jump(bear);
      later(150, () => jump(stage.addRightRole(2002, 1695, 285, 40), finish));
    },
  },
  909: {
    clears: true,
    roles: HERE,
    others: [
      [2004, ...BRIDGE],
      [2002, 1235, 82, 0],
    ],
  },
  910: { clears: true, roles: [...HERE, 'xiong'] },
  911: { act: joins('xiong', 1010, 5) },
  912: {
    others: [
      [2002, 1600, 210, 35],
      [2002, 1630, 230, 35],
      [2001, 1680, 255, 40],
    ],
    act: walk,
  },
  913: {
    clears: true,
    roles: HERE,
    others: [
      [2002, ...BRIDGE],
      [2002, 1200, 73, 0],
      [2001, 1250, 85, 5],
    ],
  },
  914: { clears: true, roles: HERE },
  915: {
    others: [[6201, 1680, 255, 40]],
    act({ stage, walk, finish }, [spirit]) {
      spirit.alpha = 0;
      walk(() => {
        puff(stage, 'right', [1680, 255, 40], 0);
        tween(spirit, { alpha: 1 }, 500, { done: finish });
      });
    },
  },
  916: { clears: true, roles: HERE, others: [[6201, ...BRIDGE]] },
  917: { clears: true, roles: [...HERE, 'long'] },
  918: { act: joins('long', 1010) },
  919: {
    others: [
      [2002, 1600, 210, 35],
      [2002, 1630, 230, 35],
      [1001, 1680, 255, 40],
    ],
    act: walk,
  },
  920: {
    clears: true,
    roles: HERE,
    others: [
      [1001, 1600, 210, 35],
      [1001, 1630, 230, 35],
      [3001, 1680, 255, 40],
    ],
    act: walk,
  },
  921: { clears: true, roles: HERE, others: [[3001, 1150, 60, 0]] },
  922: { tell: (city, finish) => city.tweenTask(finish) },
  923: { clears: true, roles: HERE },
  924: {
    clears: true,
    roles: HERE,
    others: [
      [1001, 1600, 210, 35],
      [1001, 1630, 230, 35],
      [3010, 1680, 255, 40],
    ],
  },
  925: { act: walk },
  926: { clears: true, roles: [...HERE, 'tangseng'] },
  927: {
    act({ stage, role, leave, later, finish }) {
      leave('tangseng');
      const fox = role('huli');
      fox.alpha = 0;
      tween(fox, { alpha: 1 }, 400);
      puff(stage, 'right', BRIDGE);
      later(1000, finish);
    },
  },
  928: { act: vanishes('huli', BRIDGE) },
  929: { act: vanishes('zbjL', cast.zbjL.at) },
  930: {},
  931: {
    clears: true,
    roles: HERE,
    others: [[1001, 1150, 60, 0]],
    act({ stage, finish }, [soldier]) {
      stage.onDie(soldier);
      stage.startDrop(finish);
    },
  },
};
