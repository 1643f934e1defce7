import { Selection } from '../../../engine/controls/Selection';
import type { Press } from '../../../engine/input';
import { Label, Node } from '../../../engine/ui';

const NORMAL = '#6e6f67';
const SELECTED = '#d2d3bd';

/** A strip of labels with a picture that slides under the selected one: its children are a frame, that picture, labels. */
export class TabStyle extends Node {
  private readonly selection = new Selection(this, () => this.redraw());

  /** Runs when another label is selected. */
  setSelectCall(onSelect: (index: number) => void) {
    this.selection.handler = onSelect;
    this.on('click', this.onTab, this);
  }

  onTab(press: Press) {
    this.selectIndex = Math.floor(press.at(this).x / this.subWidth);
  }

  set selectIndex(index: number) {
    this.selection.select(index);
  }

  /** Selects a label without telling the panel. */
  setDefaultIndex(index: number) {
    this.selection.selectSilently(index);
  }

  /** Selects a label and tells the panel, also when it is selected already. */
  forceIndex(index: number) {
    this.selection.force(index);
  }

  private get labels() {
    return this.children.filter((child) => child instanceof Label);
  }

  /** All labels are as wide as the first. */
  private get subWidth() {
    return this.labels[0].width;
  }

  private redraw() {
    this.labels.forEach((label, index) => {
      const isSelected = index === this.selection.index;
      label.color = isSelected ? SELECTED : NORMAL;
      if (isSelected) this.children[1].x = label.x;
    });
  }
}
