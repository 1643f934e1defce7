import { countDown } from '../../../core/Countdown';
import { getLang } from '../../../core/screen';
import { toClockHMS } from '../../../core/text';
import type { Label } from '../../../engine/ui';

interface Attempts {
  left: number;
  /** 0 if there is no limit. */
  most?: number;
  /** When the next one comes, in ms, as `getStamp` gives it; -1 if none is to come. */
  nextAt?: number;
  /** Tells the time until then. */
  wait?: (seconds: number) => string;
  /** The next one is due: asks the server. */
  onNext?: () => void;
}

const untilNext = (seconds: number) => `（${toClockHMS(seconds)}${getLang('后恢复1次')}）`;

/**
 * How many attempts are left, and when the next one comes: "2/5（01:02:05后恢复1次）". Call it in `draw`.
 *
 *     showAttempts(this.ui.txtCnt, { left: tili, most: tiliMax, nextAt, onNext: () => MsgSender.CG_PANEL_OPEN(id, '') });
 */
export function showAttempts(label: Label, { left, most = 0, nextAt = -1, wait = untilNext, onNext }: Attempts) {
  const count = most ? `${left}/${most}` : String(left);
  const isWaiting = nextAt !== -1 && (!most || left < most);
  countDown(label, isWaiting ? nextAt : -1, { format: (seconds) => count + wait(seconds), over: count, onEnd: onNext });
  if (!isWaiting) label.text = count;
}
