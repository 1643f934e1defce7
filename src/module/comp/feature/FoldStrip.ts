import { rows, widget } from '../../../core/screen';
import { Rect } from '../../../engine/geometry';
import { set } from '../../../engine/set';
import { tween, tweens } from '../../../engine/tweens';
import { Button, Label, Node } from '../../../engine/ui';

const FOLD_MS = 300;

/** A button over which a column of places folds out, the first of them lowest. A tap on any place asks the server. */
export abstract class FoldStrip<Entry extends object = object> extends widget({
  scene: '',
  controls: { boxBody: Node, boxColumn: Node, list: rows(Node), btnFold: Button, imgRed: Node },
}) {
  private entries: readonly Entry[] = [];
  private isCalling = false;
  private isUnfolded = false;

  /** How far down the column lies when it is folded. */
  protected abstract readonly depth: number;
  protected abstract ask(): void;
  protected abstract drawPlace(cell: Node, entry: Entry): void;

  get data() {
    return this.entries;
  }
  set data(entries: readonly Entry[]) {
    this.entries = entries;
    this.redraw();
  }

  set red(isCalling: boolean) {
    this.isCalling = isCalling;
    this.redraw();
  }

  protected fold() {
    const { boxBody, boxColumn } = this.ui;
    tweens.stop(boxColumn);
    this.isUnfolded = false;
    boxBody.mouseThrough = true;
    set(boxColumn, { y: this.depth, visible: false });
  }

  protected override init() {
    const { boxBody, list, btnFold } = this.ui;
    boxBody.clip = new Rect(0, 0, boxBody.width, boxBody.height);
    list.renderHandler = (cell, index, entry) => {
      const number = cell.childByName('txtNum');
      if (number instanceof Label) number.text = this.entries.length - index;
      this.drawPlace(cell, entry as Entry);
    };
    list.mouseHandler = (kind) => {
      if (kind === 'click') this.ask();
    };
    btnFold.onClick = () => this.toggle();
    this.fold();
  }

  protected override draw() {
    this.ui.list.array = [...this.entries].reverse();
    this.ui.imgRed.visible = this.isCalling;
  }

  private toggle() {
    const { boxBody, boxColumn } = this.ui;
    if (tweens.has(boxColumn)) return;
    this.isUnfolded = !this.isUnfolded;
    boxBody.mouseThrough = !this.isUnfolded;
    boxColumn.visible = true;
    const done = () => {
      boxColumn.visible = this.isUnfolded;
    };
    tween(boxColumn, { y: this.isUnfolded ? 0 : this.depth }, FOLD_MS, { ease: 'circOut', done });
  }
}

/** Shows one of the parts that lie in a place: who stands there, a lock, or that somebody is wanted. */
export function showPart(cell: Node, shown: 'imgLock' | 'imgAdd' | '') {
  for (const name of ['imgLock', 'imgAdd']) {
    const part = cell.childByName(name);
    if (part) set(part, { visible: name === shown });
  }
}
