import { once, panel, register } from '../../../core/screen';
import { TextInput } from '../../../engine/text/TextInput';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { PlatformData } from '../../channel/PlatformData';
import { LONGEST_NAME } from './presetRules';

/** Gives a preset another name, if the host and the server let it pass. */
export class FabaoEditNamePanel extends panel({
  scene: 'ui/panel/hero/equip/FabaoEditNamePanel.scene',
  mask: 0.5,
  dialog: true,
  controls: { input: TextInput, btnOK: Button },
}) {
  protected override init() {
    this.ui.input.maxChars = LONGEST_NAME;
    once(this.ui.btnOK, () => this.rename(), 'GC_FABAO_HERO_YUSHE_NAME');
  }

  protected override onShow() {
    this.ui.input.text = '';
  }

  private rename() {
    const name = this.ui.input.text.trim();
    // The host may take its time, and the player may have left meanwhile.
    PlatformData.cur.chatFilter(name, (passed) => this.inStage() && MsgSender.CG_FABAO_HERO_YUSHE_NAME(passed));
  }
}

register({ FabaoEditNamePanel });
