import { forgetWaived } from '../core/askOnce';
import { BasePanel } from '../core/ui/BasePanel';
import { guarded } from '../engine/guard';

const emptiers = new Set<() => void>([forgetWaived]);

/**
 * Has `empty` run at the start of every fresh login. It empties what the server is about to send again. Panels have a
 * method of that name.
 */
export function onFreshLogin(empty: () => void) {
  emptiers.add(empty);
}

export function emptyForFreshLogin() {
  for (const empty of emptiers) guarded(empty);
  for (const panel of BasePanel.made) {
    // It was to follow a popup that hasn't come.
    if (!panel.isOpen) panel.closeCallback = undefined;
    guarded(() => panel.onFreshLogin());
  }
}
