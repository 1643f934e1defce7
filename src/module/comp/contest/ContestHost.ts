import { panel } from '../../../core/panel';
import { BasePanel, type SubPanel } from '../../../core/ui/BasePanel';
import { Button } from '../../../engine/controls/Button';
import { Node } from '../../../engine/node';
import { Tab } from '../base/Tab';
import { PanelLinks } from '../PanelLinks';
import { TabHost, type TabRow } from '../tabs/TabHost';

export interface ContestTab extends TabRow {
  /** The contest's state may choose it: another one takes its place with the next message. */
  page(): SubPanel | undefined;
}

/**
 * The screen of a tournament: tabs at the foot, and the page of one of them, which the server's state chooses. The
 * methods of its messages store, and say with `turnTo` which tab the server wants to be seen:
 *
 *     GC_SANJIETOP_STATE(state: SanjietopStateInfo, hallState: number, redBits: number, tabIndex: number) {
 *       this.hallState = hallState;
 *       this.turnTo(tabIndex - 1);
 *     }
 */
export abstract class ContestHost extends panel(
  {
    scene: '',
    mask: 0.1,
    full: true,
    loading: true,
    controls: { tab: Tab, box: Node, btnBack: Button, btnHome: Button, btnHelp: Button },
  },
  BasePanel,
) {
  protected tabs!: TabHost<ContestTab>;
  private wanted = -1;

  /** Read once, when the view stands. */
  protected abstract get rows(): readonly ContestTab[];
  /** The `HelpType` of its rules. */
  protected abstract readonly rules: number;

  /** Below 0 the tab stays as it is. */
  protected turnTo(index: number) {
    if (index >= 0) this.wanted = index;
  }

  override onRefresh() {
    this.tabs.onRefresh();
  }

  override onReconnect() {
    this.tabs.page?.onReconnect();
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  protected override init() {
    const { tab, box } = this.ui;
    box.mouseThrough = true;
    this.tabs = new TabHost(tab, { rows: this.rows, look: 'row', room: box });
    PanelLinks.bind(this.ui, {
      btnBack: () => this.close(),
      btnHome: PanelLinks.toHome(),
      btnHelp: PanelLinks.toRules(this.rules),
    });
  }

  protected override draw() {
    const { tabs } = this;
    const index = this.wanted < 0 ? Math.max(0, tabs.index) : this.wanted;
    this.wanted = -1;
    if (tabs.index !== index || tabs.page !== tabs.rows[index]?.page()) return tabs.show(index);
    tabs.draw();
    tabs.page?.redraw();
  }

  protected override onClose() {
    this.tabs.close();
  }
}
