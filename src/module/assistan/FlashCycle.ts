import { EffectActor } from '../../core/actor/EffectActor';
import { timers } from '../../engine/timers';
import type { Node } from '../../engine/ui';

const BODY = 505013;
const REST_MS = 500;

/** Lets one place after the other flash, round and round. */
export class FlashCycle {
  private readonly effect = new EffectActor();

  /** `placeOf` gives the place of a turn, or none for a turn that is left out. */
  constructor(
    private readonly turns: number,
    private readonly placeOf: (turn: number) => Node | undefined,
  ) {}

  /** From the first place on. */
  start() {
    this.stop();
    this.run(0);
  }

  stop() {
    timers.clearAll(this);
    this.effect.dispose();
  }

  private run(turn: number) {
    const place = this.placeOf(turn);
    if (!place) return this.rest(turn);
    place.addChild(this.effect);
    this.effect.loadBody(BODY);
    this.effect.play(0, false, () => this.rest(turn));
  }

  private rest(turn: number) {
    timers.once(REST_MS, this, () => {
      this.effect.dispose();
      this.run((turn + 1) % this.turns);
    });
  }
}
