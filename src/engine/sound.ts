import { noteHeard } from './heardSounds';
import { host } from './host';
import { type LoadRequest, loader } from './loader';

export interface SoundOptions {
  loop?: boolean;
  /** Becomes the volume of the whole kind, 0 to 1. */
  volume?: number;
}

/** Decoding needs no permission of the player's, unlike playing. */
loader.decode('sound', (bytes) => new OfflineAudioContext(1, 1, 44100).decodeAudioData(bytes.buffer));

const asVolume = (value: number) => Math.min(Math.max(value, 0), 1) || 0;

/** In ms. The touch that wakes the audio is heard, though it takes a moment to wake. */
const WAKING = 500;

/** One sound that is playing, or will be once it is loaded. */
class Channel {
  private source: AudioBufferSourceNode | undefined;
  private readonly request: LoadRequest | undefined;

  constructor(
    private readonly path: string,
    private readonly speaker: Speaker,
    private readonly output: GainNode,
    private readonly loop: boolean,
    private readonly ended: (channel: Channel) => void,
  ) {
    const ready = loader.get(path);
    // Music is large, and what the player is about to see comes before it.
    const priority = loop ? 6 : 1;
    if (ready instanceof AudioBuffer) this.start(ready);
    else
      this.request = loader.load(path, (data) => (data ? this.start(data) : ended(this)), { kind: 'sound', priority });
  }

  stop() {
    this.request?.cancel();
    this.source?.stop();
    this.ended(this);
  }

  private start(data: AudioBuffer) {
    // All that was asked for while the audio slept would start at once when it wakes.
    if (!this.loop && !this.speaker.isAwake) return this.ended(this);
    noteHeard(this.path, data);
    this.source = this.output.context.createBufferSource();
    this.source.buffer = data;
    this.source.loop = this.loop;
    this.source.onended = () => this.ended(this);
    this.source.connect(this.output);
    this.source.start();
  }
}

/** The two kinds of sound on their way to the speaker, each with a volume of its own. */
class Speaker {
  readonly context = new AudioContext({ latencyHint: 'interactive' });
  readonly music = this.channelGroup();
  readonly sounds = this.channelGroup();
  private wakingSince: number | undefined;

  constructor() {
    this.context.onstatechange = () => {
      if (this.context.state === 'running') this.wakingSince = undefined;
    };
  }

  get isAwake() {
    return this.context.state === 'running' || Date.now() - (this.wakingSince ?? 0) < WAKING;
  }

  /** The system may refuse, during a telephone call, until a later touch. */
  wake() {
    if (this.context.state === 'running') return;
    this.wakingSince ??= Date.now();
    void this.context.resume();
  }

  private channelGroup() {
    const gain = this.context.createGain();
    gain.connect(this.context.destination);
    return gain;
  }
}

/**
 * One endless piece of music and any number of sounds. Browsers are silent until the player's first touch: music that
 * was asked for earlier begins then. Where there is no audio all of this does nothing.
 */
class Sound {
  private speaker: Speaker | undefined;
  private track: string | undefined;
  private trackChannel: Channel | undefined;
  private onTrackFailed: (() => void) | undefined;
  private readonly channels = new Set<Channel>();
  private volumes = { music: 1, sounds: 1 };

  constructor() {
    if (typeof AudioContext === 'undefined') return;
    host.onGesture(() => this.wake());
    host.onFocus(() => this.followFocus());
  }

  get musicVolume() {
    return this.volumes.music;
  }
  set musicVolume(volume: number) {
    this.volumes.music = asVolume(volume);
    this.applyVolumes();
  }

  get soundVolume() {
    return this.volumes.sounds;
  }
  set soundVolume(volume: number) {
    this.volumes.sounds = asVolume(volume);
    this.applyVolumes();
  }

  /** Plays a piece without end, in place of the one before. `failed` hears if it can't be had. */
  music(path: string, { volume = this.musicVolume, failed }: { volume?: number; failed?: () => void } = {}) {
    this.stopMusic();
    this.musicVolume = volume;
    this.track = path;
    this.onTrackFailed = failed;
    this.startTrack();
  }

  stopMusic() {
    const channel = this.trackChannel;
    this.track = undefined;
    this.trackChannel = undefined;
    channel?.stop();
  }

  /** Nothing comes back where nothing can be heard yet. */
  play(path: string, { loop = false, volume = this.soundVolume }: SoundOptions = {}): { stop(): void } | undefined {
    this.soundVolume = volume;
    if (!this.speaker || (!loop && !this.speaker.isAwake)) return undefined;
    const channel = new Channel(path, this.speaker, this.speaker.sounds, loop, (ended) => this.channels.delete(ended));
    this.channels.add(channel);
    return channel;
  }

  stopAll() {
    for (const channel of [...this.channels]) channel.stop();
  }

  /** Music has no end of its own: unless somebody has stopped it, it could not be loaded. */
  private loseTrack(ended: Channel) {
    // A stopped one tells its end when the next may be playing.
    if (ended !== this.trackChannel) return;
    this.track = undefined;
    this.trackChannel = undefined;
    this.onTrackFailed?.();
  }

  private startTrack() {
    if (!this.speaker || !this.track || this.trackChannel) return;
    this.trackChannel = new Channel(this.track, this.speaker, this.speaker.music, true, (ended) =>
      this.loseTrack(ended),
    );
  }

  /** Called with every touch: the system may have taken the sound away in between, for a telephone call. */
  private wake() {
    if (!this.speaker) {
      this.speaker = new Speaker();
      this.applyVolumes();
      this.startTrack();
    }
    this.speaker.wake();
  }

  /** Without the player's attention the music is silent; on a hidden page everything is. */
  private followFocus() {
    this.applyVolumes();
    if (host.visible) this.speaker?.wake();
    else void this.speaker?.context.suspend();
  }

  private applyVolumes() {
    if (!this.speaker) return;
    this.speaker.music.gain.value = host.focused ? this.volumes.music : 0;
    this.speaker.sounds.gain.value = this.volumes.sounds;
  }
}

export const sound = new Sound();
