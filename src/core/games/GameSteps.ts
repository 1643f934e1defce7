import { frame } from '../../engine/frame';
import { Node } from '../../engine/node';
import { timers } from '../../engine/timers';
import { isLost } from '../../net/socket';

/** Steps a second. Whatever games tell in ms counts in these. */
export const RATE = 60;

export const stepsIn = (ms: number) => Math.round((ms * RATE) / 1000);

/** On a screen that is slower than that, or after a stall, a game goes slower: nobody could play what is made up. */
const MOST_AT_ONCE = 6;

/** In ms: whoever has seen no picture for so long was somewhere else, such as on the phone. */
const AWAY = 2000;

/** A game that knows no screen, so that a run of it can be played again, step by step. */
export interface Steppable {
  step(): void;
}

/**
 * Lets a game go on by 60 steps a second, however often the screen shows it, until its owner's timers stop. It stands
 * still while the player can't play: another page covers the owner, or the connection is lost.
 */
export class GameSteps {
  private game: Steppable | undefined;
  private last = 0;
  private due = 0;
  private isResting = false;

  /**
   * `draw` shows what has become of the game, once for each picture in which it has gone on. `back` hears that the player
   * can play again, and may warn him before it goes on.
   */
  constructor(
    private readonly owner: object,
    private readonly draw: () => void,
    private readonly back = () => {},
  ) {}

  get isRunning() {
    return timers.has(this.owner, this.goOn);
  }

  begin(game: Steppable) {
    this.game = game;
    this.last = frame.now;
    this.due = 0;
    this.isResting = false;
    timers.loop(0, this.owner, this.goOn);
  }

  end() {
    timers.clear(this.owner, this.goOn);
    this.game = undefined;
  }

  /** Rounds, for pictures come a little early or late. */
  private readonly goOn = () => {
    const elapsed = frame.now - this.last;
    this.last = frame.now;
    const wasResting = this.isResting;
    this.isResting = isLost || (this.owner instanceof Node && !this.owner.inSight);
    if (this.isResting) return;
    if (wasResting || elapsed > AWAY) return this.back();
    this.due += (elapsed * RATE) / 1000;
    const steps = Math.round(this.due);
    this.due -= steps;
    // A step may end the game.
    for (let step = Math.min(steps, MOST_AT_ONCE); step > 0 && this.game; step--) this.game.step();
    if (steps > 0) this.draw();
  };
}
