import { SoundManager } from '../../../core/SoundManager';

/** In ms. */
const SILENCE = 10_000;

/** A hero who speaks as his page opens, but not each time that it does. */
export class HeroVoice {
  private cvStamp = 0;
  private line: { stop(): void } | undefined;

  /** Some heroes have no voice. */
  greet(cvSound: number | undefined) {
    if (!cvSound || Math.abs(Date.now() - this.cvStamp) < SILENCE) return;
    this.line = SoundManager.playSound(cvSound);
    this.cvStamp = Date.now();
  }

  stop() {
    this.line?.stop();
    this.line = undefined;
  }
}
