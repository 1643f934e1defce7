import { getBitBool, setBit, unSetBit } from '../core/bits';
import { isHuaweiQg } from '../core/huaweiQg';
import { SoundManager } from '../core/SoundManager';
import { frame } from '../engine/frame';
import { MsgSender } from '../net/MsgSender';
import { onFreshLogin } from './freshLogin';

/** The bit of each setting. */
const bits = {
  isOpenMusic: 0,
  isOpenSoundEffect: 1,
  isTeamReject: 2,
  isShowVIP: 3,
  isPowerSlow: 4,
  isFightNumHide: 5,
};
type Setting = keyof typeof bits;
const settings = Object.entries(bits) as [Setting, number][];

/** The client has chosen: the server had no settings. */
const BY_DEFAULT = 16;

/** The player's settings. The server keeps them, and a change counts when its answer comes. */
export class SystemSettings {
  static Flag = 0;

  static isOpenMusic = true;
  static isOpenSoundEffect = true;
  static isTeamReject = true;
  static isShowVIP = true;
  /** Saves the battery: half as many frames are drawn. */
  static isPowerSlow = false;
  /** No damage numbers in fights. */
  static isFightNumHide = false;
  /** As they were saved, in tenths; what is heard may be louder while the player tries them out. */
  static volumes = { music: 4, sound: 4 };

  /** Sends the settings, with the volumes in tenths. */
  static SaveSettings(musicVolume: number, soundVolume: number) {
    for (const [name, bit] of settings) {
      const change = SystemSettings[name] ? setBit : unSetBit;
      SystemSettings.Flag = change(SystemSettings.Flag, bit);
    }
    // 0 would say that there are none, and music and sounds would be on again.
    SystemSettings.Flag ||= setBit(0, BY_DEFAULT);
    console.log('CG_SETTING_SYSTEM :', SystemSettings.Flag, musicVolume, soundVolume);
    MsgSender.CG_SETTING_SYSTEM(SystemSettings.Flag, musicVolume, soundVolume);
  }

  /** Takes over what the server has kept. Without any, music and sounds are on. */
  static OnSettings(flag: number) {
    const { Flag: former } = SystemSettings;
    SystemSettings.Flag = flag > 0 ? flag : [0, 1, BY_DEFAULT].reduce(setBit, former);
    for (const [name, bit] of settings) SystemSettings[name] = getBitBool(SystemSettings.Flag, bit);
    SoundManager.stopMusic(!SystemSettings.isOpenMusic);
    SoundManager.stopSound(!SystemSettings.isOpenSoundEffect);
    frame.slow = SystemSettings.isPowerSlow && !isHuaweiQg();
  }
}

onFreshLogin(() => {
  SystemSettings.Flag = 0;
});
