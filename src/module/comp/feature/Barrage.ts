import { timers } from '../../../engine/timers';
import { tween, tweens } from '../../../engine/tweens';
import { Node } from '../../../engine/ui';

interface BarrageOptions<Line> {
  /** How many fly below each other. */
  lanes: number;
  /** At most one sets out in so many ms. */
  every: number;
  make(): Node;
  /** Fills a row that may have shown another line. */
  show(row: Node, line: Line): void;
}

const LANE = 90;
const START = 720;
const END = -400;
const FLIGHT_MS = 4500;
/** The next line of a lane sets out when the last one has come so far. */
const FREE_AT = 360;

/**
 * Lines that fly across the screen from right to left, over and over, as long as it is seen. It takes no presses.
 *
 *     this.hurts = this.ui.boxTips.addChild(new Barrage({ lanes: 4, every: 500, make, show })); // in init
 *     this.hurts.lines = this.info.hurtList; // in draw
 */
export class Barrage<Line extends object> extends Node {
  private all: readonly Line[] = [];
  private waiting: Line[] = [];
  /** By lane, the row that set out last and is still on its way. */
  private lanes: (Node | undefined)[] = [];
  private readonly spare: Node[] = [];
  private flies = true;

  constructor(private readonly options: BarrageOptions<Line>) {
    super();
    this.mouseEnabled = false;
  }

  /** The same lines fly on, others begin anew. */
  get lines() {
    return this.all;
  }
  set lines(lines: readonly Line[]) {
    if (lines === this.all) return;
    this.all = lines;
    this.restart();
  }

  /** Whether the player wants to see them. */
  get isOn() {
    return this.flies;
  }
  set isOn(isOn: boolean) {
    if (isOn === this.flies) return;
    this.flies = isOn;
    this.restart();
  }

  protected override onEnter() {
    this.restart();
  }

  protected override onLeave() {
    this.clear();
  }

  protected override onDestroy() {
    super.onDestroy();
    for (const row of this.spare) row.destroy();
  }

  private restart() {
    this.clear();
    if (!this.flies || !this.onStage || !this.all.length) return;
    this.waiting = [...this.all];
    timers.loop(this.options.every, this, this.launch);
  }

  private clear() {
    timers.clear(this, this.launch);
    this.lanes = [];
    for (const row of this.children.slice()) this.land(row);
  }

  private launch() {
    const lane = Math.floor(Math.random() * this.options.lanes);
    const before = this.lanes[lane];
    if (!this.waiting.length || (before && before.x > FREE_AT)) return;
    const line = this.waiting.shift()!;
    const row = this.addChild(this.spare.pop() ?? this.options.make()).setPos(START, lane * LANE);
    this.options.show(row, line);
    this.lanes[lane] = row;
    tween(row, { x: END }, FLIGHT_MS, {
      ease: 'linear',
      done: () => {
        if (this.lanes[lane] === row) this.lanes[lane] = undefined;
        this.land(row);
        this.waiting.push(line);
      },
    });
  }

  private land(row: Node) {
    tweens.stop(row);
    row.removeSelf();
    this.spare.push(row);
  }
}
