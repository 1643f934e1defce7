import type { Node } from '../node';
import { tweens } from '../tweens';
import type { Range } from './grid';
import { reachOf, spanOf } from './span';

/** A cell's size as it is shown, and where its own origin lies in that. */
export interface CellBox {
  width: number;
  height: number;
  originX: number;
  originY: number;
}

/** Stands for a size that a cell does not know yet. */
const UNKNOWN = 100;

/** A cell still on its way for its former entry must not go on as another one. */
function endTweens(cell: Node) {
  // What runs at the end of one movement may start the next.
  for (let round = 0; round < 5 && tweens.has(cell); round++) tweens.finish(cell);
  tweens.stop(cell);
}

/** The cells that a list has made: those in view by their index, and spare ones that wait off the stage. */
export class CellStock {
  private readonly shown = new Map<number, Node>();
  private readonly spare: Node[] = [];
  /** The first cell made; the others are as large. */
  private sample: Node | undefined;
  private measured: CellBox | undefined;
  /** What lay right above the cells when the last of them left. */
  private nodeAbove: Node | undefined;

  /** `resized` runs when cells turn out to have another size than was thought. */
  constructor(
    private readonly holder: Node,
    private readonly make: () => Node,
    private readonly resized: () => void,
  ) {}

  get box(): CellBox {
    this.measured ??= this.measure();
    return this.measured;
  }

  get(index: number) {
    return this.shown.get(index);
  }

  inOrder(): Node[] {
    return [...this.shown].sort(([one], [other]) => one - other).map(([, cell]) => cell);
  }

  /** The index of the cell that a node lies in, or -1. */
  indexOf(node: Node) {
    for (const [index, cell] of this.shown) if (cell.contains(node)) return index;
    return -1;
  }

  /** Takes the cells outside the range off the stage. */
  keep({ start, end }: Range) {
    for (const [index, cell] of this.shown) {
      if (index >= start && index < end) continue;
      this.shown.delete(index);
      if (!this.shown.size) this.nodeAbove = this.holder.childAt(this.holder.childIndex(cell) + 1);
      endTweens(cell);
      cell.removeSelf();
      this.spare.push(cell);
    }
  }

  /** Puts a cell for an entry that has none into the holder. */
  add(index: number) {
    const cell = this.spare.pop() ?? this.make();
    const layer = this.layerFor(index);
    this.shown.set(index, cell);
    return this.holder.addChildAt(cell, layer);
  }

  destroy() {
    for (const cell of [...this.shown.values(), ...this.spare]) cell.destroy();
    this.shown.clear();
    this.spare.length = 0;
  }

  /** Later cells lie above earlier ones. Other nodes in the holder stay behind or above the cells, as they were. */
  private layerFor(index: number) {
    const before = this.shown.get(index - 1);
    if (before) return this.holder.childIndex(before) + 1;
    if (this.shown.size) {
      const next = this.shown.get(Math.min(...this.shown.keys()));
      return next ? this.holder.childIndex(next) : 0;
    }
    const above = this.nodeAbove ? this.holder.childIndex(this.nodeAbove) : -1;
    return above < 0 ? this.holder.children.length : above;
  }

  private measure(): CellBox {
    if (!this.sample) {
      this.sample = this.make();
      this.spare.push(this.sample);
    }
    const { sample } = this;
    const [x, y] = [spanOf(sample, 'x'), spanOf(sample, 'y')];
    const width = x.to - x.from || reachOf(sample.children, 'x');
    const height = y.to - y.from || reachOf(sample.children, 'y');
    if (!width || !height) sample.once('resize', this.measureAgain, this);
    return {
      width: width || UNKNOWN,
      height: height || UNKNOWN,
      originX: sample.x - x.from,
      originY: sample.y - y.from,
    };
  }

  private measureAgain() {
    this.measured = undefined;
    this.resized();
  }
}
