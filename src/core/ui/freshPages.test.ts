import { expect, test } from 'vitest';
import { Button } from '../../engine/controls/Button';
import { List } from '../../engine/controls/List';
import { frame } from '../../engine/frame';
import { Rect } from '../../engine/geometry';
import { Node } from '../../engine/node';
import { stage } from '../../engine/stage';
import { LangManager } from '../LangManager';
import { panel } from '../panel';
import { guardFreshPages, seeFirst } from './freshPages';
import { showBlank } from './testing';

guardFreshPages();

class Treasure extends panel({ scene: 'treasure.scene', controls: {} }) {}

test('the second of two quick taps does nothing to the page that the first one has brought', () => {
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

test('a press means the entry and the button that lay under the finger when it was aimed', () => {
  const page = showBlank(Treasure);
  const list = page.addChild(new List());
  const done: string[] = [];
  list.setSize(200, 400);
  list.template = () => {
    const row = new Node().setSize(200, 100);
    const button = row.addChild(new Button());
    button.hitArea = new Rect(0, 0, 200, 100);
    button.onClick = () => done.push(`${button.label} ${(row.dataSource as { rewardIndex: number }).rewardIndex}`);
    return row;
  };
  let label = '领取 0:12';
  list.renderHandler = (row) => {
    (row.children[0] as Button).label = label;
  };
  const show = (...rewards: number[]) => {
    list.array = rewards.map((rewardIndex) => ({ rewardIndex, status: done.length }));
    list.settle();
  };
  const tap = (whilePressed = () => {}) => {
    stage.input.down(50, 50);
    whilePressed();
    stage.input.up(50, 50);
  };
  const secondAfter = (change: () => void) => {
    frame.tick(400);
    done.length = 0;
    tap();
    change();
    frame.tick(100);
    tap();
    return done.length;
  };
  show(1, 2, 3);
  expect(secondAfter(() => show(2, 3))).toBe(1);
  frame.tick(300);
  tap();
  expect(done).toEqual(['领取 0:12 1', '领取 0:12 2']);

  const relabel = (text: string) => () => {
    label = text;
    show(2, 3);
  };
  expect(secondAfter(relabel('领取 0:11'))).toBe(2);
  expect(secondAfter(relabel('重置'))).toBe(1);
  // The same entry in another cell.
  expect(secondAfter(() => [show(), show(2)])).toBe(2);
  const button = list.cells[0].children[0];
  expect(secondAfter(() => seeFirst(button, 'a better result'))).toBe(1);

  // What has been turned on or chosen would be turned off again.
  expect(secondAfter(() => Object.assign(list.cells[0].children[0], { selected: true }))).toBe(1);
  expect(secondAfter(() => Object.assign(list.cells[0], { select: true }))).toBe(1);

  frame.tick(400);
  done.length = 0;
  tap(() => show(3));
  expect(done).toEqual([]);

  LangManager.init('en');
  LangManager.initText({ lang: { '{1}秒': '{1}s' } });
  relabel('Next (9s)')();
  expect(secondAfter(relabel('Next (8s)'))).toBe(2);
  relabel('Draw 1')();
  expect(secondAfter(relabel('Draw 10'))).toBe(1);
  LangManager.init('cn');
});

test('an entry that has moved up into the place of another waits, one that the player has scrolled there does not', () => {
  const list = showBlank(Treasure).addChild(new List());
  const pressed: number[] = [];
  list.setSize(200, 400);
  list.template = () => new Node().setSize(200, 100).addChild(new Button()).setSize(200, 100).parent!;
  list.renderHandler = (row, _index, { id }: { id: number }) => {
    seeFirst(row.children[0], id);
    (row.children[0] as Button).onClick = () => pressed.push(id);
  };
  list.array = Array.from({ length: 99 }, (_, id) => ({ id }));
  frame.tick(400);
  const press = () => {
    frame.tick(20);
    stage.input.down(50, 350);
    stage.input.up(50, 350);
  };
  list.scrollTo(50);
  press();
  frame.tick(400);
  list.array = list.array.slice(1);
  press();
  frame.tick(400);
  press();
  expect(pressed).toEqual([53, 54]);

  // At the end those above move down.
  list.scrollTo(99);
  list.settle();
  frame.tick(400);
  list.array = list.array.slice(0, -1);
  press();
  frame.tick(400);
  press();
  expect(pressed).toEqual([53, 54, 97]);
});

test('it answers no other question that has come while the finger was down', () => {
  const page = showBlank(Treasure);
  let answers = 0;
  page.hitArea = new Rect(0, 0, 100, 100);
  page.onClick = () => answers++;
  const tap = (whilePressed = () => {}) => {
    frame.tick(400);
    stage.input.down(50, 50);
    frame.tick(40);
    whilePressed();
    stage.input.up(50, 50);
  };
  tap(() => page.open());
  expect(answers).toBe(0);
  tap();
  expect(answers).toBe(1);
});
