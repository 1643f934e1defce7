import { expect, test } from 'vitest';
import { frame } from '../../engine/frame';
import { SceneLoading } from './SceneLoading';

test('a scene that begins while the former loading screen still fades has its own', () => {
  const loading = SceneLoading.getInstance();
  loading.open('one');
  frame.tick(1000);
  loading.hide();
  for (let step = 0; step < 10; step++) frame.tick(20);
  expect(loading.alpha).toBeLessThan(1);
  loading.open('two');
  for (let step = 0; step < 50; step++) frame.tick(20);
  expect([loading.parent !== null, loading.alpha]).toEqual([true, 1]);
  loading.hide();
  for (let step = 0; step < 50; step++) frame.tick(20);
  expect(loading.parent).toBeNull();
});
