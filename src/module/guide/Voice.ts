import { SoundManager } from '../../core/SoundManager';

/** Somebody who says one thing at a time. */
export class Voice {
  private line: { stop(): void } | undefined;

  /** 0 says nothing. */
  say(sound: number) {
    this.stop();
    this.line = SoundManager.playSound(String(sound), false, undefined, false);
  }

  stop() {
    this.line?.stop();
    this.line = undefined;
  }
}
