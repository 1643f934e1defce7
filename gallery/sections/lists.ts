/*
 * Fills scrolling lists of rows, slots, talk and figures. A list gets a template that makes a row,
 * a handler that fills it for an index, and an array that says how many there are; rows of
 * different heights use a second class with its own three functions. The ranking is also the base
 * of the tower and the figures, which change its spacing, its content or its template. Figures
 * have to wait until their skeleton is loaded.
 */
import { List } from '../../src/engine/controls/List';
import { RowList } from '../../src/engine/controls/RowList';
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { loadSkeleton } from '../../src/engine/skeleton/loadSkeleton';
import { Skeleton } from '../../src/engine/skeleton/Skeleton';
import type { SkeletonTemplate } from '../../src/engine/skeleton/SkeletonTemplate';
import type { Label } from '../../src/engine/text/Label';
import { box, button, colors, picture, text } from '../looks';
import type { Page } from '../Page';

/** A row of a ranking, with a red dot that reaches out of it. */
class Row extends Node {
  /**
   * These fields are set right after `super()`, so the children exist when the constructor sizes
   * them. Their order is the order of drawing, with the dot on top.
   */
  private readonly ground = this.addChild(picture('cm_frame_rongqi3'));
  private readonly title = this.addChild(text('', { color: '#5f5c56' })).setPos(24, 20);
  private readonly dot = this.addChild(picture('cm_icon_hongdian'));

  constructor(width: number, height = 68) {
    super();
    this.setSize(width, height);
    this.ground.sizeGrid = '24,24,24,24';
    this.ground.setSize(width, height);
    this.dot.setPos(width - 20, -8);
  }

  /**
   * Sets all three on each call, so a row used for another entry keeps no dot or colour from the
   * last one.
   */
  show(title: string, hasDot = false, isSelected = false) {
    this.title.text = title;
    this.title.color = isSelected ? '#c0503f' : '#5f5c56';
    this.dot.visible = hasDot;
  }
}

function numbers(count: number) {
  return Array.from({ length: count }, (_, index) => index);
}

function ranking(width: number, height: number, count: number) {
  const list = new List().setSize(width, height);
  list.spaceY = 6;
  list.selectEnable = true;
  list.template = () => new Row(width);
  // Reads the selection while drawing, so a redrawn row has the right colour. Dots fall on the
  // first row, the fourth and so on.
  list.renderHandler = (row: Row, index) => row.show(`第${index + 1}名`, index % 3 === 0, index === list.selectedIndex);
  list.array = numbers(count);
  return list;
}

function slots(width: number, height: number, count: number, direction: 'vertical' | 'horizontal') {
  const list = new List().setSize(width, height);
  set(list, { direction, spaceX: 8, spaceY: 8 });
  list.template = () => {
    const slot = new Node().setSize(76, 76);
    slot.addChild(picture('cm_frame_daoju3')).setSize(76, 76);
    slot.addChild(text('', { stroke: 2, centerX: 0, centerY: 0 })).name = 'count';
    return slot;
  };
  list.renderHandler = (slot, index) => {
    // Finds the text by the name given in the template; the two must stay the same.
    (slot.childByName('count') as Label).text = index;
  };
  list.array = numbers(count);
  return list;
}

/** Floors joined by a line that lies behind them, and a mark that lies above. */
function tower() {
  const list = ranking(200, 300, 20);
  list.spaceY = 30;
  // A row of 68 and a space of 30 make 98, and there are 20 rows. At 96 the line of 8 is centred
  // in the width of 200. Being in the content, it scrolls with the rows.
  list.content.addChildAt(box(8, 20 * 98, colors.accent), 0).setPos(96, 0);
  // Starts 24 below the top of the second row, and is added last so that it lies above.
  list.content.addChild(text('你在这里', { color: '#c0503f', fontSize: 18 })).setPos(110, 24 + 98);
  return list;
}

/** Lines of different lengths, the last of which is always in view. */
function talk() {
  const list = new RowList<{ lines: number }>({
    make: () => new Row(300),
    // Must give the same height as `show` sets below, or rows would overlap or leave gaps: one
    // line makes 64, four make 136.
    heightOf: ({ lines }) => 40 + 24 * lines,
    show(row, { lines }) {
      row.height = 40 + 24 * lines;
      (row as Row).show(Array(lines).fill('一句话').join('\n'));
    },
  });
  list.setSize(300, 300);
  list.followsEnd = true;
  list.entries = numbers(100).map((index) => ({ lines: 1 + (index % 4) }));
  return list;
}

function figures(template: SkeletonTemplate) {
  const list = ranking(300, 300, 30);
  list.spaceY = 110;
  // The handler from `ranking` stays in use and calls `show` on each row, so this template must
  // return a `Row` too.
  list.template = () => {
    const row = new Row(300);
    const figure = row.addChild(new Skeleton(template)).setPos(240, 64);
    figure.setScale(0.4);
    figure.play('idle');
    return row;
  };
  return list;
}

export function show(page: Page) {
  page.heading('Rows');
  const long = page.add('1,000 rows', ranking(300, 300, 1000));
  long.name = 'rows';
  page.add('few: nothing is cut', ranking(300, 300, 3));
  // Indexes count from 0, so row 500 is 499.
  page.add(
    'to row 500',
    button('500', () => long.tweenTo(499, 400), 'lan'),
  );
  page.add(
    'to the top',
    button('顶部', () => long.scrollTo(0), 'lan'),
  );
  page.add(
    '2 entries less',
    button('-2', () => (long.array = long.array.slice(2)), 'lan'),
  );

  page.heading('Grids');
  const bag = page.add('as many side by side as there is room for', slots(328, 248, 200, 'vertical'));
  page.add('sideways', slots(300, 76, 50, 'horizontal'));
  // A slot and its space take 84, so each tap makes room for one more column: 328 holds four and
  // 664 holds eight. From 664 it goes back to 412, which holds five.
  page.add(
    'wider',
    button('+84', () => (bag.width += bag.width > 600 ? -252 : 84), 'lan'),
  );

  page.heading('Rows of different heights');
  const said = page.add('100 rows, the last in view', talk());
  // Assigns a new array with the entry at its end, so the list is told of the change by the
  // assignment.
  page.add(
    'one more',
    button('+1', () => (said.entries = [...said.entries, { lines: 2 }]), 'lan'),
  );

  page.heading('Within each other, and with other nodes');
  const outer = new List().setSize(360, 300);
  outer.spaceY = 12;
  // Each entry is itself a list that scrolls sideways, inside one that scrolls up and down.
  outer.template = () => slots(360, 76, 12, 'horizontal');
  outer.array = numbers(20);
  page.add('each takes the drags of its direction', outer);
  page.add('a line behind, a mark above', tower());

  page.heading('Figures in the rows');
  const place = page.add('one a row', new Node().setSize(300, 300));
  // The empty place is added beforehand, so the figures keep their spot on the page however late
  // the skeleton arrives. Nothing is added if loading failed or the page is gone.
  loadSkeleton('res/spine/1004.bin', (template) => {
    if (template && !page.destroyed) place.addChild(figures(template));
  });
}
