import { once } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import type { CheckBox } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';

interface Skip {
  isOn: boolean;
  /** Why it can't be changed; "" if it can. */
  refusal: string;
  /** Asks for the opposite. Only the answer ticks the box. */
  send: (isOn: boolean) => void;
  answer: keyof Messages;
}

/**
 * A box that tells whether fights are skipped, in `draw`:
 *
 *     showSkip(this.ui.ckbSkip, { isOn, refusal: quickTip, answer: 'GC_JJC_SET_QUICK',
 *       send: (isOn) => MsgSender.CG_JJC_SET_QUICK(Number(isOn)) });
 */
export function showSkip(box: CheckBox, { isOn, refusal, send, answer }: Skip) {
  box.displayOnly = true;
  box.selected = isOn;
  once(box, () => (refusal ? FloatTip.add(refusal) : send(!isOn)), answer);
}
