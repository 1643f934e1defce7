import { Node } from '../../../engine/node';
import { tween } from '../../../engine/tweens';
import type { AttrPair } from '../../../net/wire/records';
import { AttrUpItem, ROW_HEIGHT } from './AttrUpItem';
import { type AttrChange, compareAttrs } from './compareAttrs';

type Attrs = readonly AttrPair[] | null | undefined;

/**
 * Attributes before and after something that changes them, a line each:
 *
 *     this.ui.attrs.data = [info.nowAttrs, info.nextAttrs];
 */
export class AttrUp extends Node {
  // How the lines look. Set these before `data`.

  /** Leaves out what doesn't rise. */
  hideNoAdd = true;
  /** Stands before every name. */
  preStr = '';
  /** The lines lie on a dark ground. */
  onDark = false;

  private readonly rows: AttrUpItem[] = [];
  private changes: AttrChange[] = [];
  private hidesRises = false;
  private isClose = false;

  set data([before, after]: readonly [Attrs, Attrs?]) {
    const changes = compareAttrs(before ?? [], after ?? []);
    this.hidesRises = false;
    this.changes = changes.filter(({ rise }) => rise || !this.hideNoAdd || !after?.length);
    this.contentChanged();
    this.draw();
  }

  /** How many lines there are. */
  get cnt() {
    return this.changes.length;
  }

  /** Shows no increases, only what comes out, until the next `data`. */
  hideMid() {
    this.hidesRises = true;
    this.draw();
  }

  /** Puts each increase right behind the value. */
  alignAddAtr() {
    this.isClose = true;
    this.draw();
  }

  /** The lines come in one after the other. */
  tweenShow() {
    this.rows.forEach((row, index) => {
      row.alpha = 0;
      tween(row, { alpha: 1 }, 150, { delay: 160 * index, ease: 'cubicIn', replace: true });
    });
  }

  protected override measure() {
    return { width: 0, height: this.cnt * ROW_HEIGHT };
  }

  protected override onSized() {
    this.draw();
  }

  private draw() {
    const { rows, changes, width, preStr, hidesRises, isClose, onDark } = this;
    while (rows.length < changes.length) rows.push(this.addRow(rows.length));
    rows.forEach((row, index) => {
      const change = changes[index];
      row.visible = change !== undefined;
      if (!change) return;
      Object.assign(row, { width, hidesRise: hidesRises, isClose });
      row.show({ ...change, name: preStr + change.name }, onDark);
    });
  }

  private addRow(index: number) {
    return this.addChild(new AttrUpItem()).setPos(0, index * ROW_HEIGHT);
  }
}
