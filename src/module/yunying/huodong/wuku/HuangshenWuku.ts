import { panel, register } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { Node } from '../../../../engine/ui';
import { ItemNum } from '../../../comp/item/ItemNum';
import { ArsenalWheel } from './ArsenalWheel';

/** The arsenal with ten prizes. */
export class HuangshenWuku extends panel(
  {
    scene: 'ui/panel/yunying/huodong/wuku/HuangshenWuku.scene',
    name: 'huangshenWuku',
    controls: { numOwn: ItemNum, light: Node },
  },
  ArsenalWheel,
) {
  protected override readonly panelID = PanelId.PANEL_ID_2317;
  protected override readonly logTitle = '武库记录';

  protected override init() {
    super.init();
    this.ui.numOwn.removeBtnAdd();
  }

  protected override onShow() {
    this.mark(null);
  }

  protected override draw() {
    super.draw();
    const { ui, info } = this;
    const { showItem, costItem2 } = info;
    ui.numOwn.visible = showItem !== null && showItem.id !== costItem2.id;
    if (showItem) ui.numOwn.data = showItem;
  }

  protected override mark(angle: number | null) {
    const { light } = this.ui;
    light.visible = angle !== null;
    light.rotation = angle ?? 0;
  }
}

register({ HuangshenWuku });
