/*
 * Starts a module worker, where no document exists, and compares the canvas size and three colours
 * it posts back with the expected ones.
 */
import { expect, test } from 'vitest';

test('all of it runs where there is a canvas but no page', async () => {
  const worker = new Worker(new URL('./setup/pageless.ts', import.meta.url), { type: 'module' });
  const answer = await new Promise((resolve, reject) => {
    worker.onmessage = ({ data }) => resolve(data);
    worker.onerror = reject;
  });
  worker.terminate();
  expect(answer).toEqual({
    size: [720, 1280],
    colors: [
      [255, 0, 0],
      [0, 0, 0],
      [0, 255, 0],
    ],
  });
});
