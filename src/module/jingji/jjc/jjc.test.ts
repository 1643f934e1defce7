import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Given } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { forgetWaived } from '../../../core/askOnce';
import { panels } from '../../../core/screen';
import { Alert } from '../../../core/ui/Alert';
import { FloatTip } from '../../../core/ui/FloatTip';
import { isFresh } from '../../../core/ui/freshPages';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { forgetRequests } from '../../../net/requests';
import type { JjcInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import '../../combat/ready/CombatReady';
import { RoleHead } from '../../comp/role/RoleHead';
import { JjcAlert } from './JjcAlert';
import { JjcChengjiuPanel } from './JjcChengjiuPanel';
import './JjcDispatch';
import { JjcLogItem } from './JjcLogItem';
import { JjcPanel } from './JjcPanel';
import { JjcRewardPanel } from './JjcRewardPanel';
import { barLength, isStrong } from './pointRules';

const { sent, push, bring, said } = fakeServer();
vi.spyOn(console, 'warn').mockImplementation(() => {});
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

test('the bar grows with every box that is reached, also behind the seventh', () => {
  const boxes = (reached: number) => Array.from({ length: 9 }, (_, index) => ({ state: index < reached ? 1 : 0 }));
  expect([0, 1, 2, 7, 8].map((reached) => barLength(boxes(reached)))).toEqual([20, 110, 185, 560, 635]);
});

test('an opponent is strong with more than a fifth more power', () => {
  expect([1200, 1201].map((power) => isStrong(power, 1000))).toEqual([false, true]);
});

const page = showBlank(JjcPanel);
const { listTeam, ckbSkip, txtRank } = page.ui;
listTeam.setSize(100, 1000);
listTeam.template = () => {
  const row = new Node().setSize(100, 100);
  for (const name of ['txtName', 'txtScore', 'txtPower', 'txtCost']) row.addChild(new Label()).name = name;
  row.addChild(new Image()).name = 'imgCost';
  row.addChild(new Button()).name = 'btnFight';
  row.addChild(new RoleHead()).name = 'head';
  return row;
};

function tell(info: Given<JjcInfo> | null, powers: readonly number[] = [500, 1300]) {
  const opponents = powers.map((zhandouli, rank) => ({
    rank: 9 - rank,
    roleBase: { uuid: `u${zhandouli}`, zhandouli },
  }));
  push('GC_JJC_QUERY', {
    info: info && { myZhandouli: 1000, isQuick: 0, quickTip: '', ...info },
    opponents,
    topThree: [],
  });
  frame.tick();
}

describe('the page', () => {
  beforeEach(() => {
    forgetWaived();
    tell({});
    sent.length = 0;
    tip.mockClear();
  });
  const button = (index: number) => listTeam.cells[index].childByName('btnFight') as Button;

  test('the best opponent comes first; without free fights each costs tickets', () => {
    const shown = () => listTeam.cells.map((row) => (row.childByName('txtCost') as Label).text + button(0).label);
    expect(listTeam.array).toMatchObject([{ rank: 8 }, { rank: 9 }]);
    tell({ leftFreeCnt: 1 });
    expect(shown()).toEqual(['免费挑战', '免费挑战']);
    tell({ leftFreeCnt: 0, fightItem: { id: 111, cnt: 2 } });
    expect(shown()).toEqual(['2挑战', '2挑战']);
  });

  test('nobody is challenged who has only just taken the place of another', () => {
    const areFresh = () => [0, 1].map((index) => isFresh(button(index)));
    frame.tick(400);
    tell({}, [600, 1300]);
    expect(areFresh()).toEqual([false, true]);
    frame.tick(400);
    expect(areFresh()).toEqual([false, false]);
  });

  test('whoever has no more doubts fights strong ones without a question, even if he has just said no', () => {
    const alert = showBlank(Alert, 1, '');
    tap(button(1));
    expect(said()).toEqual(['CG_COMBAT_READY 9 u500 0 0']);
    tap(button(0));
    expect(alert.isOpen).toBe(true);
    alert.ui.ckbNone.selected = true;
    tap(alert.ui.btnNo);
    expect(said()).toEqual([]);
    tap(button(0));
    expect(said()).toEqual(['CG_COMBAT_READY 9 u1300 0 0']);
  });

  test('of two opponents tapped in a row the last one is prepared for; where fights are skipped the first one costs', () => {
    const tapBoth = () => {
      forgetRequests();
      for (const index of [0, 1]) tap(button(index));
      return said().map((line) => line.split(' ')[2]);
    };
    tell({ myZhandouli: 2000 });
    expect(tapBoth()).toEqual(['u1300', 'u500']);
    tell({ myZhandouli: 2000, isQuick: 1 });
    expect(tapBoth()).toEqual(['u1300']);
  });

  test('only the answer ticks the box for skipping; a refusal leaves it as it is', () => {
    tap(ckbSkip);
    tap(ckbSkip);
    expect([said(), ckbSkip.selected]).toEqual([['CG_JJC_SET_QUICK 1'], false]);
    push('GC_JJC_SET_QUICK', { isQuick: 1 });
    frame.tick();
    expect(ckbSkip.selected).toBe(true);
    tell({ isQuick: 1, quickTip: '10级开启' });
    tap(ckbSkip);
    expect([said(), ckbSkip.selected, tip.mock.calls]).toEqual([[], true, [['10级开启']]]);
  });

  test('a player who is not in it yet has no rank, and the end of a season asks anew', () => {
    tell(null, []);
    expect(txtRank.text).toBe('未上榜');
    push('GC_JJC_SEASON_END');
    expect(said()).toEqual(['CG_PANEL_OPEN 1013  0']);
    page.close();
    push('GC_JJC_SEASON_END');
    expect(said()).toEqual([]);
  });
});

test('rewards: the own row holds what the own rank gets, and each tab asks', () => {
  const { ui } = showBlank(JjcRewardPanel);
  expect(said()).toEqual(['CG_JJC_REWARD_QUERY 1']);
  const list = [
    { minRank: 1, maxRank: 1, items: [{ id: 1 }] },
    { minRank: 2, maxRank: 9, items: [{ id: 2 }] },
  ];
  const read = (type: number, myRank: number) => {
    bring('GC_JJC_REWARD_QUERY', { type, list, myRank });
    frame.tick();
    return [ui.txtTitle.text, ...(ui.own.ui.grids.data ?? []).map(({ id }) => id)].join(' ');
  };
  expect([read(1, 9), read(2, 1), read(2, 0)]).toEqual(['每日奖励 2', '赛季奖励 1', '赛季奖励']);
  list.push({ minRank: 0, maxRank: 0, items: [{ id: 3 }] });
  expect(read(2, 0)).toBe('赛季奖励 3');
});

test('achievements: what can be claimed comes first, and goes to the end when it has been', () => {
  const { list } = showBlank(JjcChengjiuPanel).ui;
  const states = [2, 1, 0, 1].map((state, index) => ({ id: 4 - index, need: 100 * index, state }));
  push('GC_JJC_CHENGJIU_REWARD_QUERY', { list: states, nowJiFen: 150 });
  const order = () => list.array.map((goal) => (goal as { key: number }).key);
  expect(order()).toEqual([1, 3, 2, 4]);
  push('GC_JJC_CHENGJIU_REWARD_GET', { id: 1, isRed: 1 });
  expect(order()).toEqual([3, 2, 1, 4]);
});

test.each([
  [12, '+12'],
  [-3, '-3'],
  [0, '积分不变'],
])('after a change of %i points the player reads %s', (scoreChange, text) => {
  const { txtSum, txtScore } = showBlank(JjcAlert).ui;
  push('GC_JJC_BEFIGHT_QUERY', { winCnt: 2, loseCnt: 1, scoreChange });
  expect([txtSum.text, txtScore.text]).toEqual(['3', text]);
});

test('what has happened meanwhile is told after the fight that plays', () => {
  const dialog = panels.JjcAlert;
  dialog.close();
  const told = () => {
    frame.tick(300);
    return dialog.isOpen;
  };
  Object.assign(CombatManager, { combatData: { combatType: 1 } });
  push('GC_JJC_BEFIGHT_QUERY', { winCnt: 2, loseCnt: 1, scoreChange: 3 });
  const during = told();
  CombatManager.combatData = null;
  expect([during, told()]).toEqual([false, true]);
});

test('a replay waits until no fight plays any more', () => {
  const row = blankWidget(JjcLogItem);
  row.setData({ videoUuid: 'v', time: 3600, isWin: 1, scoreChangeLeft: 0, scoreChangeRight: -7 } as never);
  expect([row.ui.txtTime.text, row.ui.txtLeft.text, row.ui.txtRight.text]).toEqual(['1小时前', '胜', '败']);
  Object.assign(CombatManager, { combatData: { combatType: 1 } });
  tap(row.ui.btnPlay);
  CombatManager.combatData = null;
  expect(said()).toEqual([]);
  tap(row.ui.btnPlay);
  expect(said()).toEqual(['CG_COMBAT_VIDEO_REPEAT v 0']);
});
