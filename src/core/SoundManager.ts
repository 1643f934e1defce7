import { sound } from '../engine/sound';
import { Global } from './Global';

type SoundId = string | number;
type Playing = { stop(): void } | undefined;

/** The same sound is never started twice within this time. */
const REPEAT_MS = 50;

/** Music and sounds by their ids, as the player's settings allow. */
export class SoundManager {
  // What the music that plays belongs to.
  static readonly NONE = 0;
  static readonly COMBAT = 1;
  static readonly CITY = 2;

  static musicVolume = 0.4;
  static soundVolume = 0.4;
  static musicState: number = SoundManager.NONE;
  /** Players of a channel whose runtime has its own. */
  static proxyPlayMusic: ((id: string, volume: number, isOff: boolean) => void) | undefined;
  static proxyPlaySound: ((id: string, loop: boolean, volume: number) => Playing) | undefined;

  /** The music that should play, also while music is off. */
  private static nowMusic = '1';
  private static playing = '';
  /** The music could not be had: whoever asks for it next tries again. */
  private static hasFailed = false;
  private static isMusicOff = false;
  private static isSoundOff = false;
  private static recorded = { music: '', state: SoundManager.NONE as number };
  private static soleSound: Playing;
  private static readonly startedAt = new Map<string, number>();

  static urlSound(id: SoundId) {
    return `res/sound/${Global.soundExt}/${id}.${Global.soundExt}`;
  }

  static playMusic(id: SoundId) {
    SoundManager.musicState = SoundManager.NONE;
    SoundManager.startMusic(String(id));
  }

  /** Plays one of several pieces, unless one of this state is playing already. */
  static playMusicState(ids: readonly SoundId[], state: number) {
    if (SoundManager.musicState === state && !SoundManager.hasFailed) return;
    SoundManager.musicState = state;
    SoundManager.startMusic(String(ids[Math.floor(Math.random() * ids.length)] ?? ''));
  }

  /** Remembers the music, for `playRecordMusic`. Pages in which others may do the same keep what they get. */
  static saveMusic() {
    SoundManager.recorded = { music: SoundManager.nowMusic, state: SoundManager.musicState };
    return SoundManager.recorded;
  }

  static saveMusicExclude(state: number) {
    if (SoundManager.musicState !== state) SoundManager.saveMusic();
  }

  static playRecordMusic({ music, state } = SoundManager.recorded) {
    SoundManager.musicState = state;
    SoundManager.startMusic(music);
  }

  static endMusic() {
    SoundManager.musicState = SoundManager.NONE;
    SoundManager.switchTo('');
  }

  /** The player's switch: off, or on again with the music that should play. */
  static stopMusic(isOff: boolean) {
    SoundManager.musicState = SoundManager.NONE;
    SoundManager.isMusicOff = isOff;
    SoundManager.startMusic(SoundManager.nowMusic);
  }

  /** The player's switch; sounds that play already end by themselves. */
  static stopSound(isOff: boolean) {
    SoundManager.isSoundOff = isOff;
  }

  static setMusicVolume(volume: number) {
    SoundManager.musicVolume = volume;
    sound.musicVolume = volume;
  }

  static setSoundVolume(volume: number) {
    SoundManager.soundVolume = volume;
    sound.soundVolume = volume;
  }

  /** Gives the sound, to stop it, or nothing if it may not play now. */
  static playSound(id: SoundId, loop = false, volume = SoundManager.soundVolume, isGuarded = true): Playing {
    const name = String(id);
    if (SoundManager.isSoundOff || !name || name === '0') return undefined;
    const now = Date.now();
    if (isGuarded && Math.abs(now - (SoundManager.startedAt.get(name) ?? 0)) < REPEAT_MS) return undefined;
    SoundManager.startedAt.set(name, now);
    if (SoundManager.proxyPlaySound) return SoundManager.proxyPlaySound(name, loop, volume);
    return sound.play(SoundManager.urlSound(name), { loop, volume });
  }

  /** Plays a sound in place of the one that was played this way before. */
  static playSoleSound(id: SoundId) {
    SoundManager.soleSound?.stop();
    SoundManager.soleSound = SoundManager.playSound(id);
  }

  static stopCurSound() {
    sound.stopAll();
  }

  private static startMusic(id: string) {
    if (id) SoundManager.nowMusic = id;
    SoundManager.switchTo(SoundManager.isMusicOff ? '' : id);
  }

  /** "" is silence. */
  private static switchTo(id: string) {
    if (id === SoundManager.playing && !SoundManager.hasFailed) return;
    SoundManager.playing = id;
    SoundManager.hasFailed = false;
    const { musicVolume: volume, isMusicOff, proxyPlayMusic } = SoundManager;
    if (proxyPlayMusic) proxyPlayMusic(id, volume, isMusicOff);
    else if (id) sound.music(SoundManager.urlSound(id), { volume, failed: SoundManager.onFailed });
    else sound.stopMusic();
  }

  private static onFailed() {
    SoundManager.hasFailed = true;
  }
}
