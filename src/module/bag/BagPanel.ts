import { getBitBool } from '../../core/bits';
import { enter } from '../../core/Entrance';
import { panel, panels, register } from '../../core/panel';
import { PanelId } from '../../core/tables/PanelId';
import { BagModel } from '../../data/BagModel';
import { Button } from '../../engine/controls/Button';
import { Node } from '../../engine/node';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { GridList } from '../comp/grid/GridList';
import { ItemNum } from '../comp/item/ItemNum';
import { PanelLinks } from '../comp/PanelLinks';
import { hasRed } from './bagRules';
import { bagTabs } from './bagTabs';

const COLUMNS = 6;
/** How large the slots are. */
const SCALE = 0.9;
const SPACE_Y = 8;
const PAGE_WIDTH = 130;
/** Where the list begins. */
const LIST_TOP = 250;
const LIST_TOP_WITH_PAGES = 320;

/** The tab and the page of treasures. */
const WORN = 1;
const TREASURES = 1;

/** Asks what is in a chest in order to open it. */
const USE = 1;

/** All that the player has. */
export class BagPanel extends panel({
  scene: 'ui/panel/bag/BagPanel.scene',
  res: ['ui/com/bag.atlas'],
  name: 'bagPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    tab: Tab,
    pageTab: Tab,
    gridList: GridList,
    boxEmpty: Node,
    btnOneKey: Button,
    btnFenjie: Button,
    btnBack: Button,
    numZuanshi: ItemNum,
    numJinbi: ItemNum,
  },
}) {
  /** Shows what has changed. */
  reflush() {
    const { gridList, boxEmpty, btnOneKey, btnFenjie } = this.ui;
    const { items, button, canDecompose } = this.page;
    const shown = items();
    gridList.list.array = shown;
    boxEmpty.visible = !shown.length;
    btnFenjie.visible = canDecompose ?? false;
    btnOneKey.visible = button !== undefined;
    btnOneKey.skin = button?.skin ?? '';
    btnOneKey.label = button?.label ?? '';
    this.drawReds();
  }

  /** Whoever comes back from his treasures finds the first page. */
  override onRefresh() {
    const { tab, pageTab } = this.ui;
    if (tab.selectedIndex === WORN && pageTab.selectedIndex === TREASURES) this.showTab();
  }

  protected override init() {
    const { tab, pageTab, gridList, btnOneKey } = this.ui;
    tab.init('#6e5a43', '#f3e3b8', 'ui/com/common/cm_tab_yeqian1_2.png', 'ui/com/common/cm_tab_yeqian1_1.png');
    tab.selectFun = () => this.showTab();
    pageTab.init('#6e6f67', '#d2d3bd', '', 'ui/com/common/cm_tab_yeqian2_1.png');
    pageTab.selectFun = () => this.showPage();
    Object.assign(gridList, { showTip: false, checkRed: hasRed, onItemClick: openInBag });
    btnOneKey.onClick = () => this.page.button?.press(this.page.items());
    PanelLinks.bind(this.ui, {
      btnFenjie: PanelLinks.toPanel(PanelId.PANEL_ID_1099),
      btnBack: () => this.close(),
    });
  }

  protected override onShow() {
    const { tab, numZuanshi, numJinbi } = this.ui;
    numZuanshi.data = ItemConst.ID_ZUANSHI;
    numJinbi.data = ItemConst.ID_JINBI;
    numZuanshi.iconTipShow = true;
    numJinbi.iconTipShow = true;
    tab.selectedIndex = 0;
  }

  protected override onClose() {
    this.ui.tab.resetSelectIndex();
  }

  private get page() {
    const { tab, pageTab } = this.ui;
    return bagTabs[tab.selectedIndex].pages[pageTab.selectedIndex];
  }

  /** Begins the selected tab with its first page. */
  private showTab() {
    const { tab, pageTab, gridList } = this.ui;
    const { pages, spaceY = SPACE_Y } = bagTabs[tab.selectedIndex];
    const hasPages = pages.length > 1;
    pageTab.owner.visible = hasPages;
    pageTab.owner.width = PAGE_WIDTH * pages.length;
    pageTab.owner.children.forEach((button, index) => {
      button.visible = index < pages.length;
      (button as Button).label = pages[index]?.label ?? '';
    });
    pageTab.selected = 0;
    gridList.list.spaceY = spaceY;
    gridList.list.top = hasPages ? LIST_TOP_WITH_PAGES : LIST_TOP;
    this.showPage();
    this.playEntrance();
  }

  private showPage() {
    this.reflush();
    this.ui.gridList.list.scrollValue = 0;
  }

  private drawReds() {
    const { tab, pageTab } = this.ui;
    const called = bagTabs.map(({ pages }) => pages.map(({ items }) => items().some(hasRed)));
    showReds(
      tab,
      called.map((pages) => pages.includes(true)),
    );
    showReds(pageTab, called[tab.selectedIndex]);
  }

  /** From the corner on, one slot after the other. */
  private playEntrance() {
    this.ui.gridList.list.cells.forEach((cell, index) => {
      const wait = 25 * ((index % COLUMNS) + Math.floor(index / COLUMNS));
      enter(cell, { alpha: 0, scale: 0.8 }, { wait, ms: 50, alpha: 1, scale: 1 }, { ms: 50, scale: SCALE });
    });
  }
}

function showReds({ owner }: Tab, called: readonly boolean[]) {
  owner.children.forEach((button, index) => {
    button.childByName('red')!.visible = called[index] ?? false;
  });
}

const { MAIN_ITEM, MAIN_FABAO, MAIN_ZHANQI, MAIN_ZHANJI, MAIN_FUWEN, MINGGE } = BagModel;
const WITHOUT_TIP = [MAIN_ZHANQI, MAIN_ZHANJI, MAIN_FUWEN];

/** In the bag a box can be opened, and the tip offers all that can be done with an item. */
function openInBag(item: ItemData) {
  const { id, opflag, mainType, subType } = item;
  if (getBitBool(opflag, ItemConst.ITEM_OP_BOX_SELECT)) MsgSender.CG_BOX_SELECT_QUERY(id, USE);
  else if (mainType === MAIN_FABAO) panels.FaBaoTip.open(item);
  else if (mainType === MAIN_ITEM && subType === MINGGE) panels.MingGeTip.open(item);
  else if (!WITHOUT_TIP.includes(mainType)) panels.ItemTip.open(item, true);
}

register({ BagPanel });

declare module '../../core/panel' {
  interface Panels {
    BagPanel: BagPanel;
  }
}
