import { frame } from '../../src/engine/frame';
import { loader } from '../../src/engine/loader';
import type { Node } from '../../src/engine/node';
import { CombatObj } from '../../src/module/combat/CombatObj';
import { CombatOps } from '../../src/module/combat/CombatOps';
import { CombatPlayer } from '../../src/module/combat/CombatPlayer';
import { CombatTimer } from '../../src/module/combat/CombatTimer';
import { DamageNumberLayer } from '../../src/module/combat/DamageNumberLayer';
import '../../src/module/combat/ops/exec';
import type { RoleActor } from '../../src/module/combat/RoleActor';
import { CombatObjInfo } from '../../src/net/wire/records';

const bodies = [1001, 1015, 2014, 3010, 3014, 1004, 2003, 2009, 3002, 6001, 8006, 7612];
const actions = ['attack', 'skill1', 'skill2', 'hit'];
const effects = [610001, 610002, 610003, 610006];
const SHIELD = 610009;

function unitOf(body: number, index: number) {
  const side = 1 + (index % 2);
  const place = { x: 120 + index * 40, y: 500 + ((index * 130) % 500), width: 110, height: 190 };
  const power = { hp: 1000, hpMax: 1000, mp: 10, mpMax: 100 };
  return Object.assign(new CombatObjInfo(), { objID: index + 1, side, body, bodyRate: 100, ...place, ...power });
}

/** Strikes, with all that shows it. */
function strike(role: RoleActor, turn: number) {
  const pick = <Entry>(list: readonly Entry[]) => list[turn % list.length];
  role.play(pick(actions), false);
  role.addFx(pick(effects));
  role.flash();
  role.hp = 100 + ((turn * 37) % 900);
  DamageNumberLayer.showNum(role.hp, turn % 7 ? 0 : 2, role.way, role.x, role.y - 240, frame.now, frame.now, role.side);
}

/** Twelve figures in the thick of a fight: every fifth frame somebody is struck. The returned function ends it. */
export function benchFight(parent: Node) {
  loader.load('ui/cn/combat.atlas', () => {});
  loader.load('ui/com/combat.atlas', () => {});
  parent.addChild(CombatObj.layer);
  CombatObj.createRoles(bodies.map(unitOf));
  const roles = CombatObj.objList.slice() as RoleActor[];
  for (const role of roles) if (role.side === 1) role.addFx(SHIELD, true);
  const stop = frame.on('update', () => {
    if (frame.count % 5 === 0) strike(roles[(frame.count / 5) % roles.length], frame.count / 5);
    CombatTimer.time = frame.now;
    CombatTimer.run();
    DamageNumberLayer.run(frame.now);
    CombatObj.update();
  });
  return () => {
    stop();
    CombatTimer.reset();
    DamageNumberLayer.clear();
    CombatObj.clear();
    CombatObj.layer.removeSelf();
  };
}

const RECORD = 2000;
const LENGTH = 90_000;

/** How long it takes to catch up with a whole fight that nobody has watched, in ms. */
export function timeCatchingUp() {
  CombatObj.createRoles(bodies.map(unitOf));
  const { OP_MOVE, OP_FIRE, OP_HIT, OP_MP, OP_SHIFT } = CombatOps;
  const frames = Array.from({ length: RECORD }, (_, index) => {
    const [x, y] = [100 + ((index * 37) % 500), 500 + ((index * 53) % 500)];
    const moves: [op: number, ...args: number[]][] = [
      [OP_MOVE, x, y],
      [OP_FIRE, 0, x, y, 1, 10_000],
      [OP_HIT, 0, 1 + (index % 999), 50, 0, 1],
      [OP_MP, index % 100],
      [OP_SHIFT, x, y],
    ];
    const [op, ...args] = moves[index % moves.length];
    return { op, ts: Math.round((index * LENGTH) / RECORD), id: 1 + (index % bodies.length), args };
  });
  CombatPlayer.GC_COMBAT_FRAME(frames);
  CombatPlayer.GC_COMBAT_START(1);
  const start = performance.now();
  CombatPlayer.run(LENGTH * 2);
  const time = performance.now() - start;
  CombatPlayer.stop();
  CombatObj.clear();
  return time;
}
