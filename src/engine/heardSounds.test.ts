import { expect, test } from 'vitest';
import { noteHeard } from './heardSounds';
import { loader } from './loader';

/** Ten million stereo samples: about 76 MB. */
const long = { length: 10_000_000, numberOfChannels: 2 };
const short = { length: 100_000, numberOfChannels: 2 };

test('what was heard the longest ago makes room for a long piece', () => {
  const kept = () => ['click', 'fight', 'song'].filter((path) => loader.has(path));
  for (const path of ['click', 'fight', 'song']) loader.keep(path, path);
  noteHeard('fight', long);
  noteHeard('click', short);
  expect(kept()).toEqual(['click', 'fight', 'song']);
  noteHeard('song', long);
  expect(kept()).toEqual(['click', 'song']);
  noteHeard('song', { ...long, numberOfChannels: 6 });
  expect(kept()).toEqual(['song']);
});
