import { panel, rows } from '../../../core/screen';
import { Label } from '../../../engine/ui';
import type { Tab } from '../base/Tab';
import { TabHost, type TabRow } from '../tabs/TabHost';
import { showTiers, type Tier, TierRow } from './TierRow';

/** One of the panel's lists. */
export interface TierPage extends TabRow {
  /** Asks for it. The answer goes to `take`. */
  ask(): void;
  title: string;
}

/**
 * What the ranks of a contest get, and what the player gets by now. `open` asks for the first page; the panel comes with
 * its answer, whose method stores it and whose route opens the panel. Where there are several pages, its scene has tabs,
 * and its `controls` name them: `tab: Tab`.
 *
 *     GC_JJC_REWARD_QUERY(type: number, list: readonly JjcRankReward[], myRank: number) {
 *       this.take(list.map(({ minRank, maxRank, items }) => ({ min: minRank, max: maxRank, items })), myRank, type - 1);
 *     }
 */
export abstract class RankRewardPanel extends panel({
  scene: '',
  mask: 0.5,
  dialog: true,
  controls: { txtTitle: Label, list: rows(TierRow), own: TierRow },
}) {
  protected abstract readonly pages: readonly TierPage[];
  private tabs: TabHost<TierPage> | undefined;
  private tiers: readonly Tier[] = [];
  private myRank = 0;
  private pageIndex = 0;

  override open() {
    this.pages[0].ask();
  }

  protected take(tiers: readonly Tier[], myRank: number, page = 0) {
    // Another list begins at its top.
    if (page !== this.pageIndex && this.isReady) this.ui.list.scrollValue = 0;
    this.tiers = tiers;
    this.myRank = myRank;
    this.pageIndex = page;
  }

  protected override init() {
    const { tab } = this.ui as { tab?: Tab };
    if (tab) this.tabs = new TabHost(tab, { rows: this.pages, look: 'strip' });
  }

  protected override draw() {
    const { ui, pageIndex, tabs } = this;
    ui.txtTitle.text = this.pages[pageIndex]?.title ?? '';
    if (tabs?.index !== pageIndex) tabs?.show(pageIndex);
    showTiers(ui.list, ui.own, this.tiers, this.myRank);
  }

  protected override onClose() {
    this.tabs?.close();
  }
}
