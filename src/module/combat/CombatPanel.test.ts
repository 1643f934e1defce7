import { beforeEach, expect, test, vi } from 'vitest';
import { complete } from '../../../protocol/codec';
import { fakeServer } from '../../../protocol/fakeServer';
import { register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { RoleData } from '../../data/RoleData';
import { frame } from '../../engine/frame';
import { CombatObjInfo, RoleBase } from '../../net/wire/records';
import { CombatObj } from './CombatObj';
import { CombatPanel } from './CombatPanel';
import { CombatPlayer } from './CombatPlayer';
import { CombatTimer } from './CombatTimer';

const { sent } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const end = vi.spyOn(CombatPlayer, 'onEnd').mockImplementation(() => {});
register({ MenuBar: { getInstance: () => ({ show: () => {} }) } });

const fight = (fields: object = {}) =>
  complete('GC_COMBAT_START', { maxTime: 90, speed: 1, isQuick: 1, bossObjID: 0, ...fields });
const panel = CombatPanel.getInstance();

function show(fields: object = {}) {
  panel.close();
  panel.data = fight(fields);
  showBlank(CombatPanel);
  return panel.ui;
}

beforeEach(() => {
  RoleData.data = Object.assign(new RoleBase(), { lv: 10 });
  RoleData.vipLv = 0;
  CombatTimer.time = 0;
  CombatPlayer.setCombatSpeed(1);
  CombatObj.clear();
  frame.tick(2000);
  sent.length = 0;
  vi.clearAllMocks();
});

test('the time runs with the fight and stops at 0', () => {
  const { txtTime } = show();
  const textAt = (time: number) => {
    CombatTimer.time = time;
    panel.refresh();
    return txtTime.text;
  };
  expect([-10, 999, 1000, 90_000, 95_000].map(textAt)).toEqual(['1:30', '1:30', '1:29', '0:00', '0:00']);
});

test('the speed button tells the server, and asks a novice to wait', () => {
  const { btnSpeed } = show();
  panel.onBtnSpeed();
  expect([btnSpeed.label, btnSpeed.skin]).toEqual(['X2', 'ui/com/combat/zd_btn_yuan1.png']);
  panel.onBtnSpeed();
  expect([btnSpeed.label, btnSpeed.skin]).toEqual(['X1', 'ui/com/combat/zd_btn_yuan2.png']);
  expect(tip).toHaveBeenCalledExactlyOnceWith('45级或仙班四解锁4倍速');
  expect(sent).toEqual([2, 1].map((showSpeed) => ({ name: 'CG_COMBAT_SPEED', fields: { showSpeed } })));
});

test('the skip button ends a fight once, also if it is still to begin, or tells why not', () => {
  const quickCond = { lv: 30, vipLv: 3, charge: 1 };
  expect(show({ isQuick: 0 }).btnBack.visible).toBe(false);
  expect(show({ quickCond }).btnBack.visible).toBe(true);
  panel.onBtnBack();
  expect(tip).toHaveBeenCalledExactlyOnceWith('30级或仙班3可跳过战斗');
  show({ isQuick: 2, quickCond });
  panel.onBtnBack();
  frame.tick(100);
  expect(end).not.toHaveBeenCalled();
  CombatPlayer.isInCombat = true;
  frame.tick(100);
  panel.onBtnBack();
  expect(end).toHaveBeenCalledOnce();
  CombatPlayer.isInCombat = false;
});

test('the boss loses his health in layers', () => {
  const boss = Object.assign(new CombatObjInfo(), { objID: 11, name: '九婴', hp: 1000, hpMax: 1000, body: 1001 });
  CombatObj.createRoles([boss]);
  const { boxBoss, txtBossName, txtBossCnt, imgBossNext, imgBossHp } = show({ bossObjID: 11, bossHpCnt: 3 });
  expect([boxBoss.visible, txtBossName.text, txtBossCnt.text]).toEqual([true, '九婴', 'x3']);
  const role = CombatObj.getObjByID(11)!;
  role.hp = 100;
  panel.refresh();
  expect([txtBossCnt.text, imgBossNext.visible]).toEqual(['x1', false]);
  role.hp = 0;
  panel.refresh();
  expect(imgBossHp.visible).toBe(false);
  expect(show({ bossObjID: 12 }).boxBoss.visible).toBe(false);
});

test('the teams before the present one show how they fought', () => {
  const { finishData } = complete('GC_COMBAT_FINISH', { finishData: { teamList: [{ isWin: 1 }, { isWin: 0 }, {}] } });
  CombatPlayer.finishData = finishData;
  CombatPlayer.teamIndex = 3;
  const ui = show();
  expect(ui.boxTeams.visible).toBe(false);
  panel.showTeamResult(true);
  expect([ui.txtTeam1.text, ui.txtTeam2.text, ui.txtTeam3.text, ui.nowTeam3.visible]).toEqual(['胜', '败', '', true]);
  panel.showNormalResult();
  expect(show().boxTeams.visible).toBe(false);
});

test('the header of a wave may come before its fight', () => {
  panel.close();
  const { info } = complete('GC_QINGSHI_START', { info: { items: [{ item: { id: 7 } }] } });
  panel.GC_QINGSHI_START(2, 5, info, 1, 3, []);
  const ui = show({ combatType: 58 });
  expect([ui.boxWave.visible, ui.txtWave.text, ui.gridWave.data?.id]).toEqual([true, '第2波来袭', 7]);
  expect(show({ combatType: 1 }).boxWave.visible).toBe(false);
});

test('a waiting hero stands beside the field until he is called', () => {
  const helper = Object.assign(new CombatObjInfo(), {
    objID: 21,
    objType: 13,
    side: 1,
    x: 2,
    body: 1004,
    bodyRate: 100,
  });
  const { spZhuZhen1_2 } = show({ objList: [helper] });
  expect(spZhuZhen1_2.children).toHaveLength(2);
  CombatObj.createRoles([helper]);
  panel.refreshBackUp(CombatObj.getObjByID(21)!);
  // A cloud is left for a moment.
  expect(spZhuZhen1_2.children).toHaveLength(1);
});
