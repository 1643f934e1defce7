import { isWaiting, onceAtATime } from '../../../core/screen';
import type { BasePanel } from '../../../core/ui/BasePanel';
import { guarded } from '../../../engine/guard';
import { timers } from '../../../engine/timers';
import { Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';

export interface DrawActs<Result> {
  /**
   * Plays before the result is seen, and calls `done` when it may be. Gives what ends the play at once; nothing if there
   * is nothing to play.
   */
  play?: (result: Result, done: () => void) => (() => void) | undefined;
  /** Shows what was won. `again` asks for another draw of the same kind, which plays nothing. */
  show: (result: Result, again: () => void) => void;
  answer: keyof Messages;
}

/** How many taps end the play. */
const TAPS = 2;

/**
 * The life of a draw: asked, played, shown. All that its page can draw shares one, so that nothing is paid for while
 * another draw is on its way. While it plays it covers its page, and a double tap ends that. Whatever happens, the page
 * gets its input back: a refusal, a new connection and a closed page end it. Who has gone to another page meanwhile sees
 * what he has won when he is back.
 *
 *     private readonly run = new DrawRun<ItemData[]>(this, { play, show, answer: 'GC_X_DRAW' });
 *     once there: ui.btnDraw.onClick = () => this.run.ask(() => MsgSender.CG_X_DRAW(1));
 *     GC_X_DRAW(items: ItemData[]) { this.run.take(items); }
 *
 * `allDraws.test.ts` tries every draw with all that can happen to it: add a row there.
 */
export class DrawRun<Result> extends Node {
  private send: () => void = () => {};
  private isRepeat = false;
  private finish: (() => void) | undefined;
  private stop: (() => void) | undefined;
  private taps = 0;

  constructor(
    private readonly page: BasePanel,
    private readonly acts: DrawActs<Result>,
  ) {
    super();
    this.onClick = () => {
      if (++this.taps === TAPS) this.skip();
    };
  }

  get isPlaying() {
    return this.finish !== undefined;
  }

  /** A draw that is asked for or plays keeps from the next one. */
  get isBusy() {
    return this.isPlaying || isWaiting(this);
  }

  ask(send: () => void) {
    this.request(send, false);
  }

  /** What has been drawn. Who has left the page isn't called back for it. */
  take(result: Result) {
    this.skip();
    const { page, acts, isRepeat } = this;
    this.isRepeat = false;
    if (!page.inStage()) return;
    this.finish = () => acts.show(result, () => this.request(this.send, true));
    this.taps = 0;
    this.visible = true;
    page.addChild(this).setSize(page.width, page.height);
    let stop: (() => void) | undefined;
    if (!isRepeat && page.inSight) {
      guarded(() => {
        stop = acts.play?.(result, () => this.end());
      });
    }
    if (!stop) this.end();
    else if (this.isPlaying) this.stop = stop;
  }

  /** Shows at once what plays. */
  skip() {
    if (!this.isPlaying) return;
    this.stop?.();
    this.end();
  }

  protected override onLeave() {
    // Its page may close while it plays; what has ended has nothing left to stop.
    const { stop } = this;
    this.visible = false;
    this.stop = undefined;
    this.finish = undefined;
    timers.clear(this, this.end);
    stop?.();
  }

  private request(send: () => void, isRepeat: boolean) {
    if (this.isBusy) return;
    this.send = send;
    this.isRepeat = isRepeat;
    onceAtATime(this, send, this.acts.answer)();
  }

  private end() {
    this.stop = undefined;
    if (!this.page.inSight) return timers.frames(1, this, this.end);
    const { finish } = this;
    this.finish = undefined;
    this.removeSelf();
    finish?.();
  }
}
