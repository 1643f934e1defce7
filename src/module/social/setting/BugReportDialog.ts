import { once, panel, register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { TextInput } from '../../../engine/text/TextInput';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';

const FEEDBACK = 1;
const LONGEST = 100;

/** Takes down what the player wants to tell the operator. */
export class BugReportDialog extends panel({
  scene: 'ui/panel/roleInfo/BugReportDialog.scene',
  mask: 0.6,
  dialog: true,
  controls: { input: TextInput, btnOK: Button },
}) {
  GC_BUG_REPORT() {
    this.close();
  }

  protected override init() {
    const { input, btnOK } = this.ui;
    set(input, { maxChars: LONGEST, prompt: '请输入建议或者需要反馈的内容...' });
    once(btnOK, () => this.send(input.text), 'GC_BUG_REPORT');
  }

  private send(text: string) {
    if (text) MsgSender.CG_BUG_REPORT(FEEDBACK, text);
    else FloatTip.add('内容不能为空');
  }
}

register({ BugReportDialog });
