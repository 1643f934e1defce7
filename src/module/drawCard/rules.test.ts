import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { DrawCardInfo, DrawResult, HeroSimple, ItemData } from '../../net/wire/records';
import '../bag/BagDispatch';
import { drawPrice, mergeItems, ONE, ripeness, TEN, tabOf, takesJade } from './drawRules';
import { Reveal } from './Reveal';

const { push } = fakeServer();
const TICKET = 501;
const JADE = 102;

const info = (drawType: number, leftFreeCnt = 0) =>
  Object.assign(new DrawCardInfo(), {
    ...{ drawType, leftFreeCnt, buyCost1: 280, buyCost2: 2680 },
    useItem1: Object.assign(new ItemData(TICKET, 1), { icon: 7 }),
    useItem2: Object.assign(new ItemData(TICKET, 10), { icon: 7 }),
  });

function own(tickets: number, jade: number) {
  push('GC_ITEM_LIST', { items: [{ id: TICKET, cnt: tickets }] });
  push('GC_TIEM_DIGIT', { id: JADE, value: jade });
}

beforeEach(() => own(0, 0));

test.each([
  ['a free draw', 1, 1, ONE, 0, 0, [0, '免费', '#7fb87b', false]],
  ['ten are never free', 1, 1, TEN, 0, 3000, [JADE, '2680', '#d1ccba', true]],
  ['enough tickets', 1, 0, TEN, 10, 0, [7, '10', '#d1ccba', false]],
  ['too few tickets', 1, 0, TEN, 9, 2679, [JADE, '2680', '#ba5e52', true]],
  ['what friends give can not be bought', 11, 0, ONE, 0, 9999, [7, '1', '#ba5e52', false]],
])('the price of a draw: %s', (_, drawType, free, count, tickets, jade, expected) => {
  own(tickets, jade);
  const shown = info(drawType, free);
  const { icon, text, color } = drawPrice(shown, count);
  expect([icon, text, color, takesJade(shown, count)]).toEqual(expected);
});

test('tabs, points and stacks', () => {
  expect([1, 2, 11, 3, 4, 6].map(tabOf)).toEqual([0, 0, 1, 2, 2, 2]);
  expect([29, 30, 59, 60, 99, 100, 130].map((points) => ripeness(points, 100))).toEqual([0, 1, 1, 2, 2, 3, 3]);
  const items = [new ItemData(5, 3), new ItemData(6, 1), new ItemData(5, 4)];
  expect(mergeItems(items).map(({ id, cnt }) => [id, cnt])).toEqual([
    [5, 7],
    [6, 1],
  ]);
  expect(items[0].cnt).toBe(3);
});

const drawn = (...colors: number[]) =>
  colors.map((color) => Object.assign(new DrawResult(Object.assign(new HeroSimple(), { color })), { isHero: 1 }));

test('a reveal: all come in, the good ones are turned one after the other, and then it is over', () => {
  const reveal = new Reveal(drawn(5, 4, 6), 1);
  expect([reveal.stage, reveal.turn()]).toEqual(['coming', undefined]);
  expect([reveal.cameIn(), reveal.cameIn(), reveal.cameIn()]).toEqual([false, false, true]);
  expect([reveal.stage, reveal.turn(), reveal.turn()]).toEqual(['turning', 0, undefined]);
  reveal.turned();
  expect([reveal.stage, reveal.turn()]).toEqual(['turning', 2]);
  expect(reveal.stage).toBe('turning');
  reveal.turned();
  expect([reveal.stage, reveal.turn()]).toEqual(['over', undefined]);
});

test('whoever draws by the thousand waits for the best only, and what is shown at once waits for nobody', () => {
  const covered = (type: number) => {
    const reveal = new Reveal(drawn(4, 5, 6), type);
    return [0, 1, 2].filter((index) => reveal.isCovered(index));
  };
  expect([covered(11), covered(0), covered(-1)]).toEqual([[1, 2], [2], []]);
  expect(new Reveal(drawn(6), -1).stage).toBe('over');
});
