import { expect, test } from 'vitest';
import { AttrSet } from '../../../data/AttrSet';
import { Label, Node } from '../../../engine/ui';
import { AttrPair } from '../../../net/wire/records';
import { AttrUp } from './AttrUp';
import { compareAttrs, diffAttrs } from './compareAttrs';

const { HP, ATK, BAOJI } = AttrSet;
const pairs = (...values: [id: number, value: number][]) => values.map(([id, value]) => new AttrPair(id, value));

/** "攻击 100 +20 120", a line each. */
const lines = (before: AttrPair[], after: AttrPair[]) =>
  compareAttrs(before, after).map(({ name, now, rise, next }) => [name, now, rise, next].join(' '));

test('attributes are matched by what they are, not by where they stand', () => {
  const before = pairs([HP, 100], [ATK, 20], [BAOJI, 500]);
  expect(lines(before, pairs([BAOJI, 650], [HP, 100], [ATK, 25]))).toEqual([
    '气血 100  100',
    '攻击 20 +5 25',
    '暴击率 5% +1.5% 6.5%',
  ]);
  expect(lines(before, [])).toEqual(['气血 100  ', '攻击 20  ', '暴击率 5%  ']);
  expect(lines([], pairs([ATK, 25]))).toEqual(['攻击 0 +25 25']);
});

test('only changes are told, each attribute once', () => {
  const before = pairs([ATK, 100], [BAOJI, 500]);
  expect(diffAttrs(before, pairs([ATK, 100], [HP, 30], [HP, 20]))).toEqual([
    { key: HP, value: 50 },
    { key: BAOJI, value: -500 },
  ]);
});

test('lines without a rise are left out, unless the screen wants them', () => {
  const rows = new AttrUp().setSize(440, 0);
  const same = pairs([HP, 100], [ATK, 20]);
  rows.data = [same, same];
  expect(rows.cnt).toBe(0);
  rows.data = [same, pairs([HP, 100], [ATK, 21])];
  expect(rows.cnt).toBe(1);
  rows.hideNoAdd = false;
  rows.data = [same, same];
  expect(rows.cnt).toBe(2);
  const seen = () => rows.children.flatMap(({ children }) => children.filter((part) => part.visible));
  const rises = () => seen().length;
  rows.data = [same, pairs([HP, 101], [ATK, 21])];
  const all = rises();
  rows.hideMid();
  expect(rises()).toBe(all - 4);
  rows.data = [same, pairs([HP, 101], [ATK, 21])];
  expect(rises()).toBe(all);
  rows.data = [null, undefined];
  expect(seen()).toEqual([]);
});

/** A row as a scene writes it out: five columns, with one text of any width in each. */
function written() {
  const rows = new AttrUp();
  const starts = { attrDi: 200, attrName: 0, attrNow: 80, attrUp: 215, attrNew: 320 };
  for (const [name, x] of Object.entries(starts)) {
    const column = rows.addChild(new Node()).setPos(x, 0);
    column.name = name;
    column.addChild(new Label());
  }
  return rows;
}

test.each([
  ['its own rows', () => new AttrUp().setSize(440, 0)],
  ['the rows of a scene', written],
])('long names and values of eight digits stay out of each other in %s', (_, make) => {
  const rows = make();
  rows.preStr = '全体英雄';
  rows.data = [pairs([HP, 12_345_678]), pairs([HP, 45_678_901])];
  const texts = rows.children
    .map((column) => ({ column, text: column.children[0] }))
    .filter((part): part is { column: Node; text: Label } => part.text instanceof Label && part.text.text !== '')
    .map(({ column, text }) => {
      const left = column.x + text.x + (text.align === 'right' ? text.width - text.textWidth : 0);
      return { left, right: left + text.textWidth };
    })
    .sort((one, other) => one.left - other.left);
  expect(texts).toHaveLength(4);
  for (const [index, { left }] of texts.slice(1).entries()) expect(left).toBeGreaterThan(texts[index].right);
});
