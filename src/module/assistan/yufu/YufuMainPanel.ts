import { getBitBool } from '../../../core/bits';
import { Area, panel, panels, register, several } from '../../../core/screen';
import type { SubPanel } from '../../../core/ui/BasePanel';
import { Button } from '../../../engine/ui';
import { Tab } from '../../comp/base/Tab';
import { PanelLinks } from '../../comp/PanelLinks';
import { TabHost } from '../../comp/tabs/TabHost';
import { YufuTab, yufuAtlases } from './yufuTabs';

/** The talismans that the player's camps wear: strengthening, the bag, and refining new ones. */
export class YufuMainPanel extends panel({
  scene: 'ui/panel/assistan/yufu/YufuMainPanel.scene',
  res: [
    ...yufuAtlases,
    'ui/panel/assistan/yufu/YufuGrid.scene',
    'ui/panel/assistan/yufu/YufuJieItem.scene',
    'ui/panel/assistan/yufu/YufuItem.scene',
  ],
  name: 'yufuMain',
  mask: 0.1,
  full: true,
  loading: true,
  controls: { tab: several(3, Tab), box: Area, btnBack: Button, btnHome: Button },
}) {
  private tabs!: TabHost;
  private tabIdx = 0;
  /** From the second bit on one for each tab. */
  private redFlag = 0;

  GC_YUFU_TAB_RED(redFlag: number) {
    this.redFlag = redFlag;
    this.redraw();
  }

  /** The refining would begin anew with the server's stage: where this is only told again, it stays at the player's. */
  GC_YUFU_QIANGHUA_QUERY() {
    const staysThere = this.isToldAgain && this.tabIdx === YufuTab.REFINE;
    if (this.inStage() && !staysThere) this.tabs.show(this.tabIdx);
  }

  show(tab = 0) {
    this.tabIdx = tab;
    if (this.inStage()) this.tabs.show(tab);
    else this.open();
  }

  /** Whether a page stands under the selected tab. */
  hosts(page: SubPanel) {
    return this.inStage() && this.tabs.page === page;
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  protected override init() {
    const { tab, box } = this.ui;
    box.mouseThrough = true;
    const red = (index: number) => () => getBitBool(this.redFlag, index + 1);
    const rows = [
      { page: () => panels.YufuQianghuaPanel, red: red(YufuTab.STRENGTHEN) },
      { page: () => panels.YufuQianghuaPanel, red: red(YufuTab.BAG) },
      { page: () => panels.YufuLianzhiPanel, red: red(YufuTab.REFINE) },
    ];
    this.tabs = new TabHost(tab, {
      rows,
      look: 'row',
      room: box,
      openPage: (page, row) => {
        this.tabIdx = rows.indexOf(row);
        page.open(this.tabIdx);
      },
    });
    PanelLinks.bind(this.ui, { btnBack: () => this.close(), btnHome: PanelLinks.toHome() });
  }

  protected override onShow() {
    this.tabs.show(this.tabIdx);
  }

  protected override draw() {
    this.tabs.draw();
  }

  protected override onClose() {
    this.tabs.close();
    this.tabIdx = 0;
    panels.YufuQianghuaPanel.place = 0;
  }
}

register({ YufuMainPanel });
