import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { SoundManager } from '../../core/SoundManager';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { loader } from '../../engine/loader';
import { MsgSender } from '../../net/MsgSender';
import { DrawCardInfo, DrawResult, HeroSimple, ItemData } from '../../net/wire/records';
import '../bag/BagDispatch';
import { DrawCardItem } from './DrawCardItem';
import { DrawCardList } from './DrawCardList';
import './DrawCardDispatch';
import { DrawCardMainPanel } from './DrawCardMainPanel';
import { DrawCardPanel } from './DrawCardPanel';
import { DrawCardScorePanel } from './DrawCardScorePanel';
import { DrawGodPanel } from './DrawGodPanel';

const { sent, bring, push } = fakeServer();
vi.spyOn(console, 'log').mockImplementation(() => {});
const [save, restore, music] = (['saveMusic', 'playRecordMusic', 'playMusic'] as const).map((name) =>
  vi.spyOn(SoundManager, name).mockImplementation(() => {}),
);
const hasFile = vi.spyOn(loader, 'has').mockReturnValue(true);
const reward = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
const tip = vi.spyOn(panels.HeroTip, 'open').mockImplementation(() => {});

const info = (drawType: number) => ({
  ...{ drawType, buyCost1: 280, buyCost2: 2680, useItem1: { id: 501, cnt: 1 }, useItem2: { id: 501, cnt: 10 } },
});
const blank = Object.assign(new DrawCardInfo(), info(1), { useItem1: new ItemData(), useItem2: new ItemData() });
showBlank(DrawCardPanel, blank).close();
showBlank(DrawGodPanel, blank).close();
const list = showBlank(DrawCardList, [new DrawResult(new HeroSimple())], 1);
for (let place = 0; place < 11; place++) {
  (place ? list.ui.boxTen : list.ui.boxOne).addChild(blankWidget(DrawCardItem));
}
list.close();
bring('GC_DRAWCARD_QUERY', { info: info(1) });
const host = showBlank(DrawCardMainPanel);

function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += 50) frame.tick(50);
}

const names = () => sent.map(({ name }) => name);
const draws = () => sent.filter(({ name }) => name === 'CG_DRAWCARD_DRAW').map(({ fields }) => Object.values(fields));
const heroes = (...colors: number[]) =>
  colors.map((color) => ({ isHero: 1, heroSimple: { id: color, color }, itemData: { id: 9, cnt: 1 } }));

/** The server's answer to a draw. */
function reveal(drawType: number, ...colors: number[]) {
  push('GC_DRAWCARD_DRAW', { drawType, items: [{ id: 122, cnt: 2 }] });
  push('GC_DRAWCARD_DRAW_LIST', { cardList: heroes(...colors) });
}

beforeEach(() => {
  for (const screen of [list, panels.Alert, panels.DrawCardScorePanel, host]) screen.close();
  pass(3000);
  push('GC_ITEM_LIST', { items: [{ id: 501, cnt: 20 }] });
  bring('GC_DRAWCARD_QUERY', { info: { ...info(1), isSkipAni: 1 } });
  sent.length = 0;
  vi.clearAllMocks();
});

test('a draw is sent once, however often the buttons are tapped; one that is refused leaves the music alone', () => {
  const { btnOne, btnTen } = panels.DrawCardPanel.ui;
  for (const button of [btnTen, btnTen, btnOne]) button.emit('click');
  expect(draws()).toEqual([[1, 2, 1]]);
  pass(15_000);
  btnOne.emit('click');
  expect(draws()).toEqual([
    [1, 2, 1],
    [1, 1, 1],
  ]);
  expect([save, music].map((spy) => spy.mock.calls.length)).toEqual([0, 0]);
});

test('a free draw is used up when it is sent: after a lost answer the next tap has the price told, and spends nothing', () => {
  const tell = (leftFreeCnt: number) => push('GC_DRAWCARD_QUERY', { info: { ...info(1), leftFreeCnt } });
  const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
  const { btnOne } = panels.DrawCardPanel.ui;
  push('GC_ITEM_LIST', { items: [] });
  host.close();
  MsgSender.CG_PANEL_OPEN(1004, '1');
  tell(1);
  sent.length = 0;
  btnOne.emit('click');
  pass(12_000);
  btnOne.emit('click');
  expect(names()).toEqual(['CG_DRAWCARD_DRAW', 'CG_PANEL_OPEN']);
  tell(0);
  pass(1000);
  btnOne.emit('click');
  expect([names().length, ask.mock.calls.length]).toEqual([2, 1]);
});

test('jade is spent only after a question, until the player wants no more of them', () => {
  push('GC_ITEM_LIST', { items: [] });
  const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
  const answer = (isTicked: boolean) => ask.mock.lastCall![2]!(isTicked);
  panels.DrawCardPanel.ui.btnTen.emit('click');
  expect([ask.mock.calls.length, draws()]).toEqual([1, []]);
  answer(true);
  expect(draws()).toEqual([[1, 2, 1]]);
  panels.DrawCardPanel.ui.btnTen.emit('click');
  expect(draws()).toHaveLength(1);
  reveal(1, 3, 3);
  pass(1000);
  list.ui.btnAgain.emit('click');
  expect([ask.mock.calls.length, draws()[1]]).toEqual([1, [1, 2, 0]]);
});

