import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank, tap } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { set } from '../../engine/set';
import { KingwarGodJingcaiRecordInfo, RoleBase } from '../../net/wire/records';
import { cheers } from './CheerBox';
import { HonorServerPage } from './HonorServerPage';
import { KingWarFightDetailPanel } from './KingWarFightDetailPanel';
import { KingWarFightGuessDialog, payout } from './KingWarFightGuessDialog';
import { KingWarFightHelper } from './KingWarFightHelper';
import { KingWarFightHonorPanel } from './KingWarFightHonorPanel';
import { duelOf } from './KingWarFightMyGuessDialog';
import { KingWarFightSchedule } from './KingWarFightSchedule';
import { KingWarFightZhuweiDialog } from './KingWarFightZhuweiDialog';
import './KingWarFightDispatch';
import './MyMatchPage';
import { oddsBar, PeakBetPage } from './PeakBetPage';
import { PeakSchedulePage } from './PeakSchedulePage';
import { FINAL, groupBeside, stageOf, standingIn } from './scheduleRules';

const { sent, push, bring, said } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

test.each([
  [309, '05:09'],
  [3600, '01:00:00'],
  [360_000, '100:00:00'],
])('%i seconds are %s', (seconds, text) => {
  expect(KingWarFightHelper.toClockHMS(seconds)).toBe(text);
});

test('only the stages between have phases', () => {
  const titles = [0, 1, 6, 7].map((state) => KingWarFightSchedule.getTitleName(state, 1));
  expect(titles).toEqual(['尚未开启', '64强准备阶段', '决赛准备阶段', '活动结束']);
});

describe('the brackets', () => {
  const players = (names: string) => [...names].map((uuid) => Object.assign(new RoleBase(), { uuid }));

  test('whoever is not among the winners is out, as soon as there are any', () => {
    const standings = (names: string) => players(names).map((_, place) => standingIn(players(names), place));
    expect(standings('abcdefgh')).toEqual(Array(8).fill('ahead'));
    expect(standings('abcdefghac').filter((standing) => standing === 'through')).toHaveLength(2);
    expect(standings('abcdefghacegag')[9]).toBe('out');
    expect(standings('abcdefghacegagg').at(-1)).toBe('ahead');
  });

  test('each fight knows its stage, and the groups go round', () => {
    expect([8, 12, 14].map((place) => stageOf(1, place))).toEqual([1, 2, 3]);
    expect([8, 12, 14].map((place) => stageOf(FINAL, place))).toEqual([4, 5, 6]);
    expect([groupBeside(8, 1), groupBeside(1, -1)]).toEqual([1, 8]);
  });
});

describe('bets', () => {
  const page = showBlank(PeakBetPage);
  const dialog = showBlank(KingWarFightGuessDialog);
  const side = (uuid: string) => ({ roleBase: { uuid, name: uuid }, teamList: [] });
  const tell = (uuids: string[], more = {}) => {
    push('GC_KINGWAR_GOD_JINGCAI', {
      ...{ state: 2, round: 1, leftTime: 60, teamInfo: uuids.map(side), pei: [199, 200], isGuess: 0 },
      ...{ jingCaiBi: { cnt: 15 }, ...more },
    });
    frame.tick();
  };

  beforeEach(() => {
    dialog.close();
    tell(['ann', 'bob']);
    sent.length = 0;
  });

  test('no more than the player has, nothing at all is no bet, and the answer ends it', () => {
    tap(page.ui.btnBet1);
    tap(dialog.ui.btnYes);
    expect(said()).toEqual([]);
    tap(dialog.ui.btnMax);
    frame.tick();
    expect([dialog.ui.txtStake.text, dialog.ui.txtGain.text]).toEqual(['15', '29']);
    tap(dialog.ui.btnYes);
    tap(dialog.ui.btnYes);
    expect(said()).toEqual(['CG_KINGWAR_GOD_JINGCAI_DO ann 15']);
    push('GC_KINGWAR_GOD_JINGCAI_DO', { pei: [200, 200], isGuess: 1, leftCnt: 0 });
    frame.tick();
    expect([dialog.isOpen, page.ui.btnBet1.disabled, page.ui.btnBet2.disabled]).toEqual([false, true, true]);
  });

  test('odds that change show at once; another match takes the question away', () => {
    tap(page.ui.btnBet2);
    tap(dialog.ui.btnAdd);
    push('GC_KINGWAR_GOD_JINGCAI_CHECK', { pei: [0, 300] });
    frame.tick();
    expect([dialog.ui.txtGain.text, page.ui.txtOdds1.text]).toEqual(['30', '0']);
    tell(['eve', 'bob']);
    expect(dialog.isOpen).toBe(true);
    tell(['eve', 'dan']);
    expect(dialog.isOpen).toBe(false);
  });

  test('the player own match is none of the bets', () => {
    push('GC_KINGWAR_GOD_MYMATCH_QUERY', { state: 2, round: 1, teamInfo: [side('me'), side('foe')], in32: 1 });
    tap(page.ui.btnBet1);
    frame.tick();
    expect(dialog.ui.txtName.text).toBe('ann');
  });

  test('a phase told with 0 seconds is over: the next one is asked for, and the brackets begin with its stage', () => {
    tell(['ann', 'bob'], { state: 5, leftTime: 0 });
    frame.tick(1000);
    expect(said()).toEqual(['CG_KINGWAR_GOD_JINGCAI']);
    showBlank(PeakSchedulePage);
    expect(said()).toEqual(['CG_KINGWAR_GOD_MATCH_SCHEDULE_QUERY 0 9']);
  });

  test('one on a fight that goes on tells the stake, and what it may bring', () => {
    const roles = ['ann', 'bob'].map((name) => set(new RoleBase(), { name }));
    const bet = set(new KingwarGodJingcaiRecordInfo(), { roles, state: 2, jingCai: 2, yaCnt: 10, yaWinCnt: 18 });
    const verdict = { text: '获得竞猜币：18', isGood: true };
    expect(duelOf(bet)).toMatchObject({ isOn: true, time: '32强　投注：bob 10', verdict });
    set(bet, { win: 1, yaLosCnt: 10 });
    expect(duelOf(bet)).toMatchObject({ isOn: false, won: 1, verdict: { text: '失去竞猜币：10', isGood: false } });
  });

  test('no odds at all leave an empty bar', () => {
    expect([oddsBar([0, 0]), oddsBar([]), oddsBar([100, 100]), payout(15, 199)]).toEqual([0, 0, 131, 29]);
  });
});

