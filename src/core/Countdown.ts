import type { Node } from '../engine/node';
import { Script } from '../engine/script';
import type { Label } from '../engine/text/Label';
import { timers } from '../engine/timers';
import { getLang } from './LangManager';
import { toDateTwo2 } from './text/time';

interface LineOptions {
  /** The line, with {1} for the time that is left, or what stands before the time: as language packs have it. */
  text?: string;
  /** Writes the time, given in seconds; as its two largest units unless set. */
  format?: (seconds: number) => string;
  /** The line when the time is over; empty unless set. */
  over?: string;
  /** The line stays as it was when the time is over. */
  stays?: boolean;
  /** The time is over: once for each end. */
  onEnd?: () => void;
}

export interface CountdownOptions extends LineOptions {
  /** Gets the line every second, with the ms that are left. It is that of the end when the time is over. */
  show: (line: string, left: number) => void;
}

const SECOND = 1000;
const LONGEST_GAP = 60_000;

/**
 * Counts down to a moment, second by second. It belongs to a panel or a row and stops with its owner's timers.
 *
 *     private readonly time = new Countdown(this, { text: '剩余时间：{1}', show: (line) => (this.ui.txtTime.text = line) });
 */
export class Countdown {
  private end = -1;
  private isOver = false;
  private endedAt = Number.NEGATIVE_INFINITY;
  /** `onEnd` mostly asks the server again. As long as its answers are over as well, the questions come ever slower. */
  private gap = 0;

  constructor(
    private readonly owner: object,
    public options: CountdownOptions,
  ) {}

  /** Counts to a moment in ms, as `getStamp` gives it; -1 is none. What was counted before is forgotten. */
  start(end: number) {
    if (end !== this.end) {
      this.isOver = false;
      // Not an end that had come when it was told, or nearly so.
      if (end - Date.now() > SECOND) this.gap = 0;
    }
    this.end = end;
    if (end !== -1 && !this.isOver) return timers.loop(SECOND, this.owner, this.tick, { now: true });
    this.stop();
    if (this.isOver) this.showLast();
    else this.options.show('', 0);
  }

  stop() {
    timers.clear(this.owner, this.tick);
  }

  private readonly tick = () => {
    const left = this.end - Date.now();
    if (left > 0) this.options.show(this.lineFor(left), left);
    else this.finish();
  };

  private lineFor(left: number) {
    const { text = '', format = toDateTwo2 } = this.options;
    const time = format(Math.floor(left / SECOND));
    return text.includes('{1}') ? getLang(text, [time]) : getLang(text) + time;
  }

  private showLast() {
    const { show, over = '', stays } = this.options;
    if (!stays) show(getLang(over), 0);
  }

  private finish() {
    this.showLast();
    const now = Date.now();
    // The device's clock may have been set back meanwhile.
    const pause = Math.abs(now - this.endedAt);
    if (pause < this.gap) return;
    this.gap = Math.min(Math.max(2 * this.gap, SECOND), LONGEST_GAP);
    this.endedAt = now;
    this.isOver = true;
    this.stop();
    this.options.onEnd?.();
  }
}

const STRIP = 'timeStrip';

/** What a time is written on goes with it: in the scene it is called that, and holds the text. */
export function showStrip({ parent }: Node, line: string) {
  if (parent?.name === STRIP) parent.visible = line !== '';
}

/** Counts on a label, as long as that is on the stage. */
class LabelCountdown extends Script {
  private readonly countdown = new Countdown(this, { show: () => {} });
  private end = -1;
  private isEarly = false;

  run(label: Label, end: number, options: LineOptions) {
    const show = (line: string) => {
      label.text = line;
      showStrip(label, line);
    };
    // A text that stays tells of its own end, and not of the next one.
    if (end !== this.end) show('');
    this.end = end;
    this.countdown.options = { ...options, show };
    this.countdown.start(end);
    // Nobody would end what begins off the stage: it goes on as soon as the label is there.
    this.isEarly = !label.onStage;
    if (this.isEarly) this.countdown.stop();
  }

  override onEnable() {
    if (this.isEarly) this.countdown.start(this.end);
    this.isEarly = false;
  }

  override onDisable() {
    this.countdown.stop();
  }
}

/**
 * Lets a label count down to a moment in ms, -1 for none, until it leaves the stage. Call it in `draw` or where a row is
 * drawn: the same end again goes on counting, and is over only once.
 *
 *     countDown(this.ui.txtTime, this.endTime, { text: '剩余时间：{1}', onEnd: () => MsgSender.CG_JJC_QUERY() });
 */
export function countDown(label: Label, end: number, options: LineOptions = {}) {
  const script = label.getComponent(LabelCountdown) ?? label.addScript(new LabelCountdown());
  script.run(label, end, options);
}
