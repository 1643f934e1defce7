import { expect, test } from 'vitest';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/ui';
import { NameColumn } from './NameColumn';

test.each([
  ['孙悟空', 0],
  ['六耳猕猴王', 0],
  ['Monkey King', 90],
  ['The Nine-Tailed Fox of Green Hills', 90],
])('the name %s stays on its plate', (name, rotation) => {
  const label = set(new Label(), { x: 37, y: 112, width: 36, height: 172, fontSize: 36, wordWrap: true });
  const column = new NameColumn(label);
  // Whoever was shown before leaves nothing behind.
  for (const shown of ['Erlang Shen', '杨戬', name]) column.show(shown);
  expect(label.rotation).toBe(rotation);
  const length = rotation ? label.textWidth : label.textHeight;
  expect(length).toBeLessThanOrEqual(172);
  expect(label.x).toBe(rotation ? 73 : 37);
});
