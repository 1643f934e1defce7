import { panel } from '../../core/panel';
import { BasePanel, type SubPanel } from '../../core/ui/BasePanel';
import { Button } from '../../engine/controls/Button';
import { Node } from '../../engine/node';
import { Tab } from '../comp/base/Tab';
import { PanelLinks } from '../comp/PanelLinks';
import { TabHost, type TabRow } from '../comp/tabs/TabHost';

export interface HostTab extends TabRow {
  /** Asks the server for what the tab shows; the answer turns to it. */
  ask(): void;
  page(): SubPanel;
  /** Asks again when the host is seen again, as after the detail panel. */
  asksAgain?: boolean;
}

/**
 * The main panel of an assistant system: tabs at the foot, and the page of one of them. The server decides what is seen:
 * a press on a tab only asks, and each answer, whose route says `{ opens: 'PetMainPanel' }`, calls `showTab`:
 *
 *     export class PetMainPanel extends panel({ scene: 'ui/panel/assistan/pet/PetMainPanel.scene' }, AssistantHost) {
 *       GC_PET_TUJIAN_LIST() {
 *         this.showTab(BOOK);
 *       }
 *       protected override get rows(): HostTab[] { ... }
 *     }
 */
export abstract class AssistantHost extends panel(
  { mask: 0.1, full: true, controls: { tab: Tab, box: Node, btnBack: Button, btnHome: Button } },
  BasePanel,
) {
  protected tabs!: TabHost<HostTab>;
  private wanted = 0;

  /** Read once, when the view stands. */
  protected abstract get rows(): readonly HostTab[];

  override onRefresh() {
    if (this.tabs.row?.asksAgain) this.tabs.row.ask();
    this.tabs.onRefresh();
  }

  /** Answers may have got lost with the connection: the page would offer what has been done already. */
  override onReconnect() {
    this.tabs.row?.ask();
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  /** The answer to a tab's request has come. A page that is shown already stays as it is and draws its new data. */
  protected showTab(index: number) {
    this.wanted = index;
    if (this.inStage()) this.turn();
  }

  /** Another tab is shown. */
  protected onTurned(_index: number) {}

  protected override init() {
    const { tab, box } = this.ui;
    box.mouseThrough = true;
    const onSelect = (_row: HostTab, index: number) => this.onTurned(index);
    this.tabs = new TabHost(tab, { rows: this.rows, look: 'row', room: box, onSelect });
    PanelLinks.bind(this.ui, { btnBack: () => this.close(), btnHome: PanelLinks.toHome() });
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
  }

  private turn() {
    const { tabs, wanted } = this;
    if (tabs.index === wanted && tabs.page?.isOpen) tabs.draw();
    else tabs.show(wanted);
  }
}
