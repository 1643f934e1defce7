import { controlsIn, getLang, panel, panels, register, rows } from '../../../core/screen';
import { ShopId } from '../../../core/tables/ShopId';
import { greenColor } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, TianmingMinggeInfo } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';
import { countActive } from './fateRules';
import { fateAtlases } from './fateViews';

const GREY = '#9f9c91';

const lineParts = { txtComb: Label };

/** Tells which combinations a fate is good for. */
export class MingGeTip extends panel({
  scene: 'ui/panel/assistan/tianMing/MingGeTip.scene',
  res: fateAtlases,
  name: 'mingGeTip',
  mask: 0.6,
  dialog: true,
  controls: {
    grid: Grid,
    txtName: Label,
    txtType: Label,
    txtCount: Label,
    list: rows(lineParts),
    btnSource: Button,
  },
}) {
  private item: ItemData | null = null;
  private combinations: readonly TianmingMinggeInfo[] = [];

  /** It shows when the answer is there. */
  override open(item: ItemData) {
    this.item = item;
    MsgSender.CG_TIANMING_MINGGE_TIP(item.id);
  }

  GC_TIANMING_MINGGE_TIP(id: number, combinations: readonly TianmingMinggeInfo[]) {
    if (id !== this.item?.id) return 'not yet';
    this.combinations = [...combinations].sort((a, b) => a.order - b.order);
  }

  protected override init() {
    const { grid, list, btnSource } = this.ui;
    grid.showTip = false;
    list.renderHandler = (cell, _index, { combName, isMaxStar, curCnt, maxCnt }: TianmingMinggeInfo) => {
      const text = combName + (isMaxStar ? getLang('(已满星)') : `(${curCnt}/${maxCnt})`);
      set(controlsIn(cell, lineParts).txtComb, { text, color: isMaxStar ? greenColor : GREY });
    };
    list.mouseHandler = (kind, index) => {
      const combination = this.combinations[index];
      if (kind !== 'click' || !combination) return;
      panels.TianMingMainPanel.show(combination.groupID, combination.combID);
      this.close();
    };
    btnSource.onClick = () => {
      PanelLinks.toShop(ShopId.TIANMING)();
      this.close();
    };
  }

  protected override draw() {
    const { item, combinations, ui } = this;
    ui.grid.data = item;
    ui.txtName.text = item?.name ?? '';
    ui.txtType.text = '命格';
    ui.txtCount.text = getLang('已激活命格组合：{1}/{2}', [countActive(combinations), combinations.length]);
    ui.list.array = combinations;
  }
}

register({ MingGeTip });
