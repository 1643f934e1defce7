import { Global } from '../../../core/Global';
import { SoundManager } from '../../../core/SoundManager';
import { all, once, panel, panels, register } from '../../../core/screen';
import { SystemSettings } from '../../../data/SystemSettings';
import { RadioGroup } from '../../../engine/controls/RadioGroup';
import { Button, CheckBox } from '../../../engine/ui';
import { NumberStepper } from '../../comp/numberStepper/NumberStepper';
import { reportAudio } from './audioReport';

const LOUDEST = 10;

/** Choices of two, the second of which sets the flag. */
const choices = [
  ['rdoVip', 'isShowVIP', '显示,隐藏'],
  ['rdoPower', 'isPowerSlow', '性能,省电'],
  ['rdoNumbers', 'isFightNumHide', '显示,隐藏'],
] as const;

/** Music, sounds and a few matters of display. They are kept when the player saves them. */
export class SettingDialog extends panel({
  scene: 'ui/panel/roleInfo/SettingDialog.scene',
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(CheckBox, 'ckbMusic', 'ckbSound'),
    ...all(NumberStepper, 'stepMusic', 'stepSound'),
    ...all(RadioGroup, 'rdoVip', 'rdoPower', 'rdoNumbers'),
    ...all(Button, 'btnDefault', 'btnSave', 'btnPrivacy'),
  },
}) {
  GC_SETTING_SYSTEM(_flags: number) {
    if (!this.inStage()) return;
    this.showSwitches();
    const { ckbMusic, ckbSound } = this.ui;
    if (!Global.isLocal) reportAudio(() => ({ sound: ckbSound.selected, music: ckbMusic.selected }));
    this.close();
  }

  protected override init() {
    const { ui } = this;
    for (const [group, , labels] of choices) ui[group].labels = labels;
    for (const step of [ui.stepMusic, ui.stepSound]) {
      step.setMinCount(0);
      step.setMaxCount(LOUDEST);
    }
    // What is heard at once is saved only by the button.
    ui.stepMusic.change = (volume) => {
      SoundManager.setMusicVolume(volume / LOUDEST);
      ui.ckbMusic.selected = volume > 0;
    };
    ui.stepSound.change = (volume) => {
      SoundManager.setSoundVolume(volume / LOUDEST);
      ui.ckbSound.selected = volume > 0;
    };
    ui.btnDefault.onClick = () => this.showDefaults();
    ui.btnPrivacy.onClick = () => panels.ReadMePanel.getText('private');
    once(ui.btnSave, () => this.save(), 'GC_SETTING_SYSTEM');
  }

  protected override onShow() {
    const { ui } = this;
    ui.stepMusic.setCount(SystemSettings.volumes.music);
    ui.stepSound.setCount(SystemSettings.volumes.sound);
    this.showSwitches();
    ui.btnPrivacy.visible = Global.GLOBAL_PRIVATE_POLICY > 0;
  }

  /** Volumes that were only tried out are heard no longer. */
  protected override onClose() {
    const { music, sound } = SystemSettings.volumes;
    SoundManager.setMusicVolume(music / LOUDEST);
    SoundManager.setSoundVolume(sound / LOUDEST);
  }

  private showSwitches() {
    const { ui } = this;
    ui.ckbMusic.selected = SystemSettings.isOpenMusic;
    ui.ckbSound.selected = SystemSettings.isOpenSoundEffect;
    for (const [group, setting] of choices) ui[group].selectedIndex = Number(SystemSettings[setting]);
  }

  private showDefaults() {
    const { ui } = this;
    ui.ckbMusic.selected = true;
    ui.ckbSound.selected = true;
    for (const [group] of choices) ui[group].selectedIndex = 0;
  }

  private save() {
    const { ui } = this;
    SystemSettings.isOpenMusic = ui.ckbMusic.selected;
    SystemSettings.isOpenSoundEffect = ui.ckbSound.selected;
    for (const [group, setting] of choices) SystemSettings[setting] = ui[group].selectedIndex === 1;
    SystemSettings.SaveSettings(ui.stepMusic.getCount(), ui.stepSound.getCount());
  }
}

register({ SettingDialog });
