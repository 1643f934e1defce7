import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Given } from '../../../protocol/codec';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { blankWidget, showBlank, tap } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { MsgSender } from '../../net/MsgSender';
import { forgetRequests } from '../../net/requests';
import {
  type JjcGodJingcaiInfo,
  JjcgodMymatchInfo,
  JjcgodPrejingcaiRoleInfo,
  JjcgodScheduleInfo,
  RoleBase,
} from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import './JjcGodDispatch';
import { JjcGodGuessBeforePage } from './JjcGodGuessBeforePage';
import { gainOf, JjcGodGuessBetPanel } from './JjcGodGuessBetPanel';
import { JjcGodGuessInGamePage } from './JjcGodGuessInGamePage';
import { JjcGodGuessPanel } from './JjcGodGuessPanel';
import { JjcGodGuessResultPanel } from './JjcGodGuessResultPanel';
import './JjcGodMainPanel';
import { JjcGodMyGameItem } from './JjcGodMyGameItem';
import { JjcGodMyGamePanel } from './JjcGodMyGamePanel';
import { byFavour } from './JjcGodSelectPanel';
import './JjcGodTipDialog';
import { playersOf, thirdOf } from './scheduleRules';

const { sent, push, said } = fakeServer();
const player = (uuid: string, zhandouli = 0) => Object.assign(new RoleBase(), { uuid, zhandouli });

describe('the bracket', () => {
  const roleList = [...'abcdefgh'].map((uuid) => player(uuid));
  const schedule = (winners: string) => {
    const resultList = [...winners].map((winnerUuid, index) => ({
      index,
      winnerUuid: winnerUuid.trim(),
      videoUuid: '',
    }));
    return Object.assign(new JjcgodScheduleInfo(), { roleList, resultList: resultList.reverse() });
  };
  const names = (players: readonly (RoleBase | null | undefined)[]) =>
    players.map((role) => role?.uuid ?? '-').join('');

  test('whoever has won stands in the next place; what is undecided stays empty', () => {
    expect(names(playersOf(schedule('ac  a')))).toBe('abcdefghac--a--');
    expect(names(playersOf(schedule('acegaea')))).toBe('abcdefghacegaea');
  });

  test('those who have lost the semi-finals fight for the third place', () => {
    expect(names(thirdOf(schedule('acega')))).toBe('c--');
    expect(names(thirdOf(schedule('acegaeag')))).toBe('cgg');
  });
});

test('whom the player has placed comes first, then whom most have picked, then the strongest', () => {
  const candidate = (uuid: string, rank: number, cnt: number, power: number) =>
    Object.assign(new JjcgodPrejingcaiRoleInfo(), { rank, cnt, roleBase: player(uuid, power) });
  const all = [candidate('d', 0, 5, 1), candidate('b', 3, 0, 1), candidate('c', 0, 5, 2), candidate('a', 1, 0, 1)];
  expect(all.sort(byFavour).map(({ roleBase }) => roleBase.uuid)).toEqual(['a', 'b', 'c', 'd']);
});

test.each([
  [1, '胜败'],
  [2, '败胜'],
])('a match of his own with the result %i tells the player %s', (result, marks) => {
  const row = blankWidget(JjcGodMyGameItem);
  row.setData(Object.assign(new JjcgodMymatchInfo(), { result, defRoleBase: player('b') }), player('a'));
  expect(row.ui.txtLeft.text + row.ui.txtRight.text).toBe(marks);
});

