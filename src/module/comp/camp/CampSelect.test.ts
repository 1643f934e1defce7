import { afterEach, expect, test, vi } from 'vitest';
import { blankWidget } from '../../../core/ui/testing';
import { HeroData } from '../../../data/HeroData';
import { Node } from '../../../engine/ui';
import { HeroSimple } from '../../../net/wire/records';
import { CampSelect } from './CampSelect';

afterEach(() => {
  HeroData.CAMP6_OPEN = 0;
});

function makeBar() {
  const bar = blankWidget(CampSelect);
  for (const button of Object.values(bar.ui) as Node[]) button.addChild(new Node()).name = 'red';
  return bar;
}

const shown = (bar: CampSelect) => {
  const { btnAll, btnCamp4, btnCamp5, btnCamp1, btnCamp6 } = bar.ui;
  return [btnAll, btnCamp4, btnCamp5, btnCamp1, btnCamp6].map((button) => button.childByName('red')!.visible);
};

test('every change of camp or job is told once', () => {
  const bar = makeBar();
  const heard = vi.fn();
  bar.setHandler(heard);
  for (const button of [bar.ui.btnCamp5, bar.ui.btnCamp5, bar.ui.btnJob6]) button.emit('click');
  const hero = Object.assign(new HeroSimple(), { camp: 5, job: 6 });
  expect([bar.allows(hero), bar.allows(new HeroSimple())]).toEqual([true, false]);
  bar.reset();
  expect(bar.allows(new HeroSimple())).toBe(true);
  bar.resetAll();
  bar.selectedIndex = 0;
  expect(heard.mock.calls).toEqual([
    [5, 0],
    [5, 6],
    [0, 0],
    [0, 0],
  ]);
});

test.each([
  [0, false, false],
  [1, false, true],
  [1, true, false],
])('saints are offered where their camp is open (%i) and not left out (%s): %s', (open, isHidden, expected) => {
  HeroData.CAMP6_OPEN = open;
  const bar = makeBar();
  bar.hideCamp6(isHidden);
  expect(bar.ui.btnCamp6.visible).toBe(expected);
});

test('a red dot on any camp is one on all camps, and none on a job', () => {
  const bar = makeBar();
  bar.setCampReds([2, 4]);
  expect(shown(bar)).toEqual([true, false, true, false, true]);
  expect(bar.ui.btnJob1.childByName('red')!.visible).toBe(false);
  bar.setCampReds([]);
  expect(shown(bar)).toEqual([false, false, false, false, false]);
});
