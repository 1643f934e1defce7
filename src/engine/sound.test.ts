import { expect, test, vi } from 'vitest';
import { host } from './host';
import { loader } from './loader';

let started = 0;
/** The pieces of music that can be heard. */
const playing = new Set<string>();

class Buffer {
  readonly length = 1;
  readonly numberOfChannels = 1;
  constructor(readonly name: string) {}
}

class Context {
  static last: Context;
  state = 'suspended';
  destination = {};
  onstatechange = () => {};
  resume = vi.fn();

  constructor() {
    Context.last = this;
  }

  createGain() {
    return { connect: () => {}, gain: { value: 1 }, context: this };
  }

  createBufferSource() {
    const source = {
      buffer: new Buffer(''),
      loop: false,
      onended: () => {},
      connect: () => {},
      start() {
        started++;
        if (source.loop) playing.add(source.buffer.name);
      },
      // Its end is told later, as browsers do.
      stop() {
        playing.delete(source.buffer.name);
        setTimeout(source.onended);
      },
    };
    return source;
  }

  become(state: string) {
    this.state = state;
    this.onstatechange();
  }
}

vi.stubGlobal('AudioContext', Context);
vi.stubGlobal('AudioBuffer', Buffer);
const onGesture = vi.spyOn(host, 'onGesture');
const { sound } = await import('./sound');
const touch = onGesture.mock.calls[0][0];

test('what is asked for while the audio sleeps is dropped, but for the touch that wakes it', () => {
  vi.useFakeTimers({ now: 1_000_000 });
  loader.keep('a.mp3', new Buffer('a'));
  const heard = () => {
    const before = started;
    sound.play('a.mp3');
    return started > before;
  };
  touch();
  expect(heard()).toBe(true);
  Context.last.become('running');
  expect(heard()).toBe(true);

  // A telephone call: touches can't wake it.
  Context.last.become('interrupted');
  vi.advanceTimersByTime(10_000);
  expect(heard()).toBe(false);
  touch();
  vi.advanceTimersByTime(1000);
  touch();
  expect(heard()).toBe(false);
  Context.last.become('running');
  expect(heard()).toBe(true);
  vi.useRealTimers();
});

test('one piece of music follows the other, and none goes on when it is stopped', async () => {
  for (const name of ['city', 'fight']) loader.keep(name, new Buffer(name));
  const settle = () => new Promise((done) => setTimeout(done, 5));
  for (const name of ['city', 'fight', 'city']) {
    sound.music(name);
    await settle();
    expect([...playing]).toEqual([name]);
  }
  sound.stopMusic();
  expect([...playing]).toEqual([]);
});
