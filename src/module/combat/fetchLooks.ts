import { Global } from '../../core/Global';
import { ResCache, ResType } from '../../core/ResCache';
import { panels } from '../../core/screen';
import { timers } from '../../engine/timers';
import type { CombatFinishInfo, CombatFrame, CombatObjInfo, ReadyHero } from '../../net/wire/records';
import { CombatOps } from './CombatOps';
import { endLooks } from './end/EndScene';

/** Begins to load bodies; whoever shows one finds it there. */
function fetchBodies(bodies: Iterable<number | string>) {
  for (const body of bodies) if (body) ResCache.checkRes(Global.getSpineData(body), ResType.SPINE);
}

/** The figures of a fight and the panel above it come with the scene, not after it. */
export function fetchFigures(units: readonly CombatObjInfo[], startEffect: number) {
  fetchBodies(new Set([startEffect, ...units.map(({ body }) => `${body}s`)]));
  panels.CombatPanel.prepare();
}

/** So does the panel in which the player places his heroes, and whoever stands there already. */
export function fetchLineUp(heroes: readonly ReadyHero[]) {
  fetchBodies(new Set(heroes.map(({ heroSimple }) => `${heroSimple.body}s`)));
  panels.CombatReady.prepare();
}

/** In ms. What the fight itself shows goes first. */
const RESULT_WAIT = 2000;

/** The result is known while the fight still plays: its screen comes without a wait. */
export function fetchResult({ result, showType }: CombatFinishInfo) {
  if (!showType) return;
  timers.once(RESULT_WAIT, fetchResult, () => {
    const { bodies, ground } = endLooks(result);
    fetchBodies(bodies);
    ResCache.checkRes(ground);
    panels.CombatEndPanel.prepare();
  });
}

/** A blow whose effect has yet to load would be seen late: all that a record shows is asked for before it begins. */
export function fetchLooks(frames: readonly CombatFrame[]) {
  const bodies = new Set<number | string>();
  for (const { op, args } of frames) {
    if (op === CombatOps.OP_BUFFADD) {
      const buff = CombatOps.buffDict.get(args[0]);
      if (buff) bodies.add(buff.hitEffect).add(buff.keepEffect);
    } else if (!CombatOps.noskillOP.has(op)) {
      const skill = CombatOps.skillDict.get(args[0]);
      if (!skill) continue;
      for (const body of skill.fireEffect) bodies.add(body);
      bodies.add(skill.hitEffect).add(skill.flyEffect).add(skill.bombEffect).add(skill.sceneEffect);
    }
  }
  fetchBodies(bodies);
}
