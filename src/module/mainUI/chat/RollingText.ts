import { set } from '../../../engine/set';
import { tween, tweenChain, tweens } from '../../../engine/tweens';
import type { HtmlText, Node } from '../../../engine/ui';

/** In ms: the ground opens and closes, the text comes in and runs out. */
const OPENING = 500;
const ENTRANCE = 1000;
const RUN = 3800;
/** Where a text waits, and where it may be read for a moment. */
const START = 500;
const REST = 300;
/** A text longer than this runs through at one pace. */
const LONG = 1000;
const PACE = 4;

const closed = { y: 16, height: 1, alpha: 0.1 };

interface Parts {
  /** What rolls, with its ground and its text in it. */
  owner: Node;
  ground: Node;
  text: HtmlText;
  /** The ground as it is while a text rolls. */
  height: number;
  alpha: number;
  /** Where the text has gone. */
  end: number;
}

/** Texts that roll through a strip one after the other. The strip opens for each, and closes behind it. */
export class RollingText {
  private readonly queue: string[] = [];
  private isRolling = false;

  /** `begin` shows the owner with the next text and returns when it may roll, in ms, or nothing to let the strip open. */
  constructor(
    private readonly parts: Parts,
    private readonly begin: (text: string) => number | undefined,
    private readonly end: () => void,
  ) {}

  add(text: string) {
    this.queue.push(text);
    if (!this.isRolling) this.next();
  }

  /** What was on its way or waits is gone; the next text begins at once. */
  clear() {
    const { owner, ground, text } = this.parts;
    for (const part of [owner, ground, text]) tweens.stop(part);
    this.queue.length = 0;
    this.isRolling = false;
    text.html = '';
    this.end();
  }

  private next() {
    const next = this.queue.shift();
    this.isRolling = next !== undefined;
    if (next === undefined) return;
    const { ground, height, alpha, text } = this.parts;
    text.x = START;
    set(ground, closed);
    const wait = this.begin(next);
    if (wait !== undefined) this.roll(wait);
    else tween(ground, { y: 0, height, alpha }, OPENING, { done: () => this.roll(0) });
  }

  private roll(delay: number) {
    const { text, end } = this.parts;
    const width = text.contentWidth;
    const done = () => this.close();
    if (width > LONG) tween(text, { x: 100 - width }, PACE * width, { delay, done });
    else {
      tweenChain(text, [
        { to: { x: REST }, ms: ENTRANCE, ease: 'circOut', delay },
        { to: { x: end }, ms: RUN, done },
      ]);
    }
  }

  private close() {
    const { ground, text } = this.parts;
    text.html = '';
    tween(ground, closed, OPENING, {
      done: () => {
        this.end();
        this.next();
      },
    });
  }
}
