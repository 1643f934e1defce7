import { loader } from './loader';

/** A minute of music takes some 20 MB once it is decoded. */
const MOST_BYTES = 80 * 2 ** 20;
const BYTES_PER_SAMPLE = 4;

/** Bytes by path, what was heard the longest ago first. */
const sizes = new Map<string, number>();

/**
 * To be called whenever a sound begins. Past the limit the loader forgets what was heard the longest ago; a sound that
 * is playing goes on.
 */
export function noteHeard(
  path: string,
  { length, numberOfChannels }: Pick<AudioBuffer, 'length' | 'numberOfChannels'>,
) {
  sizes.delete(path);
  sizes.set(path, length * numberOfChannels * BYTES_PER_SAMPLE);
  let total = 0;
  for (const size of sizes.values()) total += size;
  for (const [oldest, size] of sizes) {
    if (total <= MOST_BYTES || oldest === path) return;
    sizes.delete(oldest);
    loader.unload(oldest);
    total -= size;
  }
}
