import { frame } from '../frame';
import { Rect } from '../geometry';
import { guarded } from '../guard';
import { isHeard, type Press } from '../input';
import type { Node, Size } from '../node';
import { CellStock } from './CellStock';
import {
  breadthOf,
  cellsBetween,
  type Extent,
  type Grid,
  gridOf,
  lengthOf,
  linesFor,
  placeOf,
  type Range,
  sameGrid,
} from './grid';
import { ListArea } from './ListArea';
import { type SelectHandler, Selection } from './Selection';

export type TapKind = 'down' | 'up' | 'click';

/** Written as methods, so that a handler may name the class of its cells and the kind of its entries. */
interface Handlers {
  render(cell: Node, index: number, entry: unknown): void;
  mouse(kind: TapKind, index: number, press: Press): void;
}

/** A handler that changes its own list each time it is called gets no further than this within a frame. */
const MOST_ROUNDS = 10;

/** Marks such as red dots stick out of their cells. They are cut only at an edge beyond which the list goes on. */
const ROOM = 20;

type Entrance = (cell: Node, index: number) => void;

/**
 * Shows data as equal cells in lines. One that scrolls out of view leaves the stage and comes back for another entry.
 * Other nodes may lie in `content` behind or above the cells and scroll with them.
 * Emits 'filled' with the entries that it has got.
 */
export class List extends ListArea {
  /** In the `controls` of a page. */
  declare static readonly writeInstead: 'rows(ItsRow)';

  private entries: readonly unknown[] = [];
  private stock: CellStock | undefined;
  private cellMaker: (() => Node) | undefined;
  private grid: Grid | undefined;
  private range: Range = { start: 0, end: 0 };
  /** All cells have to be drawn anew. */
  private stale = false;
  private isDrawing = false;
  /** How the cells come in, and those that do already. */
  private entrance: { play: Entrance; begun: Set<Node> } | undefined;

  private columns: number | undefined;
  private rows: number | undefined;
  private gap = { x: 0, y: 0 };

  private renderer: Handlers['render'] | undefined;
  private tapHandler: Handlers['mouse'] | undefined;
  private tapSelects = false;
  private readonly selection = new Selection(this, () => this.redraw());
  private readonly taps = {
    down: (press: Press) => this.tap('down', press),
    up: (press: Press) => this.tap('up', press),
    click: (press: Press) => this.tap('click', press),
  };

  /** The entries, one a cell. New ones keep the scroll and the selection as far as they reach. */
  get array(): readonly unknown[] {
    return this.entries;
  }
  set array(entries: readonly unknown[] | undefined) {
    this.entries = entries ?? [];
    this.refresh();
    this.emit('filled', entries);
  }

  /** Draws all cells anew, also after entries were added to the array or taken from it. */
  refresh() {
    if (this.selection.index >= this.entries.length) this.selection.index = -1;
    this.changed();
  }

  override settle(mayWait = false) {
    if (this.isDrawing) return;
    this.isDrawing = true;
    let isComplete = true;
    for (let round = 0; this.isDue && round < MOST_ROUNDS && !this.destroyed; round++) {
      this.isDue = false;
      isComplete = this.showCells(mayWait);
      this.playEntrance(isComplete);
    }
    this.isDrawing = false;
    this.isDue ||= !isComplete;
    if (!this.isDue) this.settled();
  }

  /** Draws the cell of one entry anew, if it is in view. */
  refreshCell(index: number) {
    const cell = this.cellOf(index);
    if (cell) this.draw(cell, index);
  }

  /**
   * Lets the cells in view come in, each once it is drawn: slow phones need several frames for a large list. What scrolls
   * into view later just stands there.
   */
  comeIn(play: Entrance) {
    this.entrance = { play, begun: new Set() };
    this.markDue();
  }

  // Cells

  /** Makes one cell. */
  get template(): (() => Node) | undefined {
    return this.cellMaker;
  }
  set template(make: (() => Node) | undefined) {
    this.stock?.destroy();
    this.stock = make && new CellStock(this.content, make, () => this.changed());
    this.cellMaker = make;
    this.changed();
  }

  override takeTemplate(make: () => Node) {
    this.template = make;
    return true;
  }

  /** Fills a cell with its entry, which is also the cell's `dataSource`; it may shift the cell. */
  get renderHandler() {
    return this.renderer;
  }
  set renderHandler(handler: Handlers['render'] | undefined) {
    this.renderer = handler;
    if (handler) this.redraw();
  }

