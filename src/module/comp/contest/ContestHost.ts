import { panel } from '../../../core/screen';
import { Button } from '../../../engine/ui';
import { PanelLinks } from '../PanelLinks';
import { StateHost } from '../tabs/StateHost';

/**
 * The screen of a tournament. The methods of its messages store, and say with `showTab` which tab the server wants to be
 * seen; its state may choose what a tab shows:
 *
 *     GC_SANJIETOP_STATE(state: SanjietopStateInfo, hallState: number, redBits: number, tabIndex: number) {
 *       this.hallState = hallState;
 *       this.showTab(tabIndex - 1);
 *     }
 */
export abstract class ContestHost extends panel({ loading: true, controls: { btnHelp: Button } }, StateHost) {
  /** The `HelpType` of its rules. */
  protected abstract readonly rules: number;

  protected override init() {
    super.init();
    this.ui.btnHelp.onClick = PanelLinks.toRules(this.rules);
  }

  protected override draw() {
    super.draw();
    this.tabs.page?.redraw();
  }
}
