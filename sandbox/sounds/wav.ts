export const RATE = 22050;

/** Samples from -1 to 1 as a sound file of 16 bits. */
export function wav(samples: Float32Array, rate = RATE): Uint8Array {
  const { bytes, view } = file(samples.length * 2, 1, rate, 16);
  samples.forEach((sample, index) => {
    view.setInt16(HEADER + index * 2, clip(sample) * 32767, true);
  });
  return bytes;
}

/** The same in half the room: each sample as one byte on a curved scale, good enough for long music. */
export function smallWav(samples: Float32Array, rate: number): Uint8Array {
  const { bytes } = file(samples.length, 7, rate, 8);
  samples.forEach((sample, index) => {
    bytes[HEADER + index] = muLaw(clip(sample) * 32635);
  });
  return bytes;
}

const HEADER = 44;

const clip = (sample: number) => Math.max(-1, Math.min(sample, 1));

function file(size: number, format: number, rate: number, bits: number) {
  const bytes = new Uint8Array(HEADER + size);
  const view = new DataView(bytes.buffer);
  const text = (at: number, word: string) => bytes.set(new TextEncoder().encode(word), at);
  text(0, 'RIFF');
  view.setUint32(4, HEADER - 8 + size, true);
  text(8, 'WAVEfmt ');
  view.setUint32(16, 16, true);
  view.setUint16(20, format, true);
  view.setUint16(22, 1, true);
  view.setUint32(24, rate, true);
  view.setUint32(28, (rate * bits) / 8, true);
  view.setUint16(32, bits / 8, true);
  view.setUint16(34, bits, true);
  text(36, 'data');
  view.setUint32(40, size, true);
  return { bytes, view };
}

/** G.711: a sign, three bits of size and four bits of detail. */
function muLaw(sample: number) {
  const sign = sample < 0 ? 0x80 : 0;
  const level = Math.min(Math.abs(sample), 32635) + 132;
  const size = Math.floor(Math.log2(level)) - 7;
  const detail = Math.floor(level / 2 ** (size + 3)) & 15;
  return ~(sign | (size << 4) | detail) & 255;
}
