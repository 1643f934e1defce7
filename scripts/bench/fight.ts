import { frame } from '../../src/engine/frame';
import { loader } from '../../src/engine/loader';
import type { Node } from '../../src/engine/node';
import { CombatObj } from '../../src/module/combat/CombatObj';
import { CombatTimer } from '../../src/module/combat/CombatTimer';
import { DamageNumberLayer } from '../../src/module/combat/DamageNumberLayer';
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
