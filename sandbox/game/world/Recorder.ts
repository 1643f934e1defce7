import type { CombatFrame } from '../../../src/net/wire/records';
import { type BuffName, buffID, type Skill, skillID } from './fightLooks';

/** Somebody in the fight as the record knows him. */
export interface Fighter {
  objID: number;
  side: number;
  x: number;
  y: number;
  hp: number;
  hpMax: number;
}

export const Op = {
  MOVE: 1,
  DIE: 2,
  FIRE: 3,
  HIT: 4,
  FLY: 5,
  FLYPOS: 6,
  BOMB: 7,
  RUSH: 8,
  CHAIN: 9,
  SHIFT: 10,
  TELEPORT: 11,
  SING: 12,
  BLIZZARD: 13,
  BREAK: 14,
  BUFFADD: 15,
  BUFFHIT: 16,
  REVIVE: 17,
  BUFFDEL: 18,
  SPEED: 19,
  MP: 20,
  MP_PERSEC: 21,
  HP_MAX: 22,
  LEAP: 23,
  HITFLY: 24,
  PETFIRE: 26,
  FIREEFFECT: 27,
  HUDUN: 28,
  MAGICFLY: 29,
  PETOFFSET: 30,
  BACKUP: 31,
} as const;

export const SPEED = 620;
const REACH = 95;
const CRITICAL = 1 << 1;

const away = (fighter: Fighter) => (fighter.side === 1 ? 1 : -1);
const wayOf = (fighter: Fighter) => (fighter.side === 1 ? 1 : 0);

/** Writes down a fight, move by move. Each move begins at `now` and knows how long it takes. */
export class Recorder {
  now = 600;
  private readonly frames: CombatFrame[] = [];

  /** The record in the order of its times. */
  get record() {
    return this.frames.sort((a, b) => a.ts - b.ts);
  }

  add(op: number, { objID }: Pick<Fighter, 'objID'>, args: number[], after = 0) {
    this.frames.push({ op, ts: Math.round(this.now + after), id: objID, args: args.map(Math.round) });
  }

  wait(ms: number) {
    this.now += ms;
  }

  /** `share` of the whole health; below 0 it heals. */
  hurt(skill: Skill, from: Fighter, to: Fighter, share: number, after = 0) {
    const [value, flags] = this.takeHealth(to, share);
    this.add(Op.HIT, to, [skillID(skill), to.hp, value, flags, from.objID], after);
    if (!to.hp) this.add(Op.DIE, to, [], after + 80);
  }

  /** The links of a chain carry their hits themselves. */
  chain(from: Fighter, targets: Fighter[], share: number) {
    const links = targets.flatMap((to) => {
      const [value, flags] = this.takeHealth(to, share);
      return [to.objID, to.hp, value, flags];
    });
    this.add(Op.CHAIN, from, [skillID('chain'), ...links]);
  }

  cast(skill: Skill, from: Fighter, after = 0) {
    this.add(Op.FIRE, from, [skillID(skill), from.x, from.y, wayOf(from), 10_000], after);
  }

  buff(name: BuffName, to: Fighter, duration: number, after = 0) {
    this.add(Op.BUFFADD, to, [buffID(name), duration], after);
  }

  /** Walks up to somebody, strikes and walks back. */
  melee(skill: Skill, from: Fighter, to: Fighter, share: number) {
    const home = { x: from.x, y: from.y };
    this.walk(from, to.x - away(from) * REACH, to.y + 4);
    this.cast(skill, from);
    this.hurt(skill, from, to, share, 330);
    this.wait(720);
    this.walk(from, home.x, home.y, false);
  }

  walk(who: Fighter, x: number, y: number, waits = true) {
    const time = (Math.hypot(x - who.x, y - who.y) / SPEED) * 1000;
    this.add(Op.MOVE, who, [x, y]);
    Object.assign(who, { x, y });
    if (waits) this.wait(time + 20);
  }

  private takeHealth(to: Fighter, share: number) {
    const value = Math.round(to.hpMax * share);
    to.hp = Math.min(to.hpMax, Math.max(0, to.hp - value));
    return [value, share > 0.3 ? CRITICAL : 0];
  }
}
