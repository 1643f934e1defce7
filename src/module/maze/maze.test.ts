import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { SpineActor } from '../../core/actor/SpineActor';
import { panels } from '../../core/screen';
import '../../core/ui/Alert';
import { PanelId } from '../../core/tables/PanelId';
import { askAgain } from '../../core/ui/askAgain';
import { FloatTip } from '../../core/ui/FloatTip';
import { blankWidget, showBlank, tap } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { asPartOf, presses } from '../../engine/presses';
import type { Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { unansweredOf } from '../../net/requests';
import { type HeroSimple, type TjMazePoint, TjmazeBuffInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import '../combat/ready/CombatReady';
import { MazeBuffItem } from './MazeBuffItem';
import { MazeCampsitePanel } from './MazeCampsitePanel';
import './MazeDispatch';
import { MazeDiffPanel } from './MazeDiffPanel';
import { MazeFightPanel } from './MazeFightPanel';
import type { MazeFloor } from './MazeFloor';
import { MazePanel } from './MazePanel';
import type { MazePoint } from './MazePoint';
import { MazeRevivePanel } from './MazeRevivePanel';
import { MazeShopPanel } from './MazeShopPanel';
import { MazeSweepPanel } from './MazeSweepPanel';
import { MazeWishPanel } from './MazeWishPanel';

const { sent, push, sentNow: said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const pass = (ms: number) => {
  for (let left = ms; left > 0; left -= 20) frame.tick(20);
};

/** Places one above the other, with their states: 1 a bare pad, 2 seen, 3 next, 0 in the fog. */
const point = (id: number, pointState: number, more: Partial<TjMazePoint> = {}) => ({
  ...{ id, name: `place ${id}`, pointType: 4, pointState, x: 300, y: 200 * id },
  ...more,
});

const maze = showBlank(MazePanel);
const floor = maze.ui.boxMap.children[0] as MazeFloor;
const [, points, figure] = floor.children;
const placeAt = (id: number) => points.children.find(({ y }) => y === 200 * id) as MazePoint;
/** What lies at a place, its pad and its arrow. */
const seen = (id: number) => {
  const [slot, lying, arrow] = placeAt(id).children;
  return [lying.visible, slot.visible, arrow.visible];
};

function showFloor(states: number[], more = {}) {
  const info = { nowID: 1, bg: 1, points: states.map((state, index) => point(index + 1, state)), ...more };
  push('GC_TJMAZE_QUERY', { info });
}

beforeEach(() => {
  if (!maze.isOpen) maze.open();
  showFloor([1, 3, 2, 2, 0]);
  sent.length = 0;
});

afterEach(() => {
  vi.clearAllMocks();
  CombatManager.combatData = null;
});

describe('the map', () => {
  test('shows of each place what its state tells; any of them can be touched', () => {
    expect([1, 2, 3, 5].map(seen)).toEqual([
      [false, true, false],
      [true, true, true],
      [true, true, false],
      [false, false, false],
    ]);
    for (const answer of ['GC_TJMAZE_UPDATE', 'GC_TJMAZE_FINISH', 'GC_TJMAZE_UPDATE'] as const) {
      placeAt(5).emit('click');
      expect(said()).toEqual([['CG_TJMAZE_TOUCH', 5]]);
      push(answer, {});
    }
    maze.onRefresh();
    expect(said()).toEqual([['CG_TJMAZE_UPDATE', 5]]);
  });

  test('what has changed shows after the walk, and the fog closes over one place after the other', () => {
    push('GC_TJMAZE_UPDATE', { nowID: 2, list: [point(2, 1), point(3, 0), point(4, 0), point(5, 3), point(99, 2)] });
    pass(480);
    expect(figure.y).toBe(200);
    pass(440);
    expect(figure.y).toBe(400);
    expect([3, 4, 5].map((id) => seen(id)[0])).toEqual([true, true, true]);
    pass(820);
    expect([3, 4].map((id) => seen(id)[0])).toEqual([false, true]);
    pass(300);
    expect(seen(4)[0]).toBe(false);
    expect(seen(2)).toEqual([false, true, false]);
  });

  test('two changes at once both happen, and none is left of a former floor', () => {
    push('GC_TJMAZE_UPDATE', { nowID: 2, list: [point(3, 3)] });
    push('GC_TJMAZE_UPDATE', { nowID: 3, list: [point(4, 3)] });
    pass(1400);
    expect([figure.y, seen(3)[2], seen(4)[2]]).toEqual([600, true, true]);

    push('GC_TJMAZE_UPDATE', { nowID: 4, list: [point(1, 2)] });
    showFloor([1, 3]);
    pass(1000);
    expect([figure.y, seen(1)[0]]).toEqual([200, false]);
  });

  test('a monster that the player has lost to stands there again when he may try once more', () => {
    const monster = (pointState: number) => point(2, pointState, { pointType: 1, bossBody: 1014 });
    push('GC_TJMAZE_QUERY', { info: { nowID: 1, bg: 1, points: [point(1, 1), monster(5)] } });
    const bodies = () => placeAt(2).children[1].children.filter((part) => part instanceof SpineActor).length;
    expect(bodies()).toBe(0);
    push('GC_TJMAZE_UPDATE', { nowID: 1, list: [monster(3)] });
    pass(600);
    expect(bodies()).toBe(1);
  });

  test('medicine for all heroes is spent once, however slow the answer', () => {
    const ask = vi.spyOn(panels.Alert, 'open').mockImplementation((_kind, _text, yes) => yes?.());
    showFloor([1], { reviveItem: { id: 1, cnt: 0 } });
    maze.ui.btnRevive.emit('click');
    maze.ui.btnRevive.emit('click');
    expect(ask).toHaveBeenCalledTimes(1);
    expect(said()).toEqual([['CG_TJMAZE_REVIVE_DO']]);
    push('GC_ITEM_CHANGE', { id: 1 });
    maze.ui.btnRevive.emit('click');
    expect(said(), 'again, once the medicine is gone').toEqual([['CG_TJMAZE_REVIVE_DO']]);
  });

  test('the merchant whom a sweep has met shows above the new floor', () => {
    const sweep = showBlank(MazeSweepPanel);
    tap(sweep.ui.btnOK);
    showFloor([1]);
    push('GC_TJMAZE_SHOP_QUERY', { id: 6 });
    expect(MazeShopPanel.getInstance().isOpen).toBe(true);
    MazeShopPanel.getInstance().close();
  });

  test('a change to a bare pad waits for the next floor', () => {
    push('GC_TJMAZE_UPDATE', { nowID: 1, list: [point(5, 1)] });
    pass(600);
    expect(seen(5)).toEqual([false, false, false]);
  });
});

describe('what the player meets', () => {
  const touch = () => MsgSender.CG_TJMAZE_TOUCH(2);

  test('a fight can be skipped; with room in the line-up the player is asked first', () => {
    const fight = vi.spyOn(panels.CombatReady, 'show').mockImplementation(() => {});
    const ask = vi.spyOn(panels.Alert, 'open2').mockImplementation(() => {});
    const { ckbSkip, btnGo } = showBlank(MazeFightPanel).ui;
    const meet = (isJump: number, posTip: number) => {
      touch();
      push('GC_TJMAZE_MONSTER_QUERY', { id: 2, pointType: 1, type: 1, isJump, posTip });
      if (!panels.MazeFightPanel.isOpen) panels.MazeFightPanel.open();
      btnGo.emit('click');
      return fight.mock.lastCall?.[1];
    };
    expect([meet(0, 1), meet(1, 0)]).toEqual(['2|0', '2|1']);
    expect(meet(-1, 1)).toBe('2|0');
    expect(ckbSkip.visible).toBe(false);
    expect(ask).not.toHaveBeenCalled();
    meet(1, 1);
    const [, , , prepare, skip] = ask.mock.lastCall!;
    skip?.();
    prepare?.();
    expect(fight.mock.calls.slice(-2).map(([, params]) => params)).toEqual(['2|1', '2|0']);
  });

  test('of two places that were touched in a hurry only the last one shows what is there', () => {
    const camp = showBlank(MazeCampsitePanel);
    const fight = showBlank(MazeFightPanel);
    camp.close();
    fight.close();
    MsgSender.CG_TJMAZE_TOUCH(2);
    MsgSender.CG_TJMAZE_TOUCH(3);
    push('GC_TJMAZE_MONSTER_QUERY', { id: 2 });
    push('GC_TJMAZE_HELP_QUERY', { id: 3 });
    expect([fight.isOpen, camp.isOpen]).toEqual([false, true]);
    camp.close();
  });

  test('the dead come first at the spring, and whoever is chosen stays it while the list changes', () => {
    const spring = showBlank(MazeRevivePanel);
    const heroes = [
      { heroUuid: 'a', hp: 0, hpMax: 9, zhandouli: 1, camp: 4 },
      { heroUuid: 'b', hp: 5, hpMax: 9, zhandouli: 9, camp: 5 },
      { heroUuid: 'c', hp: 5, hpMax: 9, zhandouli: 20, camp: 4 },
    ];
    push('GC_TJMAZE_RECOVER_QUERY', { heroList: heroes, type: 1 });
    const { list, btnOK } = spring.ui;
    const shown = list.owner.array as HeroSimple[];
    expect(shown.map(({ heroUuid }) => heroUuid)).toEqual(['a', 'c', 'b']);
    btnOK.emit('click');
    expect(tips).toHaveBeenCalledWith('请选择英雄');
    list.onTap?.(shown[1], 1);
    btnOK.emit('click');
    expect(said()).toEqual([['CG_TJMAZE_RECOVER_DO', 'c']]);
  });

  test('the merchant sells to whoever has gone to him', () => {
    const shop = showBlank(MazeShopPanel);
    const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
    const list = [
      { index: 4, itemData: { id: 1, name: '<b>' } },
      { index: 5, isBuy: 1 },
    ];
    const press = (place: number) => {
      const cell = { setData() {}, onClick: undefined } as unknown as Node;
      shop.ui.list.renderHandler?.(cell, place, shop.ui.list.array[place]);
      cell.onClick?.();
    };
    push('GC_TJMAZE_SHOP_QUERY', { id: 6, list, state: 0, type: 1 });
    press(0);
    expect(tips).toHaveBeenLastCalledWith('请前往商店后再点击购买');
    expect(shop.ui.btnGo.label).toBe('前往');
    push('GC_TJMAZE_SHOP_QUERY', { id: 6, list, state: 1, type: 1 });
    expect(shop.ui.btnGo.label).toBe('暂离');
    press(1);
    expect(tips).toHaveBeenLastCalledWith('已售罄');
    press(0);
    expect(ask.mock.lastCall?.[1]).toBe('是否购买&lt;b&gt;');
    ask.mock.lastCall?.[2]?.();
    expect(said()).toEqual([['CG_TJMAZE_SHOP_BUY', 6, 4]]);
  });

  test('without a choice no difficulty is sent', () => {
    const { boxHard, btnOK } = showBlank(MazeDiffPanel).ui;
    btnOK.emit('click');
    expect(tips).toHaveBeenLastCalledWith('请选择难度');
    boxHard.emit('click');
    btnOK.emit('click');
    expect(said()).toEqual([['CG_TJMAZE_DIFF_SELECT', 2]]);
  });

  test('a dialog stays while the pages are told anew', () => {
    const spring = showBlank(MazeRevivePanel);
    push('GC_TJMAZE_RECOVER_QUERY', { type: 1 });
    askAgain(spring);
    expect([spring.isOpen, said().map(([name]) => name)]).toEqual([true, ['CG_TJMAZE_UPDATE']]);
    spring.close();
  });

  test('what comes sooner than ever is for the last touch, once the pages have told of the one before', () => {
    const [shop, fight] = [showBlank(MazeShopPanel), showBlank(MazeFightPanel)];
    const press = (work: () => void) => asPartOf(++presses.count, work, true);
    press(() => fight.close());
    for (let answers = 0; answers < 3; answers++) {
      press(() => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2204, ''));
      pass(400);
      showFloor([1, 3, 2, 2, 0]);
    }
    pass(200);
    press(() => MsgSender.CG_TJMAZE_TOUCH(2));
    const [touched] = unansweredOf(['CG_TJMAZE_TOUCH']);
    Object.assign(touched, { isDoubtful: true, toldAt: frame.now });
    pass(800);
    press(() => shop.close());
    press(() => MsgSender.CG_TJMAZE_TOUCH(3));
    push('GC_TJMAZE_MONSTER_QUERY', { id: 3 });
    expect(fight.isOpen).toBe(true);
    // The place can be touched again as soon as the map is told anew.
    for (let answers = 0; answers < 2; answers++) {
      pass(600);
      showFloor([1, 3, 2, 2, 0]);
    }
    expect(unansweredOf(['CG_TJMAZE_TOUCH'])).toEqual([]);
    fight.close();
  });
});

describe('a wish', () => {
  const buffs = [7, 8, 9].map((id) => Object.assign(new TjmazeBuffInfo(), { id }));
  const wish = showBlank(MazeWishPanel);
  const offer = (flag: number) => push('GC_TJMAZE_BUFF_SELECT_LIST', { id: 3, buffs, flag });

  beforeEach(() => {
    wish.directClose();
    sent.length = 0;
  });

  test('the first card that is touched counts, also if the player leaves before the cards are gone', () => {
    offer(0);
    expect(wish.isOpen).toBe(true);
    wish.ui.buff2.emit('click');
    wish.ui.buff1.emit('click');
    offer(0);
    pass(980);
    expect(said()).toEqual([]);
    pass(60);
    expect(said()).toEqual([['CG_TJMAZE_BUFF_SELECT', 3, 8]]);

    offer(0);
    wish.ui.buff3.emit('click');
    wish.onBgTouch();
    expect(said()).toEqual([['CG_TJMAZE_BUFF_SELECT', 3, 9]]);
  });

  test('after a fight it waits until the player has seen the result, be it gone already', () => {
    CombatManager.combatData = {} as never;
    offer(1);
    pass(3000);
    expect(wish.isOpen).toBe(false);
    CombatManager.combatData = null;
    pass(600);
    expect(wish.isOpen).toBe(true);
  });

  test('is for nobody who has left the maze', () => {
    maze.close();
    offer(0);
    expect(wish.isOpen).toBe(false);
  });
});

test('a card of a buff rolls up', () => {
  const card = blankWidget(MazeBuffItem);
  card.ani = 0.5;
  expect([card.alpha, card.clip?.height]).toEqual([0.5, 218]);
  card.ani = 1;
  expect([card.alpha, card.clip]).toEqual([1, null]);
});
