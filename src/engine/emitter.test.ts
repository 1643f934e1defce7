import { expect, test, vi } from 'vitest';
import { Emitter } from './emitter';

test('who listens for good still does after he has also waited for the next time', () => {
  const emitter = new Emitter();
  const listener = vi.fn();
  emitter.on('tap', listener).once('tap', listener);
  for (const _ of [1, 2]) emitter.emit('tap');
  expect(listener).toHaveBeenCalledTimes(2);
});
