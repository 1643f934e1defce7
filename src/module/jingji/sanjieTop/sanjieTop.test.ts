import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank, tap } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { HeroSimple } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { columnsOf } from './SanjieHeroRankDialog';
import { SanjieResultDialog } from './SanjieResultDialog';
import { tierText } from './SanjieRewardDialog';
import './SanjieTopDispatch';
import { SanjieTopMainPanel } from './SanjieTopMainPanel';
import { SanjieTopTab1_2 } from './SanjieTopTab1_2';
import { SanjieTopTab3 } from './SanjieTopTab3';

const { sent, push, bring, said } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const [ann, bob, eve] = ['ann', 'bob', 'eve'].map((uuid) => ({ roleBase: { uuid, name: uuid }, teamList: [] }));

describe('bets', () => {
  const page = showBlank(SanjieTopTab3);
  const { btnBet1, btnBet2, btnWatch, spFight, sp3 } = page.ui;

  const tell = (round: number, teamInfo = [ann, bob], isGuess = 0, yaCnt = [3, 1]) => {
    push('GC_SANJIETOP_JINGCAI_QUERY', {
      state: { state: { state: 2, stateName: '16强' }, round, leftTime: 60 },
      jingCaiData: teamInfo.length ? { teamInfo, isGuess, yaCnt, vestID: 'fight' } : null,
      camp: 4,
    });
    frame.tick();
  };

  beforeEach(() => {
    page.close();
    page.open();
    CombatManager.combatData = null;
    sent.length = 0;
    tip.mockClear();
  });

  test('each phase says why nobody can bet; two quick taps on both sides are one bet', () => {
    tell(1);
    tap(btnBet1);
    tell(3);
    tap(btnBet1);
    expect(tip.mock.calls).toEqual([['准备阶段不可押注，上仙请等待片刻'], ['当前不可竞猜']]);
    sent.length = 0;
    tell(2);
    tap(btnBet1);
    tap(btnBet2);
    expect(said()).toEqual(['CG_SANJIETOP_JINGCAI_DO ann']);
    push('GC_SANJIETOP_JINGCAI_DO', { uuid: 'ann', isGuess: 1, yaCnt: [4, 1] });
    frame.tick();
    expect([btnBet1.label, btnBet1.disabled, btnBet2.label, btnBet2.disabled]).toEqual([
      '已竞猜',
      false,
      '猜他赢',
      true,
    ]);
    tap(btnBet1);
    expect(tip).toHaveBeenLastCalledWith('已竞猜');
    expect(said()).toEqual([]);
  });

  test('a bet counts whatever the answer calls it; one without a fight is no fault', () => {
    tell(2, [eve, bob]);
    push('GC_SANJIETOP_JINGCAI_DO', { uuid: 'bet 17', isGuess: 1, yaCnt: [] });
    frame.tick();
    expect(btnBet1.label).toBe('已竞猜');
    tell(2, []);
    push('GC_SANJIETOP_JINGCAI_DO', { uuid: 'ann', isGuess: 1, yaCnt: [] });
    frame.tick();
    expect([spFight.visible, sp3.visible]).toEqual([false, true]);
  });

  test('who has looked on while the bets ended sees the fight, once, and not during another one', () => {
    tell(3);
    expect(said()).toEqual([]);
    tell(2);
    tell(3);
    tell(3);
    expect(said()).toEqual(['CG_SANJIETOP_JINGCAI_COMBAT 2 4']);
    tell(2);
    CombatManager.combatData = {} as typeof CombatManager.combatData;
    tell(3);
    expect(said()).toEqual([]);
    tap(btnWatch);
    expect(said()).toEqual([]);
    CombatManager.combatData = null;
    tap(btnWatch);
    expect(said()).toEqual(['CG_SANJIETOP_COMBATVIDEO fight']);
  });
});

describe('the host', () => {
  const host = showBlank(SanjieTopMainPanel);
  const { getInstance } = SanjieTopTab1_2;

  test('its first tab is what the contest is at; a state without a tab leaves the shown one', () => {
    const tell = (hallState: number, tabIndex: number) => {
      push('GC_SANJIETOP_STATE', { hallState, redBits: 0, tabIndex });
      frame.tick();
    };
    const shown = () => [host.ui.tab.selectedIndex, host.ui.box.children.length];
    bring('GC_SANJIETOP_STATE', { hallState: 1, tabIndex: 3 });
    frame.tick();
    expect(shown()).toEqual([2, 1]);
    tell(1, 0);
    expect(shown()).toEqual([2, 1]);
    tell(2, 1);
    sent.length = 0;
    tell(2, 1);
    expect(said()).toEqual([]);
    expect(getInstance.call(SanjieTopTab1_2).isOpen).toBe(true);
  });
});

test('a result whose files come late is to be seen as long as any other', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  push('GC_SANJIETOP_COMBAT_FINISH', { roles: [ann.roleBase, bob.roleBase], isWin: 1 });
  vi.setSystemTime(Date.now() + 9000);
  const { ui } = showBlank(SanjieResultDialog);
  frame.tick();
  expect(ui.txtTime.text).toBe('5秒后自动关闭界面');
  vi.useRealTimers();
});

test('the camp with the most power is marked, the first of equals', () => {
  const hero = (camp: number, zhandouli: number) => Object.assign(new HeroSimple(), { camp, zhandouli });
  const columns = columnsOf([hero(1, 10), hero(4, 30), hero(4, 20), hero(5, 50), hero(6, 99)]);
  expect(columns.map(({ heroes, power }) => [heroes.map(({ zhandouli }) => zhandouli), power])).toEqual([
    [[30, 20], 50],
    [[50], 50],
    [[10], 10],
  ]);
});

test.each([
  [1, 1, '第1名'],
  [4, 4, '4强'],
  [5, 8, '5-8强'],
  [9, 16, '预选'],
])('ranks %i to %i are called %s', (min, max, text) => {
  expect(tierText(min, max)).toBe(text);
});
