import { panels } from '../../../core/screen';
import { isToldAgain } from '../../../net/answers';

/** A task that sends the player to a draw leaves the hub in which it stands. */
export function leaveTaskPage() {
  const { HdTask2Panel } = panels;
  if (HdTask2Panel.inStage() && !isToldAgain()) HdTask2Panel.parentPanel?.close();
}
