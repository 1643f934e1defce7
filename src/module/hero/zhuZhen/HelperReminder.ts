import { getLang } from '../../../core/LangManager';
import { panels } from '../../../core/panel';
import { font } from '../../../core/text';

/** The words that a question about helpers turns on. */
export const emphasise = (text: string) => font(getLang(text), '#48765f');

/** Reminds the player that somebody could help, until he doesn't want to hear it any more. */
export class HelperReminder {
  isNoAlert = false;

  /** Goes on at once if there is nothing to remind of. */
  ask(isDue: boolean, question: string, goOn: () => void) {
    if (!isDue || this.isNoAlert) return goOn();
    const remember = (noLonger = false) => {
      this.isNoAlert = noLonger;
    };
    const agree = (noLonger?: boolean) => {
      remember(noLonger);
      goOn();
    };
    panels.Alert.open(2, question, agree, remember, true);
  }
}
