import { forgetWaived } from '../core/askOnce';
import { guarded } from '../engine/guard';

const emptiers = new Set<() => void>([forgetWaived]);

/** Has `empty` run at the start of every fresh login. It empties what the server is about to send again. */
export function onFreshLogin(empty: () => void) {
  emptiers.add(empty);
}

export function emptyForFreshLogin() {
  for (const empty of emptiers) guarded(empty);
}
