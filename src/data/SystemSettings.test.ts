import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../protocol/fakeServer';
import { Global } from '../core/Global';
import { SoundManager } from '../core/SoundManager';
import { ChannelId } from '../core/tables/ChannelId';
import { frame } from '../engine/frame';
import { SystemSettings } from './SystemSettings';

const names = [
  'isOpenMusic',
  'isOpenSoundEffect',
  'isTeamReject',
  'isShowVIP',
  'isPowerSlow',
  'isFightNumHide',
] as const;
const { sent } = fakeServer();

test.each([
  [0, 'isOpenMusic isOpenSoundEffect'],
  [-1, 'isOpenMusic isOpenSoundEffect'],
  [5, 'isOpenMusic isTeamReject'],
  [0b111000, 'isShowVIP isPowerSlow isFightNumHide'],
])('the server has kept %i: %s', (flags, expected) => {
  const stopMusic = vi.spyOn(SoundManager, 'stopMusic');
  SystemSettings.Flag = 0;
  SystemSettings.OnSettings(flags);
  expect(names.filter((name) => SystemSettings[name]).join(' ')).toBe(expected);
  expect(stopMusic).toHaveBeenCalledWith(!SystemSettings.isOpenMusic);
  expect(frame.slow).toBe(SystemSettings.isPowerSlow);
});

test('a change keeps all other bits, and counts when the server has answered', () => {
  SystemSettings.Flag = 0;
  SystemSettings.OnSettings(0);
  for (const name of names) SystemSettings[name] = true;
  SystemSettings.SaveSettings(4, 10);
  const flags = 0b111111 + 2 ** 16;
  expect(sent.at(-1)).toEqual({ name: 'CG_SETTING_SYSTEM', fields: { flags, musicVolume: 4, soundVolume: 10 } });
  expect(frame.slow).toBe(false);
});

test('who turns everything off hears nothing any more', () => {
  SystemSettings.OnSettings(3);
  for (const name of names) SystemSettings[name] = false;
  SystemSettings.SaveSettings(4, 4);
  SystemSettings.OnSettings((sent.at(-1)!.fields as { flags: number }).flags);
  expect(names.filter((name) => SystemSettings[name])).toEqual([]);
});

test('quick games on Huawei phones always draw every frame', () => {
  Global.GLOBAL_PF = ChannelId.HUAWEI_BWK_QG;
  SystemSettings.OnSettings(0b10000);
  expect(SystemSettings.isPowerSlow).toBe(true);
  expect(frame.slow).toBe(false);
  Global.GLOBAL_PF = '';
});
