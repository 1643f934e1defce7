import { all, getLang, widget } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { CheckBox, Label } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { linesOf, NONE } from './yufuRules';
import { colorOf, EMPTY_LINE, emptyColor } from './yufuTexts';

/** One of two yufu between which a line moves, with its lines to choose from. */
export class YufuXianlianItem extends widget({
  scene: 'ui/panel/assistan/yufu/YufuXianlianItem.scene',
  controls: {
    grid: Grid,
    ...all(Label, 'txtTip', 'txtName', 'txtLv'),
    ...all(CheckBox, 'ckb1', 'ckb2', 'ckb3', 'ckb4'),
  },
}) {
  /** Gets the row of each tap, or -1 for the chosen one. */
  onChoose: ((row: number) => void) | undefined;

  private item: ItemData | null = null;
  private prompt = '';
  private rows = 0;
  private selected = NONE;

  /** Rows beyond its lines are free places. */
  show(item: ItemData, prompt: string, rows: number, selected: number) {
    this.item = item;
    this.prompt = prompt;
    this.rows = rows;
    this.selected = selected;
    this.redraw();
  }

  protected override init() {
    this.boxes.forEach((box, row) => {
      box.on('change', (isTicked: boolean) => this.onChoose?.(isTicked ? row : NONE));
    });
  }

  protected override draw() {
    const { item, prompt, rows, selected, ui } = this;
    if (!item) return;
    const lines = linesOf(item);
    ui.grid.data = item;
    ui.txtTip.text = prompt;
    set(ui.txtName, { text: item.name, color: colorOf(item.color) });
    ui.txtLv.text = getLang('炼制等级:{1}', [item.yufu?.needLv ?? 0]);
    this.boxes.forEach((box, row) => {
      const line = lines[row];
      set(box, { visible: row < rows, selected: row === selected });
      box.label = line ? AttrSet.toString(line) : EMPTY_LINE;
      box.labelColors = line ? colorOf(line.color) : emptyColor;
    });
  }

  private get boxes() {
    const { ckb1, ckb2, ckb3, ckb4 } = this.ui;
    return [ckb1, ckb2, ckb3, ckb4];
  }
}
