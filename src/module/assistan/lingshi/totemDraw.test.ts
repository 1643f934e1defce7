import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Node } from '../../../engine/ui';
import { ItemData, type LiujinDrawSlot } from '../../../net/wire/records';
import './LiujinDrawDispatch';
import './LingshiMainPanel';
import { TotemCard } from './TotemCard';
import { TotemDrawPanel } from './TotemDrawPanel';
import { TotemDrawRewardPanel } from './TotemDrawRewardPanel';
import { TotemDrawSelectPanel } from './TotemDrawSelectPanel';
import { asksBeforeReset } from './totemRules';

const { sent, bring, push, said } = fakeServer();
const rewards = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
const alert = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});

const item = (id: number, cnt = 1) => Object.assign(new ItemData(), { id, icon: id, name: 'A & B', cnt });

/** The cards lie in the scene before the panel is there. */
class CardBox extends Node {
  constructor() {
    super();
    for (let count = 0; count < 15; count++) this.addChild(blankWidget(TotemCard));
  }
}
Object.assign(TotemDrawPanel.options.controls, { boxCards: CardBox });
const page = showBlank(TotemDrawPanel);
const cards = page.ui.boxCards.children as TotemCard[];

/** Of 15 cards some lie face up. */
const query = (up: Record<number, number>, more = {}) => {
  const list = Array.from({ length: 15 }, (_, place) => {
    const isBig = up[place + 1];
    return { index: place + 1, item: isBig === undefined ? null : item(9), isBig: isBig ?? 0 };
  });
  bring('GC_LIUJINDRAW_QUERY', {
    giftLeftTime: 60,
    list,
    leftCnt: 5,
    cost: item(507, 2),
    selectItem: item(1),
    ...more,
  });
};

beforeEach(() => {
  page.close();
  page.open();
  frame.tick(4000);
  for (const spy of [rewards, alert]) spy.mockClear();
  sent.length = 0;
});

test.each<[string, Record<number, number>, number, boolean]>([
  ['all face up, with a big prize', { 1: 1, 2: 0 }, 2, false],
  ['some face down, none big', { 1: 0, 2: 2 }, 3, false],
  ['some face down, one big', { 1: 1 }, 2, true],
  ['an empty board', {}, 0, false],
])('a reset is asked about: %s', (_, up, count, asks) => {
  const list = Array.from({ length: count }, (_card, place) => ({
    index: place + 1,
    item: up[place + 1] === undefined ? null : item(9),
    isBig: up[place + 1] ?? 0,
  }));
  expect(asksBeforeReset(list as LiujinDrawSlot[])).toBe(asks);
});

test('a card that lies face down turns after a question, until the player wants none any more', () => {
  query({ 1: 0 });
  cards[0].emit('click');
  expect([alert.mock.calls.length, said()]).toEqual([0, []]);
  cards[1].emit('click');
  expect(alert.mock.lastCall?.[1]).toBe('是否花费2个A &amp; B进行唤灵');
  const [, , yes, no] = alert.mock.lastCall!;
  yes!(false);
  cards[1].emit('click');
  expect([alert.mock.calls.length, said()]).toEqual([1, ['CG_LIUJINDRAW_DO 2']]);
  no!(true);
  cards[4].emit('click');
  cards[4].emit('click');
  expect([alert.mock.calls.length, said()]).toEqual([1, ['CG_LIUJINDRAW_DO 5']]);
});

test('what is on a card shows from the middle of its turn; then the board is asked for again', () => {
  query({});
  const { btnDraw } = page.ui;
  btnDraw.emit('click');
  btnDraw.emit('click');
  expect(said()).toEqual(['CG_LIUJINDRAW_DO 0']);
  push('GC_LIUJINDRAW_DO', { index: 7, item: item(9), isBig: 1 });
  frame.tick(60);
  expect([btnDraw.mouseEnabled, cards[6].ui.grid.data, cards[6].scaleX < 1]).toEqual([false, null, true]);
  frame.tick(200);
  expect([btnDraw.mouseEnabled, cards[6].ui.grid.data?.id, cards[6].scaleX]).toEqual([true, 9, 1]);
  expect([said(), rewards.mock.lastCall?.[0].length]).toEqual([['CG_PANEL_OPEN 1113 2 0'], 1]);
});

test('a board that closes in the middle of a turn is whole at the next opening', () => {
  query({});
  push('GC_LIUJINDRAW_DO', { index: 7, item: item(9), isBig: 0 });
  frame.tick(60);
  page.close();
  frame.tick(500);
  expect([page.ui.btnDraw.mouseEnabled, cards[6].scaleX, rewards.mock.calls.length, said()]).toEqual([true, 1, 0, []]);
  push('GC_LIUJINDRAW_DO', { index: 8, item: item(9), isBig: 0 });
  page.open();
  expect([cards[6].isFaceDown, cards[7].isFaceDown]).toEqual([false, true]);
});

test('without a guarantee its count is hidden, without time the packs', () => {
  const shown = () => [page.ui.boxLeft.visible, page.ui.btnPacks.visible];
  query({});
  expect(shown()).toEqual([true, true]);
  query({}, { leftCnt: -1, giftLeftTime: 0 });
  expect(shown()).toEqual([false, false]);
});

test('one grand prize is always chosen', () => {
  const dialog = showBlank(TotemDrawSelectPanel);
  bring('GC_LIUJINDRAW_SELECT_QUERY', { nowIndex: 2, items: [item(1), item(2), item(3)] });
  const { list, btnOK } = dialog.ui;
  const tap = (place: number) => {
    list.mouseHandler!('down', place, undefined as never);
    list.mouseHandler!('click', place, undefined as never);
  };
  tap(1);
  tap(2);
  tap(2);
  btnOK.emit('click');
  expect(said()).toEqual(['CG_LIUJINDRAW_SELECT 3']);
  push('GC_LIUJINDRAW_SELECT', { index: 3 });
  expect(dialog.isOpen).toBe(false);
});

test('the list of prizes tells how many are won', () => {
  const list = Array.from({ length: 15 }, (_, index) => ({ item: item(1), jiaoBiao: 0, isGet: Number(index < 3) }));
  bring('GC_LIUJINDRAW_ITEM_VIEW', { list });
  expect(showBlank(TotemDrawRewardPanel).ui.txtCnt.text).toBe('本轮已抽中：3/15');
});
