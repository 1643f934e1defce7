import { once, panel, register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { TextInput } from '../../../engine/text/TextInput';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { HubPage } from '../../comp/tabs/HubPage';

/** More than any code has, and less than a message holds. */
const LONGEST = 100;

/** Where a gift code is turned in. Nothing has to be asked for it. */
export class GiftReciveDialog extends panel(
  { scene: 'ui/panel/roleInfo/GiftReciveDialog.scene', controls: { input: TextInput, btnGet: Button } },
  HubPage,
) {
  override askAgain() {
    if (!this.isOpen) this.comeUp();
  }

  protected override init() {
    const { input, btnGet } = this.ui;
    input.maxChars = LONGEST;
    once(btnGet, () => (input.text ? MsgSender.CG_CDK(input.text) : FloatTip.add('请输入福利码')), 'GC_CDK');
  }
}

register({ GiftReciveDialog });
