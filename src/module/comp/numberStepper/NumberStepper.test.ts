import { beforeEach, expect, test, vi } from 'vitest';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { NumberStepper } from './NumberStepper';
import { NumberStepper2 } from './NumberStepper2';

let stepper: NumberStepper;
let counts: number[];

beforeEach(() => {
  stage.removeChildren();
  stepper = stage.addChild(blankWidget(NumberStepper));
  stepper.ui.dragPoint.setSize(74, 64).setAnchor(0.5);
  counts = [];
  stepper.change = (count) => counts.push(count);
});

/** Drags the knob from where it stands to these places. */
function drag(...places: number[]) {
  stage.input.down(stepper.ui.dragPoint.x, 0);
  for (const x of places) stage.input.move(x, 0);
  stage.input.up(places.at(-1)!, 0);
}

test('the knob and the fill show the count', () => {
  stepper.setMaxCount(5);
  expect(stepper.ui).toMatchObject({ dragPoint: { x: 273 }, bar: { width: 273 }, txtCnt: { text: '5' } });
  stepper.setCount(1);
  expect(stepper.ui).toMatchObject({ dragPoint: { x: 37 }, bar: { width: 37 }, txtCnt: { text: '1' } });
  expect(counts).toEqual([5, 1]);
});

test('the smallest and the largest count are had only at the ends of the track', () => {
  stepper.setMaxCount(10);
  counts = [];
  drag(272, 38, 0, 500);
  expect(counts).toEqual([9, 2, 1, 10]);
  stepper.setMaxCount(2);
  counts = [];
  drag(150);
  expect(counts).toEqual([1]);
});

test.each([
  ['in the middle', NumberStepper, 7, 2],
  ['at the end of another track', NumberStepper2, 548, 548],
])('a tap on the knob leaves the count as it is: %s', (_, Stepper, most, count) => {
  const other = stage.addChild(blankWidget<NumberStepper2>(Stepper));
  other.ui.dragPoint.setSize(74, 64).setAnchor(0.5);
  other.setMaxCount(most);
  other.setCount(count);
  stage.input.down(other.ui.dragPoint.x, 0);
  stage.input.up(other.ui.dragPoint.x, 0);
  expect(other.getCount()).toBe(count);
});

test('with one count to choose the knob goes back to the end', () => {
  stepper.setMaxCount(1);
  drag(100);
  expect([stepper.ui.dragPoint.x, stepper.getCount()]).toEqual([273, 1]);
});

test('with nothing to choose everything is dead, until there is again', () => {
  const { btnAdd, btnReduce, dragPoint } = stepper.ui;
  stepper.setMaxCount(0);
  expect([btnAdd.disabled, btnReduce.disabled, dragPoint.disabled, stepper.getCount()]).toEqual([true, true, true, 0]);
  stepper.setMaxCount(3);
  expect([btnAdd.disabled, dragPoint.disabled, counts]).toEqual([false, false, [0, 3]]);
});

test('a held button steps on, and says so at the end', () => {
  const tip = vi.spyOn(FloatTip, 'add');
  stepper.setMaxCount(20);
  stepper.setCount(1);
  counts = [];
  stepper.ui.btnAdd.emit('down');
  for (let passed = 0; passed < 750; passed += 50) frame.tick(50);
  stepper.ui.btnAdd.emit('up');
  frame.tick(500);
  expect(counts).toEqual([2, 3, 4]);
  stepper.setCount(1);
  stepper.ui.btnReduce.emit('down');
  expect(tip).toHaveBeenCalledExactlyOnceWith('已是最少');
});
