import { expect, test } from 'vitest';
import { Node } from './node';
import { pool } from './pool';

test('an object is kept once, and not at all when it was destroyed', () => {
  const [spare, lost] = [new Node(), new Node()];
  lost.destroy();
  for (const node of [spare, spare, lost]) pool.put('effect', node);
  expect(pool.size('effect')).toBe(1);
  expect(pool.take('effect', () => new Node())).toBe(spare);
});
