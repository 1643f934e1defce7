import type { Word } from '../../../net/routes';
import { HubPage } from '../tabs/HubPage';
import { type ActivityHeader, drawHeader, type HeaderParts, type TimeLine } from './header';

/**
 * The page of an event. Its route opens it, its message's method only stores:
 *
 *     export class HdShopPanel extends panel({ scene, controls }, ActivityPage<AbsShopInfo>) {
 *       GC_ABS_SHOP_QUERY(info: AbsShopInfo) {
 *         return this.take(info);
 *       }
 *       protected override draw() {
 *         this.drawHeader({ time: this.ui.txtTime, rules: this.ui.btnHelp });
 *       }
 *     }
 */
export abstract class ActivityPage<Info extends ActivityHeader = ActivityHeader> extends HubPage {
  /** What came last; there from the first `draw` on. */
  protected info!: Info;
  /** When the event ends, in ms; -1 for never. */
  protected end = -1;
  /** What its `leftTime` is if it has no end. */
  protected readonly endless: number = 0;

  /** Keeps what has come, unless it is about another event than the one whose tab is selected. */
  protected take(info: Info): Word | undefined {
    const { absID, leftTime = this.endless } = info;
    if (this.tab && absID !== undefined && absID !== this.tab.id) return 'not yet';
    this.info = info;
    this.end = leftTime === this.endless ? -1 : Date.now() + leftTime * 1000;
  }

  protected drawHeader(parts: HeaderParts, line?: TimeLine) {
    drawHeader(parts, this.info, this.end, line);
  }
}
