import { Image } from '../engine/Image';
import { Node } from '../engine/node';
import { timers } from '../engine/timers';
import type { EffectActor } from './actor/EffectActor';
import { addEffLoop } from './actor/effects';
import type { Action } from './actor/SpineBody';

interface Placing {
  /** In the node's own pixels. An extra without a place lies in the middle of the node. */
  x?: number;
  y?: number;
  scale?: number;
  /** In degrees. */
  rotation?: number;
  /** How many of the node's children lie beneath it: 0 is behind a button's label. Without one it lies on top. */
  above?: number;
}

interface PictureExtra extends Placing {
  skin: string;
  /** The picture's own size without them. */
  width?: number;
  height?: number;
}

interface EffectExtra extends Placing {
  /** The effect's body. */
  effect: number | string;
  /** What it plays on and on; the first action without one. With `null` it rests at the end of what it plays once. */
  action?: Action | null;
  /** What it plays once before that. */
  first?: Action;
  /** How fast it plays that. */
  rate?: number;
  /** It comes so many ms later. */
  delay?: number;
}

export type Extra = PictureExtra | EffectExtra;

/** Lies on a node, takes no presses, and lets its effect go whenever it leaves the stage. */
class Attached extends Node {
  private actor: EffectActor | undefined;

  constructor(readonly extra: Extra) {
    super();
    const { x, y, scale = 1, rotation = 0 } = extra;
    this.mouseEnabled = false;
    this.setScale(scale).rotation = rotation;
    if (x === undefined) this.centerX = 0;
    else this.x = x;
    if (y === undefined) this.centerY = 0;
    else this.y = y;
    if ('skin' in extra) this.showPicture(extra);
  }

  private showPicture({ skin, x, y, width, height }: PictureExtra) {
    const image = this.addChild(new Image(skin)).setAnchor(x === undefined ? 0.5 : 0, y === undefined ? 0.5 : 0);
    if (width !== undefined) image.width = width;
    if (height !== undefined) image.height = height;
  }

  protected override onEnter() {
    const { extra } = this;
    if (!('effect' in extra)) return;
    if (extra.delay) timers.once(extra.delay, this, () => this.showEffect(extra));
    else this.showEffect(extra);
  }

  private showEffect({ effect, action = 0, first, rate }: EffectExtra) {
    const actor = addEffLoop(this, effect, 0, 0, true, action ?? 0);
    const playOn = () => action !== null && actor.play(action);
    if (first !== undefined) actor.play(first, false, playOn, 0, rate);
    this.actor = actor;
  }

  protected override onLeave() {
    timers.clearAll(this);
    this.actor?.destroy();
    this.actor = undefined;
  }
}

/**
 * Puts a picture or a looping effect onto a node. It is known by its name: the next one of that name takes its place,
 * and nothing (`false`, `null`, `0`, "") takes it away, so one line in a redraw keeps it right:
 *
 *     attach(slot, 'glow', state === CLAIMABLE && { effect: 600002, scale: 1.2 });
 *
 * An effect that plays already plays on. Nobody has to dispose it.
 */
export function attach(node: Node, name: string, extra: Extra | false | null | undefined | 0 | '') {
  const present = node.childByName(name);
  const isSame = extra && present instanceof Attached && JSON.stringify(present.extra) === JSON.stringify(extra);
  if (!isSame) present?.destroy();
  if (!extra) return;
  const shown = isSame ? present : new Attached(extra);
  shown.name = name;
  node.addChildAt(shown, extra.above ?? node.children.length);
}
