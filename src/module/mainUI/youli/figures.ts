import { EffectActor } from '../../../core/actor/EffectActor';
import { addLingshiObj } from '../../../core/display/lingshi';
import { set } from '../../../engine/set';
import type { Node } from '../../../engine/ui';
import type { BattleHangFightInfo } from '../../../net/wire/records';
import type { RoleActor } from '../../combat/RoleActor';

const SCALE = 0.35;
/** For those whose size nobody has told. */
const FIGURE = { width: 60, height: 110 };
/** Behind the hero, and as large as he is. */
const TOTEM = { scale: -SCALE, x: -140 * SCALE };
/** Loaded as it is, and not in a figure's small form. */
const SMOKE = 'eff010';

type Size = Pick<BattleHangFightInfo, 'width' | 'height'>;

/** Somebody comes, or comes again, and stands there. */
export function appear(
  actor: RoleActor,
  body: number | string,
  parent: Node,
  x: number,
  y: number,
  rotation = 0,
  { width, height }: Size = FIGURE,
) {
  set(actor, { width, height, rotation, visible: true, alpha: 1 });
  actor.setScale(SCALE);
  if (body === SMOKE) actor.loadBody(body);
  else if (body) actor.loadBodySmall(body);
  actor.show();
  return parent.addChild(actor).setPos(x, y);
}

export function addTotem(hero: RoleActor, body: number, action: string) {
  addLingshiObj(hero, body, TOTEM.scale, TOTEM.x, action);
}

export function playTotem(hero: RoleActor, action: string) {
  const totem = hero.childByName('lingshi');
  if (totem instanceof EffectActor) totem.play(action);
}
