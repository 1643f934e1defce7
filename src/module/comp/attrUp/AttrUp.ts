import { tween } from '../../../engine/tweens';
import { Node } from '../../../engine/ui';
import type { AttrPair } from '../../../net/wire/records';
import { AttrRows, ROW_HEIGHT } from './AttrRows';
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

  private rows: AttrRows | undefined;
  private changes: AttrChange[] = [];
  private hidesRise = false;
  private isClose = false;

  set data([before, after]: readonly [Attrs, Attrs?]) {
    const changes = compareAttrs(before ?? [], after ?? []);
    this.hidesRise = false;
    this.isClose = false;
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
    this.hidesRise = true;
    this.draw();
  }

  /** Puts each increase right behind the value, until the next `data`. */
  alignAddAtr() {
    this.isClose = true;
    this.draw();
  }

  /** The lines come in one after the other. */
  tweenShow() {
    this.changes.forEach((_, index) => {
      for (const part of this.rows?.partsAt(index) ?? []) {
        part.alpha = 0;
        tween(part, { alpha: 1 }, 150, { delay: 160 * index, ease: 'cubicIn', replace: true });
      }
    });
  }

  protected override measure() {
    return { width: 0, height: this.cnt * ROW_HEIGHT };
  }

  protected override onSized() {
    if (this.rows) this.draw();
  }

  private draw() {
    const { changes, preStr, hidesRise, isClose } = this;
    this.rows ??= new AttrRows(this);
    const shown = changes.map((change) => ({ ...change, name: preStr + change.name }));
    this.rows.show(shown, { hidesRise, isClose }, this.onDark);
  }
}