describe('bets', () => {
  const page = showBlank(JjcGodGuessInGamePage);
  const dialog = showBlank(JjcGodGuessBetPanel);
  const sides = ['ann', 'bob'].map((uuid) => ({ roleBase: { uuid }, heroList: [], pets: [], backup: [] }));

  const tell = (info: Given<JjcGodJingcaiInfo>) => {
    const dataInGame = {
      state: 2,
      matchState: 2,
      leftTime: 0,
      teamInfos: sides,
      jingCaiIndex: 0,
      videoUuid: '',
      ...info,
    };
    push('GC_JJCGOD_JINGCAI_QUERY', { dataInGame });
    page.redraw();
    frame.tick();
  };

  beforeEach(() => {
    CombatManager.combatData = null;
    dialog.close();
    sent.length = 0;
  });

  test('the server hears where the card of a fighter is asked for', () => {
    tell({});
    tap(page.ui.head2);
    expect(sent).toMatchObject([{ name: 'CG_ROLE_PLAYER_INFO', fields: { queryType: 10, uuid: 'bob' } }]);
  });

  test('all coins are staked at first; the bet is asked for anew and can not be made twice', () => {
    tell({ jingCaiItem: { cnt: 40 }, jingCaiWinRate: 1.5 });
    tap(page.ui.btnBet2);
    frame.tick();
    expect([dialog.ui.txtStake.text, dialog.ui.txtGain.text]).toEqual(['40/40', '60']);
    tap(dialog.ui.btnYes);
    expect(said()).toEqual(['CG_JJCGOD_JINGCAI_DO bob 40', 'CG_PANEL_OPEN 2236  0']);
    tap(page.ui.btnBet1);
    expect(dialog.isOpen).toBe(false);
  });

  test('the question for a stake goes with its match, and when it is too late', () => {
    const coins = { jingCaiItem: { cnt: 40 } };
    for (const [more, isOpen] of [
      [{ jingCaiWinRate: 2 }, true],
      [{ matchState: 3 }, false],
      [{ teamInfos: [...sides].reverse() }, false],
    ] as const) {
      tell(coins);
      tap(page.ui.btnBet1);
      tell({ ...coins, ...more });
      expect(dialog.isOpen).toBe(isOpen);
    }
  });

  test('who has looked on while the bets ended sees the fight; if it is not there yet, he is asked for once more', () => {
    const { phaseOver } = page as unknown as { phaseOver(): void };
    tell({});
    phaseOver.call(page);
    expect(said()).toEqual(['CG_PANEL_OPEN 2236  0']);
    tell({ matchState: 3, videoUuid: 'fight' });
    expect(said()).toEqual(['CG_COMBAT_VIDEO_REPEAT fight 0']);

    tell({});
    phaseOver.call(page);
    tell({ matchState: 3 });
    sent.length = 0;
    frame.tick(1100);
    expect(said()).toEqual(['CG_PANEL_OPEN 2236  0']);
    tell({ matchState: 3, videoUuid: 'fight' });
    frame.tick(1100);
    expect(said()).toEqual([]);
  });

  test('whoever is on his way to another tab is not called back as the phase ends', () => {
    const { phaseOver } = page as unknown as { phaseOver(): void };
    tell({});
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2233, '');
    sent.length = 0;
    phaseOver.call(page);
    expect(said()).toEqual([]);
    forgetRequests();
    phaseOver.call(page);
    expect(said()).toEqual(['CG_PANEL_OPEN 2236  0']);

    // Nor as the fight that he was to see is asked for once more.
    tell({ matchState: 3 });
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2233, '');
    sent.length = 0;
    frame.tick(1100);
    expect(said()).not.toContain('CG_PANEL_OPEN 2236  0');
  });

  test('without coins there is nothing to stake, and odds that nobody has told bring nothing', () => {
    tell({ jingCaiItem: { cnt: 0 } });
    panels.JjcGodGuessBetPanel.show({ ...(page as unknown as { info: JjcGodJingcaiInfo }).info }, 0);
    frame.tick();
    expect([dialog.ui.txtStake.text, dialog.ui.btnYes.disabled]).toEqual(['0/0', true]);
    expect(gainOf(10, Number.NaN)).toBe(0);
    expect(gainOf(100, 1.15)).toBe(115);
  });
});

test('guesses give way to bets as soon as the server tells of a fight; whoever looks at it is not called', () => {
  const page = showBlank(JjcGodGuessPanel);
  const pages = [JjcGodGuessBeforePage.getInstance(), JjcGodGuessInGamePage.getInstance()];
  const shown = () => {
    page.redraw();
    return pages.map(({ isOpen }) => isOpen);
  };
  push('GC_JJCGOD_PREJINGCAI_QUERY', { dataBefore: { state: 1 } });
  expect(shown()).toEqual([true, false]);
  push('GC_JJCGOD_JINGCAI_QUERY', { dataInGame: { state: 2 } });
  expect([...shown(), page.inGame()]).toEqual([false, true, true]);
  push('GC_JJCGOD_JINGCAI_TIP', { title: '32强' });
  expect(panels.JjcGodTipDialog.isOpen).toBe(false);

  // Back from the fight he wants to know how it stands by now.
  sent.length = 0;
  page.onRefresh();
  expect(said()).toEqual(['CG_PANEL_OPEN 2236  0']);
});

test('the player hears of his next match though the last second of this one is told as none', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  showBlank(JjcGodMyGamePanel);
  push('GC_JJCGOD_MYMATCH_QUERY', { leftTime: 0, tip: '' });
  frame.tick();
  sent.length = 0;
  vi.setSystemTime(Date.now() + 1000);
  frame.tick(1000);
  expect(said()).toEqual(['CG_PANEL_OPEN 2237  0']);
  vi.useRealTimers();
});

describe('what the server tells unasked', () => {
  const dialog = showBlank(JjcGodGuessResultPanel);
  const result = (title: string) => push('GC_JJCGOD_JINGCAI_RESULT', { title, result: 1, jingCaiResult: 1, value: 5 });

  beforeEach(() => {
    dialog.close();
    PopupQueue.ins.clear();
  });

  test('waits for the end of a fight, and each result for the one before', () => {
    vi.useFakeTimers();
    CombatManager.combatData = {} as typeof CombatManager.combatData;
    result('one');
    result('two');
    frame.tick(1000);
    expect(dialog.isOpen).toBe(false);
    CombatManager.combatData = null;
    frame.tick(1000);
    expect([dialog.isOpen, dialog.ui.txtTitle.text]).toEqual([true, 'one']);
    dialog.close();
    frame.tick(1000);
    expect([dialog.isOpen, dialog.ui.txtTitle.text]).toEqual([true, 'two']);
    vi.useRealTimers();
  });
});
