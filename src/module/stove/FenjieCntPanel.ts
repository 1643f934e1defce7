import { Global } from '../../core/Global';
import { panel, register } from '../../core/screen';
import type { ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { CountDialog } from '../popup/CountDialog';

type OnCount = (item: ItemData, count: number) => void;

/** Asks how many pieces of a stack the player wants to take apart. */
export class FenjieCntPanel extends panel(
  { scene: 'ui/panel/fenjie/FenjieCntPanel.scene', loading: true, controls: { grid: Grid } },
  CountDialog,
) {
  private item: ItemData | undefined;
  private onOK: OnCount | undefined;

  show(item: ItemData, onOK: OnCount) {
    this.item = item;
    this.onOK = onOK;
    this.open();
  }

  /** Nothing is spent yet: the next stack can be chosen before the server has told what this one gives. */
  protected override init() {
    super.init();
    this.ui.btnBuy.onClick = () => this.finish();
  }

  protected override onShow() {
    const { item, ui } = this;
    if (!item) return;
    ui.grid.data = item;
    ui.txtName.text = item.name;
    ui.txtName.color = Global.color[item.color];
    ui.numStep.setMaxCount(item.cnt);
  }

  protected override confirm(count: number) {
    if (this.item && count > 0) this.onOK?.(this.item, count);
  }

  protected override onClose() {
    this.onOK = undefined;
    this.count = 0;
  }
}

register({ FenjieCntPanel });
