import { expect, test, vi } from 'vitest';
import { loadFeatures, whenFeaturesReady } from './features';

test('features load once, and again only after a failure', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const load = vi.fn(async () => 'features').mockRejectedValueOnce(new Error('offline'));
  loadFeatures(load);
  await expect(whenFeaturesReady()).rejects.toThrow('offline');
  await whenFeaturesReady();
  await whenFeaturesReady();
  expect(load).toHaveBeenCalledTimes(2);
});
