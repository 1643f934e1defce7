import { expect, test } from 'vitest';
import { List } from '../../engine/controls/List';
import { Node } from '../../engine/node';
import { stage } from '../../engine/stage';
import { speakWhenEmpty } from './emptyLists';

function listOf(width: number, height: number) {
  const list = stage.addChild(new List());
  list.setSize(width, height);
  return list;
}
const speaks = (list: List) => list.childByName('emptyNote') !== null;

test('a list that fills a screen tells that it is empty, until it is filled', () => {
  const [page, row, waiting, ownWords] = [listOf(640, 800), listOf(640, 100), listOf(640, 800), listOf(640, 800)];
  speakWhenEmpty({ page, row, waiting });
  speakWhenEmpty({ ownWords, boxEmpty: new Node() });
  for (const list of [page, row, ownWords]) list.array = [];
  waiting.array = undefined;
  expect([page, row, waiting, ownWords].map(speaks)).toEqual([true, false, false, false]);
  page.array = [1];
  expect(speaks(page)).toBe(false);
});
