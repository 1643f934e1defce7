import { AttrSet } from '../../data/AttrSet';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import type { AttrPair } from '../../net/wire/records';

/** Where the columns begin, as shares of the width. */
const NOW = 0.42;
const ARROW = 0.66;
const NEXT = 0.78;

interface Row {
  name: Label;
  now: Label;
  arrow: Image;
  next: Label;
}

/** Attributes now and after the next step, a line each. */
export class AttrSteps extends Node {
  // How the lines look, mostly set by the scene; else before `show`.

  color = '#5f5c56';
  nextColor = '#508769';
  fontSize = 22;
  rowHeight = 34;

  private readonly rows: Row[] = [];

  constructor() {
    super();
    this.setSize(480, 0);
  }

  /** Without `next`, or if nothing comes after this step, the lines tell only what is. */
  show(now: readonly AttrPair[], next: readonly AttrPair[] = [], isFinal = next.length === 0) {
    const count = Math.max(now.length, next.length);
    while (this.rows.length < count) this.rows.push(this.addRow());
    this.rows.forEach((row, index) => {
      const [current, later] = [now[index], next[index]];
      const { key } = current ?? later ?? {};
      row.name.text = (key !== undefined && AttrSet.getKey(key)) || '';
      row.now.text = key === undefined ? '' : AttrSet.getValue(key, current?.value);
      row.next.text = later && !isFinal ? AttrSet.getValue(later.key, later.value) : '';
      row.arrow.visible = row.next.text !== '';
    });
    this.height = count * this.rowHeight;
  }

  private addRow(): Row {
    const { width, color, nextColor, fontSize, rowHeight } = this;
    const y = this.rows.length * rowHeight;
    const look = { fontSize, y, height: rowHeight, valign: 'middle' } as const;
    const text = (start: number, end: number, textColor = color) =>
      set(this.addChild(new Label()), {
        ...look,
        x: start * width,
        width: (end - start) * width,
        color: textColor,
        fit: true,
      });
    const arrow = this.addChild(new Image('client/com/common/cm_btn_jiantou_you.png')).setAnchor(0, 0.5);
    return {
      name: text(0, NOW - 0.02),
      now: text(NOW, ARROW - 0.02),
      arrow: arrow.setSize(26, 22).setPos(ARROW * width, y + rowHeight / 2),
      next: text(NEXT, 1, nextColor),
    };
  }
}
