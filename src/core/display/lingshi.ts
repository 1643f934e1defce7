import type { Node } from '../../engine/node';
import { tween } from '../../engine/tweens';
import { EffectActor } from '../actor/EffectActor';

const NAME = 'lingshi';

/** Shows the totem that goes with a role beside its figure, some time after the figure. Without a body it goes. */
export function addLingshiObj(
  view: Node,
  body: number | string,
  scale = 0.9,
  x = 130,
  action = 'idle',
  isInFront = true,
  y = -10,
) {
  const present = view.childByName(NAME);
  if (!body) {
    if (present instanceof EffectActor) present.dispose();
    return;
  }
  const totem = present instanceof EffectActor ? present : addTotem(view, x, y, isInFront);
  totem.loadBody(body);
  totem.play(action);
  totem.scaleX = scale;
  totem.scaleY = Math.abs(scale);
  totem.alpha = 0;
  tween(totem, { alpha: 1 }, 100, { delay: 2400, ease: 'quadIn', replace: true });
}

function addTotem(view: Node, x: number, y: number, isInFront: boolean) {
  const totem = new EffectActor();
  totem.name = NAME;
  totem.setPos(x, y);
  return view.addChildAt(totem, isInFront ? view.children.length : 0);
}
