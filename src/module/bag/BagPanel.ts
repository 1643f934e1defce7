import { getBitBool } from '../../core/bits';
import { enter } from '../../core/Entrance';
import { panel, panels, register, several } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { BagModel } from '../../data/BagModel';
import { set } from '../../engine/set';
import { Button, Node } from '../../engine/ui';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { GridList } from '../comp/grid/GridList';
import { ItemNum } from '../comp/item/ItemNum';
import { PanelLinks } from '../comp/PanelLinks';
import { TabHost } from '../comp/tabs/TabHost';
import { hasRed } from './bagRules';
import { type BagPage, type BagTab, bagTabs } from './bagTabs';

const COLUMNS = 6;
/** How large the slots are. */
const SCALE = 0.9;
const SPACE_Y = 8;
const PAGE_WIDTH = 130;
/** Where the list begins. */
const LIST_TOP = 250;
const LIST_TOP_WITH_PAGES = 320;

/** Asks what is in a chest in order to open it. */
const USE = 1;

/** All that the player has. */
export class BagPanel extends panel({
  scene: 'ui/panel/bag/BagPanel.scene',
  res: ['ui/com/bag.atlas'],
  name: 'bagPanel',
  mask: 0.1,
  full: true,
  rises: true,
  loading: true,
  controls: {
    tab: several(bagTabs.length, Tab),
    pageTab: several(5, Tab),
    gridList: GridList,
    boxEmpty: Node,
    btnOneKey: Button,
    btnFenjie: Button,
    btnBack: Button,
    numZuanshi: ItemNum,
    numJinbi: ItemNum,
  },
}) {
  private tabs!: TabHost<BagTab>;
  private pages!: TabHost<BagPage>;

  override onRefresh() {
    if (this.pages.row?.returnsToFirst) this.tabs.show(this.tabs.index);
  }

  protected override init() {
    const { tab, pageTab, gridList, btnOneKey } = this.ui;
    this.tabs = new TabHost(tab, { rows: bagTabs, look: 'row', onSelect: (row) => this.showTab(row) });
    this.pages = new TabHost(pageTab, { rows: [], look: 'strip', onSelect: () => this.showPage() });
    set(gridList, { showTip: false, checkRed: hasRed, onItemClick: openInBag });
    btnOneKey.onClick = () => this.pages.row?.button?.press(this.pages.row.items());
    PanelLinks.bind(this.ui, {
      btnFenjie: PanelLinks.toPanel(PanelId.PANEL_ID_1099),
      btnBack: () => this.close(),
    });
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    const { numZuanshi, numJinbi } = this.ui;
    numZuanshi.data = ItemConst.ID_ZUANSHI;
    numJinbi.data = ItemConst.ID_JINBI;
    numZuanshi.iconTipShow = true;
    numJinbi.iconTipShow = true;
    this.tabs.show();
  }

  protected override draw() {
    const { gridList, boxEmpty, btnOneKey, btnFenjie } = this.ui;
    const { items, button, canDecompose } = this.pages.row!;
    const shown = items();
    gridList.list.array = shown;
    boxEmpty.visible = !shown.length;
    btnFenjie.visible = canDecompose ?? false;
    set(btnOneKey, { visible: button !== undefined, skin: button?.skin ?? '', label: button?.label ?? '' });
    this.tabs.draw();
    this.pages.draw();
  }

  /** Begins the selected tab with its first page. */
  private showTab({ pages, spaceY = SPACE_Y }: BagTab) {
    const { pageTab, gridList } = this.ui;
    const hasPages = pages.length > 1;
    set(pageTab.owner, { visible: hasPages, width: PAGE_WIDTH * pages.length });
    set(gridList.list, { spaceY, top: hasPages ? LIST_TOP_WITH_PAGES : LIST_TOP });
    this.pages.rows = pages;
    this.pages.show();
    this.playEntrance();
  }

  private showPage() {
    this.redraw();
    this.ui.gridList.list.scrollValue = 0;
  }

  /** From the corner on, one slot after the other. */
  private playEntrance() {
    this.ui.gridList.list.comeIn((cell, index) => {
      const wait = 25 * ((index % COLUMNS) + Math.floor(index / COLUMNS));
      enter(cell, { alpha: 0, scale: 0.8 }, { wait, ms: 50, alpha: 1, scale: 1 }, { ms: 50, scale: SCALE });
    });
  }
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