describe('cheering', () => {
  showBlank(KingWarFightDetailPanel);
  const part = (uuid: string, isFirst: number, isLast: number) =>
    push('GC_KINGWAR_ZHUWEI_QUERY', { list: [{ role: { uuid } }], isFirst, isLast, zhuWeiMax: 9, isZhuwei: '' });

  test('the list shows when all of it has come, and a new one takes its place', () => {
    const shown = () => cheers.list.map(({ role }) => role.uuid);
    part('a', 1, 0);
    expect(shown()).toEqual([]);
    part('b', 0, 1);
    expect(shown()).toEqual(['a', 'b']);
    part('c', 1, 1);
    expect(shown()).toEqual(['c']);
    expect(tip).not.toHaveBeenCalledWith('今天已助威');
  });

  test('whoever has cheered does not cheer again before the list has come', () => {
    const dialog = showBlank(KingWarFightZhuweiDialog);
    const cheer = (dialog as unknown as { cheer(kind: number): void }).cheer.bind(dialog);
    dialog.askFor('a');
    push('GC_KINGWAR_ZHUWEI_DO_QUERY', { list: [], add: [] });
    cheer(2);
    expect(said()).toEqual(expect.arrayContaining(['CG_KINGWAR_ZHUWEI_DO_QUERY', 'CG_KINGWAR_ZHUWEI_DO a 2']));
    dialog.askFor('b');
    expect(said()).toEqual([]);
    part('a', 1, 1);
    dialog.askFor('b');
    expect(said()).toEqual(['CG_KINGWAR_ZHUWEI_DO_QUERY']);
  });
});

test('a worship counts for the one who got it; the arrows go round', () => {
  const page = showBlank(HonorServerPage);
  const best = [1, 2, 3].map((rank) => ({ rank, mobaiCnt: 5, isMobai: 0, roleBase: { uuid: `p${rank}` } }));
  page.GC_KINGWAR_MINGREN_LOGIC(best as never, [], [], [2], 1, 0);
  page.redraw();
  tap(page.ui.btnPrev);
  sent.length = 0;
  tap(page.ui.btnWorship);
  expect(said()).toEqual(['CG_KINGWAR_GOD_MOBAI_DO 3']);
  push('GC_KINGWAR_GOD_MOBAI_DO', { rank: 3, descList: [] });
  push('GC_KINGWAR_GOD_MOBAI_DO', { rank: 3, descList: [] });
  expect(best[2]).toMatchObject({ mobaiCnt: 6, isMobai: 1 });
  expect(page.ui.btnWorship.disabled).toBe(true);
  push('GC_KINGWAR_MINGREN_LIHUA_GET', { rank: 2 });
  expect(page.hasRed).toBe(true);
});

test('the best of the server open the hall of fame, those of the zone only fill it', () => {
  const hall = KingWarFightHonorPanel.getInstance();
  bring('GC_KINGWAR_MINGREN_MIDDLE');
  expect(hall.isOpen).toBe(false);
  bring('GC_KINGWAR_MINGREN_LOGIC');
  expect(hall.isOpen).toBe(true);
});