  /** The cells in view, in the order of their entries. */
  get cells(): readonly Node[] {
    this.settle();
    return this.stock?.inOrder() ?? [];
  }

  /** The index of the first cell in view. */
  get startIndex() {
    this.settle();
    return this.range.start;
  }

  /** The cell of an entry, if it is in view. */
  cellOf(index: number): Node | undefined {
    this.settle();
    return this.stock?.get(index);
  }

  /** "item3" is the cell of the fourth entry also where the page gives its cells no names. */
  override childByName(name: string): Node | null {
    const place = /^item(\d+)$/.exec(name);
    return super.childByName(name) ?? (place && this.cellOf(Number(place[1]))) ?? null;
  }

  /** Whoever looks for a cell by its name finds those of the present entries. */
  override get cellHolder(): Node {
    this.settle();
    return this.content;
  }

  // Layout

  /** Cells side by side; unset or 0, as many as the list's width holds. */
  get repeatX() {
    return this.columns ?? 0;
  }
  set repeatX(columns: number) {
    this.columns = columns || undefined;
    this.changed();
  }

  /** Cells one below the other; unset or 0, as many as the list's height holds. */
  get repeatY() {
    return this.rows ?? 0;
  }
  set repeatY(rows: number) {
    this.rows = rows || undefined;
    this.changed();
  }

  /** The room between cells; below 0 they overlap. */
  get spaceX() {
    return this.gap.x;
  }
  set spaceX(space: number) {
    this.gap.x = space;
    this.changed();
  }

  get spaceY() {
    return this.gap.y;
  }
  set spaceY(space: number) {
    this.gap.y = space;
    this.changed();
  }

  // Scrolling

  /** Puts the line of an entry at the start of the view, as far as the end allows. */
  scrollTo(index: number) {
    this.scrollValue = this.placeAlong(index);
  }

  /** Scrolls there in `ms`. `done` always runs, also where the player's finger takes over. */
  tweenTo(index: number, ms: number, done?: () => void) {
    this.glideTo(this.placeAlong(index), ms, done);
  }

  // Taps and selection

  /** Whether a tap on a cell selects it. */
  get selectEnable() {
    return this.tapSelects;
  }
  set selectEnable(enabled: boolean) {
    this.tapSelects = enabled;
    this.listenToTaps();
  }

  get selectHandler() {
    return this.selection.handler;
  }
  set selectHandler(handler: SelectHandler | undefined) {
    this.selection.handler = handler;
  }

  /** Hears of presses, releases and clicks on cells; of a click once the cell is selected. */
  get mouseHandler() {
    return this.tapHandler;
  }
  set mouseHandler(handler: Handlers['mouse'] | undefined) {
    this.tapHandler = handler;
    this.listenToTaps();
  }

  /** -1 for none. Selecting redraws the cells. */
  get selectedIndex() {
    return this.selection.index;
  }
  set selectedIndex(index: number) {
    this.selection.select(index);
  }

  selectSilently(index: number) {
    this.selection.selectSilently(index);
  }

  forceSelect(index: number) {
    this.selection.force(index);
  }

  // What the area asks of its content

  protected override get contentLength() {
    return this.grid ? lengthOf(this.grid, linesFor(this.grid, this.entries.length)) : 0;
  }

  /** A list that fits is not cut, so that what sticks out of its cells is seen. */
  protected override get window() {
    if (!this.scrollMax) return null;
    const { width, height, scrollValue, scrollMax } = this;
    const from = Math.min(0, Math.max(0, scrollValue) - ROOM);
    const to = this.viewLength + Math.max(0, ROOM - Math.max(0, scrollMax - scrollValue));
    return this.horizontal
      ? new Rect(from, -ROOM, to - from, height + 2 * ROOM)
      : new Rect(-ROOM, from, width + 2 * ROOM, to - from);
  }

  protected override measure(): Size | undefined {
    const grid = this.findGrid();
    if (!grid) return undefined;
    const lines = (this.horizontal ? this.columns : this.rows) ?? linesFor(grid, this.entries.length);
    const [along, across] = [lengthOf(grid, lines), breadthOf(grid)];
    return this.horizontal ? { width: along, height: across } : { width: across, height: along };
  }

  protected override onSized() {
    this.layOut();
  }

  protected override directionChanged() {
    this.changed();
  }

  protected override onDestroy() {
    super.onDestroy();
    this.stock?.destroy();
  }

