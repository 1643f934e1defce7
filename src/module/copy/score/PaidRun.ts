import { attach } from '../../../core/Attach';
import { hold, isWaiting, panels } from '../../../core/screen';
import type { BasePanel } from '../../../core/ui/BasePanel';
import { PanelManager } from '../../../core/ui/PanelManager';
import { Node } from '../../../engine/ui';
import { requestsOf } from '../../../net/requests';
import type { Messages } from '../../../net/wire/messages';

export interface RunActs<Start extends keyof Messages, Run> {
  /** What tells of a run that has been paid for. */
  start: Start;
  /** What answers its score, and whether the next run waits for that. */
  answer: keyof Messages;
  waitsForAnswer?: boolean;
  /** The run that is going on. */
  present(): Run | undefined;
  begin(...start: Messages[Start]): void;
  /** Sends what a run has come to. */
  tell(run: Run): void;
}

/** What the player is asked before he gets a run, and with how many buttons. */
export type RunQuestion = readonly [buttons: 1 | 2, text: string];

const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: -4, y: -8 };

/**
 * The life of a run that the client keeps: asked for once, begun, and reported once, however it ends. The server is paid
 * when it starts: whoever has left by then finds his run with the next press on the start.
 *
 *     private readonly runs = new PaidRun(this, { start: 'GC_X_GAME_START', answer: 'GC_X_GAME_STOP', ... });
 *     GC_X_GAME_START(...start: Messages['GC_X_GAME_START']) { this.runs.take(...start); }
 *     btnStart: () => this.runs.ask(() => MsgSender.CG_X_GAME_START(), [2, question]),
 *     onClose() { this.runs.leave(); }
 */
export class PaidRun<Start extends keyof Messages, Run> {
  private kept: Messages[Start] | undefined;
  /** What waits for the server. */
  private readonly wait = new Node();

  constructor(
    private readonly page: BasePanel,
    private readonly acts: RunActs<Start, Run>,
  ) {}

  private get isBusy() {
    return this.acts.present() !== undefined || isWaiting(this.wait);
  }

  /** The player wants a run. `onSent` hears when nothing more keeps it from coming. */
  ask(send: () => void, question?: RunQuestion, onSent = () => {}) {
    const { acts, wait, kept } = this;
    if (this.isBusy) return;
    if (kept) {
      this.take(...kept);
      return onSent();
    }
    const pay = () => {
      if (this.isBusy) return;
      send();
      hold(wait, acts.start);
      onSent();
    };
    if (question) panels.Alert.open(...question, pay);
    else pay();
  }

  take(...start: Messages[Start]) {
    const isThere = this.page.inStage();
    this.kept = isThere ? undefined : start;
    if (!isThere) return;
    this.acts.begin(...start);
    this.page.redraw();
  }

  end(run: Run) {
    const { acts, wait } = this;
    requestsOf(() => acts.tell(run), [acts.answer]);
    if (acts.waitsForAnswer) hold(wait, acts.answer);
  }

  /** The page closes: a run that has begun counts all the same. */
  leave() {
    const run = this.acts.present();
    if (run && !PanelManager.isClear) this.end(run);
  }

  /** The button that starts tells whether a run is there already. */
  mark(button: Node) {
    attach(button, 'red', this.kept !== undefined && { ...RED, x: button.width - 20 });
  }
}
