import { panel, panels } from '../../core/screen';
import { BasePanel } from '../../core/ui/BasePanel';

/** What the player meets at a place. To touch that again might be another step: the map tells what has come of it. */
export abstract class Encounter extends panel({ res: ['ui/com/maze.atlas'], mask: 0.6, dialog: true }, BasePanel) {
  override askAgain() {
    this.close();
    panels.MazePanel.askForChanges();
  }
}
