import { expect, test } from 'vitest';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { List, Node } from '../../../engine/ui';
import { CycleList } from './CycleList';

/** What stands at the top after each of so many steps. */
function watch(rows: string, steps: number) {
  const list = stage.addChild(new List()).setSize(100, 60);
  list.template = () => new Node().setSize(100, 20);
  list.addScript(new CycleList()).start([...rows]);
  frame.tick(1000);
  const tops = Array.from({ length: steps }, () => {
    frame.tick(1000);
    frame.tick(1000);
    return list.array[Math.round(list.scrollValue / 20)];
  });
  list.destroy();
  return tops.join('');
}

test('the rows come round again and again, unless all are in view', () => {
  expect(watch('abcde', 8)).toBe('abcdeabc');
  expect(watch('abc', 4)).toBe('aaaa');
});