  private changed() {
    this.stale = true;
    this.contentChanged();
    this.layOut();
  }

  private redraw() {
    this.stale = true;
    this.markDue();
  }

  private layOut() {
    const grid = this.findGrid();
    if (!sameGrid(grid, this.grid)) this.stale = true;
    this.grid = grid;
    this.refit();
    this.markDue();
  }

  private findGrid(): Grid | undefined {
    if (!this.stock || !this.entries.length) return undefined;
    const { width, height } = this.stock.box;
    return gridOf({
      cell: this.extent(width, height),
      space: this.extent(this.gap.x, this.gap.y),
      perLine: this.horizontal ? this.rows : this.columns,
      room: this.ownBreadth,
    });
  }

  private get ownBreadth() {
    if (this.horizontal) return this.hasOwnHeight ? this.height : undefined;
    return this.hasOwnWidth ? this.width : undefined;
  }

  private extent(x: number, y: number): Extent {
    return this.horizontal ? { along: x, across: y } : { along: y, across: x };
  }

  private placeAlong(index: number) {
    return this.grid ? placeOf(this.grid, index).along : 0;
  }

  /** Sees to it that just the cells in view exist, and draws those that are new or stale. False if some must wait. */
  private showCells(mayWait: boolean) {
    const { grid, stock, stale, scrollValue } = this;
    if (!stock) return true;
    const range = grid
      ? cellsBetween(grid, this.entries.length, scrollValue, scrollValue + this.viewLength)
      : { start: 0, end: 0 };
    if (!stale && range.start === this.range.start && range.end === this.range.end) return true;
    this.stale = false;
    this.range = range;
    let isComplete = true;
    // What ends with a cell that leaves, and what draws one, may change the list: the rest would be drawn in vain.
    stock.keep(range);
    for (let index = range.start; index < range.end && !this.isDue; index++) {
      const cell = stock.get(index);
      if (cell && stale) this.draw(cell, index);
      else if (!cell && mayWait && frame.room <= 0) isComplete = false;
      else if (!cell) this.draw(this.addCell(stock, index), index);
    }
    this.stale ||= this.isDue;
    if (!isComplete) this.range = { start: 0, end: 0 };
    return isComplete;
  }

  private playEntrance(isComplete: boolean) {
    const { entrance, stock } = this;
    if (!entrance || !stock) return;
    for (const cell of stock.inOrder()) {
      if (entrance.begun.has(cell)) continue;
      entrance.begun.add(cell);
      entrance.play(cell, stock.indexOf(cell));
    }
    if (isComplete) this.entrance = undefined;
  }

  private addCell(stock: CellStock, index: number) {
    const cell = stock.add(index);
    if (this.hearsTaps) cell.mouseEnabled ??= true;
    return cell;
  }

  private draw(cell: Node, index: number) {
    const { grid, stock, renderer } = this;
    if (!grid || !stock) return;
    const place = placeOf(grid, index);
    const { originX, originY } = stock.box;
    const [x, y] = this.horizontal ? [place.along, place.across] : [place.across, place.along];
    cell.setPos(x + originX, y + originY);
    cell.dataSource = this.entries[index];
    if (renderer) guarded(() => renderer(cell, index, cell.dataSource));
    // What is seen of a cell can be pressed, also beneath the empty part of the next one.
    if (!this.hearsTaps && (this.gap.x < 0 || this.gap.y < 0)) cell.mouseThrough = !isHeard(cell);
  }

  private get hearsTaps() {
    return this.tapSelects || this.tapHandler !== undefined;
  }

  /** A list that nobody taps leaves the presses to what lies beneath it. */
  private listenToTaps() {
    for (const kind of ['down', 'up', 'click'] as const) {
      if (this.hearsTaps) this.on(kind, this.taps[kind]);
      else this.off(kind, this.taps[kind]);
    }
    if (this.hearsTaps) for (const cell of this.stock?.inOrder() ?? []) cell.mouseEnabled ??= true;
  }

  private tap(kind: TapKind, press: Press) {
    const index = this.stock?.indexOf(press.target) ?? -1;
    // New entries have come since the player saw what he pressed: it is not there any more.
    if (index < 0 || (this.isDue && this.stale && this.stock?.get(index)?.dataSource !== this.entries[index])) return;
    if (kind === 'click' && this.tapSelects) this.selectedIndex = index;
    this.tapHandler?.(kind, index, press);
  }
}
