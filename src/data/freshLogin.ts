import { forgetWaived } from '../core/askOnce';
import { forgetAnswers } from '../core/ui/askAgain';
import { BasePanel } from '../core/ui/BasePanel';
import { guarded } from '../engine/guard';

const emptiers = new Set<() => void>([forgetWaived]);

/** Has `empty` run at the start of every fresh login. It empties what the server is about to send again. */
export function onFreshLogin(empty: () => void) {
  emptiers.add(empty);
}

export function emptyForFreshLogin() {
  for (const empty of emptiers) guarded(empty);
}

/**
 * Whoever comes next finds nothing of what the former player has chosen, typed or been told on any page: each is made anew
 * when it is first asked for.
 */
export function discardPanels() {
  for (const panel of BasePanel.made) {
    if ((panel.constructor as typeof BasePanel).options.stays) continue;
    BasePanel.made.delete(panel);
    forgetAnswers(panel);
    guarded(() => {
      // The bars of the main screens don't close with them.
      if (panel.isOpen) panel.directClose();
      panel.destroy();
    });
  }
}
