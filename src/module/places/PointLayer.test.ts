import { expect, test, vi } from 'vitest';
import { Node } from '../../engine/ui';
import { PointLayer } from './PointLayer';

interface City {
  id: number;
  name: string;
}

const city = (id: number, name = '') => ({ id, name });

function makeLayer(leave?: (point: Node, done: () => void) => void) {
  const draw = vi.fn((point: Node, { name }: City, _before?: City) => {
    point.dataSource = name;
  });
  const layer = new PointLayer<City, Node>({ key: ({ id }) => id, make: () => new Node(), draw, leave });
  return { layer, draw, names: () => layer.children.map(({ dataSource }) => dataSource) };
}

test('what is still there stays, in the new order, and is told what it was', () => {
  const { layer, draw, names } = makeLayer();
  layer.show([city(1, 'a'), city(2, 'b')]);
  const kept = layer.get(2);
  layer.show([city(3, 'c'), city(2, 'B')]);
  expect(names()).toEqual(['c', 'B']);
  expect(layer.get(2)).toBe(kept);
  expect(draw).toHaveBeenLastCalledWith(kept, city(2, 'B'), city(2, 'b'));

  layer.update(city(3, 'C'));
  layer.update(city(9, 'nowhere'));
  expect(names()).toEqual(['C', 'B']);

  layer.show([city(3, 'first'), city(2, 'B'), city(3, 'last')]);
  expect(names(), 'named twice').toEqual(['last', 'B']);
});

test('what goes with a show of its own is no more known meanwhile, and a new one can take its place', () => {
  const ends: (() => void)[] = [];
  const { layer, names } = makeLayer((_point, done) => ends.push(done));
  layer.show([city(1, 'old')]);
  layer.show([]);
  expect([layer.get(1), names()]).toEqual([undefined, ['old']]);
  layer.show([city(1, 'new')]);
  ends[0]();
  expect(names()).toEqual(['new']);
  layer.clear();
  expect(names()).toEqual([]);
});
