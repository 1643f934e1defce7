import { panels } from '../../../core/panel';

/** A task that sends the player to a draw leaves the hub in which it stands. */
export function leaveTaskPage() {
  if (panels.HdTask2Panel.inStage()) panels.FuliPanel.close();
}
