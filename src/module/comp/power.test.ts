import { expect, test } from 'vitest';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { AttrSet } from '../../data/AttrSet';
import { frame } from '../../engine/frame';
import { HtmlText, Label } from '../../engine/ui';
import { AttrPair } from '../../net/wire/records';
import { ZhanliUpBox } from '../hero/prefab/ZhanliUpBox';
import { ZDL_effect } from './ZDL_effect';
import { ZDLChangeTip } from './ZDLChangeTip';

test.each([
  [1000, 1200, '+200', 'num_lv', true],
  [1200, 1000, '-200', 'num_hong', true],
  [1200, 0, '', 'num_hong', true],
  [1200, 1200, '', 'num_hong', true],
  [0, 0, '', 'num_hong', false],
])('power from %i to %i reads "%s"', (from, to, text, digits, isShown) => {
  const box = blankWidget(ZhanliUpBox);
  box.setData2('', 1, 2, []);
  box.setData2('', from, to, []);
  expect([box.ui.txtAdd.value, box.ui.txt1.visible]).toEqual([text, isShown]);
  expect(box.ui.txtAdd.skin).toContain(digits);
});

test('attributes that change are told once each', () => {
  const box = blankWidget(ZhanliUpBox);
  const lines = () => box.children.filter((child) => child instanceof HtmlText).map(({ html }) => html);
  const [atk, hp] = [new AttrPair(AttrSet.ATK, 100), new AttrPair(AttrSet.HP, 50)];
  box.setData('', 0, 0, [atk], [atk, hp], true);
  expect(lines()).toHaveLength(1);
  expect(lines()[0]).toContain('全体气血&nbsp;+50');
  box.setData2('', 0, 0, [new AttrPair(AttrSet.HP, 0)]);
  expect(lines()).toEqual([]);
});

test('digits count from 0, and each stops at its own', () => {
  const power = new ZDL_effect();
  power.ZdlHasEff = 3572;
  const shown = () => power.children.filter((child) => child instanceof Label && /\d/.test(child.text));
  const text = () => shown().reduce((all, digit) => all + (digit as Label).text, '');
  const seen = Array.from({ length: 8 }, () => {
    frame.tick(80);
    return text();
  });
  expect(seen).toEqual(['1111', '2222', '3332', '3442', '3552', '3562', '3572', '3572']);
});

test('the next popup comes when the change of power has been shown', () => {
  const tip = ZDLChangeTip.getInstance() as ZDLChangeTip;
  const seen: string[] = [];
  showBlank(ZDLChangeTip);
  PopupQueue.ins.push(() => seen.push('next'));
  frame.tick(1900);
  expect([tip.isOpen, seen]).toEqual([true, []]);
  frame.tick(200);
  expect([tip.isOpen, seen]).toEqual([false, ['next']]);
});
