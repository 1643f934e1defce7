import { widget } from '../../core/screen';
import { set } from '../../engine/set';
import { CheckBox, Image, Label } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';

interface Choice {
  isSelected: boolean;
  choose(): void;
}

const GROUND = 'ui/com/common/cm_frame_rongqi3.png';
const CHOSEN_GROUND = 'ui/com/buyDialog/cm_select_wuping.png';

/** From here on a name is written smaller. */
const LONG_NAME = 7;

/** An item in the list of a dialog, with its name and a text. */
export class ItemCell extends widget({
  scene: 'client/popup/ItemCell.scene',
  controls: { bg: Image, reward: Grid, txtName: Label, txt: Label, ckbChoose: CheckBox },
}) {
  private item: ItemData | null = null;
  private text = '';
  private choice: Choice | undefined;

  /** With a choice, a tap beside the slot makes it. */
  setData(item: ItemData, text = '', choice?: Choice) {
    this.item = item;
    this.text = text;
    this.choice = choice;
    this.onClick = choice?.choose;
    this.redraw();
  }

  protected override init() {
    this.ui.txtName.fit = true;
    this.ui.ckbChoose.displayOnly = true;
  }

  protected override draw() {
    const { ui, item, text, choice } = this;
    const name = item?.name ?? '';
    ui.reward.data = item;
    ui.txtName.text = name;
    ui.txtName.fontSize = name.length >= LONG_NAME ? 20 : 22;
    ui.txt.text = text;
    ui.bg.skin = choice?.isSelected ? CHOSEN_GROUND : GROUND;
    set(ui.ckbChoose, { visible: choice !== undefined, selected: choice?.isSelected ?? false });
  }
}
