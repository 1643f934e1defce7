import { enter } from '../../../core/Entrance';
import { all, once, panel, register } from '../../../core/screen';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { BaoyuInfo, ItemData } from '../../../net/wire/records';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { AssistantHelper } from '../AssistantHelper';
import { showMoney } from '../showMoney';
import { GourdMainItem } from './GourdMainItem';
import { gourdAtlases } from './gourdPictures';
import { sortGourds } from './gourdRules';

/** The nine gourds, which strengthen all heroes. */
export class GourdMainPanel extends panel({
  scene: 'ui/panel/assistan/gourd/GourdMainPanel.scene',
  res: gourdAtlases,
  name: 'gourdMain',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    ...all(GourdMainItem, 'item1', 'item2', 'item3', 'item4', 'item5', 'item6', 'item7', 'item8', 'item9'),
    ...all(ItemNum, 'num1', 'num2', 'num3'),
    ...all(Button, 'btnAttr', 'btnBack', 'btnHome'),
  },
}) {
  GC_BAOYU_MAIN_QUERY(nowOpenDay: number, gourds: readonly BaoyuInfo[], costItems: readonly ItemData[]) {
    Object.assign(AssistantHelper, { nowOpenDay, bases: sortGourds(gourds), costItems });
  }

  protected override init() {
    const { ui } = this;
    AssistantHelper.register(this);
    this.cards.forEach((card, index) => {
      const query = () => MsgSender.CG_BAOYU_DETAIL_QUERY(AssistantHelper.bases[index].baoYuID, 0);
      once(card, query, 'GC_BAOYU_DETAIL_QUERY');
    });
    once(ui.btnAttr, () => MsgSender.CG_BAOYU_ALL_ATTR_QUERY(), 'GC_BAOYU_ALL_ATTR_QUERY');
    PanelLinks.bind(ui, { btnBack: () => this.close(), btnHome: () => AssistantHelper.toHome() });
  }

  protected override onShow() {
    this.cards.forEach((card, index) => {
      enter(card, { alpha: 0 }, { wait: 60 * index, ms: 80, alpha: 1 });
    });
  }

  protected override draw() {
    const { num1, num2, num3 } = this.ui;
    showMoney([num1, num2, num3], AssistantHelper.costItems);
    this.cards.forEach((card, index) => {
      card.setData(AssistantHelper.bases[index]);
    });
  }

  private get cards() {
    const { item1, item2, item3, item4, item5, item6, item7, item8, item9 } = this.ui;
    return [item1, item2, item3, item4, item5, item6, item7, item8, item9];
  }
}

register({ GourdMainPanel });
