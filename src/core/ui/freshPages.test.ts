import { expect, test } from 'vitest';
import { frame } from '../../engine/frame';
import { Rect } from '../../engine/geometry';
import { Node } from '../../engine/node';
import { stage } from '../../engine/stage';
import { panel } from '../panel';
import { guardFreshPages } from './freshPages';
import { showBlank } from './testing';

class Treasure extends panel({ scene: 'treasure.scene', controls: {} }) {}

test('the second of two quick taps does nothing to the page that the first one has brought', () => {
  guardFreshPages();
  const page = showBlank(Treasure);
  let paid = 0;
  page.hitArea = new Rect(0, 0, 100, 100);
  page.onClick = () => paid++;
  const tap = () => {
    stage.input.down(50, 50);
    frame.tick(50);
    stage.input.up(50, 50);
  };
  tap();
  frame.tick(200);
  tap();
  expect(paid).toBe(0);
  tap();
  expect(paid).toBe(1);
});

test('nor to the page that the first one has uncovered', () => {
  class Notice extends panel({ scene: 'notice.scene', controls: {} }) {}
  const [page, notice] = [showBlank(Treasure), showBlank(Notice)];
  let paid = 0;
  for (const part of [page, notice]) part.hitArea = new Rect(0, 0, 100, 100);
  page.onClick = () => paid++;
  notice.onClick = () => notice.close();
  const tap = (x: number) => {
    stage.input.down(x, 50);
    stage.input.up(x, 50);
  };
  frame.tick(400);
  tap(50);
  frame.tick(100);
  tap(52);
  expect([notice.isOpen, paid]).toEqual([false, 0]);
  tap(95);
  frame.tick(300);
  tap(50);
  expect(paid).toBe(2);
});

test('nor to a button that has come in place of the first one', () => {
  const page = showBlank(Treasure);
  const [start, end] = [page.addChild(new Node()), page.addChild(new Node())];
  for (const button of [start, end]) button.hitArea = new Rect(0, 0, 100, 100);
  let isEnded = false;
  end.visible = false;
  start.onClick = () => {
    start.visible = false;
    end.visible = true;
  };
  end.onClick = () => {
    isEnded = true;
  };
  const tap = () => {
    stage.input.down(50, 50);
    stage.input.up(50, 50);
  };
  frame.tick(400);
  tap();
  frame.tick(150);
  tap();
  expect([end.visible, isEnded]).toEqual([true, false]);
  frame.tick(300);
  tap();
  expect(isEnded).toBe(true);
});

test('nor does it close a dialog whose view is still to come', () => {
  class Question extends panel({ scene: 'question.scene', mask: 0.6, dialog: true, controls: {} }) {}
  const question = Question.getInstance();
  question.open();
  const tapBeside = () => {
    stage.input.down(50, 50);
    stage.input.up(50, 50);
  };
  tapBeside();
  expect(question.isOpen).toBe(true);
  frame.tick(400);
  tapBeside();
  expect(question.isOpen).toBe(false);
});
