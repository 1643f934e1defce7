/*
 * Turns a sound id into samples. The id is looked up as the name of an effect, the effect's recipe
 * lays instruments over each other on a track of fixed length, and the result is turned down if it
 * is too loud. Recipes are scores of sound, start and volume, put together from single notes, runs
 * and pairs of bells. Nothing is kept here, so each call computes its sound anew.
 */
import { hash } from '../art/random';
import { bell, drum, flute, knock, mix, pitch, pluck, rush, type Sound, track } from './instruments';

/** What sounds, at which second and how loud. */
type Score = [sound: Sound, at: number, volume: number][];

/**
 * The track does not grow: what a sound still has to play after `seconds` is dropped by mix, which
 * does not loop here.
 */
function play(seconds: number, score: Score): Sound {
  const out = track(seconds);
  for (const [sound, at, volume] of score) mix(out, sound, at, volume);
  return out;
}

/** Notes of the five-tone scale, counted from a low D. */
const scale = [-19, -17, -15, -12, -10, -7, -5, -3, 0, 2, 5, 7, 9, 12, 14, 17];
/**
 * Steps must be whole numbers from 0 to 15; beyond them the lookup gives undefined and the
 * frequency NaN. Step 8 is 440 Hz and step 13 is 880 Hz.
 */
const note = (step: number) => pitch(scale[step]);

/** A run over the strings, upwards or downwards. */
const run = (from: number, to: number, pace: number, volume = 0.4): Score =>
  Array.from({ length: Math.abs(to - from) + 1 }, (_, index) => [
    pluck(note(from + Math.sign(to - from) * index), 0.9),
    index * pace,
    volume,
  ]);

/**
 * Two bells an octave above their notes, the second two steps higher, a little later and softer.
 * Because of those two steps, 13 is the highest step it can take.
 */
const shine = (step: number, at = 0, volume = 0.25): Score => [
  [bell(note(step) * 2, 0.9), at, volume],
  [bell(note(step + 2) * 2, 0.8), at + 0.07, volume * 0.8],
];

/**
 * Recipes are functions, so a sound is computed when it is asked for and not on loading.
 */
const effects = {
  click: () =>
    play(0.12, [
      [knock(1150), 0, 0.42],
      [knock(2300, 0.05), 0.004, 0.14],
    ]),
  open: () => play(0.5, [[rush(500, 1900, 0.24), 0, 0.3], [knock(760), 0.02, 0.3], ...shine(9, 0.08, 0.1)]),
  chime: () => play(1.1, [...shine(9), [pluck(note(6), 0.9), 0, 0.35]]),
  // The run's eight notes start 0.055 seconds apart, the last at 0.385, so the bells at 0.42 crown
  // it.
  reward: () => play(1.5, [...run(5, 12, 0.055), ...shine(12, 0.42)]),
  growth: () =>
    play(1.6, [
      [rush(300, 2600, 0.7, 0.8), 0, 0.24],
      ...run(4, 11, 0.06, 0.3),
      ...shine(11, 0.6),
      [drum(88, 0.7), 0.58, 0.5],
    ]),
  fanfare: () =>
    play(2.4, [
      ...run(3, 11, 0.07),
      [flute(note(10), 0.5), 0.6, 0.3],
      [flute(note(13), 1.1), 1.08, 0.34],
      ...shine(13, 1.1),
      [drum(72, 1), 1.08, 0.6],
    ]),
  sorrow: () =>
    play(2.2, [...run(8, 2, 0.16, 0.36), [flute(note(5), 0.8), 0.5, 0.2], [flute(note(3), 0.9), 1.25, 0.24]]),
  gong: () =>
    play(2.2, [
      [bell(128, 2.1), 0, 0.5],
      [bell(171, 1.9), 0.01, 0.3],
      [drum(62, 0.9), 0, 0.6],
    ]),
  swing: () => play(0.34, [[rush(700, 3200, 0.3, 0.55), 0, 0.62]]),
  blow: () =>
    play(0.4, [
      [rush(2600, 500, 0.14, 0.1), 0, 0.5],
      [drum(120, 0.3), 0, 0.75],
      [knock(420), 0, 0.3],
    ]),
  // The rush is loudest halfway through its 0.16 seconds, just when bell and drum strike at 0.08.
  blade: () =>
    play(0.7, [
      [rush(1200, 4200, 0.16, 0.5), 0, 0.4],
      [bell(2350, 0.6), 0.08, 0.22],
      [drum(140, 0.22), 0.08, 0.5],
    ]),
  spell: () => play(1.2, [[rush(260, 3400, 0.8, 0.7), 0, 0.36], ...run(8, 14, 0.05, 0.16), ...shine(13, 0.36, 0.16)]),
  blast: () =>
    play(1.3, [
      [drum(52, 1.1), 0, 0.85],
      [rush(1800, 120, 1, 0.05), 0, 0.7],
    ]),
  heal: () =>
    play(1.3, [
      ...shine(8, 0, 0.2),
      ...shine(10, 0.16, 0.2),
      ...shine(13, 0.32, 0.2),
      [flute(note(10), 0.9), 0.1, 0.12],
    ]),
  // The remainder scatters the pitches without chance: 2500, 3077, 2754, 3331, 3008 and 2685 Hz,
  // the same each time.
  coins: () =>
    play(
      0.8,
      [0, 0.06, 0.11, 0.19, 0.25, 0.34].map((at, index) => [bell(2500 + ((index * 577) % 900), 0.3), at, 0.2]),
    ),
  paper: () =>
    play(0.34, [
      [rush(3400, 1800, 0.16, 0.3), 0, 0.34],
      [rush(2100, 3900, 0.12, 0.5), 0.13, 0.26],
    ]),
  splash: () =>
    play(0.6, [
      [rush(900, 2400, 0.42, 0.16), 0, 0.5],
      [pluck(note(7), 0.3), 0.02, 0.24],
    ]),
  // Sixteen knocks at 0.125 seconds fill the two seconds evenly, with the pitch climbing in fours
  // from 900 to 1080 Hz.
  wheel: () =>
    play(
      2,
      Array.from({ length: 16 }, (_, index) => [knock(900 + (index % 4) * 60, 0.06), index * 0.125, 0.34]),
    ),
  voice: () =>
    play(0.8, [
      [flute(note(7), 0.3), 0, 0.22],
      [flute(note(8), 0.46), 0.24, 0.26],
    ]),
} satisfies Record<string, () => Sound>;

