import { MsgSender } from '../../net/MsgSender';
import type { BuffConfig, CombatFrame, SkillConfig } from '../../net/wire/records';

/** So many ids go into one question. */
const CHUNK = 100;

/** The kind of skill whose targets stay in the light. */
const GREAT = 3;
/** Where a hit names whoever dealt it. */
const ATTACKER = 4;

/**
 * What a fight's record consists of, and how the skills and buffs in it look. The server tells that when it is asked,
 * once as long as the client runs.
 */
export class CombatOps {
  static readonly OP_MOVE = 1;
  static readonly OP_OBJDIE = 2;
  static readonly OP_FIRE = 3;
  static readonly OP_HIT = 4;
  static readonly OP_FLY = 5;
  static readonly OP_FLYPOS = 6;
  static readonly OP_BOMB = 7;
  static readonly OP_RUSH = 8;
  static readonly OP_CHAIN = 9;
  static readonly OP_SHIFT = 10;
  static readonly OP_TELEPORT = 11;
  static readonly OP_SING = 12;
  static readonly OP_BLIZZARD = 13;
  static readonly OP_BREAK = 14;
  static readonly OP_BUFFADD = 15;
  static readonly OP_BUFFHIT = 16;
  static readonly OP_REVIVE = 17;
  static readonly OP_BUFFDEL = 18;
  static readonly OP_SPEED = 19;
  static readonly OP_MP = 20;
  static readonly OP_MP_PERSEC = 21;
  static readonly OP_HP_MAX = 22;
  static readonly OP_LEAP = 23;
  static readonly OP_HITFLY = 24;
  static readonly OP_PETFIRE = 26;
  static readonly OP_FIREEFFECT = 27;
  static readonly OP_HUDUN = 28;
  static readonly OP_MAGICFLY = 29;
  static readonly OP_PETOFFSET = 30;
  static readonly OP_BACKUP = 31;
  /** Never sent: the effect of a hit that shows before the hit itself. */
  static readonly OP_EFFECT = -1;

  /** Those that don't begin with a skill. */
  static readonly noskillOP: ReadonlySet<number> = new Set([
    CombatOps.OP_MOVE,
    CombatOps.OP_OBJDIE,
    CombatOps.OP_SHIFT,
    CombatOps.OP_BUFFADD,
    CombatOps.OP_BUFFHIT,
    CombatOps.OP_BUFFDEL,
    CombatOps.OP_SPEED,
    CombatOps.OP_MP,
    CombatOps.OP_MP_PERSEC,
    CombatOps.OP_HP_MAX,
    CombatOps.OP_HITFLY,
    CombatOps.OP_HUDUN,
    CombatOps.OP_PETOFFSET,
    CombatOps.OP_BACKUP,
  ]);

  static readonly skillDict = new Map<number, SkillConfig>();
  static readonly buffDict = new Map<number, BuffConfig>();

  /** All but a few are in the dark, for somebody's great moment. */
  static drakFlag = false;
  static skipCloseUp = false;

  /** Whether all is known that a record names. If not, the server is asked; its last answer is about buffs. */
  static lookup(frames: readonly CombatFrame[]) {
    const skills = new Set<number>();
    const buffs = new Set<number>();
    for (const { op, args } of frames) {
      const [id] = args;
      if (!(id > 0)) continue;
      if (op === CombatOps.OP_BUFFADD) {
        if (!CombatOps.buffDict.has(id)) buffs.add(id);
      } else if (!CombatOps.noskillOP.has(op) && !CombatOps.skillDict.has(id)) skills.add(id);
    }
    if (!skills.size && !buffs.size) return true;
    if (skills.size) inChunks([...skills], MsgSender.CG_COMBAT_SKILL_QUERY);
    inChunks([...buffs], MsgSender.CG_COMBAT_BUFF_QUERY);
    return false;
  }

  /** Lets effects begin as long before their hits as their skills say, and bombs fall earlier. */
  static preprocess(frames: CombatFrame[]) {
    const early: CombatFrame[] = [];
    const others = frames.filter((frame) => {
      const skill = CombatOps.skillDict.get(frame.args[0]);
      if (frame.op === CombatOps.OP_HIT) {
        if (!skill) console.warn(`No skill ${frame.args[0]} for a hit`);
        else if (skill.hitAhead) {
          early.push({ op: CombatOps.OP_EFFECT, ts: frame.ts - skill.hitAhead, id: frame.id, args: [skill.skillID] });
        }
      }
      const isEarly = frame.op === CombatOps.OP_BOMB && Boolean(skill?.bombAhead);
      if (isEarly) early.push({ ...frame, ts: frame.ts - skill!.bombAhead });
      return !isEarly;
    });
    if (!early.length) return;
    early.sort((a, b) => a.ts - b.ts);
    let place = 0;
    const put = (frame: CombatFrame) => {
      frames[place++] = frame;
    };
    let next = 0;
    for (const frame of others) {
      while (next < early.length && early[next].ts < frame.ts) put(early[next++]);
      put(frame);
    }
    while (next < early.length) put(early[next++]);
    frames.length = place;
  }

  /** Whom the great skills of a record hit, by the frames in which they are cast. */
  static findTargets(frames: readonly CombatFrame[]) {
    const targets = new Map<CombatFrame, number[]>();
    let caster = 0;
    let hit: number[] = [];
    for (const frame of frames) {
      const isCast = frame.op === CombatOps.OP_FIRE;
      if (!isCast && frame.op !== CombatOps.OP_HIT) continue;
      if (CombatOps.skillDict.get(frame.args[0])?.skillType !== GREAT) continue;
      if (isCast) {
        caster = frame.id;
        hit = [];
        targets.set(frame, hit);
      } else if (caster > 0 && frame.args[ATTACKER] === caster) hit.push(frame.id);
    }
    return targets;
  }

  static GC_COMBAT_SKILL_QUERY(skills: readonly SkillConfig[]) {
    for (const skill of skills) CombatOps.skillDict.set(skill.skillID, skill);
  }

  static GC_COMBAT_BUFF_QUERY(buffs: readonly BuffConfig[]) {
    for (const buff of buffs) CombatOps.buffDict.set(buff.buffID, buff);
  }
}

/** Also asks when there is nothing to ask for: the answer is waited for. */
function inChunks(ids: number[], ask: (ids: number[], first: number, last: number) => void) {
  const last = Math.max(0, Math.ceil(ids.length / CHUNK) - 1);
  for (let chunk = 0; chunk <= last; chunk++) {
    ask(ids.slice(chunk * CHUNK, (chunk + 1) * CHUNK), Number(chunk === 0), Number(chunk === last));
  }
}
