import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { MsgSender } from '../../net/MsgSender';
import { ItemData } from '../../net/wire/records';
import './dragonSoul/DragonSoulDispatch';
import { DragonSoulDrawPanel } from './dragonSoul/DragonSoulDrawPanel';
import { DragonSoulDrawReward } from './dragonSoul/DragonSoulDrawReward';
import './dragonSoul/DragonSoulMainPanel';
import { LinggenDrawPanel } from './linggen/LinggenDrawPanel';
import { LinggenDrawSelectDialog } from './linggen/LinggenDrawSelectDialog';
import './linggen/LinggenMainPanel';
import './linggen/LiugenDrawDispatch';
import './shenbing/ShenbingMainPanel';
import { TianGongDrawPanel } from './shenbing/TianGongDrawPanel';
import { TianGongSelectPanel } from './shenbing/TianGongSelectPanel';
import './shenbing/TiangongDrawDispatch';
import { TianZunGiftPanel } from '../tianZun/TianZunGiftPanel';

const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const rewards = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});

const item = (id: number, color = 6) => Object.assign(new ItemData(), { id, icon: id, color, cnt: 1 });

beforeEach(() => {
  for (const name of ['LinggenDrawPanel', 'TianGongDrawPanel', 'DragonSoulDrawPanel'] as const) panels[name].close();
  frame.tick(4000);
  for (const spy of [tips, rewards]) spy.mockClear();
  sent.length = 0;
});

test('roots beyond those of the realm are hidden, and so is a wish that nobody has made', () => {
  const page = showBlank(LinggenDrawPanel);
  const { ui } = page;
  const roots = (count: number, selectItem: ItemData | null) =>
    bring('GC_LIUGEN_DRAW_QUERY', {
      showItems: Array.from({ length: count }, (_, index) => item(7801 + index)),
      ...{ selectItem, leftCnt: 9, leftTime: 0 },
    });
  roots(6, item(1));
  expect([ui.root6.visible, ui.wish.visible, ui.txtLeft.text]).toEqual([true, true, '9']);
  roots(2, null);
  expect([ui.root2.visible, ui.root3.visible, ui.wish.visible]).toEqual([true, false, false]);
  ui.root2.emit('click');
  ui.btnDraw2.emit('click');
  expect(said()).toEqual(['CG_LINGGEN_VIEW_QUERY 1 7802 0', 'CG_LIUGEN_DRAW_DO 10']);
});

test('the forge sends the pool that was told last, and only the first one grants a wish', () => {
  const { ui } = showBlank(TianGongDrawPanel);
  const pool = (drawTab: number, selectItem: ItemData | null = null) =>
    bring('GC_TIANGONG_DRAW_QUERY', { drawTab, selectItem, isDot: 8 });
  pool(1);
  expect([ui.btnAdd.visible, ui.wish.visible, ui.btnPacks.visible, ui.txtTitle.text]).toEqual([
    ...[true, false, true],
    '绝世神兵',
  ]);
  ui.btnPool1.emit('click');
  ui.btnPool2.emit('click');
  ui.btnDraw1.emit('click');
  expect(said()).toEqual(['CG_TIANGONG_DRAW_QUERY 2', 'CG_TIANGONG_DRAW_DO 1 1']);
  push('GC_TIANGONG_DRAW_DO', { items: [item(1)] });
  pool(2, item(3));
  const hidden = [ui.btnAdd, ui.wish, ui.btnChange, ui.btnPacks, ui.boxLeft];
  expect(hidden.filter(({ visible }) => visible)).toEqual([]);
  ui.btnDraw2.emit('click');
  expect(said()).toEqual(['CG_TIANGONG_DRAW_DO 2 10']);
});

test.each([
  ['请选择1个灵根', LinggenDrawSelectDialog, 'GC_LIUGEN_DRAW_SELECT_QUERY', 'CG_LIUGEN_DRAW_SELECT_DO 12'],
  ['请选择1个神兵', TianGongSelectPanel, 'GC_TIANGONG_DRAW_SELECT_QUERY', 'CG_TIANGONG_DRAW_SELECT_DO 12'],
] as const)('a wish is sent by its id, and none is refused: %s', (refusal, Dialog, question, answer) => {
  const { list, btnOK } = showBlank(Dialog as typeof LinggenDrawSelectDialog).ui;
  const tap = (place: number) => {
    list.mouseHandler!('down', place, undefined as never);
    list.mouseHandler!('click', place, undefined as never);
  };
  push(question, { itemId: 11, list: [item(11), item(12)] });
  tap(0);
  btnOK.emit('click');
  expect([tips.mock.lastCall, said()]).toEqual([[refusal], []]);
  tap(1);
  btnOK.emit('click');
  btnOK.emit('click');
  expect(said()).toEqual([answer]);
});

test('special souls show one by one, before all that was drawn, the finest first', () => {
  showBlank(DragonSoulDrawPanel);
  const shown = () => rewards.mock.calls.map(([items]) => items.map(({ id }) => id));
  const results = [item(1, 4), item(2, 7), item(3, 5), item(4, 7)];
  const draw = (...special: number[]) =>
    push('GC_LONGTENGSEA_DO', {
      results: results.map((one) => ({ type: special.includes(one.id) ? 2 : 1, item: one })),
    });
  draw();
  expect(shown()).toEqual([[2, 4, 3, 1]]);
  draw(2, 3);
  const reveal = showBlank(DragonSoulDrawReward, [item(2), item(3)], results);
  expect(reveal.ui.grid.data?.id).toBe(2);
  reveal.emit('click');
  expect([reveal.ui.grid.data?.id, rewards.mock.calls.length]).toEqual([3, 1]);
  reveal.emit('click');
  expect([reveal.isOpen, rewards.mock.calls.length]).toEqual([false, 2]);
});

test('a pack that is bought last does not bring back the shop that the player has left', () => {
  const shop = showBlank(TianZunGiftPanel);
  const tell = () => push('GC_LIUGEN_DRAW_LIBAO_QUERY', { list: [], leftTime: 60 });
  tell();
  MsgSender.CG_LIUGEN_DRAW_LIBAO_BUY(1);
  shop.close();
  tell();
  expect(shop.isOpen).toBe(false);
  MsgSender.CG_LIUGEN_DRAW_LIBAO_QUERY();
  tell();
  expect(shop.isOpen).toBe(true);
});
