import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { AttrChange } from './compareAttrs';

export const ROW_HEIGHT = 30;

/** The columns, by the names that scenes have for them: ground of the increase, name, value, increase, new value. */
const names = ['attrDi', 'attrName', 'attrNow', 'attrUp', 'attrNew'] as const;

type Columns = Record<(typeof names)[number], Node>;

/** A line's share of each column. */
interface Row {
  attrDi: Node;
  attrName: Label;
  attrNow: Label;
  attrUp: Label;
  attrNew: Label;
}

const onPaper = { text: '#5f5c56', rise: '#2d5f45', next: '#6b4a2b' };
const onDark = { text: '#d8d0bd', rise: '#75e1a5', next: '#f0d9a0' };

/** Where the columns begin, as shares of the width. */
const starts = { attrName: 0, attrNow: 0.3, attrUp: 0.54, attrNew: 0.76 };
/** The ground of the increase begins before it. */
const BEFORE = 17;
const GAP = 8;

export interface RowLook {
  hidesRise: boolean;
  /** The increase stands right behind the value. */
  isClose: boolean;
}

/** The lines of an `AttrUp`: those of its scene, which stay as they are, or as many as needed. */
export class AttrRows {
  private readonly columns: Columns;
  private readonly isOwn: boolean;

  constructor(private readonly owner: Node) {
    const found = names.map((name) => owner.childByName(name));
    this.isOwn = found.includes(null);
    this.columns = Object.fromEntries(
      names.map((name, index) => [name, found[index] ?? set(owner.addChild(new Node()), { name })]),
    ) as Columns;
  }

  /** Shows a line for each change, as far as the scene has some. */
  show(changes: readonly AttrChange[], look: RowLook, isDark: boolean) {
    const { attrName } = this.columns;
    while (this.isOwn && attrName.children.length < changes.length) this.addRow(attrName.children.length);
    if (this.isOwn) this.layOut(isDark);
    attrName.children.forEach((_, index) => {
      const row = this.rowAt(index);
      const change = changes[index];
      for (const part of Object.values(row)) part.visible = change !== undefined;
      if (change) this.fill(row, change, look);
    });
  }

  /** All that belongs to a line. */
  partsAt(index: number): Node[] {
    return Object.values(this.rowAt(index)).filter((part) => part !== undefined);
  }

  private rowAt(index: number) {
    return Object.fromEntries(names.map((name) => [name, this.columns[name].children[index]])) as unknown as Row;
  }

  private fill(row: Row, { name, now, rise, next }: AttrChange, { hidesRise, isClose }: RowLook) {
    const { attrDi, attrName, attrNow, attrUp, attrNew } = row;
    const hasRise = rise !== '' && !hidesRise;
    attrName.text = name;
    attrNow.text = now;
    set(attrUp, { text: rise, visible: hasRise });
    attrNew.text = next;
    attrDi.visible = hasRise;
    this.keepApart('attrName', attrName, 'attrNow', attrNow);
    if (hasRise && !isClose) this.keepApart('attrNow', attrNow, 'attrDi', attrDi);
    else if (!hasRise && next) this.keepApart('attrNow', attrNow, 'attrNew', attrNew);
    if (isClose) {
      attrDi.x = this.columns.attrNow.x + attrNow.textWidth - this.columns.attrUp.x + 40;
      attrUp.x = attrDi.x - 5;
    }
    if (hasRise && next) this.keepApart('attrUp', attrUp, 'attrNew', attrNew);
    if (this.isOwn) attrDi.width = attrUp.textWidth + 24;
  }

  /** Long names and values get smaller, so that they end before what follows them. */
  private keepApart(column: keyof Columns, text: Label, nextColumn: keyof Columns, next: Node) {
    const room = this.columns[nextColumn].x + next.x - this.columns[column].x - text.x - GAP;
    if (text.align === 'left' && room > 0 && text.textWidth > room) set(text, { width: room, fit: 'whole' });
  }

  private addRow(index: number) {
    const y = index * ROW_HEIGHT;
    const ground = new Image('client/com/common/frame_shuxing_zengjia.png');
    this.columns.attrDi.addChild(ground).setPos(0, y + 2).height = ROW_HEIGHT - 4;
    for (const name of names.slice(1)) {
      const text = set(new Label(), { fontSize: 22, height: ROW_HEIGHT, valign: 'middle', fit: true });
      this.columns[name].addChild(text).y = y;
    }
  }

  private layOut(isDark: boolean) {
    const { columns, owner } = this;
    const { text, rise, next } = isDark ? onDark : onPaper;
    const colors = { attrName: text, attrNow: text, attrUp: rise, attrNew: next };
    const xOf = (name: keyof typeof starts) => starts[name] * owner.width;
    for (const name of Object.keys(starts) as (keyof typeof starts)[]) {
      columns[name].x = xOf(name);
      for (const label of columns[name].children) set(label as Label, { color: colors[name], x: 0 });
    }
    columns.attrDi.x = columns.attrUp.x - BEFORE;
    for (const ground of columns.attrDi.children) ground.x = 5;
    for (const name of columns.attrName.children) name.width = xOf('attrNow') - GAP;
    const last = owner.width - columns.attrNew.x;
    for (const value of columns.attrNew.children) set(value as Label, { width: last, align: 'right' });
  }
}
