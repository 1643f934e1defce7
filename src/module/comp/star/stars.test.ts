import { expect, test } from 'vitest';
import { frame } from '../../../engine/frame';
import { type Image, Label } from '../../../engine/ui';
import { HeroStars } from './HeroStars';
import { StarBar } from './StarBar';
import { Stars } from './Stars';

/** The visible stars by the tier of their picture, with the number of a plate: "2 2 2", "6:4". */
function seen(row: HeroStars | Stars) {
  const tierOf = ({ skin, children }: Image) => {
    const [number] = children.filter((child) => child instanceof Label && child.text !== '') as Label[];
    return `${/(\d)\.png/.exec(skin)?.[1]}${number ? `:${number.text}` : ''}`;
  };
  return (row.children.slice(0, 5) as Image[])
    .filter((star) => star.visible)
    .map(tierOf)
    .join(' ');
}

test.each([
  [0, '', 0],
  [3, '1 1 1', 78],
  [10, '2 2 2 2 2', 120],
  [11, '3', 36],
  [21, '5', 36],
  [25, '6:4', 141],
  [4, '1 1 1 1', 99],
])('a hero of star level %i has %s', (level, expected, width) => {
  const row = new HeroStars();
  row.data = 25;
  row.data = level;
  expect([seen(row), row.sumWidth]).toEqual([expected, width]);
});

test('rows and columns have their stars in the middle', () => {
  const row = Object.assign(new Stars(), { spaceX: -6 });
  row.data = 2;
  expect(row.children.slice(0, 2).map(({ x, y }) => [x, y])).toEqual([
    [75, 18],
    [105, 18],
  ]);
  const column = Object.assign(new Stars().setSize(36, 180), { direction: 'h' as const });
  column.data = 1;
  expect([column.children[0].x, column.children[0].y]).toEqual([18, 90]);
});

test('other things have plain stars, or an empty one', () => {
  const row = new Stars();
  const levels = [7, 25, 0].map((level) => {
    row.data = level;
    return seen(row);
  });
  row.showsEmpty = true;
  row.data = 0;
  expect([...levels, seen(row)]).toEqual(['2 2', '5', '', '0']);
});

test('a star rises from the tier below, and a later level ends that at once', () => {
  const row = new Stars();
  row.data = 6;
  row.tweenShow();
  expect(seen(row)).toBe('1');
  frame.tick(960);
  expect(seen(row)).toBe('2');
  row.tweenShow();
  row.data = 1;
  frame.tick(960);
  expect(seen(row)).toBe('1');
  expect(row.children[0]).toMatchObject({ alpha: 1, scaleX: 1 });
});

test('a bar shows no more stars than it has places for', () => {
  const bar = new StarBar();
  bar.setMaxCount(5);
  bar.setCount(3);
  bar.setCount(6);
  const [places, stars] = bar.children.map(({ children }) => children.filter((child) => child.visible).length);
  expect([places, stars]).toEqual([5, 3]);
});
