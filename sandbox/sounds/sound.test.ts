/*
 * Checks the computed samples for loudness and a smooth loop, and the finished files for a
 * truthful header.
 */
import { expect, it } from 'vitest';
import { effect } from './effects';
import { moods, music } from './music';
import { sound } from './sound';

const loudest = (samples: Float32Array) => samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);

// 20141 falls to the voice and "whatever" to the pick by hash; the others are in the table.
it.each(['100', '104', '122', '204', '20141', 'zp3001', 'whatever'])('sound %s is heard and is not torn', (id) => {
  const peak = loudest(effect(id));
  expect(peak).toBeGreaterThan(0.1);
  expect(peak).toBeLessThan(1);
});

it.each(Object.entries(moods))('%s music goes round without a click', (_, mood) => {
  const samples = music(mood);
  expect(loudest(samples)).toBeLessThan(1);
  // When looped, the last sample is followed by the first, and a large jump there would be heard.
  expect(Math.abs(samples[0] - samples[samples.length - 1])).toBeLessThan(0.1);
});

it('gives files whose header tells their true length', () => {
  // One id for each writer: "1" is music with one byte a sample, "100" an effect with two.
  for (const id of ['1', '100']) {
    const file = sound(id);
    const view = new DataView(file.buffer);
    expect(new TextDecoder().decode(file.subarray(0, 4))).toBe('RIFF');
    expect(view.getUint32(4, true)).toBe(file.length - 8);
    expect(view.getUint32(40, true)).toBe(file.length - 44);
  }
});
