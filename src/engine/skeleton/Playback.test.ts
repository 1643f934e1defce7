import { describe, expect, it } from 'vitest';
import { Playback, type PlayOptions } from './Playback';

/** Runs an action of 1000 ms in steps and tells after each the time and what ended. */
function run(options: PlayOptions, steps: number[], duration = 1000) {
  const playback = new Playback();
  playback.start(duration, options);
  return steps.map((step) => {
    const event = playback.advance(step);
    return event ? `${playback.time} ${event}` : `${playback.time}`;
  });
}

describe('Playback', () => {
  it.each<[string, PlayOptions, number[], string[]]>([
    ['a loop goes round', {}, [600, 600], ['600', '200 loopEnd']],
    ['several rounds in one step count once', {}, [3500, 100], ['500 loopEnd', '600']],
    ['a single play holds its last pose', { loop: false }, [900, 900, 900], ['900', '1000 stopped', '1000']],
    ['an end time cuts a single play', { loop: false, end: 400 }, [300, 300], ['300', '400 stopped']],
    ['an end time past the action is its end', { loop: false, end: 9000 }, [2000], ['1000 stopped']],
    ['a loop begins at its start time', { start: 700, rate: 2 }, [100, 100], ['900', '100 loopEnd']],
    ['equal start and end hold one pose', { start: 0.5, end: 0.5 }, [100, 5000], ['0.5', '0.5']],
    ['rate 0 stands still', { loop: false, rate: 0, start: 300 }, [5000, 5000], ['300', '300']],
    ['backwards from a time', { loop: false, start: 733, rate: -1 }, [700, 700], ['33', '0 stopped']],
    ['backwards from the end', { rate: -1 }, [300, 800], ['700', '900 loopEnd']],
    ['an endless rate ends at once', { loop: false, rate: Infinity }, [0, 16], ['0', '1000 stopped']],
  ])('%s', (_, options, steps, expected) => {
    expect(run(options, steps)).toEqual(expected);
  });

  it('ends an action that does not exist in the next step, whatever its rate', () => {
    expect(run({ loop: false, rate: 0 }, [0, 16], 0)).toEqual(['0 stopped', '0']);
    expect(run({ loop: true }, [16, 16], 0)).toEqual(['0', '0']);
  });
});
