import { Global } from '../../core/Global';
import { panel, register, rows } from '../../core/screen';
import { Label } from '../../engine/ui';
import type { ItemData, ItemPathInfo } from '../../net/wire/records';
import { GetWayRow } from './GetWayRow';
import { itemHead, showHead } from './itemHead';

/** Tells where an item is to be had. */
export class ItemGetWay extends panel({
  scene: 'ui/panel/popup/ItemGetWay.scene',
  mask: 0.6,
  dialog: true,
  controls: { ...itemHead, txtTitle: Label, list: rows(GetWayRow) },
}) {
  private item: ItemData | undefined;
  private ways: readonly ItemPathInfo[] = [];

  GC_ITEM_PATH(item: ItemData, ways: ItemPathInfo[]) {
    if (this.inStage() && !this.isCovered) return 'settled';
    this.item = item;
    this.ways = ways;
  }

  protected override init() {
    this.ui.txtTitle.font = Global.font2;
    this.ui.list.renderHandler = (row: GetWayRow) => row.setData(row.dataSource as ItemPathInfo);
  }

  protected override onShow() {
    const { item, ways, ui } = this;
    if (!item) return;
    showHead(ui, item, item.cnt);
    ui.txtDes2.html = '';
    ui.list.array = ways;
    ui.list.scrollValue = 0;
  }
}

register({ ItemGetWay });
