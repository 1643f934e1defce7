import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { CommonUpType } from '../../core/tables/CommonUpType';
import { PanelManager } from '../../core/ui/PanelManager';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import type { DrawResult, ItemData } from '../../net/wire/records';
import '../bag/BagDispatch';
import { listSize } from '../comp/grid/listSize';
import { CommonUpPanel } from '../leaderUp/CommonUpPanel';
import { CommonRewardPanel } from './CommonRewardPanel';
import { previewSize } from './CommonRewardPreviewPanel';
import { HeroTip } from './HeroTip';

const { push } = fakeServer();

const reward = showBlank(CommonRewardPanel);
const celebration = showBlank(CommonUpPanel, CommonUpType.DRAGONSOUL_STAR, 1, [], []);
const nextPopup = vi.fn();
/** Who is presented, and how to go on. */
const tip = HeroTip.getInstance();
const isTipOpen = vi.spyOn(tip, 'isOpen', 'get').mockReturnValue(false);
const heroTip = vi.spyOn(tip, 'open').mockImplementation(() => {
  isTipOpen.mockReturnValue(!PanelManager.isClear);
});

const shown = () => (reward.isOpen ? reward.ui.gridList.list.array.map((item) => (item as ItemData).id) : undefined);
const presented = () => heroTip.mock.lastCall?.[0].heroSimple?.id;
function closeHeroTip() {
  isTipOpen.mockReturnValue(false);
  heroTip.mock.lastCall?.[1]?.();
}
const heroes = (...ids: number[]) => ids.map((id) => ({ heroSimple: { id }, itemData: null }));

beforeEach(() => {
  reward.closeCallback = undefined;
  celebration.closeCallback = undefined;
  reward.close();
  celebration.close();
  PopupQueue.ins.clear();
  vi.clearAllMocks();
});

test('two rewards show one after the other', () => {
  push('GC_ITEM_GET_LIST', { items: [{ id: 1 }] });
  push('GC_ITEM_GET_LIST', { items: [{ id: 2 }] });
  expect(shown()).toEqual([1]);
  frame.tick(300);
  reward.emit('click');
  expect(shown()).toEqual([2]);
  frame.tick(300);
  reward.emit('click');
  expect(shown()).toBeUndefined();
  expect(PopupQueue.ins.isOpen).toBe(false);
});

test('heroes of a queued reveal are those told before it, however long it waits', () => {
  push('GC_ITEM_GET_LIST', { items: [{ id: 1 }] });
  push('GC_SUIPIAN_HERO_FENBAO', { listShowHero: heroes(11, 12) });
  push('GC_SUIPIAN_HERO_USE', { items: [{ id: 2 }] });
  push('GC_SUIPIAN_HERO_FENBAO', { listShowHero: heroes(13) });
  push('GC_SUIPIAN_HERO_USE', { items: [] });
  PopupQueue.ins.push(nextPopup);

  reward.close();
  expect(presented()).toBe(11);
  closeHeroTip();
  expect(presented()).toBe(12);
  expect(shown()).toBeUndefined();
  closeHeroTip();
  expect(shown()).toEqual([2]);
  reward.close();
  expect(presented()).toBe(13);
  expect(nextPopup).not.toHaveBeenCalled();
  closeHeroTip();
  expect(nextPopup).toHaveBeenCalledOnce();
});

test('neither a second reveal nor a reward at once cuts the first one short', () => {
  push('GC_SUIPIAN_HERO_FENBAO', { listShowHero: heroes(11, 12) });
  push('GC_SUIPIAN_HERO_USE', { items: [] });
  push('GC_SUIPIAN_HERO_FENBAO', { listShowHero: heroes(13) });
  push('GC_SUIPIAN_SUMMON_ONEKEY', { items: [{ id: 3 }] });
  PopupQueue.ins.push(nextPopup);
  push('GC_ITEM_GET_LIST_SPEC', { items: [{ id: 2 }] });
  reward.close();
  expect(presented()).toBe(11);
  closeHeroTip();
  expect(presented()).toBe(12);
  closeHeroTip();
  expect(presented()).toBe(13);
  closeHeroTip();
  expect(shown()).toEqual([3]);
  expect(nextPopup).not.toHaveBeenCalled();
  reward.close();
  expect(nextPopup).toHaveBeenCalledOnce();
});

test('a new login ends a reveal, and its own popups show', () => {
  reward.showHero(heroes(11, 12) as DrawResult[], []);
  PopupQueue.ins.clear();
  PanelManager.isClear = true;
  closeHeroTip();
  PanelManager.isClear = false;
  PopupQueue.ins.push(nextPopup);
  expect(nextPopup).toHaveBeenCalledOnce();
});

test('what was won with a celebration shows next; only then comes another popup', () => {
  const items = [{ id: 5 }] as ItemData[];
  panels.CommonUpPanel.open(CommonUpType.HERO_FAXIANG, { faXiangLv: 2 } as never, { desc: '' } as never, items);
  PopupQueue.ins.push(nextPopup);
  frame.tick(1400);
  celebration.emit('click');
  expect(celebration.isOpen).toBe(true);
  frame.tick(200);
  celebration.emit('click');
  expect([celebration.isOpen, shown()]).toEqual([false, [5]]);
  expect(nextPopup).not.toHaveBeenCalled();
  reward.close();
  expect(nextPopup).toHaveBeenCalledOnce();
});

test('the second button closes the popup once and does it again; a later reward without one has none', () => {
  const again = vi.fn();
  const onClose = vi.fn();
  reward.show([], onClose, '', false, ['再来一次', { id: 1, cnt: 2 } as ItemData, again]);
  reward.ui.btn2.emit('click', { stop: vi.fn() });
  expect([onClose.mock.calls.length, again.mock.calls.length, reward.isOpen]).toEqual([1, 1, false]);
  reward.show([]);
  expect(reward.ui.spBtn.visible).toBe(false);
  expect(onClose).toHaveBeenCalledOnce();
});

test.each([
  [1, listSize, { width: 110, height: 140 }],
  [3, listSize, { width: 370, height: 140 }],
  [4, listSize, { width: 520, height: 140 }],
  [5, listSize, { width: 520, height: 300 }],
  [3, previewSize, { width: 274, height: 88, y: 47 }],
  [4, previewSize, { width: 423, height: 88, y: 47 }],
  [5, previewSize, { width: 423, height: 141, y: 20 }],
])('room for %i items', (count, size, expected) => {
  expect(size(count)).toMatchObject(expected);
});

test('a draw result without heroes or items holds nobody up', () => {
  PopupQueue.ins.push(() => reward.showHero([] as DrawResult[], []));
  PopupQueue.ins.push(nextPopup);
  expect(nextPopup).toHaveBeenCalledOnce();
});
