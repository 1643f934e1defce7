import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { PanelManager } from '../../../core/ui/PanelManager';
import { showBlank, tap } from '../../../core/ui/testing';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import { frame } from '../../../engine/frame';
import { outside } from '../../../net/install';
import '../../combat/ready/CombatReady';
import '../../combat/CombatPanel';
import { CombatManager } from '../../combat/CombatManager';
import { CombatEndPanel } from '../../combat/end/CombatEndPanel';
import { showEndPanel } from '../../combat/fightEnd';
import { QingshiBuffSelect } from './QingshiBuffSelect';
import './QingshiDispatch';
import { QingshiMain } from './QingshiMain';
import { barLength, byWorth, markerSide } from './waveRules';

const { sent, bring, push, said } = fakeServer();
vi.spyOn(console, 'warn').mockImplementation(() => {});
// The rewards of a level are parts that a blank scene doesn't have.
vi.spyOn(console, 'error').mockImplementation(() => {});
const pass = (ms: number) => {
  for (let left = ms; left > 0; left -= 50) frame.tick(50);
};

test.each([
  [0, undefined],
  [5, 'right'],
  [6, 'left'],
  [11, 'left'],
  [12, undefined],
])('the best wave %i is marked on the side %s', (best, side) => {
  expect(markerSide(best)).toBe(side);
});

test('the bar of rewards fills stretch by stretch', () => {
  const level = { items: [4, 8, 12].map((cnt) => ({ cnt })) } as never;
  expect([0, 2, 4, 6, 8, 12, 20].map((waves) => barLength(waves, level))).toEqual([0, 40, 80, 155, 230, 400, 400]);
});

test.each([
  [[1], 4, '1 ann 3关9波 4 2关5波'],
  [[1], 1, '1 2关5波'],
  [[], 0, '100 虚位以待 --  --'],
])('ranking %j, own rank %i', (ranks, rank, text) => {
  const page = showBlank(QingshiMain);
  const leaders = ranks.map((each) => ({ rank: each, name: 'ann', id: 3, cnt: 9 }));
  push('GC_QINGSHI_QUERY', { nowID: 1, boardItems: leaders, myRank: { rank, id: 2, cnt: 5 } });
  const { boxTop, txtRank, txtName, txtReached, txtOwnRank, txtOwnReached } = page.ui.rankBox.ui;
  const shown = [...(boxTop.visible ? [txtRank, txtName, txtReached] : []), txtOwnRank, txtOwnReached];
  expect(shown.map((label) => label.text).join(' ')).toBe(text);
  page.close();
});

test('the best buffs come first, then those that are owned most often', () => {
  const buffs = [
    [3, 1, 7],
    [5, 1, 9],
    [5, 2, 8],
    [5, 1, 2],
  ].map(([color, cnt, bufferID]) => ({ color, cnt, bufferID }));
  expect(buffs.sort(byWorth as never).map(({ bufferID }) => bufferID)).toEqual([8, 2, 9, 7]);
});

