import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { FloatTip } from '../../core/ui/FloatTip';
import { blankWidget, showBlank, tap } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { asPartOf, presses } from '../../engine/presses';
import { MsgSender } from '../../net/MsgSender';
import type { PataRewardInfo } from '../../net/wire/records';
import '../combat/CombatDispatch';
import { CombatManager } from '../combat/CombatManager';
import '../combat/ready/CombatReady';
import { RewardRow } from '../comp/feature/RewardRow';
import './PataDispatch';
import { PataPanel } from './PataPanel';
import { PataPreviewPanel } from './PataPreviewPanel';
import { TowerRankBox } from './TowerRankBox';
import { passOf } from './towerRules';

const { sent, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

test('each stretch of the tower has its own pass', () => {
  expect([0, 239, 240, 674, 675, 1110, 1545, 1979, 1980].map(passOf)).toEqual([3, 3, 6, 6, 7, 8, 14, 14, 15]);
});

describe('the ranking', () => {
  const box = blankWidget(TowerRankBox);
  const read = () => {
    const { txtRank, txtName, txtReached, txtOwn, txtOwnRank, txtOwnReached, boxTop, imgBg } = box.ui;
    const top = boxTop.visible ? [txtRank, txtName, txtReached].map(({ text }) => text) : [];
    return [...top, ...[txtOwn, txtOwnRank, txtOwnReached].map(({ text }) => text), imgBg.height]
      .join(' ')
      .replace(/ +/g, ' ');
  };
  const leader = { rank: 1, name: 'ann', lv: 60 } as never;

  test.each([
    [[leader], 5, '1 ann 60层 我的排名： 5 36层 124'],
    [[leader], 0, '1 ann 60层 我的排名：未上榜 -- 124'],
    [[], 0, '100 虚位以待 -- 我的排名：未上榜 -- 124'],
    [[], 5, '我的排名： 5 36层 88'],
  ])('%j, own rank %i', (board, rank, text) => {
    box.showFloors(board, rank, 36);
    expect(read()).toBe(text);
  });
});

describe('the page', () => {
  const page = PataPanel.getInstance();
  const floor = { lv: 37, zhandouli: 500, items: [] };
  const tell = (isUpdate = 0, more = {}) =>
    push('GC_PATA_QUERY', { pataData: { finishLv: 36, detailData: floor, heroList: [], ...more }, isUpdate });
  const climb = () => {
    for (let time = 0; time < 80; time++) frame.tick(60);
  };

  beforeEach(() => {
    page.close();
    MsgSender.CG_PANEL_OPEN(1057, '');
    tell();
    if (!page.isReady) showBlank(PataPanel);
    sent.length = 0;
    tips.mockClear();
  });

  const places = () => [page.ui.boxTerrace.x, page.ui.boxTeam.x, page.ui.boxFloor.x];

  test('the fight is prepared when the heroes have arrived, once', () => {
    tap(page.ui.btnFight);
    tap(page.ui.btnFight);
    frame.tick(1000);
    expect(said()).toEqual([]);
    for (let time = 0; time < 15; time++) frame.tick(60);
    tap(page.ui.btnFight);
    expect(said()).toEqual(['CG_COMBAT_READY 33 37 0 0']);
    climb();
    expect([said(), places()], 'the server has refused it').toEqual([['CG_PANEL_OPEN 1057  0'], [-1064, 1460, 339]]);
  });

  test.each([
    ['covered', () => page.onHide()],
    ['told that it was the last floor', () => tell(1, { detailData: null })],
  ])('nobody fights who was %s on the way up', (_what, happens) => {
    tap(page.ui.btnFight);
    frame.tick(1000);
    happens();
    climb();
    expect(said()).toEqual([]);
    page.onRefresh();
    tell(1);
    frame.tick(300);
    expect(places()).toEqual([-1064, 1460, 339]);
  });

  test('a preparation that comes when the player has left is not wanted', () => {
    tap(page.ui.btnFight);
    for (let time = 0; time < 35; time++) frame.tick(60);
    expect(said()).toEqual(['CG_COMBAT_READY 33 37 0 0']);
    asPartOf(++presses.count, () => page.close());
    push('GC_COMBAT_READY', { info: { combatType: 33 } });
    expect(said()).toEqual(['CG_COMBAT_READY_CLOSE 33']);
  });

  test('whoever leaves on the way up fights nobody, and finds all in its place', () => {
    tap(page.ui.btnFight);
    frame.tick(1000);
    page.close();
    climb();
    expect(said()).toEqual([]);
    MsgSender.CG_PANEL_OPEN(1057, '');
    tell();
    said();
    frame.tick(300);
    expect([page.ui.boxTeam.x, page.ui.boxFloor.x]).toEqual([1460, 339]);
    tap(page.ui.btnFight);
    climb();
    expect(said()).toEqual(['CG_COMBAT_READY 33 37 0 0']);
  });

  test('nobody climbs while a fight plays in the background', () => {
    Object.assign(CombatManager, { backstage: true, combatData: { combatType: 1 } });
    tap(page.ui.btnFight);
    Object.assign(CombatManager, { backstage: false, combatData: null });
    climb();
    expect([said(), tips.mock.calls.flat()]).toEqual([[], ['当前有战斗进行中，无法挑战']]);
  });

  test('at the top there is nothing to fight, but the daily reward', () => {
    tell(0, { detailData: null });
    const { btnFight, boxFloor, imgTop, btnReward } = page.ui;
    expect([btnFight.visible, boxFloor.visible, imgTop.visible]).toEqual([false, false, true]);
    tap(btnReward);
    expect(said()).toEqual(['CG_PATA_SAODANG_QUERY']);
  });

  test('an answer to a refresh redraws the page, but never opens it', () => {
    tell(1, { nextDabiao: 4 });
    expect(page.ui.txtHint.text).toBe('还差4关');
    page.close();
    tell(1);
    expect(page.isOpen).toBe(false);
  });
});

describe('rewards', () => {
  const dialog = PataPreviewPanel.getInstance();
  const tiers = [10, 20].map((lv) => ({ lv, items: [] }));
  const tellDaily = (nowSaodang: object | null, isGet = 0) =>
    push('GC_PATA_SAODANG_QUERY', { listDaily: tiers, nowSaodang, isGet, gujianAdd: '' } as never);

  beforeEach(() => {
    dialog.close();
    frame.tick(3000);
    MsgSender.CG_PATA_SAODANG_QUERY();
    tellDaily(null);
    if (!dialog.isReady) showBlank(PataPreviewPanel);
  });

  test('the dialog opens without a second question; the daily reward is claimed once', () => {
    expect(said()).toEqual(['CG_PATA_SAODANG_QUERY']);
    expect(dialog.ui.txtFloor.text).toBe('通关10层后开启每日奖励');
    tellDaily({ lv: 10, items: [] });
    expect(dialog.ui.txtFloor.text).toBe('10层');
    tap(dialog.ui.btnGet);
    tap(dialog.ui.btnGet);
    expect(said()).toEqual(['CG_PATA_SAODANG']);
    dialog.close();
    tellDaily({ lv: 10, items: [] }, 1);
    expect(dialog.isOpen, 'the answer comes after it was closed').toBe(false);
  });

  test('floors up to the highest one can be claimed, whatever their state', () => {
    push('GC_PATA_REWARD_QUERY', { finishLv: 36, list: [30, 40].map((lv) => ({ lv, state: 2, items: [] })) });
    const { floors } = dialog.ui;
    const row = blankWidget(RewardRow);
    const claim = (index: number) => {
      floors.renderHandler?.(row, index, floors.array[index] as PataRewardInfo);
      return row.ui.claim.visible;
    };
    expect([claim(1), claim(0)]).toEqual([false, true]);
  });
});
