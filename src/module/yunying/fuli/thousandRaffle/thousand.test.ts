import { beforeEach, expect, test, vi } from 'vitest';
import type { Given } from '../../../../../protocol/codec';
import { fakeServer } from '../../../../../protocol/fakeServer';
import { forgetWaived } from '../../../../core/askOnce';
import { Alert } from '../../../../core/ui/Alert';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { showBlank } from '../../../../core/ui/testing';
import { frame } from '../../../../engine/frame';
import type { ServerFields } from '../../../../net/wire/messages';
import '../../../channel/HwDispatch';
import { ScoreGiftPanel } from '../../../channel/gifts/ScoreGiftPanel';
import { DrawCardList } from '../../../drawCard/DrawCardList';
import '../../YunyingDispatch';
import { ThousandRafflePanel } from './ThousandRafflePanel';
import { ThousanRaffleReplace } from './ThousanRaffleReplace';

const { sent, push } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(Alert.getInstance(), 'open').mockImplementation(() => {});
const gift = vi.spyOn(ScoreGiftPanel.getInstance(), 'open').mockImplementation(() => {});
const reveal = vi.spyOn(DrawCardList.getInstance(), 'open').mockImplementation(() => {});

const CORE = 3;
type State = Given<ServerFields['GC_THOUSAND_DRAW_QUERY']>;
/** So many groups; the third is that of a core hero, and so is the fifth if `isCore`. */
function tell(count: number, { isCore = false, ...more }: State & { isCore?: boolean } = {}) {
  const thousandDraw = Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    hero: { id: 1, name: `hero ${index + 1}`, colorBiaoQian: index + 1 === CORE || (isCore && index === 4) ? 1 : 0 },
  }));
  const times = { leftTime: 60, nextRoundLeftTime: 0, curRound: 1, totalRound: 3 };
  push('GC_THOUSAND_DRAW_QUERY', { thousandDraw, btnStatus: 1, count: 5, getID: 0, ...times, ...more });
}
const asked = () =>
  sent.flatMap(({ name, fields }) => (name.startsWith('CG_THOUSAND') ? [[name, ...Object.values(fields)]] : []));
/** What the last question said; `isYes` answers it, and ticks its box if `ticks`. */
function answer(isYes: boolean, ticks = false) {
  const [, text, onYes, onNo] = ask.mock.lastCall ?? [];
  ask.mockClear();
  (isYes ? onYes : onNo)?.(ticks);
  return text;
}

let page: ThousandRafflePanel;
beforeEach(() => {
  frame.tick(1100);
  ThousanRaffleReplace.getInstance().close();
  ThousandRafflePanel.getInstance().close();
  forgetWaived();
  sent.length = 0;
  vi.clearAllMocks();
  tell(3);
  page = showBlank(ThousandRafflePanel);
});
const slots = () => [page.ui.item1, page.ui.item2, page.ui.item3, page.ui.item4].map(({ ui }) => ui);

test('a group can be taken for good once there are four, and only one of them', () => {
  expect(slots().map(({ imgEmpty, btnChoose }) => [imgEmpty.visible, btnChoose.visible, btnChoose.gray])).toEqual([
    ...[1, 2, 3].map(() => [false, true, true]),
    [true, false, true],
  ]);
  slots()[0].btnChoose.emit('click');
  expect([tip.mock.lastCall, ask.mock.calls]).toEqual([['请完成4次召唤后即可选择'], []]);
  tell(4);
  slots()[1].btnChoose.emit('click');
  answer(true);
  slots()[1].btnChoose.emit('click');
  expect([asked(), ask.mock.calls]).toEqual([[['CG_THOUSAND_DRAW_GET', 2]], []]);
  push('GC_THOUSAND_DRAW_GET', { id: 1 });
  push('GC_THOUSAND_DRAW_GET_LIST', {});
  expect([reveal.mock.calls.length, page.ui.boxTime.visible]).toEqual([1, false]);
  tell(4, { getID: 2 });
  expect(slots().map(({ card, imgChosen, btnChoose }) => [card.gray, imgChosen.visible, btnChoose.visible])).toEqual([
    [true, false, false],
    [false, true, false],
    [true, false, false],
    [true, false, false],
  ]);
});

test('a fifth group waits for its decision: the button leads there, as does the end of its reveal', () => {
  const replace = ThousanRaffleReplace.getInstance();
  tell(4);
  page.ui.btnDraw.emit('click');
  push('GC_THOUSAND_DRAW_DRAWCARD_LIST', {});
  tell(5);
  frame.tick(1000);
  page.onRefresh();
  expect(replace.isOpen).toBe(true);
  replace.close();
  sent.length = 0;
  page.ui.btnDraw.emit('click');
  expect([replace.isOpen, asked()]).toEqual([true, []]);
  // After the last draw, too.
  replace.close();
  tell(5, { btnStatus: 0, count: 0 });
  page.ui.btnPending.emit('click');
  expect([page.ui.btnDraw.visible, replace.isOpen]).toEqual([false, true]);
});

test('nothing is thrown away or replaced unasked, nor by an answer that is still to come', () => {
  tell(5, { isCore: true });
  const { ui } = showBlank(ThousanRaffleReplace);
  const summon = () => ui.btnAgain.emit('click');
  summon();
  expect(answer(false, true)).toContain('绝品核心英雄');
  summon();
  expect(answer(false)).toContain('hero 5');
  expect(asked()).toEqual([]);
  ui.item3.ui.btnReplace.emit('click');
  expect(answer(false)).toContain('hero 3');
  ui.item2.ui.btnReplace.emit('click');
  expect(answer(true, true)).toBe('是否替换此召唤结果？');
  // Until that has been done nothing else is.
  ui.item1.ui.btnReplace.emit('click');
  summon();
  expect([asked(), ask.mock.calls]).toEqual([[['CG_THOUSAND_DRAW_TIHUAN', 2]], []]);
  tell(4);
  summon();
  expect([asked().at(-1), ask.mock.calls]).toEqual([['CG_THOUSAND_DRAW_DRAWCARD'], []]);
});

test.each([
  ['the last round is over', { leftTime: 0, curRound: 3 }, '剩余时间：', '已结束'],
  ['another round has begun', { leftTime: 0, curRound: 2 }, '剩余时间：', '已开启'],
  ['the next round is awaited', { leftTime: 0, nextRoundLeftTime: 90_100 }, '下轮开放时间：', '1天1时'],
])('%s', (_name, state, caption, time) => {
  tell(3, state);
  expect([page.ui.txtCaption.text, page.ui.txtTime.text]).toEqual([caption, time]);
});

test('whoever is to rate the game is asked when he leaves', () => {
  push('GC_HW_GAME_SCORE_QUERY', {});
  expect(gift).not.toHaveBeenCalled();
  page.close();
  page.close();
  expect(gift).toHaveBeenCalledTimes(1);
});
