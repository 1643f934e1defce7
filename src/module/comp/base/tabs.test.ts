import { expect, test, vi } from 'vitest';
import { blankWidget } from '../../../core/ui/testing';
import { stage } from '../../../engine/stage';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { TabExt } from '../TabExt';
import { TabExt2 } from '../TabExt2';
import { Tab } from './Tab';
import { TabStyle } from './TabStyle';

function makeTab() {
  const owner = stage.addChild(new Node());
  const buttons = ['a', 'b', 'c'].map((label) => owner.addChild(Object.assign(new Button(), { label })));
  const tab = owner.addScript(new Tab());
  tab.init('#111111', '#222222', 'off.png', 'on.png', [], [0, 2]);
  tab.selectFun = vi.fn();
  return { tab, buttons };
}

test('Tab: a press on another tab changes the looks and tells the panel once', () => {
  const { tab, buttons } = makeTab();
  tab.selectedIndex = 0;
  buttons[1].emit('click');
  buttons[1].emit('click');
  expect(tab.selectFun).toHaveBeenCalledTimes(2);
  expect(tab.selectFun).toHaveBeenLastCalledWith(1, buttons[1]);
  expect(buttons.map(({ skin, labelColors, labelStroke }) => [skin, labelColors, labelStroke])).toEqual([
    ['off.png', '#111111', 0],
    ['on.png', '#222222', 2],
    ['off.png', '#111111', 0],
  ]);
});

test('Tab: a default counts only after a reset, and is silent', () => {
  const { tab, buttons } = makeTab();
  tab.setDefaultIndex(1);
  expect(buttons[1].skin).toBe('');
  tab.resetSelectIndex();
  tab.setDefaultIndex(1);
  tab.setDefaultIndex(2);
  expect([tab.selectedIndex, buttons[1].skin]).toEqual([1, 'on.png']);
  expect(tab.selectFun).not.toHaveBeenCalled();
  tab.selectedIndex = -1;
  expect(tab.selectFun).toHaveBeenCalledExactlyOnceWith(-1, undefined);
});

test('TabStyle: the picture slides under the pressed label', () => {
  const strip = stage.addChild(new TabStyle()).setSize(372, 64).setPos(0, 0);
  const [, mark, first, second] = [new Image(), new Image(), new Label('a'), new Label('b')].map((child) =>
    strip.addChild(child),
  );
  first.width = 186;
  second.x = 186;
  const select = vi.fn();
  strip.setSelectCall(select);
  for (const x of [200, 210]) {
    stage.input.down(x, 30);
    stage.input.up(x, 30);
  }
  strip.forceIndex(1);
  expect(select.mock.calls).toEqual([[1], [1]]);
  expect([mark.x, (second as Label).color]).toEqual([186, '#d2d3bd']);
  strip.destroy();
});

test('TabExt: selecting tells the panel each time, and dots follow their flags', () => {
  const tabs = blankWidget(TabExt);
  tabs.setSize(720, 80).ui.list.height = 64;
  tabs.ui.list.template = () => {
    const cell = new Node().setSize(155, 64);
    const parts = { bg: new Image(), txt: new Label(), red: new Image() };
    for (const [name, part] of Object.entries(parts)) cell.addChild(part).name = name;
    return cell;
  };
  const select = vi.fn();
  tabs.setData(['a', 'b', 'c'], select);
  expect(select).not.toHaveBeenCalled();
  tabs.selectedIndex = 1;
  tabs.selectedIndex = 1;
  expect(select.mock.calls).toEqual([[1], [1]]);
  tabs.setRed([false, false, true]);
  const shown = tabs.ui.list.cells.map((cell) => cell.childByName('red')?.visible);
  expect(shown).toEqual([false, false, true]);
});

test('TabExt2: the shown buttons close up, and the ring lies round the pressed one', () => {
  const tabs = blankWidget(TabExt2);
  const select = vi.fn();
  tabs.setData([0, 2, 5], select);
  const { btnAll, btnColor1, btnColor2, btnColor5, imgCampOver } = tabs.ui;
  expect([btnAll.x, btnColor2.x, btnColor5.x, btnColor1.visible]).toEqual([0, 74, 148, false]);
  btnColor5.emit('click');
  expect(select).toHaveBeenCalledExactlyOnceWith(2);
  expect(imgCampOver.x).toBe(136);
});
