import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';
import type { AttrPair } from '../../../net/wire/records';

const ROW_HEIGHT = 34;
const GAP = 25;
const colors = ['#8a8478', '#5f5c56', '#508769'];

/** Attributes, a line each: the name, the value, and in brackets what the next star adds. */
export class AttrRises extends Node {
  private readonly rows: Label[][] = [];

  show(now: readonly AttrPair[], next: readonly AttrPair[]) {
    while (this.rows.length < now.length) this.addRow();
    this.rows.forEach(([name, value, rise], index) => {
      const attr = now[index];
      const later = next[index];
      for (const text of [name, value, rise]) text.visible = attr !== undefined;
      if (!attr) return;
      name.text = AttrSet.getKey(attr.key) ?? '';
      value.text = AttrSet.getValue(attr.key, attr.value);
      value.x = name.textWidth + GAP;
      rise.text = later ? `(+${AttrSet.getValue(attr.key, later.value - attr.value)})` : '';
      rise.x = value.x + value.textWidth;
    });
    this.height = now.length * ROW_HEIGHT;
  }

  private addRow() {
    const y = this.rows.length * ROW_HEIGHT;
    this.rows.push(colors.map((color) => set(this.addChild(new Label()), { fontSize: 24, color, y })));
  }
}
