import { all, panel, register } from '../../../core/screen';
import { TextInput } from '../../../engine/text/TextInput';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';

/** A higher one would reach the server as a number below 0. */
const HIGHEST = 32_767;

/** Sets the level that the clan asks of those who want to join. */
export class ClanApplySetDialog extends panel({
  scene: 'ui/panel/clan/clanHall/ClanApplySetDialog.scene',
  name: 'clanApplySetDialog',
  mask: 0.6,
  dialog: true,
  controls: { input: TextInput, ...all(Button, 'btnOK', 'btnNo') },
}) {
  private level = 1;
  private needsApproval = 0;

  /** Begins with what holds now. */
  override open(level: number, needsApproval: number) {
    this.level = level;
    this.needsApproval = needsApproval;
    super.open();
  }

  protected override init() {
    const { input, btnOK, btnNo } = this.ui;
    input.on('blur', () => {
      const level = Number.parseInt(input.text, 10);
      if (!Number.isNaN(level)) this.level = Math.min(level, HIGHEST);
      this.redraw();
    });
    btnNo.onClick = () => this.close();
    btnOK.onClick = () => {
      input.focus = false;
      MsgSender.CG_UNION_CHANGE_LIMIT(this.level, this.needsApproval);
      this.close();
    };
  }

  protected override draw() {
    this.ui.input.text = this.level;
  }
}

register({ ClanApplySetDialog });
