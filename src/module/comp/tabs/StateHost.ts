import { Area, panel, several } from '../../../core/screen';
import { forgetAnswers } from '../../../core/ui/askAgain';
import { BasePanel, type SubPanel } from '../../../core/ui/BasePanel';
import { Button } from '../../../engine/ui';
import { Tab } from '../base/Tab';
import { PanelLinks } from '../PanelLinks';
import { TabHost, type TabRow } from './TabHost';
import type { TabLook } from './tabLooks';

export interface HostTab extends TabRow {
  /** What the tab shows. Where a state chooses it, another page takes its place with the next message. */
  page(): SubPanel | undefined;
  /** When the host is seen again, as after the detail panel, it doesn't ask anew: its page does, or needs nothing. */
  asksOnce?: boolean;
}

/**
 * A screen with tabs at the foot, and the page of one of them. The server decides what is seen: a press on a tab that
 * has `ask` only asks, and each answer, whose route says `{ opens: 'PetMainPanel' }`, calls `showTab`. A host that has not
 * three tabs says so in its `controls`:
 *
 *     export class PetMainPanel extends panel({ scene: 'ui/panel/assistan/pet/PetMainPanel.scene' }, StateHost) {
 *       GC_PET_TUJIAN_LIST() {
 *         this.showTab(BOOK);
 *       }
 *       protected override get rows(): HostTab[] { ... }
 *     }
 */
export abstract class StateHost extends panel(
  { mask: 0.1, full: true, controls: { tab: several(3, Tab), box: Area, btnBack: Button, btnHome: Button } },
  BasePanel,
) {
  protected tabs!: TabHost<HostTab>;
  private wanted = 0;

  protected readonly tabLook: TabLook = 'row';

  /** What its red dots follow: the version of the store that knows them. */
  protected readonly version: () => unknown = () => 0;

  /** Read once, when the view stands. */
  protected abstract get rows(): readonly HostTab[];

  override onRefresh() {
    if (!this.tabs.row?.asksOnce) this.tabs.row?.ask?.();
    this.tabs.onRefresh();
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  /**
   * The server wants a tab to be seen; below 0 it is the one that is shown. A page that is there already stays as it is
   * and draws its new data.
   */
  protected showTab(index: number) {
    if (index >= 0) this.wanted = index;
    if (this.inStage()) this.turn();
  }

  /** Another tab is shown. */
  protected onTurned(_index: number) {}

  protected override init() {
    const { tab, box } = this.ui;
    box.mouseThrough = true;
    const onSelect = (_row: HostTab, index: number) => {
      // The answer to what has opened the host would turn back to its tab; the page asks for itself.
      if (index !== this.wanted) forgetAnswers(this);
      this.wanted = index;
      this.onTurned(index);
    };
    this.tabs = new TabHost(tab, { rows: this.rows, look: this.tabLook, room: box, onSelect });
    PanelLinks.bind(this.ui, { btnBack: () => this.close(), btnHome: PanelLinks.toHome() });
    this.redrawOn(this.version);
  }

  protected override onShow() {
    this.turn();
  }

  /** Brings the red dots up to date. */
  protected override draw() {
    this.tabs.draw();
  }

  protected override onClose() {
    this.tabs.close();
    this.wanted = 0;
  }

  private turn() {
    const { tabs, wanted } = this;
    const isThere = tabs.index === wanted && tabs.page?.isOpen && tabs.page === tabs.row?.page();
    if (isThere) tabs.draw();
    else tabs.show(wanted);
  }
}
