import { expect, test } from 'vitest';
import { Node } from '../../../engine/ui';
import { BaseComp } from './BaseComp';

class Finder extends BaseComp {}

function named(name: string, ...children: Node[]) {
  const node = new Node();
  node.name = name;
  for (const child of children) node.addChild(child);
  return node;
}

test('finds elements within its owner, or their scripts', () => {
  const [b, c] = [named('b'), named('c')];
  const a = named('a', b, c);
  const finder = named('owner', a).addScript(new Finder());
  const inB = b.addScript(new Finder());
  expect(finder.getObject('a/b')).toBe(b);
  expect(finder.getObject('a/b', Finder)).toBe(inB);
  expect([finder.getObject('x/b'), finder.getObject(''), finder.getObject('a/c', Finder)]).toEqual([null, null, null]);
  expect(finder.getList('/')).toEqual([a]);
  expect(finder.getList('a', Finder)).toEqual([inB, null]);
  expect(finder.getListByName('a', ['c', 'b'])).toEqual([c, b]);
});
