import { SpeechBubble } from '../../core/actor/SpeechBubble';
import { enter } from '../../core/Entrance';
import { SoundManager } from '../../core/SoundManager';
import { Node } from '../../engine/ui';

const POP_MS = 200;
/** How long a line can be read. */
export const HOLD_MS = 3000;

/** What a hero says beside his figure, with his voice. It ends when he leaves the stage. */
export class HeroTalk extends Node {
  private readonly bubble = new SpeechBubble();
  private voice: { stop(): void } | undefined;

  /** Without a sound the line before may end in peace. */
  say(text: string, soundID: number) {
    if (soundID > 0) {
      this.voice?.stop();
      this.voice = SoundManager.playSound(soundID);
    }
    this.addChild(this.bubble).say(text, POP_MS + HOLD_MS, true);
    enter(this, { alpha: 0, scale: 0.0001 }, { ms: POP_MS, alpha: 1, scale: 1 });
  }

  hush() {
    this.voice?.stop();
    this.voice = undefined;
    this.bubble.removeSelf();
  }

  protected override onLeave() {
    this.hush();
  }

  protected override onDestroy() {
    this.bubble.destroy();
  }
}
