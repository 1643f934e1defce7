import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';
import { ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { ItemTip } from '../../popup/ItemTip';
import { ProbabilityPreviewPanel } from '../../popup/ProbabilityPreviewPanel';
import './ActivityDispatch';
import { JuLingPanel } from './draws/JuLingPanel';
import { MohuPanel, previewOrder } from './draws/MohuPanel';
import { stepsTo, TianciPanel } from './draws/TianciPanel';
import { XuanJiBoxPanel } from './draws/XuanJiBoxPanel';
import { sectorAt } from './longgong/LonggongRoundPanel';
import { OpenServerGiftPanel } from './openServer/OpenServerGiftPanel';
import { layRibbon, moveRibbon } from './openServer/ribbon';
import { ShenmiaoPanel } from './shenmiao/ShenmiaoPanel';
import type { SMNode } from './shenmiao/SMNode';

const { sent, push, said, cut } = fakeServer();
vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
function pass(seconds: number) {
  for (let step = 0; step < seconds * 20; step++) frame.tick(50);
}

beforeEach(() => {
  sent.length = 0;
  vi.clearAllMocks();
});

test('a run over the temple board ends with a refusal, and takes no other taps', () => {
  const info = {
    info: { absID: 1, curLv: 1, maxLv: 3, costItem: { id: 1, cnt: 1 }, nowCnt: 9, itemList: [{ index: 1 }] },
  };
  push('GC_ABS_SHENMIAO_QUERY', info);
  const page = showBlank(ShenmiaoPanel);
  const turned = () =>
    sent.flatMap(({ name, fields }) => (name === 'CG_ABS_SHENMIAO_FANPAI' ? Object.values(fields)[1] : []));
  const tap = (slot: number) => (page.ui.board.children[slot - 1] as SMNode).back.emit('click');
  page.ui.btnFive.emit('click');
  tap(9);
  pass(0.1);
  // News leave the piece alone that turns.
  push('GC_ABS_SHENMIAO_MAIN_DAJIANG', { rewardList: [{ needLv: 1 }] });
  pass(0.2);
  push('GC_ABS_SHENMIAO_FANPAI', { index: 2, item: { id: 5 }, isBig: 0, costCnt: 8 });
  pass(0.4);
  expect(turned()).toEqual([2, 3]);
  // No answer comes.
  pass(11);
  tap(9);
  pass(0.4);
  expect(turned()).toEqual([2, 3, 9]);
  push('GC_ABS_SHENMIAO_GONEXT', { absID: 1, list: [{ index: 3, item: { id: 6 } }] });
  tap(10);
  page.close();
  push('GC_ABS_SHENMIAO_QUERY', info);
  showBlank(ShenmiaoPanel);
  pass(11);
  tap(10);
  pass(0.4);
  expect(turned()).toEqual([2, 3, 9, 10]);
  // A run pays for five pieces, and no more.
  for (let time = 0; time < 8; time++) {
    push('GC_ABS_SHENMIAO_FANPAI', { index: Number(turned().at(-1)), item: { id: 5 }, isBig: 0, costCnt: 8 });
    if (!time) page.ui.btnFive.emit('click');
    pass(0.4);
  }
  expect(turned()).toHaveLength(4 + 5);
});

test('the marks of the prizes in the furnace are gone when those of another event are shown', () => {
  const dialog = showBlank(ProbabilityPreviewPanel);
  const [cell, slot] = [new Node(), set(new Grid(), { name: 'reward' })];
  cell.addChild(slot);
  cell.addChild(set(new Label(), { name: 'txt' }));
  const isMarked = () => {
    dialog.ui.list.renderHandler?.(cell, 0, undefined);
    dialog.close();
    return slot.childByName('imgFlag') !== null;
  };
  dialog.close();
  MohuPanel.getInstance().GC_ABS_MOHU_PREVIEW([{ item: new ItemData(), showFlag: 1, order: 0 } as never]);
  const before = isMarked();
  dialog.show1([new ItemData()], [1]);
  expect([before, isMarked()]).toEqual([true, false]);
});

test('whoever has looked at a prize of the strip, and then at something else, can draw', () => {
  const prizes = [1, 2].map((index) => ({ index, item: { id: index, cnt: 1 } }));
  push('GC_ABS_ZHUANPAN_QUERY', { info: { absID: 1, panelID: 2330, list: prizes } });
  const { ui } = showBlank(OpenServerGiftPanel);
  ui.strip.children[0].emit('click');
  const tip = showBlank(ItemTip, new ItemData());
  const drawn = () => {
    ui.btnOne.emit('click');
    return sent.filter(({ name }) => name === 'CG_ABS_ZHUANPAN_DRAW').length;
  };
  expect(drawn()).toBe(0);
  tip.close();
  expect(drawn()).toBe(1);
  OpenServerGiftPanel.getInstance().close();
});

test('a strip goes round, however few prizes it has', () => {
  expect(layRibbon(-3, 2).map(({ place }) => place)).toEqual([1, 0, 1, 0, 1, 0, 1, 0]);
  expect(moveRibbon(layRibbon(0, 3), 290, 3)[0]).toEqual({ x: -10, place: 2 });
  expect(layRibbon(5, 0)[0].place).toBe(0);
});

test('wheels and lights point at what was won', () => {
  expect([337.5, 359, 22, 22.5, 315].map(sectorAt)).toEqual([0, 0, 0, 1, 7]);
  expect([stepsTo(1, 1), stepsTo(10, 3)]).toEqual([10, 39]);
  const prize = (showFlag: number, order: number) => ({ item: { id: 1 } as ItemData, showFlag, order });
  const sorted = [prize(0, 9), prize(2, 1), prize(1, 1), prize(0, 10)].sort(previewOrder);
  expect(sorted.map(({ showFlag, order }) => [showFlag, order])).toEqual([
    [1, 1],
    [2, 1],
    [0, 10],
    [0, 9],
  ]);
});

test('when an event is over its page leads to the exchange once, whatever else it is told', () => {
  const tell = () => push('GC_ABS_SPECIAL_DROP_QUERY', { info: { absID: 1, leftTime: 0 } });
  tell();
  const page = showBlank(JuLingPanel);
  for (const _answer of [1, 2, 3]) {
    tell();
    pass(2);
  }
  expect(sent.filter(({ name }) => name === 'CG_PANEL_OPEN').map(({ fields }) => Object.values(fields)[0])).toEqual([
    2343,
  ]);
  page.close();
});

test('blessings that the server has shown by itself are asked for by their event after a lost connection', () => {
  push('GC_ABS_TIANCI_GIFT_QUERY', { absID: 7 });
  const page = showBlank(TianciPanel);
  said();
  cut()();
  expect(said()).toContain('CG_PANEL_OPEN 2338 7 0');
  page.close();
});

test('what was heard after a box was opened stays until there is something else to say', () => {
  const tell = (desc: string) => push('GC_ABS_XUANJI_BOX_QUERY', { info: { absID: 1, desc, cnt: 0 } });
  tell('今日有奖|规则');
  const { ui } = showBlank(XuanJiBoxPanel);
  push('GC_ABS_XUANJI_BOX_OPEN', { text: '奖在右边' });
  tell('今日有奖|规则');
  pass(0.1);
  expect([ui.txtNews.text, ui.txtMore.html]).toEqual(['奖在右边', '规则']);
  tell('明日有奖|规则');
  pass(0.1);
  expect(ui.txtNews.text).toBe('明日有奖');
  ui.btnShare.emit('click');
  expect(ui.btnShare.disabled).toBe(true);
});
