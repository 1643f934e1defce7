import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { ItemData } from '../../../net/wire/records';
import { PetDrawCardPanel } from './PetDrawCardPanel';
import { PetDrawCardSelectDialog } from './PetDrawCardSelectDialog';
import { PetGiftListPanel } from './PetGiftListPanel';
import { PetGrid } from './PetGrid';
import { PetMainPanel } from './PetMainPanel';
import './RuyiPaintDispatch';

const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const rewards = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});

const item = (id: number, color = 6) => Object.assign(new ItemData(), { id, icon: id, color, cnt: 1 });
const query = (leftTime = 90_000, say = bring) =>
  say('GC_RUYIPAINT_QUERY', { selectItem: item(7611), leftTime, drawCost1: item(504), drawCost2: item(504) });

beforeEach(() => {
  vi.useFakeTimers({ now: 1_000_000 });
  for (const name of ['PetGiftListPanel', 'PetDrawCardSelectDialog', 'PetDrawCardPanel', 'PetMainPanel'] as const)
    panels[name].close();
  frame.tick(4000);
  for (const spy of [tips, rewards]) spy.mockClear();
  sent.length = 0;
  return () => vi.useRealTimers();
});

test('both lists of a draw show as one, and nothing once the page has gone', () => {
  const page = showBlank(PetDrawCardPanel);
  query();
  page.ui.btnDraw2.emit('click');
  page.ui.btnDraw2.emit('click');
  expect(said()).toEqual(['CG_RUYIPAINT_DO 2']);
  push('GC_RUYIPAINT_DO', { items: [item(1), item(2)], moreItems: [item(3)] });
  expect(rewards.mock.lastCall?.[0].map(({ id }) => id)).toEqual([1, 2, 3]);
  page.close();
  push('GC_RUYIPAINT_DO', { items: [item(4)] });
  expect(rewards).toHaveBeenCalledTimes(1);
});

test('the end of a lucky pet asks once, and once more where the answer tells 0 seconds', () => {
  const page = showBlank(PetDrawCardPanel);
  query(5);
  expect(page.ui.txtTime.text).toBe('倒计时：小于1小时');
  const pass = (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      vi.advanceTimersByTime(1000);
      frame.tick(1000);
    }
  };
  pass(8);
  expect(said()).toEqual(['CG_PANEL_OPEN 1107  0']);
  query(0);
  pass(60);
  expect(said()).toEqual(['CG_PANEL_OPEN 1107  0']);
});

test('a tap chooses a pet or takes it back, a long press only previews it', () => {
  showBlank(PetDrawCardPanel);
  query();
  const dialog = showBlank(PetDrawCardSelectDialog);
  bring('GC_RUYIPAINT_SELECT_QUERY', { index: 2, selectItems: [7611, 7612, 7613].map((id) => item(id)) });
  const { list, txtCnt, btnOK } = dialog.ui;
  const tap = (place: number, hold = () => {}) => {
    list.mouseHandler!('down', place, undefined as never);
    hold();
    list.mouseHandler!('click', place, undefined as never);
  };
  expect(txtCnt.html).toBe('1/1');
  tap(1);
  btnOK.emit('click');
  expect([txtCnt.html, tips.mock.lastCall, said()]).toEqual(['0/1', ['请选择守护'], []]);

  const head = blankWidget(PetGrid);
  list.renderHandler!(head, 0, list.array[0]);
  tap(0, () => {
    head.emit('down', { x: 0, y: 0 });
    vi.advanceTimersByTime(600);
    frame.tick(600);
  });
  expect([txtCnt.html, said()]).toEqual(['0/1', ['CG_PET_MAX_PREVIEW 2 7611']]);

  tap(2);
  btnOK.emit('click');
  expect(said()).toEqual(['CG_RUYIPAINT_SELECT_DO 3']);
  const wish = vi.spyOn(panels.PetDrawCardPanel, 'setPetData');
  push('GC_RUYIPAINT_SELECT_DO', { index: 3 });
  push('GC_RUYIPAINT_SELECT_DO', { index: 1 });
  expect([wish.mock.calls.map(([{ id }]) => id), dialog.isOpen]).toEqual([[7613], false]);
});

test('the packs end with the draw, and then both are asked for again', () => {
  const shop = showBlank(PetGiftListPanel);
  shop.setTime(3);
  bring('GC_RUYIPAINT_LIBAO_QUERY', { dailyGet: 0, dailyItem: item(1), list: [] });
  expect([shop.ui.redDaily.visible, shop.ui.txtTime.text]).toEqual([true, '重置倒计时：小于1小时']);
  for (let second = 0; second < 6; second++) {
    vi.advanceTimersByTime(1000);
    frame.tick(1000);
  }
  expect(said()).toEqual(['CG_PANEL_OPEN 1107  0', 'CG_RUYIPAINT_LIBAO_QUERY']);
});

test('an answer that the clock has asked for does not bring back a host that the player has left', () => {
  const host = showBlank(PetMainPanel);
  query();
  host.onRefresh();
  host.close();
  query(90_000, push);
  expect(host.isOpen).toBe(false);
});