describe('between two waves', () => {
  const pick = QingshiBuffSelect.getInstance();
  const offer = (ids: number[], qstate = 2) =>
    push('GC_QINGSHI_BUFFER_SELECT_LIST', {
      objID: 7,
      curCnt: 3,
      qstate,
      list: ids.map((bufferID) => ({ bufferID, condition: [], heroUuids: [] })),
      heros: [],
    });
  const endWave = () => showEndPanel(undefined, 58, 0);
  const agree = () => push('GC_QINGSHI_BUFFER_SELECT', { objID: 7 });
  const nextWave = (isBackground = 0) => ['CG_COMBAT_CLIENT_FINISH 58', `CG_COMBAT_READY 58  0 ${isBackground}`];

  beforeEach(() => {
    CombatManager.backstage = false;
    emptyForFreshLogin();
    PanelManager.clear();
    if (!pick.isReady) {
      showBlank(QingshiBuffSelect);
      PanelManager.clear();
    }
    sent.length = 0;
  });

  test('the next wave follows at once, or after the choice of a buff, which is sent once', () => {
    offer([], 1);
    endWave();
    expect(said()).toEqual(nextWave());
    push('GC_COMBAT_FRAME');

    offer([11, 12, 13]);
    endWave();
    expect([pick.inStage(), said()]).toEqual([true, []]);
    tap(pick.ui.buff2);
    tap(pick.ui.buff2);
    tap(pick.ui.buff3);
    pass(800);
    expect(said()).toEqual(['CG_QINGSHI_BUFFER_SELECT 7 3 12']);
    agree();
    agree();
    expect([pick.ui.buff1, pick.ui.buff2, pick.ui.buff3].map(({ visible }) => visible)).toEqual([false, true, false]);
    pass(400);
    expect([pick.isOpen, said()]).toEqual([false, nextWave()]);
    agree();
    expect(said()).toEqual([]);
  });

  test('who lets the time pass gets the first offer; a card touched at the last moment counts', () => {
    offer([11, 12]);
    endWave();
    pass(19_900);
    expect(said()).toEqual([]);
    pass(200);
    expect(said()).toEqual(['CG_QINGSHI_BUFFER_SELECT 7 3 11']);
    agree();
    pass(400);
    said();

    offer([21, 22]);
    endWave();
    pass(19_800);
    tap(pick.ui.buff2);
    pass(1000);
    expect(said()).toEqual(['CG_QINGSHI_BUFFER_SELECT 7 3 22']);
  });

  test('in the background the choice is made unseen, and without an offer the run goes on by itself', () => {
    CombatManager.backstage = true;
    offer([11]);
    endWave();
    expect([pick.isOpen, said()]).toEqual([false, ['CG_QINGSHI_BUFFER_SELECT 7 3 11']]);
    agree();
    expect(said()).toEqual(nextWave(1));
    CombatManager.backstage = false;
    offer([]);
    endWave();
    expect([pick.isOpen, said()]).toEqual([false, nextWave()]);
  });

  test('a run goes on out of sight when the player is called elsewhere, and when an answer got lost', () => {
    offer([11, 12]);
    endWave();
    PanelManager.closeFull();
    expect(said()).toEqual(['CG_QINGSHI_BUFFER_SELECT 7 3 11']);
    pass(15_100);
    expect(said()).toEqual(['CG_QINGSHI_BUFFER_SELECT 7 3 11']);
    agree();
    expect(said()).toEqual(nextWave(1));
    pass(20_000);
    expect(said()).toEqual([]);
  });

  test('no choice holds the run for good: neither one that is never answered nor one whose offers are withdrawn', () => {
    offer([11, 12]);
    endWave();
    tap(pick.ui.buff1);
    pass(30_000);
    expect([pick.isOpen, said().slice(-2)]).toEqual([false, nextWave()]);
    pass(11_000);

    offer([11, 12]);
    endWave();
    offer([]);
    expect([pick.isOpen, said()]).toEqual([false, nextWave()]);
    // The last wave has nothing after it.
    endWave();
    expect([pick.isOpen, said()]).toEqual([false, ['CG_COMBAT_CLIENT_FINISH 58']]);
  });

  test('a new login closes the choice and says nothing of the former run', () => {
    offer([11, 12]);
    endWave();
    tap(pick.ui.buff1);
    PanelManager.clear();
    agree();
    pass(30_000);
    expect([pick.isOpen, said()]).toEqual([false, []]);
  });
});

describe('the map', () => {
  const map = QingshiMain.getInstance();
  const tell = (more = {}, say = bring) =>
    say('GC_QINGSHI_QUERY', { nowID: 3, monster: {}, maxBoYet: 4, isFirst: 0, boardItems: [], ...more });

  beforeEach(() => {
    PanelManager.clear();
    CombatManager.combatData = null;
    CombatManager.backstage = false;
    tell();
    if (!map.isReady) showBlank(QingshiMain);
    pass(4000);
    sent.length = 0;
  });

  test('a level is fought once, however often the button is tapped; a new one is announced first', () => {
    tap(map.ui.btnFight);
    tap(map.ui.btnFight);
    expect(said()).toEqual(['CG_COMBAT_READY 58 3 0 0']);
    pass(11_000);
    tell({ isFirst: 1 });
    tap(map.ui.btnFight);
    pass(500);
    tap(map.ui.btnFight);
    const { txtNumber, imgPlate } = map.ui;
    expect([txtNumber.text, txtNumber.visible, txtNumber.x, imgPlate.x, said()]).toEqual(['第4关', true, 363, 376, []]);
    pass(500);
    expect(said()).toEqual(['CG_COMBAT_READY 58 3 0 0']);
  });

  test('leaving during the announcement starts no fight, and what is told late brings no map back', () => {
    tell({ isFirst: 1 });
    tap(map.ui.btnFight);
    map.close();
    pass(1000);
    tell({}, push);
    expect([map.isOpen, said()]).toEqual([false, []]);
    tell();
    expect(map.isOpen).toBe(true);
  });

  test('between two waves it is no place to leave, or to begin a level', () => {
    CombatManager.nextWave();
    said();
    tap(map.ui.btnFight);
    tap(map.ui.btnBack);
    expect([map.isOpen, said()]).toEqual([true, []]);
    pass(12_000);
    tap(map.ui.btnBack);
    expect(map.isOpen).toBe(false);
  });

  test('a run in the background ends without the map', () => {
    map.close();
    CombatManager.backstage = true;
    tell();
    expect(map.isOpen).toBe(false);
    // The next wave doesn't come.
    CombatManager.nextWave();
    pass(12_000);
    tell();
    expect(map.isOpen).toBe(true);
  });

  test.each([true, false])(
    'after a run the server shows it by itself, unless that was in the background: %s',
    (backstage) => {
      const busy = vi.spyOn(outside, 'isBusy').mockReturnValue(false);
      const end = CombatEndPanel.getInstance();
      end.backstage = backstage;
      map.close();
      pass(12_000);
      tell({}, push);
      expect(map.isOpen).toBe(!backstage);
      tell();
      expect(map.isOpen).toBe(true);
      end.backstage = false;
      busy.mockRestore();
    },
  );
});
