import { panel, panels, register, several } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { ScrollPanel } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { Tab } from '../../comp/base/Tab';
import { PanelLinks } from '../../comp/PanelLinks';
import { type HostTab, StateHost } from '../../comp/tabs/StateHost';
import { LinggenData } from './LinggenData';

const LIST = 0;
const ADVANCE = 1;
const WEAR = 2;
const DRAW = 3;

const askToDraw = PanelLinks.toPanel(PanelId.PANEL_ID_1124);
/** Of the first three tabs. */
const requests = [
  () => MsgSender.CG_LINGGEN_LIST(),
  () => MsgSender.CG_LINGGEN_LINGSHI_QUERY(),
  () => MsgSender.CG_LINGGEN_PEIDAI_QUERY(),
];

/** Brings the last tab into view. */
const END = 228;

/** The player's spirit roots: all of them, their stages, where they are worn, and the realm that yields new ones. */
export class LinggenMainPanel extends panel(
  {
    scene: 'ui/panel/assistan/linggen/LinggenMainPanel.scene',
    name: 'linggenMain',
    controls: { tab: several(4, Tab), strip: ScrollPanel },
  },
  StateHost,
) {
  protected override readonly version = () => LinggenData.version;

  /** The overview unfolds only where it is what the player comes to first. */
  GC_LINGGEN_LIST() {
    panels.LinggenListPanel.isTween = !this.inStage();
    panels.LinggenListPanel.redraw();
    this.showTab(LIST);
  }

  GC_LINGGEN_LINGSHI_QUERY() {
    this.showTab(ADVANCE);
  }

  GC_LINGGEN_PEIDAI_QUERY() {
    this.showTab(WEAR);
  }

  GC_LIUGEN_DRAW_QUERY() {
    this.showTab(DRAW);
  }

  protected override get rows(): HostTab[] {
    const red = (tab: keyof typeof LinggenData.reds) => () => LinggenData.reds[tab];
    return [
      { ask: requests[LIST], page: () => panels.LinggenListPanel, red: red('list') },
      { ask: requests[ADVANCE], page: () => panels.LinggenGrowPanel, red: red('advance') },
      { ask: requests[WEAR], page: () => panels.LinggenPutonPanel, red: red('wear') },
      { ask: askToDraw, page: () => panels.LinggenDrawPanel, red: red('draw') },
    ];
  }

  protected override onTurned(index: number) {
    this.ui.strip.scrollValue = index === DRAW ? END : 0;
  }
}

register({ LinggenMainPanel });
