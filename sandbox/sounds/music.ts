import { Random } from '../art/random';
import { drum, flute, mix, pitch, pluck, type Sound, track } from './instruments';

export const MUSIC_RATE = 16000;

export interface Mood {
  /** The key, in half tones from the concert A. */
  key: number;
  /** Seconds of a beat. */
  beat: number;
  /** A low drum that drives on. */
  drums: boolean;
}

export const moods = {
  calm: { key: -10, beat: 0.62, drums: false },
  battle: { key: -12, beat: 0.47, drums: true },
} satisfies Record<string, Mood>;

const steps = [0, 2, 4, 7, 9];
const BARS = 16;
const BEATS = 4;

/** Strings that ripple below a flute; it ends where it began. */
export function music({ key, beat, drums }: Mood): Sound {
  const random = new Random(`music ${key}`);
  const bar = beat * BEATS;
  const out = track(bar * BARS, MUSIC_RATE);
  const settings = { rate: MUSIC_RATE, loop: true };
  const tone = (step: number) => pitch(key + steps[((step % 5) + 5) % 5] + 12 * Math.floor(step / 5));
  // Four phrases of four bars; the third one differs, the others come back.
  const phrases = [0, 1, 2].map(() => melody(random));
  const order = [0, 1, 2, 0];
  const grounds = [0, 3, -1, 2];
  for (let index = 0; index < BARS; index++) {
    const start = index * bar;
    const ground = grounds[index % 4];
    for (const [half, step] of [0, 2, 4, 5, 7, 5, 4, 2].entries()) {
      const quiet = half % 2 ? 0.11 : 0.17;
      mix(out, pluck(tone(ground + step), beat * 3.4, MUSIC_RATE, 0.42), start + (half * beat) / 2, quiet, settings);
    }
    mix(out, pluck(tone(ground - 5), bar, MUSIC_RATE, 0.3), start, 0.3, settings);
    for (const { at, step, length } of phrases[order[Math.floor(index / 4)]][index % 4]) {
      mix(out, flute(tone(step + 10), length * beat, MUSIC_RATE), start + at * beat, 0.17, settings);
    }
    if (drums)
      for (const [at, size] of [
        [0, 1],
        [1.5, 0.5],
        [2, 0.8],
        [3, 0.5],
        [3.5, 0.4],
      ])
        mix(out, drum(74, 0.4, MUSIC_RATE), start + at * beat, 0.42 * size, settings);
  }
  return out;
}

interface Tone {
  at: number;
  step: number;
  length: number;
}

/** Four bars that wander by small steps and come to rest at the end. */
function melody(random: Random): Tone[][] {
  let step = random.pick([0, 2, 4]);
  return Array.from({ length: 4 }, (_, bar) => {
    if (bar === 3) return [{ at: 0, step: random.pick([0, 2]), length: 3.2 }];
    const rhythm = random.pick([
      [0, 1, 2],
      [0, 1.5, 2, 3],
      [0, 2],
      [0.5, 1, 2, 3],
    ]);
    return rhythm.map((at, index) => {
      step = Math.max(-2, Math.min(step + random.pick([-1, 1, 1, -1, 2, -2]), 7));
      return { at, step, length: (rhythm[index + 1] ?? 4) - at + 0.1 };
    });
  });
}