/**
 * Taken from the recipes' keys, so a name in the table without a recipe does not compile.
 */
export type Effect = keyof typeof effects;

/** What the client plays by number, and what the sandbox's own fights use (200 to 207). */
const table: Record<string, Effect> = {
  100: 'click',
  102: 'open',
  104: 'reward',
  105: 'open',
  111: 'chime',
  112: 'chime',
  113: 'fanfare',
  114: 'growth',
  119: 'chime',
  120: 'gong',
  121: 'gong',
  122: 'fanfare',
  123: 'sorrow',
  130: 'coins',
  131: 'coins',
  150: 'growth',
  151: 'blade',
  152: 'fanfare',
  160: 'coins',
  200: 'swing',
  201: 'blow',
  202: 'blade',
  203: 'spell',
  204: 'blast',
  205: 'heal',
  206: 'splash',
  207: 'voice',
  265: 'coins',
  60101: 'open',
  60102: 'chime',
  61101: 'open',
  61102: 'swing',
  61103: 'blow',
  61104: 'chime',
  61105: 'spell',
  61201: 'splash',
  61202: 'splash',
  61203: 'swing',
  63101: 'paper',
  65101: 'spell',
  gxhd01: 'fanfare',
  zp3001: 'wheel',
};

/**
 * The order and length of this list decide which sound an unlisted id gets.
 */
const anything: readonly Effect[] = ['chime', 'open', 'paper', 'reward'];

/**
 * The table goes first: 60101 has five digits and still gives "open", while 20141 is not listed
 * and becomes a voice.
 */
export function effect(id: string): Sound {
  // Voices of heroes and stories have five digits or more.
  const name = table[id] ?? (/^\d{5,}$/.test(id) ? 'voice' : anything[hash(id) % anything.length]);
  return quietened(effects[name]());
}

/**
 * Kept below 1, where the WAV writer would clip.
 */
const LOUDEST = 0.9;

/** Sounds laid over each other may add up to more than a file can hold. */
function quietened(sound: Sound): Sound {
  // A peak of 1.5 scales all samples by 0.6, which keeps their proportions. Silence has peak 0 and
  // is returned as it is, so nothing is divided by zero.
  const peak = sound.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  return peak > LOUDEST ? sound.map((sample) => (sample * LOUDEST) / peak) : sound;
}
