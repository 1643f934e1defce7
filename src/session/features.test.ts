import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../protocol/fakeServer';
import { panels, register } from '../core/panel';
import { frame } from '../engine/frame';
import { lateCode } from '../engine/lateCode';
import { loader } from '../engine/loader';
import { asPartOf, presses } from '../engine/presses';
import { routes } from '../net/routes';
import { loadFeatures, loadOthers, whenFeaturesReady } from './features';

vi.spyOn(console, 'warn').mockImplementation(() => {});

test('features load once, and again only after a failure', async () => {
  const load = vi.fn(async () => 'features').mockRejectedValueOnce(new Error('offline'));
  loadFeatures(load);
  await expect(whenFeaturesReady()).rejects.toThrow('offline');
  await whenFeaturesReady();
  await whenFeaturesReady();
  expect(load).toHaveBeenCalledTimes(2);
});

test('what needs late code happens when that is there, in its order, even if it comes only at the second try', async () => {
  const { push } = fakeServer();
  routes({ GC_PANEL_CLOSE: (panelID) => happened.push(panelID) });
  const alert = { insist: vi.fn<(text: string, retry: () => void) => void>() };
  const happened: unknown[] = [];
  const bag = {
    tab: 0,
    open: (...args: unknown[]) => happened.push(['open', bag.tab, ...args, presses.current]),
  };
  const others = vi.fn(async () => {
    routes({ GC_BROADCAST: (_unused, _unused2, text) => happened.push(text) });
    register({ BagPanel: { getInstance: () => bag } as never });
  });
  others.mockRejectedValueOnce(new Error('offline'));
  register({ Alert: { getInstance: () => alert } as never });
  loader.tries = 1;
  loadFeatures(async () => {}, others);

  push('GC_BROADCAST', { text: 'first' });
  // What is known overtakes the others only until the player sees something.
  push('GC_PANEL_CLOSE', { panelID: 1 });
  lateCode.isOrdered = true;
  push('GC_PANEL_CLOSE', { panelID: 2 });
  asPartOf(7, () => {
    Object.assign(panels.BagPanel, { tab: 2 });
    panels.BagPanel.open();
  });
  push('GC_BROADCAST', { text: 'second' });
  expect(panels.BagPanel.isOpen).toBe(false);
  const load = async (start: () => void, isOver: () => unknown) => {
    start();
    await vi.waitFor(() => {
      frame.tick(16);
      expect(isOver()).toBeTruthy();
    });
  };
  await load(loadOthers, () => alert.insist.mock.calls.length);
  expect(happened).toEqual([1]);
  await load(alert.insist.mock.calls[0][1], () => !lateCode.isComing);
  expect(happened).toEqual([1, 'first', 2, ['open', 2, 7], 'second']);
  push('GC_BROADCAST', { text: 'third' });
  expect(happened.at(-1)).toBe('third');
});
