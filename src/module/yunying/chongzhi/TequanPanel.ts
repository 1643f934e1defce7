import { Area, panel, panels, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import type { SubPanel } from '../../../core/ui/BasePanel';
import { timers } from '../../../engine/timers';
import { Label } from '../../../engine/ui';
import { answering } from '../../../net/answers';
import { MsgSender } from '../../../net/MsgSender';
import type { TequanShopInfo } from '../../../net/wire/records';
import { HubPage } from '../../comp/tabs/HubPage';
import { HubStrip } from '../../comp/tabs/HubStrip';

/** Whoever has waited for a privilege for so long sees that it is on its way. */
const PATIENCE_MS = 400;

interface Card extends SubPanel {
  setDatas(panelID: number, list: readonly TequanShopInfo[]): void;
}

/** What shows the privileges of a tab. */
const cards: Record<number, () => Card> = {
  2016: () => panels.JulingTequan,
  2021: () => panels.JulingTequan,
  2015: () => panels.QiyuTequan,
};

/** The privileges that can be bought, a tab each. */
export class TequanPanel extends panel(
  {
    scene: 'ui/panel/yunying/chongzhi/TequanPanel.scene',
    controls: { tabList: rows({ txtName: Label }), box: Area },
  },
  HubPage,
) {
  private panelID = 0;
  private list: readonly TequanShopInfo[] = [];
  private tabs: readonly number[] = [];
  private strip!: HubStrip;
  private card: Card | undefined;

  GC_TEQUANSHOP_QUERY(panelID: number, list: readonly TequanShopInfo[], tabs: readonly number[]) {
    // What was paid for is told when it is credited: the player may have turned to another one meanwhile.
    const isElsewhere = panelID !== this.panelID && tabs.includes(this.panelID);
    if (this.card && isElsewhere && !answering()) return 'settled';
    this.panelID = panelID;
    this.list = list;
    this.tabs = tabs;
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2000, this.panelID] as const;
  }

  protected override init() {
    this.strip = new HubStrip(this.ui.tabList, {
      icon: (panelID) => `ui/cn/tequan/${panelID}.png`,
      colors: ['#71716f', '#e6e0c3'],
    });
    this.strip.onPick = (index) => this.askFor(index);
  }

  protected override draw() {
    const { tabs, panelID, list } = this;
    timers.clear(this, this.showRings);
    this.delLoadEff();
    const selected = tabs.indexOf(panelID);
    this.strip.show(
      tabs.map((id) => ({ id, panelID: id, name: '特权', red: 0 })),
      selected,
    );
    const card = selected < 0 ? undefined : cards[panelID]?.();
    if (card !== this.card) this.card?.close();
    this.card = card;
    if (!card) return;
    card.setDatas(panelID, list);
    card.setParent(this.ui.box);
    if (card.inStage()) card.redraw();
    else card.open();
  }

  protected override onClose() {
    this.closeCard();
  }

  /** Nobody buys the former privilege under the name of the next one. */
  private askFor(index: number) {
    this.closeCard();
    this.strip.select(index);
    timers.once(PATIENCE_MS, this, this.showRings);
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2017, String(this.tabs[index]));
  }

  private closeCard() {
    this.card?.close();
    this.card = undefined;
  }
}

register({ TequanPanel });
