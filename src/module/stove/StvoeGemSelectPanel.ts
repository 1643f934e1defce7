import { all, controlsIn, panel, register, rows } from '../../core/screen';
import { ItemDescCache } from '../../data/ItemDescCache';
import { Button, HtmlText, Node } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';

/** Who asks for the descriptions. */
const DESC_KEY = 3;

/** Where a gem belongs. */
export interface Socket {
  heroID: number;
  /** The place of the piece, 1 to 12. */
  place: number;
  index: number;
  /** What is in it now. */
  gem: ItemData | null;
}

const rowParts = { grid: Grid, ...all(Node, 'boxInlaid', 'imgSelect') };

/** Offers the gems that fit a socket. */
export class StvoeGemSelectPanel extends panel({
  scene: 'ui/panel/stove/StvoeGemSelectPanel.scene',
  res: ['ui/com/stove.atlas'],
  mask: 0.5,
  dialog: true,
  loading: true,
  controls: { list: rows(rowParts), grid: Grid, txtDes: HtmlText, btnDo: Button },
}) {
  private gems: readonly ItemData[] = [];
  private socket: Socket | undefined;
  private chosen: ItemData | undefined;

  override open(gems: readonly ItemData[], socket: Socket) {
    this.gems = gems;
    this.socket = socket;
    this.chosen = gems[0];
    super.open();
  }

  protected override init() {
    const { list, grid, btnDo } = this.ui;
    list.renderHandler = (row) => this.drawRow(row);
    list.mouseHandler = (kind, index) => kind === 'click' && this.choose(this.gems[index]);
    grid.showName = true;
    btnDo.onClick = () => this.chosen && this.close();
  }

  protected override onShow() {
    this.ui.list.array = this.gems;
    this.ui.list.scrollTo(0);
    if (this.chosen) this.choose(this.chosen);
  }

  protected override draw() {
    const { list, grid, txtDes, btnDo } = this.ui;
    const { chosen } = this;
    list.refresh();
    grid.data = chosen ?? null;
    txtDes.html = chosen?.desc2 ?? '';
    btnDo.label = chosen === this.socket?.gem ? '卸下' : '镶嵌';
  }

  protected override onClose() {
    this.ui.list.array = [];
  }

  private choose(gem: ItemData) {
    this.chosen = gem;
    ItemDescCache.request(gem, DESC_KEY, () => this.inStage() && this.redraw());
  }

  private drawRow(row: Node) {
    const gem = row.dataSource as ItemData;
    const { grid, boxInlaid, imgSelect } = controlsIn(row, rowParts);
    grid.showTip = false;
    grid.showName = true;
    grid.data = gem;
    boxInlaid.visible = gem === this.socket?.gem;
    imgSelect.visible = gem === this.chosen;
  }
}

register({ StvoeGemSelectPanel });
