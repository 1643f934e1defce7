import { panels } from './panel';
import type { Alert } from './ui/Alert';

interface QuestionOptions {
  /** The tick counts with "no", too: nothing is lost by what goes on unasked then. */
  countsNo?: boolean;
  /** The box is ticked from the start. */
  isTicked?: boolean;
  align?: Parameters<Alert['open']>[6];
}

const YES_NO = 2;

/** What the player has had enough of. */
const waived = new Set<string>();

/** Whether he goes on unasked. */
export const isWaived = (key: string) => waived.has(key);

/** He has ticked it elsewhere than in a question of this kind. */
export function waive(key: string) {
  waived.add(key);
}

/** Another player may log in on the same page: he wants to be asked. */
export const forgetWaived = () => waived.clear();

/**
 * Asks before something is done, unless the player has ticked that he doesn't want to be asked again. What he is asked
 * is known by its key; the text may differ.
 *
 *     askOnce('refresh bounties', getLang('是否花费{1}仙玉进行刷新？', [price]), () => {
 *       MsgSender.CG_BARTASK_REFRESH();
 *       hold(ui.btnFresh, 'GC_BARTASK_QUERY');
 *     });
 */
export function askOnce(key: string, question: string, onYes: () => void, options: QuestionOptions = {}) {
  const { countsNo = false, isTicked = false, align = 'center' } = options;
  if (waived.has(key)) return onYes();
  const settle = (noLonger = false) => {
    if (noLonger) waived.add(key);
  };
  const agree = (noLonger = false) => {
    settle(noLonger);
    onYes();
  };
  panels.Alert.open(YES_NO, question, agree, countsNo ? settle : null, true, 0, align, isTicked);
}
