import { all, controlsIn, panel, register, rows } from '../../core/screen';
import { AttrSet } from '../../data/AttrSet';
import { Label, type Node } from '../../engine/ui';
import type { AttrPair } from '../../net/wire/records';

const rowParts = all(Label, 'txtKey', 'txtValue');

/** Every attribute that somebody can have, with his values. */
export class AttrTip extends panel({
  scene: 'ui/panel/popup/AttrTip.scene',
  mask: 0.5,
  dialog: true,
  controls: all(rows(rowParts), 'list', 'list2'),
}) {
  private attrs = new AttrSet([]);

  override open(attrs: readonly AttrPair[]) {
    this.attrs = new AttrSet(attrs);
    super.open();
  }

  protected override init() {
    for (const list of [this.ui.list, this.ui.list2]) list.renderHandler = (row) => this.drawRow(row);
  }

  protected override onShow() {
    const { list, list2 } = this.ui;
    list.array = AttrSet.baseAttr;
    list2.array = [...AttrSet.highAttr, ...AttrSet.specialAttr];
    list.scrollTo(0);
    list2.scrollTo(0);
  }

  private drawRow(row: Node) {
    const id = row.dataSource as number;
    const { txtKey, txtValue } = controlsIn(row, rowParts);
    txtKey.text = this.attrs.getName(id) ?? '';
    txtValue.text = this.attrs.getValue(id);
  }
}

register({ AttrTip });
