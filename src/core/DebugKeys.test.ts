import { afterEach, expect, it, vi } from 'vitest';
import { frame } from '../engine/frame';
import { host } from '../engine/host';
import { DebugKeys } from './DebugKeys';
import { Global } from './Global';

afterEach(() => {
  Global.debugKey = true;
});

it('leaves the keys to the player who types', () => {
  const listen = vi.spyOn(host, 'onKey').mockImplementation(() => {});
  Global.debugKey = false;
  DebugKeys.init();
  expect(listen).not.toHaveBeenCalled();
  Global.debugKey = true;
  DebugKeys.init();

  let isChatting = false;
  const done: string[] = [];
  DebugKeys.add(
    { code: 'KeyY', run: () => done.push('puzzle') },
    { code: 'KeyI', ctrl: true, run: () => done.push('effect'), isOwnField: () => isChatting },
  );
  const press = (code: string, typing: boolean, ctrl = false) => {
    listen.mock.lastCall![0]('down', { code, ctrl, typing });
    frame.tick();
    return done.splice(0).join();
  };
  expect(press('KeyY', false)).toBe('puzzle');
  expect(press('KeyY', true)).toBe('');
  expect(press('KeyI', false)).toBe('');
  expect(press('KeyI', true, true)).toBe('');
  isChatting = true;
  expect(press('KeyI', true, true)).toBe('effect');
  Global.debugKey = false;
  expect(press('KeyY', false)).toBe('');
});
