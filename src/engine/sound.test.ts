import { expect, test, vi } from 'vitest';
import { host } from './host';
import { loader } from './loader';

let started = 0;

class Buffer {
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
    const source = { buffer: new Buffer(''), connect: () => {}, stop: () => {}, loop: false };
    return { ...source, start: () => started++ };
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
