import { panels } from '../core/panel';
import { SoundManager } from '../core/SoundManager';
import { SystemSettings } from '../data/SystemSettings';
import { routes } from '../net/routes';

export const MiscDispatch = routes({
  GC_HELP_MISC_QUERY: { opens: 'RulePanel' },
  GC_SETTING_SYSTEM(flags, musicVolume, soundVolume) {
    SystemSettings.OnSettings(flags);
    SystemSettings.volumes = { music: musicVolume, sound: soundVolume };
    panels.SettingDialog.GC_SETTING_SYSTEM(flags);
    SoundManager.setMusicVolume(musicVolume / 10);
    SoundManager.setSoundVolume(soundVolume / 10);
  },
  GC_PLAYER_JUBAO: [],
  GC_BUG_REPORT: 'BugReportDialog',
});
