import { Random } from '../art/random';
import { RATE } from './wav';

/** A piece of sound; several are laid over each other on a track. */
export type Sound = Float32Array;

export function track(seconds: number, rate = RATE): Sound {
  return new Float32Array(Math.ceil(seconds * rate));
}

/** Adds a sound at a time; what reaches past the end of a loop comes in again at its start. */
export function mix(target: Sound, sound: Sound, seconds: number, volume = 1, { rate = RATE, loop = false } = {}) {
  const start = Math.round(seconds * rate);
  for (let index = 0; index < sound.length; index++) {
    const at = start + index;
    if (at >= target.length && !loop) return;
    target[at % target.length] += sound[index] * volume;
  }
}

/** The frequency of a note, in half tones from the concert A. */
export const pitch = (halfTones: number) => 440 * 2 ** (halfTones / 12);

/** A plucked string: a burst of noise that runs round and loses its edge with every round. */
export function pluck(frequency: number, seconds: number, rate = RATE, brightness = 0.5): Sound {
  const random = new Random(`pluck ${Math.round(frequency)}`);
  const out = track(seconds, rate);
  // A round is rarely a whole number of samples; the rest of it decides whether the note is in tune.
  const round = rate / frequency - (1 - brightness);
  const string = Float32Array.from({ length: Math.floor(round - 0.1) }, () => random.between(-1, 1));
  const rest = round - string.length;
  const delay = (1 - rest) / (1 + rest);
  const loss = 0.996 ** (220 / frequency);
  let [former, softBefore, tuned] = [0, 0, 0];
  for (let index = 0; index < out.length; index++) {
    const at = index % string.length;
    const soft = (string[at] * brightness + former * (1 - brightness)) * loss;
    former = string[at];
    tuned = delay * (soft - tuned) + softBefore;
    softBefore = soft;
    string[at] = tuned;
    out[index] = tuned * Math.min(1, (out.length - index) / (rate * 0.05));
  }
  return out;
}

/** A bamboo flute: a pure tone that swells, trembles and carries some breath. */
export function flute(frequency: number, seconds: number, rate = RATE): Sound {
  const random = new Random('breath');
  const out = track(seconds, rate);
  let phase = 0;
  let breath = 0;
  for (let index = 0; index < out.length; index++) {
    const time = index / rate;
    const tremble = 1 + 0.006 * Math.sin(time * 31) * Math.min(1, time * 2);
    phase += (frequency * tremble * Math.PI * 2) / rate;
    breath = breath * 0.86 + random.between(-1, 1) * 0.14;
    const swell = Math.min(1, time / 0.09) * Math.min(1, (seconds - time) / 0.14);
    out[index] =
      swell * (Math.sin(phase) * 0.7 + Math.sin(phase * 2) * 0.16 + Math.sin(phase * 3) * 0.07 + breath * 0.12);
  }
  return out;
}

/** Struck bronze or jade: partials that do not quite agree, the high ones gone first. */
export function bell(frequency: number, seconds: number, rate = RATE): Sound {
  const out = track(seconds, rate);
  const partials = [
    [1, 1, 1],
    [2.76, 0.5, 1.9],
    [5.4, 0.28, 3.2],
    [8.9, 0.14, 5],
  ];
  for (let index = 0; index < out.length; index++) {
    const time = index / rate;
    for (const [ratio, volume, haste] of partials) {
      out[index] +=
        volume * 0.55 * Math.sin(time * frequency * ratio * Math.PI * 2) * Math.exp((-time * haste * 4.5) / seconds);
    }
  }
  return out;
}

/** Wood on wood. */
export function knock(frequency: number, seconds = 0.09, rate = RATE): Sound {
  const out = track(seconds, rate);
  for (let index = 0; index < out.length; index++) {
    const time = index / rate;
    out[index] = Math.exp(-time * 70) * (Math.sin(time * frequency * 6.283) + 0.5 * Math.sin(time * frequency * 9.93));
  }
  return out;
}

/** A skin that is hit: a tone that falls as it dies away. */
export function drum(frequency: number, seconds: number, rate = RATE): Sound {
  const random = new Random('skin');
  const out = track(seconds, rate);
  let phase = 0;
  for (let index = 0; index < out.length; index++) {
    const time = index / rate;
    phase += (frequency * (1 + 1.6 * Math.exp(-time * 32)) * Math.PI * 2) / rate;
    out[index] = Math.sin(phase) * Math.exp((-time * 5) / seconds) + random.between(-0.5, 0.5) * Math.exp(-time * 130);
  }
  return out;
}

/** Air: noise through a band that moves from one frequency to another, loudest at `peak` (0 to 1). */
export function rush(from: number, to: number, seconds: number, peak = 0.4, rate = RATE): Sound {
  const random = new Random(`rush ${from} ${to}`);
  const out = track(seconds, rate);
  let [low, band] = [0, 0];
  for (let index = 0; index < out.length; index++) {
    const way = index / out.length;
    const tune = 2 * Math.sin((Math.PI * from * (to / from) ** way) / rate);
    low += tune * band;
    band += tune * (random.between(-1, 1) - low - band * 0.45);
    const swell = way < peak ? way / peak : (1 - way) / (1 - peak);
    out[index] = band * swell ** 1.5;
  }
  return out;
}
