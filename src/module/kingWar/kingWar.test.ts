import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { forgetWaived } from '../../core/askOnce';
import { Alert } from '../../core/ui/Alert';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank, tap } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import './KingBattleDispatch';
import { JjcLogsInfo, KingbattleGroupInfo } from '../../net/wire/records';
import { KingWarHeroListDialog } from './KingWarHeroListDialog';
import { KingWarMatchPanel } from './KingWarMatchPanel';
import { KingWarPanel } from './KingWarPanel';
import { duelOf } from './KingWarRecordItem';
import { KingWarRewardPanel } from './KingWarRewardPanel';
import { KingWarUpPanel } from './KingWarUpPanel';
import { standOf, stepsOf } from './kingWarRules';

const { sent, push, bring } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const said = () => sent.splice(0).map(({ name }) => name);

test('a division of three steps has its marks at both ends and in the middle', () => {
  expect(stepsOf({ jie: 2, maxJie: 3 })).toEqual([true, undefined, true, undefined, false]);
  expect(stepsOf({ jie: 1, maxJie: 4 })).toEqual([true, false, undefined, false, false]);
});

test.each([
  [0, 0, 'top'],
  [9, 0, 'top'],
  [10, 10, 'promotion'],
  [9, 10, 'climbing'],
])('%i of %i points: %s', (score, maxScore, stand) => {
  expect(standOf({ score, maxScore })).toBe(stand);
});

test('a match that has changed no points says so', () => {
  const log = Object.assign(new JjcLogsInfo(), { isWin: 2, scoreChangeLeft: 0, scoreChangeRight: -4, time: 59 * 60 });
  expect(duelOf(log)).toMatchObject({ won: 2, left: { change: '不变' }, right: { change: -4 }, time: '59分钟前' });
});

describe('the season', () => {
  const page = showBlank(KingWarPanel);
  const alert = showBlank(Alert, 2, '');
  const tell = (info: object) => {
    push('GC_KINGBATTLE_QUERY', { info: { state: 1, tiliCnt: 1, tiliLeftBuyCnt: 1, topList: [], ...info } });
    frame.tick();
  };

  beforeEach(() => {
    alert.close();
    forgetWaived();
    tell({});
    sent.length = 0;
    tip.mockClear();
  });

  test('who has no challenge left and can buy none asks for no match', () => {
    tell({ tiliCnt: 0, tiliLeftBuyCnt: 0 });
    sent.length = 0;
    tap(page.ui.btnMatch);
    tap(page.ui.btnBuy);
    expect(tip.mock.calls).toEqual([['剩余次数不足'], ['剩余次数不足']]);
    expect(said()).toEqual([]);
  });

  test('two quick taps find one opponent', () => {
    tap(page.ui.btnMatch);
    tap(page.ui.btnMatch);
    expect(said()).toEqual(['CG_KINGBATTLE_MATCH']);
  });

  test('the arena of the season is the one that the player has looked at', () => {
    const arena = Object.assign(new KingbattleGroupInfo(), { groupID: 2, name: 'b' });
    tap(showBlank(KingWarHeroListDialog, arena).ui.btnYes);
    tap(alert.ui.btnYes);
    expect(sent).toMatchObject([{ name: 'CG_KINGBATTLE_SELECT', fields: { groupID: 2 } }]);
  });

  test('the server may ask whether to buy a challenge, but only on this page', () => {
    const ask = () => bring('GC_KINGBATTLE_DO_SURE');
    ask();
    expect([alert.isOpen, said()]).toEqual([true, []]);
    tap(alert.ui.btnYes);
    tap(page.ui.btnMatch);
    expect(said()).toEqual(['CG_KINGBATTLE_DO_SURE']);
    page.close();
    ask();
    expect(alert.isOpen).toBe(false);
    page.open();
  });
});

test('the fight begins also when its presentation ends early', () => {
  const presentation = showBlank(KingWarMatchPanel);
  sent.length = 0;
  presentation.close();
  expect(said()).toEqual(['CG_KINGBATTLE_MATCH_OK']);
});

test('a claim names the list that is shown; a page without its tasks does not open', () => {
  const page = showBlank(KingWarRewardPanel);
  page.close();
  bring('GC_KINGBATTLE_REWARD_QUERY', { rtype: 1 });
  expect(page.isOpen).toBe(false);
  push('GC_KINGBATTLE_REWARD_LIST', {
    list1: [
      { id: 3, state: 2 },
      { id: 4, state: 1 },
    ],
  });
  bring('GC_KINGBATTLE_REWARD_QUERY', { rtype: 2 });
  frame.tick();
  expect([page.isOpen, page.ui.listTasks.array]).toMatchObject([true, [{ key: 4 }, { key: 3 }]]);
});

describe('a new division', () => {
  const panel = showBlank(KingWarUpPanel);
  const change = (from: number, score: number, maxScore: number) => {
    push('GC_KINGBATTLE_FIGHT_FINISH', {
      oldData: { score: from },
      newData: { score, maxScore, maxJie: 0 },
      items: [],
    });
    panel.close();
    panel.show(score > from ? '1' : '0');
    return panel.ui.txtScore.text;
  };

  test('points that were won are counted, those lost are gone at once, and the last division has none', () => {
    expect(change(10, 50, 100)).toBe('10/100');
    frame.tick(2000);
    expect(panel.ui.txtScore.text).toBe('50/100');
    expect(change(50, 20, 100)).toBe('20/100');
    expect(panel.ui.txtChange.text).toBe('30');
    expect(panel.ui.boxReward.visible).toBe(false);
    expect(change(10, 50, 0)).toBe('已满级');
  });
});
