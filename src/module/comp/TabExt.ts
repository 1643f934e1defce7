import { all, controlsIn, rows, widget } from '../../core/screen';
import { Selection } from '../../engine/controls/Selection';
import { Image, Label, Node } from '../../engine/ui';
import { Attempt } from '../../net/Attempt';

const TAB_WIDTH = 155;

const tabParts = { txt: Label, ...all(Node, 'bg', 'red') };

/** A row of tabs made from texts, with red dots. */
export class TabExt extends widget({
  scene: 'ui/panel/comp/Tab.scene',
  controls: { bg: Image, list: rows(tabParts) },
}) {
  private readonly selection = new Selection(this, () => this.redraw());
  private labels: readonly string[] = [];
  private reds: readonly unknown[] = [];
  private readonly attempt = new Attempt();

  /** Shows other tabs. The panel selects one next. */
  setData(labels: readonly string[], callback: (index: number) => void) {
    this.labels = labels;
    this.selectedIndex = 0;
    this.selection.handler = (index) => {
      this.attempt.begin();
      callback(index);
    };
  }

  get selectedIndex() {
    return this.selection.index;
  }
  /** Tells the panel also when the tab is selected already. */
  set selectedIndex(index: number) {
    this.selection.force(index);
  }

  /** Shows a dot on each tab that has a true flag. */
  setRed(flags: readonly unknown[]) {
    this.reds = flags;
    this.redraw();
  }

  onRender(cell: Node, index: number) {
    const isSelected = index === this.selectedIndex;
    const { txt, bg, red } = controlsIn(cell, tabParts);
    txt.text = this.labels[index];
    txt.color = isSelected ? '#d2d3bd' : '#6D6D65';
    bg.alpha = isSelected ? 1 : 0.01;
    red.visible = Boolean(this.reds[index]);
  }

  protected override init() {
    const { list } = this.ui;
    list.renderHandler = (cell, index) => this.onRender(cell, index);
    list.mouseHandler = (kind, index) => {
      if (kind !== 'click') return;
      // Whoever has asked in vain for what it shows may ask once more.
      if (index === this.selectedIndex && this.attempt.isInVain()) this.selectedIndex = index;
      else this.selection.select(index);
    };
  }

  protected override draw() {
    const { bg, list } = this.ui;
    bg.width = TAB_WIDTH * this.labels.length;
    list.width = Math.min(bg.width, this.width);
    list.array = this.labels;
  }
}
