import { getLang } from '../../../core/screen';
import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';
import type { Button } from '../../../engine/ui';

const SECOND = 1000;
const LENGTH = 10;

/** Presses the button that leads to the next fight when the player has let some seconds go by; it counts them. */
export class AutoNext {
  /** 0 while it doesn't count. */
  private left = 0;
  private length = 0;
  private startedAt = 0;
  private captions = { plain: '', counting: '' };
  /** Counts all changes of mind. */
  private turn = 0;

  constructor(
    private readonly button: Button,
    private readonly go: () => void,
    /** While it is true the time stands still. */
    private readonly isHeld: () => boolean = () => false,
  ) {}

  start(isStage: boolean) {
    this.captions = isStage
      ? { plain: '下一关', counting: '下一关({1}秒)' }
      : { plain: '下一层', counting: '下一层({1}秒)' };
    this.count(LENGTH);
  }

  stop() {
    if (this.left) this.button.label = this.captions.plain;
    this.left = 0;
    this.turn++;
    timers.clearAll(this);
  }

  /** Gives the way to go on with the seconds that are left, if it has counted. That leads nowhere after another start or stop. */
  pause() {
    const { left } = this;
    this.stop();
    const { turn } = this;
    return left ? () => turn === this.turn && this.count(left) : undefined;
  }

  private count(length: number) {
    this.turn++;
    this.length = length;
    this.startedAt = frame.now;
    timers.loop(SECOND, this, this.tick, { now: true });
  }

  private tick() {
    if (this.left && this.isHeld()) this.startedAt += SECOND;
    const left = this.length - Math.floor((frame.now - this.startedAt) / SECOND);
    if (left > 0) {
      this.left = left;
      this.button.label = getLang(this.captions.counting, [left]);
      return;
    }
    this.stop();
    this.go();
  }
}
