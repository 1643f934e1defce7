import { panel, register } from '../../../core/screen';
import type { HubList } from '../../comp/tabs/HubBase';
import { HubHost } from '../../comp/tabs/HubHost';
import type { StripLook } from '../../comp/tabs/HubStrip';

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
    colors: ['#71716f', '#e6e0c3'],
  };
  protected override readonly takesAny = true;
  /** Which part of its pages is wanted. */
  private param = 0;

  protected override paramOf() {
    return String(this.param);
  }

  /** The page on show stays, if it is the one. */
  protected override turnTo(...[tabs, firstPage, param]: HubList) {
    this.param = param;
    this.tabs.show(tabs, firstPage, { keeps: true });
  }
}

register({ ChongzhiMainPanel });
