import { stage } from '../../engine/stage';
import { timers } from '../../engine/timers';
import type { Node } from '../../engine/ui';
import { isOpen, type Request, requestsOf } from '../../net/requests';

const FIRST_MS = 200;
const NEXT_MS = 600;

/**
 * A button that levels a hero up once when it is tapped, and on and on while it is held: the next request follows the
 * answer to the last. It reacts to the press, and levels nobody but the hero who was shown then.
 */
export class LevelHold {
  private hero = '';
  private isHeld = false;
  private asked: readonly Request[] = [];

  /** `heroOf` gives the uuid of the hero whom the button levels now; "" for nobody. */
  constructor(
    private readonly button: Node,
    private readonly heroOf: () => string,
    private readonly send: (heroUuid: string) => void,
  ) {
    button.on('down', this.press, this);
  }

  /** The server has levelled somebody up; `goesOn` as long as there may be a next level. */
  answered(goesOn: boolean) {
    if (!goesOn) this.release();
    else if (this.isHeld) timers.once(NEXT_MS, this, this.ask);
  }

  stop() {
    this.release();
    this.asked = [];
    timers.clearAll(this);
  }

  private press() {
    this.hero = this.heroOf();
    if (!this.hero) return;
    this.isHeld = true;
    stage.on('capture:up', this.release, this);
    // Its answer goes on with this press.
    if (!this.asked.some(isOpen)) timers.once(FIRST_MS, this, this.ask);
  }

  private release() {
    this.isHeld = false;
    stage.offAll(this);
  }

  private ask() {
    if (!this.button.visible || this.hero !== this.heroOf()) return;
    this.asked = requestsOf(() => this.send(this.hero));
  }
}
