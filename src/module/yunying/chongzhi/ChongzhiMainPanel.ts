import { panel, register } from '../../../core/panel';
import { HubHost } from '../../comp/tabs/HubHost';
import { HubTabs } from '../../comp/tabs/HubTabs';
import type { HubTab, StripLook } from '../../comp/tabs/TabStrip';

/** The hub of all that is paid for. */
export class ChongzhiMainPanel extends panel(
  {
    scene: 'ui/panel/yunying/chongzhi/ChongzhiMainPanel.scene',
    res: ['ui/com/chongzhi.atlas'],
    controls: {},
  },
  HubHost,
) {
  protected override readonly look: StripLook = {
    icon: (panelID) => `res/image/com/chongzhi/tab/${panelID}.png`,
    isIconOfSelected: true,
    colors: ['#6e6f67', '#fff3d6'],
  };
  /** Which part of its pages is wanted. */
  private param = 0;

  override GC_YUNYING_GROUP_LIST(hubID: number, tabs: readonly HubTab[], firstPage: number, param = 0) {
    super.GC_YUNYING_GROUP_LIST(hubID, tabs, firstPage);
    this.param = param;
  }

  protected override makeTabs() {
    const { tabList: list, right: room } = this.ui;
    return new HubTabs(this, { list, room, look: this.look, paramOf: () => String(this.param) });
  }

  /** The page on show stays, if it is the one. */
  protected override turnTo(tabs: readonly HubTab[], firstPage: number) {
    this.tabs.show(tabs, firstPage, { keeps: true });
  }
}

register({ ChongzhiMainPanel });

declare module '../../../core/panel' {
  interface Panels {
    ChongzhiMainPanel: ChongzhiMainPanel;
  }
}
