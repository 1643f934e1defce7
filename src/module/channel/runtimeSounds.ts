import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { offered } from './offered';

/** A player of one sound, as mini-game runtimes make them. */
export interface InnerAudio {
  src: string;
  volume: number;
  loop: boolean;
  play(): void;
  destroy(): void;
  onEnded(listener: () => void): void;
  onError?(listener: () => void): void;
}

/** Tells where a sound is to be played from; nothing if it can't be had. */
export type Locate = (address: string, found: (place?: string) => void) => void;

/** One sound of a runtime, which is given back when it stops. */
export class SoundHandle {
  private destroyed = false;
  private canPlay = 1;

  constructor(
    readonly context: InnerAudio,
    private readonly onStop?: () => void,
  ) {}

  /** Plays once, from the place that was found. */
  play(place: string | undefined) {
    if (!place) this.stop();
    if (this.destroyed || !this.canPlay) return;
    this.canPlay = 0;
    this.context.src = place!;
    this.context.play();
  }

  stop() {
    if (this.destroyed) return;
    this.destroyed = true;
    this.context.destroy();
    this.onStop?.();
  }
}

/** Has music and sounds played by the runtime, which knows no audio of the web. */
export function playByRuntime(runtime: unknown, soundOptions?: object, locate: Locate = (at, found) => found(at)) {
  let music: SoundHandle | undefined;
  /** Runtimes have only so many players, and refuse more. */
  const newPlayer = (options?: object) =>
    offered('createInnerAudioContext', runtime)?.(options) as InnerAudio | undefined;
  const start = (handle: SoundHandle, id: string) => {
    locate(Global.RESHOST + SoundManager.urlSound(id), (place) => handle.play(place));
    return handle;
  };
  SoundManager.proxyPlayMusic = (id, volume = 0.8, isOff = false) => {
    music?.stop();
    music = undefined;
    if (!id || isOff) return;
    const context = newPlayer();
    if (!context) return;
    context.volume = volume;
    context.loop = true;
    music = start(new SoundHandle(context), id);
  };
  // Even a sound that is asked for in a loop plays once: nobody would stop it.
  SoundManager.proxyPlaySound = (id, _loop, volume) => {
    const context = newPlayer(soundOptions);
    if (!context) return undefined;
    context.volume = volume;
    const handle = new SoundHandle(context);
    context.onEnded(() => handle.stop());
    context.onError?.(() => handle.stop());
    return start(handle, id);
  };
}
