/*
 * Builds the table of action names and scores for one figure, whose style decides the weapon moves
 * and the pose behind each action. Names may repeat an action: `bakeAll` compares scores as JSON,
 * so equal ones such as `show` and `animation` share one bake. Most `_ride` entries are ordinary
 * actions passed through `riding`, which holds hips and feet to a seat.
 */
import type { Sway } from '../../motion/score';
import type { Style } from '../look';
import type { Control } from '../stand';
import { cheer, gait, gather, greet, guard, idle, mine } from './calm';
import { dead, hit, land, leave, stun } from './falls';
import type { Act } from './parts';
import { cast, cut, invoke, leapCut, thrust, whirl } from './strikes';

/** The same action while sitting on a cloud. */
function riding(act: Act): Act {
  const seat = { cloud: 1, up: 46, hipUp: -62, stepN: 40, stepF: 56, liftN: 18, liftF: 22, toeN: 20, toeF: 20 };
  // A beat would otherwise pull the figure off its seat. One with `up: 10` and `lean: -7` keeps
  // its lean but gets `up: 46`; times and eases stay.
  const beats = act.beats?.map((beat) => ({ ...beat, pose: { ...beat.pose, ...pick(seat, beat.pose) } }));
  // Joined on after the filter below has dropped all sways of seat controls, so this one on `up`
  // survives and floats between 39 and 53.
  const drift: Sway<Control>[] = act.loop ? [{ control: 'up', size: 7, behind: 0.3 }] : [];
  return {
    ...act,
    from: { ...act.from, ...seat },
    beats,
    sways: [...(act.sways ?? []).filter(({ control }) => !(control in seat)), ...drift],
  };
}

function pick(seat: Partial<Act['from']>, pose: Partial<Act['from']>) {
  // Seat controls that a beat doesn't name need no entry, as they stay at their `from` value,
  // which is the seat's.
  return Object.fromEntries(Object.entries(seat).filter(([control]) => control in pose));
}

/** Every action that is ever asked of a figure, its default look first. */
export function personActions(style: Style): Record<string, Act> {
  const strike = style.casts ? cast : cut;
  const second = style.casts ? whirl : thrust;
  const combo = [strike, second, whirl, leapCut, invoke];
  // Starts the combo at `from` and wraps round its end: with 2, `_1` to `_5` are whirl, leapCut,
  // invoke, strike and second.
  const numbered = (name: string, from: number) =>
    Object.fromEntries(combo.map((_, index) => [`${name}_${index + 1}`, combo[(index + from) % combo.length](style)]));
  // `dead_ride` goes without `riding`, which would pin the height and legs that the fall has to
  // move.
  return {
    idle: idle(style),
    idle1: guard(style),
    move: gait(style, false),
    move1: gait(style, true),
    attack: strike(style),
    attack2: second(style),
    skill1: style.casts ? invoke(style) : leapCut(style),
    skill2: whirl(style),
    skill3: invoke(style),
    skill4: leapCut(style),
    ...numbered('skill1', 0),
    ...numbered('skill2', 2),
    hit: hit(style),
    stun: stun(style),
    dead: dead(style),
    jump1: land(style),
    jump2: leave(style),
    show: greet(style),
    show1: cheer(style),
    collect: gather(style),
    mining: mine(style),
    animation: greet(style),
    animation2: cheer(style),
    idle_ride: riding(idle(style)),
    idle1_ride: riding(guard(style)),
    move_ride: riding({ ...idle(style), length: 1200, wind: 300 }),
    attack_ride: riding(strike(style)),
    skill1_ride: riding(strike(style)),
    skill2_ride: riding(whirl(style)),
    skill3_ride: riding(invoke(style)),
    hit_ride: riding(hit(style)),
    dead_ride: dead(style),
    stun_ride: riding(stun(style)),
    show_ride: riding(greet(style)),
  };
}
