import { ActionName } from './ActionName';
import { SpineActor } from './SpineActor';
import type { Action, EndOfAction, SpineBody } from './SpineBody';

/** A figure without a life of its own: an effect that plays and is gone. */
export class EffectActor extends SpineActor {
  /** Where on its owner it hangs. */
  place = -1;
  /** The figure that it belongs to. */
  link: SpineActor | undefined;

  static dispose(effect: SpineBody) {
    effect.dispose();
  }

  override play(action: Action = 0, loop = true, onEnd?: EndOfAction, start = 0, rate = 1, end = 0) {
    super.play(action, loop, onEnd, start, rate, end);
    this.show();
  }

  override playState(state: number, _action: Action, loop: boolean, onEnd?: EndOfAction) {
    super.playState(state, ActionName.ANIMATION, loop, onEnd);
  }

  /** One that would have gone at its end must not pile up on a panel that closes before. */
  protected override leaveBehind() {
    if (this.actionEndFun === EffectActor.dispose) this.dispose();
    else this.disable();
  }

  override onPlayEnd() {
    if (this.isLoop) return;
    this.actionEndFun?.(this);
    if (this.link) this.disable();
  }
}
