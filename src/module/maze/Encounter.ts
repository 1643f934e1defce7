import { panel, panels } from '../../core/screen';
import { BasePanel } from '../../core/ui/BasePanel';

/**
 * What the player meets at a place. To touch that again might be another step: the map tells what has come of it. Whatever he
 * does closes the dialog; as long as it is open, its choice is still to be made.
 */
export abstract class Encounter extends panel({ res: ['ui/com/maze.atlas'], mask: 0.6, dialog: true }, BasePanel) {
  override askAgain() {
    panels.MazePanel.askForChanges();
  }
}
