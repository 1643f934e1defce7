import { getBitBool } from '../../../core/bits';
import { panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import { PanelLinks } from '../../comp/PanelLinks';
import { type HostTab, StateHost } from '../../comp/tabs/StateHost';

const LIST = 0;
const BOOK = 1;
const DRAW = 2;

const askToDraw = PanelLinks.toPanel(PanelId.PANEL_ID_1107);

/** The player's guardian pets, their book, and the draw that brings new ones. */
export class PetMainPanel extends panel(
  { scene: 'ui/panel/assistan/pet/PetMainPanel.scene', name: 'petMain' },
  StateHost,
) {
  /** From the second bit on one for each tab. */
  private redFlag = 0;

  GC_PET_LIST(_list: unknown, _places: unknown, redFlag: number) {
    this.redFlag = redFlag;
    this.showTab(LIST);
  }

  GC_PET_TUJIAN_LIST() {
    this.showTab(BOOK);
  }

  GC_PET_TUJIAN_UP(redFlag: number) {
    this.redFlag = redFlag;
    this.redraw();
  }

  GC_RUYIPAINT_QUERY(...state: Messages['GC_RUYIPAINT_QUERY']) {
    this.redFlag = state[9];
    this.showTab(DRAW);
  }

  protected override get rows(): HostTab[] {
    const red = (tab: number) => () => getBitBool(this.redFlag, tab + 1);
    return [
      { ask: () => MsgSender.CG_PET_LIST(), page: () => panels.PetListPanel, red: red(LIST) },
      { ask: () => MsgSender.CG_PET_TUJIAN_LIST(), page: () => panels.PetBookPanel, red: red(BOOK) },
      { ask: askToDraw, page: () => panels.PetDrawCardPanel, red: red(DRAW) },
    ];
  }
}

register({ PetMainPanel });
