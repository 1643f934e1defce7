import { expect, test, vi } from 'vitest';
import { Button, Node } from '../../../engine/ui';
import { TabGroup } from './TabGroup';

test('one tab is selected and lies on top; a default may be silent', () => {
  const strip = new Node();
  const tabs = [new Button(), new Button(), new Button()].map((tab) => strip.addChild(tab));
  const group = new TabGroup();
  const heard = vi.fn();
  group.initChildren(strip);
  group.setHandler(heard);
  group.selectDefault(false, 1);
  expect([heard.mock.calls.length, tabs.map(({ selected }) => selected)]).toEqual([0, [false, true, false]]);
  tabs[0].emit('click');
  group.refresh();
  expect(heard.mock.calls).toEqual([
    [tabs[0], 0],
    [tabs[0], 0],
  ]);
  expect([strip.children.at(-1), tabs[1].selected]).toEqual([tabs[0], false]);
});
