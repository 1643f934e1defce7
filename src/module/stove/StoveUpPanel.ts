import { enter } from '../../core/Entrance';
import { urlItem } from '../../core/Skins';
import { all, controlsIn, getLang, panel, register, rows } from '../../core/screen';
import { tween } from '../../engine/tweens';
import { Image, Label, Node } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';

/** As many rows come in one after the other, each from behind its edge. */
const ROWS_WITH_ENTRANCE = 3;
const ROW_WIDTH = 450;

const rowParts = { imgItem: Image, ...all(Label, 'txtName', 'txtCnt', 'txtRate') };

/** From now on more is gathered while the player is away. */
export class StoveUpPanel extends panel({
  scene: 'ui/panel/stove/StoveUpPanel.scene',
  res: ['ui/cn/stove.atlas', 'ui/com/stove.atlas'],
  name: 'stoveUpPanel',
  mask: 0.7,
  dialog: true,
  queued: true,
  controls: { list: rows(rowParts), grid: Grid },
}) {
  private items: readonly ItemData[] = [];
  /** What comes in every ten minutes, item by item. */
  private counts: readonly number[] = [];
  private extra: ItemData | null = null;

  override open(items: readonly ItemData[], counts: readonly number[], extra: ItemData | null, onClose?: () => void) {
    this.items = items;
    this.counts = counts;
    this.extra = extra;
    this.onceClosed(onClose);
    super.open();
  }

  protected override init() {
    const { list } = this.ui;
    list.renderHandler = (row, index) => this.drawRow(row, index);
    this.onClick = () => this.close();
  }

  protected override onShow() {
    const { list, grid } = this.ui;
    list.array = this.items;
    list.cells.slice(0, ROWS_WITH_ENTRANCE).forEach(reveal);
    enter(grid, { alpha: 0 }, { wait: 700, ms: 100, alpha: 1 });
  }

  protected override draw() {
    const { grid } = this.ui;
    grid.data = this.extra;
    grid.visible = this.extra !== null;
  }

  private drawRow(row: Node, index: number) {
    const { icon, name, cnt } = row.dataSource as ItemData;
    const { imgItem, txtName, txtCnt, txtRate } = controlsIn(row, rowParts);
    imgItem.skin = urlItem(icon);
    txtName.text = name;
    txtCnt.text = cnt;
    txtRate.text = getLang('{1}/10分钟', [this.counts[index]]);
  }
}

function reveal(row: Node, index: number) {
  const window = new Node();
  window.graphics.rect(0, -row.height, ROW_WIDTH, 3 * row.height, '#ffffff');
  window.x = -ROW_WIDTH;
  const former = row.mask;
  row.mask = window;
  former?.destroy();
  tween(window, { x: 0 }, 100, { delay: 200 + 130 * index });
}

register({ StoveUpPanel });
