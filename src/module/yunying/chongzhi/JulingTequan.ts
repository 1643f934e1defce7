import { countDown } from '../../../core/Countdown';
import { Area, getLang, panel, register, rows } from '../../../core/screen';
import { getStamp } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { Image, Label } from '../../../engine/ui';
import type { TequanShopInfo } from '../../../net/wire/records';
import { PriceButton } from '../../comp/feature/PriceButton';
import { Grids } from '../../comp/grid/Grids';
import { JulingItem } from './JulingItem';

/** A privilege that money buys for a time. */
export class JulingTequan extends panel(
  {
    scene: 'ui/panel/yunying/chongzhi/JulingTequan.scene',
    controls: {
      imgBanner: Image,
      items: Grids,
      price: PriceButton,
      imgActive: Area,
      txtTime: Label,
      list: rows(JulingItem),
    },
  },
  SubPanel,
) {
  private panelID = 0;
  private privilege: TequanShopInfo | undefined;
  private end = -1;

  setDatas(panelID: number, [first]: readonly TequanShopInfo[]) {
    this.panelID = panelID;
    this.privilege = first;
    this.end = getStamp(first?.leftTime ?? 0);
  }

  protected override init() {
    this.ui.list.renderHandler = (row: JulingItem, index, desc: string) =>
      row.show(getLang('特权{1}', [index + 1]), desc);
  }

  protected override draw() {
    const { ui, panelID, privilege } = this;
    if (!privilege) return;
    const { buyItem, cnt, maxCnt, desc, items } = privilege;
    const isForSale = buyItem.length > 0 && cnt < maxCnt;
    ui.imgBanner.skin = `ui/cn/tequan/img_baner_${panelID}.png`;
    ui.items.data = items;
    ui.price.visible = isForSale;
    if (isForSale) ui.price.show({ buyItem: buyItem[0] });
    ui.imgActive.visible = !isForSale;
    countDown(ui.txtTime, isForSale ? -1 : this.end, { text: '特权时间：{1}' });
    ui.list.array = desc.split('|');
  }
}

register({ JulingTequan });
