import { panels } from '../../../core/screen';

/** A task that sends the player to a draw leaves the hub in which it stands. */
export function leaveTaskPage() {
  const { HdTask2Panel } = panels;
  if (HdTask2Panel.inStage()) HdTask2Panel.parentPanel?.close();
}
