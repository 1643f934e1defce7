import type { Node } from '../../engine/node';
import { EffectActor } from './EffectActor';
import type { Action } from './SpineBody';

function place(effect: EffectActor, parent: Node | null, x: number, y: number) {
  effect.setPos(x, y);
  parent?.addChild(effect);
  return effect;
}

/** Plays an effect once; it goes by itself. */
export function addEff(
  parent: Node | null,
  body: number | string,
  x: number,
  y: number,
  action: Action = 0,
  rate = 1,
  scale = 1,
) {
  const effect = new EffectActor();
  effect.loadBody(body);
  effect.scaleX = scale;
  effect.scaleY = scale;
  effect.play(action, false, EffectActor.dispose, 0, rate);
  return place(effect, parent, x, y);
}

/** Plays an effect until its owner disposes it. */
export function addEffLoop(
  parent: Node | null,
  body: number | string,
  x: number,
  y: number,
  loop = true,
  action: Action = 0,
) {
  const effect = new EffectActor();
  effect.loadBody(body);
  effect.play(action, loop);
  return place(effect, parent, x, y);
}
