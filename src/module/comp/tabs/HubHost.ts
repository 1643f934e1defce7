import { enter } from '../../../core/Entrance';
import { panel, rows } from '../../../core/screen';
import { HubBase, type HubList } from './HubBase';
import { HubStrip, hubTabParts, type StripLook } from './HubStrip';

/**
 * A screen with a strip of tabs that the server lists, and the page of one of them:
 *
 *     export class HuodongPanel extends panel({ scene: 'ui/panel/yunying/huodong/HuodongPanel.scene' }, HubHost) {
 *       protected override readonly look = { icon: (panelID: number) => `res/image/com/huodong/menu/${panelID}.png` };
 *     }
 */
export abstract class HubHost extends panel({ controls: { tabList: rows(hubTabParts) } }, HubBase) {
  protected readonly look: StripLook = {};
  /** In ms; new tabs come in anew. */
  protected readonly fadesIn: number = 0;

  protected override makeStrip() {
    return new HubStrip(this.ui.tabList, this.look);
  }

  protected override turnTo(...[tabs, firstPage]: HubList) {
    if (this.fadesIn) enter(this, { alpha: 0 }, { ms: this.fadesIn, alpha: 1 });
    this.tabs.show(tabs, firstPage);
  }
}
