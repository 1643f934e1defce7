import { panel } from '../../../core/screen';
import { BasePanel } from '../../../core/ui/BasePanel';
import { PanelManager } from '../../../core/ui/PanelManager';
import { MsgSender } from '../../../net/MsgSender';

interface Advertised {
  /** Goes back with the report that it was closed; 0 for none. */
  readonly adID: number;
  readonly panelID: number;
  readonly panelParam?: string | number;
}

interface AdvertOptions {
  /** The server wants to know, too, when the player follows it. */
  reportsGo?: boolean;
  /** Runs at every way out: tells the server if the player wants no more of it. */
  onLeave?: () => void;
}

/**
 * A dialog that advertises something. It opens from a row in `mainUI/mailbox.ts`, and tells the server if the player
 * closes it without following:
 *
 *     GC_X_AD(adID: number, panelID: number, panelParam: string) {
 *       this.advertise({ adID, panelID, panelParam });
 *     }
 *     protected override init() {
 *       once(this.ui.btnGo, () => this.follow());
 *     }
 */
export abstract class Advert extends panel({ mask: 0.6, dialog: true, loading: true, controls: {} }, BasePanel) {
  private advert: (Advertised & AdvertOptions) | undefined;

  protected advertise(advert: Advertised, options: AdvertOptions = {}) {
    this.advert = { ...advert, ...options };
    this.open();
  }

  /** Whoever has asked for it himself turns nothing down. */
  protected forgetAdvert() {
    this.advert = undefined;
  }

  /** Leads to what it advertises. */
  protected follow() {
    const { advert } = this;
    if (!advert) return;
    if (!advert.reportsGo) this.advert = { ...advert, adID: 0 };
    MsgSender.CG_PANEL_OPEN(advert.panelID, String(advert.panelParam ?? ''));
    this.close();
  }

  protected override onClose() {
    const { advert } = this;
    this.advert = undefined;
    // A new login closes it, too: nobody has turned it down.
    if (!advert || PanelManager.isClear) return;
    if (advert.adID > 0) MsgSender.CG_COMMON_AD_CLOSE(advert.adID);
    advert.onLeave?.();
  }
}
