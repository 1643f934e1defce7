import { getBitBool } from '../../../core/bits';
import { panel, panels, register, several } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { ScrollPanel } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { Tab } from '../../comp/base/Tab';
import { PanelLinks } from '../../comp/PanelLinks';
import { type HostTab, StateHost } from '../../comp/tabs/StateHost';
import { LingshiData } from './LingshiData';

const LIST = 0;
const ASSIST = 1;
const BOOK = 2;
const DRAW = 3;

const askForSpirits = PanelLinks.toPanel(PanelId.PANEL_ID_1032);
const askToDraw = PanelLinks.toPanel(PanelId.PANEL_ID_1113);

/** Brings the last tab into view. */
const END = 228;

/** The player's spirits, whom they assist, their book, and the board that summons new ones. */
export class LingshiMainPanel extends panel(
  {
    scene: 'ui/panel/assistan/lingshi/LingshiMainPanel.scene',
    name: 'lingshiMain',
    controls: { tab: several(4, Tab), strip: ScrollPanel },
  },
  StateHost,
) {
  protected override readonly version = () => LingshiData.version;

  GC_TUTENG_LIST() {
    this.showTab(LIST);
  }

  GC_TUTENG_ZHUZHAN_QUERY() {
    this.showTab(ASSIST);
  }

  GC_TUTENG_TUJIAN_LIST() {
    this.showTab(BOOK);
  }

  GC_LIUJINDRAW_QUERY() {
    this.showTab(DRAW);
  }

  protected override get rows(): HostTab[] {
    const red =
      (...bits: number[]) =>
      () =>
        bits.some((bit) => getBitBool(LingshiData.redFlag, bit));
    return [
      { ask: askForSpirits, page: () => panels.LingshiListPanel, red: red(3) },
      { ask: MsgSender.CG_TUTENG_ZHUZHAN_QUERY, page: () => panels.LingshiAssistantPanel, red: red(1, 5) },
      { ask: MsgSender.CG_TUTENG_TUJIAN_LIST, page: () => panels.LingshiBookPanel, red: red(2) },
      // The board asks again by itself.
      { ask: askToDraw, page: () => panels.TotemDrawPanel, red: red(4), asksOnce: true },
    ];
  }

  protected override onTurned(index: number) {
    this.ui.strip.scrollValue = index === DRAW ? END : 0;
  }
}

register({ LingshiMainPanel });
