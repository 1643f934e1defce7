import { expect, test } from 'vitest';
import { Label } from '../../engine/ui';
import { type Mark, Marks } from './Marks';

const text = { text: 7, width: 20, height: 20, color: '#ffffff', strokeColor: '#000000' };
const plain: Mark = { skin: 'a.png', x: 1, y: 2, width: 100, height: 60 };
const centred: Mark = { ...plain, text: { ...text, fontSize: 35 } };
const placed: Mark = { ...plain, scale: 0.5, text: { ...text, x: 3, y: 4, wordWrap: true } };

test('a mark keeps nothing of the one that was shown in its place', () => {
  const marks = new Marks();
  const shown = (mark: Mark) => {
    marks.show([mark]);
    const [image] = marks.children;
    const label = image.children.find((child) => child instanceof Label && child.visible) as Label | undefined;
    return [image.scaleX, label && [label.x, label.y, label.fontSize, label.wordWrap]];
  };
  for (let round = 0; round < 2; round++) {
    expect(shown(centred)).toEqual([1, [40, 20, 35, false]]);
    expect(shown(placed)).toEqual([0.5, [3, 4, 20, true]]);
    expect(shown(plain)).toEqual([1, undefined]);
  }
  marks.show([]);
  expect(marks.children[0].visible).toBe(false);
});
