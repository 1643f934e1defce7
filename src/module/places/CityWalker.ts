import { ActionName } from '../../core/actor/ActionName';
import type { SpineActor } from '../../core/actor/SpineActor';

/** In pixels a ms. */
const SPEED = 0.1;
/** Where the city's streets end to the left and right, and where they run. */
const END = 1440;
const STREETS = [1120, 1350];

interface Walk {
  from: number;
  to: number;
  start: number;
  duration: number;
}

/** Somebody who strolls up and down the streets, and stands about in between. */
export class CityWalker {
  private walk: Walk | undefined;
  private nextDecision = 0;

  constructor(private readonly figure: SpineActor) {}

  /** Once a frame. */
  update(now: number) {
    if (now > this.nextDecision) this.decide(now);
    if (this.walk) this.step(this.walk, now);
  }

  private decide(now: number) {
    if (Math.random() > 0.2) this.setOut(now);
    else this.act(now);
  }

  private setOut(now: number) {
    const { figure } = this;
    if (figure.action === ActionName.MOVE) return;
    const distance = Math.floor(450 + Math.random() * 200);
    const duration = distance / SPEED;
    this.walk = { from: figure.x, to: figure.x + distance * figure.getWay(), start: now, duration };
    this.nextDecision = now + duration + 500 + Math.random() * 1000;
    figure.play(ActionName.MOVE);
  }

  private act(now: number) {
    this.nextDecision = now + (Math.random() < 0.5 ? 2000 : 3000);
    this.figure.play(Math.random() < 0.7 ? ActionName.SHOW : ActionName.SHOW1, false);
  }

  private step({ from, to, start, duration }: Walk, now: number) {
    const { figure } = this;
    const share = Math.min(1, (now - start) / duration);
    figure.x = Math.round(from + (to - from) * share);
    if (figure.x <= 0) this.comeBack(1, 1);
    else if (figure.x >= END) this.comeBack(END - 1, -1);
    else if (share === 1) this.stop();
  }

  private stop() {
    this.walk = undefined;
    this.figure.play(ActionName.FIGHT);
  }

  /** Whoever has left the city enters it again on the same side, by any street. */
  private comeBack(x: number, way: number) {
    this.stop();
    this.figure.setPos(x, STREETS[Math.random() < 0.5 ? 0 : 1]);
    this.figure.setWay(way);
  }
}
