import { expect, test } from 'vitest';
import { readMap } from './MapFile';

test('rows of bare values become pieces and titles; what is absent, 0 or empty has its usual value', () => {
  const map = readMap(7, {
    bg: 3,
    width: 1440,
    height: '1920',
    bgList: [[1, 'city', 10, 20, 0.5], [0, 'tree'], 'no row'],
    objList: [
      [2, 6005, 1, 2, 0, 2, 'idle1', 1, 5, 6],
      [9, 'fx', 3, 4, 0, 0, '', 0],
    ],
    pointList: [[0, '坊市', 1, 2, 30, 40, 5, 6, 1017], [0]],
    rollSpeed: [0.3],
  })!;
  expect(map).toMatchObject({ id: 7, folder: 'res/map/bg/3/', width: 1440, height: 1920, rollSpeed: 0.3, scale: 1 });
  expect(map.bgList).toMatchObject([
    { kind: 'jpg', name: 'city', x: 10, y: 20, scale: 0.5 },
    { kind: 'png', name: 'tree', x: 0, y: 0, scale: 1 },
  ]);
  expect(map.objList).toMatchObject([
    { kind: 'body', name: '6005', scale: 1, rate: 2, action: 'idle1', way: 1, dx: 5, dy: 6 },
    { kind: 'body', name: 'fx', scale: 1, rate: 1, action: 'animation', way: 0, dx: 0, dy: 0 },
  ]);
  expect(map.pointList).toMatchObject([
    { text: '坊市', width: 30, plateX: 5, panelID: 1017 },
    { text: '', panelID: 0 },
  ]);
  expect(map.frontList).toEqual([]);
});

test.each([[undefined], [null], ['<html>'], [[]], [{}], [{ width: 720 }], [{ width: 720, height: -1 }]])(
  '%j is no map',
  (content) => expect(readMap(1, content)).toBeUndefined(),
);