test('the player turns the good cards, draws again, and leaves in the middle of it', () => {
  reveal(1, 5, 3, 6);
  list.emit('click');
  expect([list.isOpen, tip.mock.calls.length, save.mock.calls.length]).toEqual([true, 0, 1]);
  pass(1000);
  for (let tap = 0; tap < 3; tap++) list.emit('click');
  pass(600);
  expect(tip).toHaveBeenCalledOnce();
  tip.mock.lastCall![1]!();
  expect(list.ui.boxBar.visible).toBe(false);
  list.emit('click');
  pass(600);
  tip.mock.lastCall![1]!();
  expect([tip.mock.calls.length, list.ui.boxBar.visible]).toEqual([2, true]);

  list.ui.btnAgain.emit('click');
  list.ui.btnAgain.emit('click');
  panels.DrawCardPanel.ui.btnTen.emit('click');
  expect(draws()).toEqual([[1, 2, 0]]);
  reveal(1, 6, 3);
  pass(1000);
  list.emit('click');
  pass(600);
  list.close();
  expect([save, restore].map((spy) => spy.mock.calls.length)).toEqual([1, 1]);
  expect(reward).toHaveBeenCalledExactlyOnceWith(
    [expect.objectContaining({ id: 122, cnt: 4 })],
    expect.anything(),
    '（良品英雄自动分解）',
  );
  // The hero who is still presented has nothing to go back to.
  tip.mock.lastCall![1]!();
  expect(list.isOpen).toBe(false);
});

test('no card comes in before its picture, unless that takes too long', () => {
  hasFile.mockReturnValue(false);
  reveal(1, 3, 3);
  const [first] = list.ui.boxTen.children;
  pass(1000);
  expect(first.visible).toBe(false);
  pass(1000);
  expect(first.visible).toBe(true);
  hasFile.mockReturnValue(true);
});

test('what a page has asked for does not bring it back after the player has left', () => {
  host.onRefresh();
  host.close();
  push('GC_DRAWCARD_QUERY', { info: info(1) });
  expect(host.isOpen).toBe(false);
  bring('GC_DRAWCARD_QUERY', { info: info(11) });
  expect([host.isOpen, panels.DrawCardPanel.inStage(), host.ui.tab.selectedIndex]).toEqual([true, true, 1]);
});

test('a camp has to be chosen, and stays chosen while its draw has no answer', () => {
  const say = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  const { ui } = panels.DrawGodPanel;
  bring('GC_DRAWCARD_QUERY', { info: info(3) });
  sent.length = 0;
  ui.btnTen.emit('click');
  expect([say.mock.lastCall?.[0], names()]).toEqual(['请先点击妖、众、仙进行阵营选择', []]);

  ui.btnCamp5.emit('click');
  ui.btnTen.emit('click');
  bring('GC_DRAWCARD_QUERY', { info: info(5) });
  reveal(5, 5);
  const [items, onClose, , , again] = reward.mock.lastCall!;
  expect([items.map(({ id }) => id), again?.[0]]).toEqual([[9, 122], '再来一次']);
  onClose?.();
  again?.[2]();
  ui.btnOne.emit('click');
  expect(draws()).toEqual([
    [5, 2, 1],
    [5, 2, 0],
  ]);

  push('GC_DRAWCARD_DRAW_LIST', { cardList: [] });
  reward.mock.lastCall![1]?.();
  bring('GC_DRAWCARD_QUERY', { info: info(3) });
  push('GC_ITEM_LIST', { items: [] });
  ui.btnCamp4.emit('click');
  sent.length = 0;
  ui.btnOne.emit('click');
  expect(names()).toEqual(['CG_ITEM_PATH']);
});

test('points draw a hero once they and the payments are enough, and the dialog learns what is left of them', () => {
  const told = { maxJifen: 400, needCharge: 98, heroes: [] };
  push('GC_DRAWCARD_HUANLING_QUERY', { ...told, jifen: 400, curCharge: 97 });
  const dialog = showBlank(DrawCardScorePanel);
  expect(dialog.ui.btnDraw.disabled).toBe(true);
  push('GC_DRAWCARD_HUANLING_QUERY', { ...told, jifen: 400, curCharge: 98 });
  expect([dialog.ui.btnDraw.disabled, dialog.ui.txtLock.html]).toEqual([false, '']);
  dialog.ui.btnDraw.emit('click');
  dialog.ui.btnDraw.emit('click');
  expect(draws()).toEqual([[2, 1, 1]]);
  dialog.onRefresh();
  expect(names()).toContain('CG_DRAWCARD_HUANLING_QUERY');
});
