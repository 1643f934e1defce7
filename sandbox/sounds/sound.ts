import { effect } from './effects';
import { type Mood, MUSIC_RATE, moods, music } from './music';
import { smallWav, wav } from './wav';

/** Pieces of music that drive on; all other numbers up to 17 are calm. */
const battles = new Set(['2', '5', '13', '15', '17', '110']);
const isMusic = (id: string) => /^(\d|1\d|110)$/.test(id);

const kept = new Map<string, Uint8Array>();

/**
 * The sound of an id as a file. It is a WAV whatever its name says: browsers look at the content, not at the ending.
 */
export function sound(id: string): Uint8Array {
  const key = isMusic(id) ? `music ${battles.has(id)}` : id;
  let file = kept.get(key);
  if (!file) {
    file = isMusic(id) ? piece(battles.has(id) ? moods.battle : moods.calm) : wav(effect(id));
    kept.set(key, file);
  }
  return file;
}

function piece(mood: Mood) {
  return smallWav(music(mood), MUSIC_RATE);
}
