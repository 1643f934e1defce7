import { EffectActor } from '../../core/actor/EffectActor';
import type { Point } from '../../engine/geometry';
import { tween, tweens } from '../../engine/tweens';
import type { GuideStep } from '../../net/wire/records';
import { StepType } from './stepRules';

const FINGER = 600021;
/** In ms, how long it takes to follow what it points at. */
const FOLLOW_MS = 100;
const wayStep = { type: StepType.BUTTON, rotation: 0 };

/** Shows the player where to press. */
export class GuideFinger extends EffectActor {
  /** Where it only shows a way; "" while it does not. */
  private way = '';

  constructor() {
    super();
    this.mouseEnabled = false;
  }

  /** Points at what a step wants; a new place comes with a bounce. */
  pointAt({ type, rotation }: Pick<GuideStep, 'type' | 'rotation'>, { x, y }: Point, isNew: boolean) {
    this.way = '';
    this.rotation = rotation;
    if (!isNew) return tween(this, { x, y }, FOLLOW_MS);
    this.setPos(x, y);
    this.loadBody(FINGER);
    this.play(type === StepType.DRAG ? 'move' : 'idle');
    Object.assign(this, { scaleX: 2, scaleY: 2 });
    tween(this, { scaleX: 1, scaleY: 1 }, 150, { ease: 'backOut' });
  }

  /** Shows a free player where he can go on, if there is such a spot. */
  lead(at: Point | undefined) {
    const way = at ? `${at.x.toFixed()},${at.y.toFixed()}` : '';
    if (way === this.way) return;
    if (at) this.pointAt(wayStep, at, !this.way);
    else this.rest();
    this.way = way;
  }

  rest() {
    this.way = '';
    tweens.stop(this);
    this.disable();
  }
}
