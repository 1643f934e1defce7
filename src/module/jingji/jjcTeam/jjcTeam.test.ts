import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Given } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Alert } from '../../../core/ui/Alert';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import { stage } from '../../../engine/stage';
import { forgetRequests } from '../../../net/requests';
import type { JjcTeamInfo, TeamData } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import { CombatManager } from '../../combat/CombatManager';
import '../../combat/ready/CombatReady';
import { powerOf } from './fields';
import { JjcTeamApplyPanel } from './JjcTeamApplyPanel';
import { JjcTeamBattleItem } from './JjcTeamBattleItem';
import { JjcTeamBattlePanel } from './JjcTeamBattlePanel';
import { JjcTeamCd } from './JjcTeamCd';
import { JjcTeamCreatePanel } from './JjcTeamCreatePanel';
import './JjcTeamDispatch';
import { JjcTeamHallPanel } from './JjcTeamHallPanel';
import { JjcTeamInfoPanel } from './JjcTeamInfoPanel';
import { JjcTeamMainPanel } from './JjcTeamMainPanel';
import { byPower } from './JjcTeamRankPanel';
import { JjcTeamSetPanel } from './JjcTeamSetPanel';
import { JjcTeamState } from './JjcTeamState';

PlatformData.cur = new PlatformData();
const { sent, push, said } = fakeServer();
vi.spyOn(console, 'warn').mockImplementation(() => {});
vi.spyOn(console, 'error').mockImplementation(() => {});
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const tips = () => tip.mock.calls.splice(0).flat();

const member = (name: string, pos: number, isMaster = 0) => ({
  roleBase: { uuid: name, name },
  pos,
  isMaster,
  objList: [],
});
const team = (names = 'ABC'): Given<TeamData> => ({
  ...{ identity: 7, teamName: 'ours', simpleList: [] },
  detailList: [...names].map((name, index) => member(name, index + 1, index ? 0 : 1)),
});

function tell(info: Given<JjcTeamInfo> = {}) {
  const usual = {
    sysState: 1,
    state: 1,
    isMaster: 1,
    permit: 1,
    panelParam: 0,
    teamList: [],
    redflags: 0,
    leftTime: 0,
  };
  push('GC_JJCTEAM_QUERY', { info: { ...usual, myTeamData: team(), lastTeamData: null, tiliLeftTime: 0, ...info } });
  frame.tick();
}

const page = showBlank(JjcTeamMainPanel);
const hall = showBlank(JjcTeamHallPanel);
const field = showBlank(JjcTeamBattlePanel);
for (const part of [page, hall, field]) part.close();

beforeEach(() => {
  page.close();
  JjcTeamCd.clearCd();
  tell();
  showBlank(JjcTeamMainPanel);
  frame.tick();
  sent.length = 0;
  tip.mockClear();
});

describe('the tabs', () => {
  const choose = (index: number) => page.ui.tab.onSelect(index);

  test.each([
    [{ sysState: 0 }, 1, '活动未开启，请耐心等待'],
    [{ sysState: 0, state: 2 }, 2, '活动未开启，请耐心等待'],
    [{ state: 0, myTeamData: null }, 2, '请前往组队大厅寻找战队'],
    [{ state: 1 }, 2, '未提交报名，暂时无法进入'],
  ])('with %j tab %i stays closed', (info, index, reason) => {
    tell(info);
    choose(index);
    expect([tips(), page.ui.tab.selectedIndex]).toEqual([[reason], 0]);
  });

  test('whose page is open when the season ends sees the champions, and one tip at most', () => {
    choose(1);
    expect(page.ui.tab.selectedIndex).toBe(1);
    tell({ sysState: 0 });
    frame.tick();
    frame.tick();
    expect([tips(), page.ui.tab.selectedIndex]).toEqual([[], 0]);
  });

  test('an update asks anew, but not while a fight is prepared', () => {
    push('GC_JJCTEAM_UPDATE');
    expect(said()).toEqual(['CG_PANEL_OPEN 2230  0']);
    const ready = vi.spyOn(CombatManager, 'isBusy', 'get').mockReturnValue(true);
    push('GC_JJCTEAM_UPDATE');
    ready.mockRestore();
    expect(said()).toEqual([]);
  });
});

describe('the hall', () => {
  const parts = [
    'btnSignUp',
    'btnDissolve',
    'btnLeave',
    'imgSigned',
    'btnSet',
    'btnApplicants',
    'btnCall',
    'btnPermit',
  ];
  const seen = () => parts.filter((name) => hall.ui[name as 'btnSet'].visible).join(' ');

  beforeEach(() => page.ui.tab.onSelect(1));

  test.each([
    [1, 1, 'btnSignUp btnDissolve btnSet btnApplicants btnCall'],
    [1, 2, 'imgSigned btnPermit'],
    [0, 1, 'btnLeave'],
    [0, 2, 'imgSigned btnPermit'],
  ])('captain %i in state %i sees %s', (isMaster, state, shown) => {
    tell({ isMaster, state });
    expect(seen()).toBe(shown);
  });

  test('a team that the server has not told of yet leaves its places empty', () => {
    tell({ myTeamData: null });
    expect([hall.ui.txtName.text, hall.ui.item1.ui.boxMember.visible]).toEqual(['', false]);
  });

  test('what is found stays until there are other teams to join', () => {
    tell({ state: 0, myTeamData: null, teamList: [team(), team()] });
    hall.ui.txtFind.text = 'ours';
    tap(hall.ui.btnFind);
    expect(said()).toEqual(['CG_JJCTEAM_FIND_TEAM ours']);
    push('GC_JJCTEAM_FIND_TEAM', { teams: [] });
    frame.tick();
    expect([tips(), hall.ui.list.array.length, hall.ui.boxEmpty.visible]).toEqual([['查无此队'], 0, true]);
    tell({ state: 0, myTeamData: null, teamList: [team()] });
    expect(hall.ui.list.array.length).toBe(1);
  });

  test('signing up asks first, and not again before it is known what has come of it', () => {
    const alert = showBlank(Alert, 1, '');
    tap(hall.ui.btnSignUp);
    expect(alert.ui.txt.html).toMatch(/^提交报名后，本赛季.*不可更换.*和.*解散.*战队？$/);
    tap(alert.ui.btnYes);
    expect(said()).toEqual(['CG_JJCTEAM_OPER 5']);
    tap(hall.ui.btnSignUp);
    expect(alert.isOpen).toBe(false);
    tell();
    tap(hall.ui.btnSignUp);
    expect(alert.isOpen).toBe(true);
    alert.close();
  });
});

describe('the order of a team', () => {
  const heads = [field.ui.head1, field.ui.head2, field.ui.head3];

  /** Carries one head to another, and lets something happen on the way. */
  function carry(from: number, to: number, distance = 40, onTheWay = () => {}) {
    heads[from].emit('down', new Press(heads[from], 0, 0));
    stage.emit('capture:move', new Press(heads[from], distance, 0));
    onTheWay();
    stage.emit('capture:up', new Press(heads[to], distance, 0));
    frame.tick();
  }

  beforeEach(() => {
    tell({ state: 2 });
    page.ui.tab.onSelect(2);
    sent.length = 0;
  });

  test('two members change places, and the server is asked whether that holds', () => {
    carry(0, 2);
    expect(said()).toEqual(['CG_JJCTEAM_CHANGE C B A', 'CG_PANEL_OPEN 2230  0']);
    expect(heads.map(({ ui }) => ui.head.data?.name)).toEqual(['C', 'B', 'A']);
    tell({ state: 2 });
    expect(heads.map(({ ui }) => ui.head.data?.name)).toEqual(['A', 'B', 'C']);
  });

  test('neither a tap nor the own place changes anything', () => {
    carry(0, 2, 8);
    carry(1, 1);
    expect(said()).toEqual([]);
  });

  test('whoever has left the team meanwhile is not sent back into it', () => {
    carry(0, 1, 40, () => tell({ state: 2, myTeamData: team('AD') }));
    expect(said()).toEqual(['CG_PANEL_OPEN 2230  0']);
  });

  test('after a change the team has to wait', () => {
    push('GC_JJCTEAM_CD', { type: 8, leftTime: 5 });
    carry(0, 1);
    expect([said(), tips()]).toEqual([[], ['5秒之后才可操作']]);
  });
});

describe('the field', () => {
  test('with the box ticked a fight begins at once, else the player sees first whom he will meet', () => {
    const row = blankWidget(JjcTeamBattleItem);
    row.show(Object.assign(team(), { isWin: 0 }) as TeamData, true);
    tap(row.ui.lblFight);
    expect(said()).toEqual(['CG_COMBAT_READY 56 7|1 0 0']);
    const other = blankWidget(JjcTeamBattleItem);
    other.show(Object.assign(team(), { isWin: 0 }) as TeamData, false);
    tap(other.ui.lblFight);
    expect(said()).toEqual(['CG_JJCTEAM_DETAIL 2 7']);
  });

  test('another team can be challenged from the field, not from the hall', () => {
    const { btnFight } = showBlank(JjcTeamInfoPanel).ui;
    const shown = [1, 2].map((op) => {
      push('GC_JJCTEAM_DETAIL', { op, team: team() });
      return btnFight.visible;
    });
    expect(shown).toEqual([false, true]);
    tap(btnFight);
    expect(said()).toEqual(['CG_COMBAT_READY 56 7|0 0 0']);
  });

  test('a challenge that is due, and not there yet, is asked for ever more slowly', () => {
    vi.useFakeTimers({ toFake: ['Date'] });
    const isDue = { state: 2, tili: 2, tiliMax: 5 };
    tell(isDue);
    page.ui.tab.onSelect(2);
    frame.tick();
    let asked = 0;
    for (let second = 0; second < 60; second++) {
      const count = said().length;
      asked += count;
      if (count) tell(isDue);
      vi.setSystemTime(Date.now() + 1000);
      frame.tick(1000);
    }
    expect(asked).toBeGreaterThan(2);
    expect(asked).toBeLessThan(10);
    vi.useRealTimers();
  });

  test('attempts: the time to the next one, and one question when it is due', () => {
    vi.useFakeTimers({ toFake: ['Date'] });
    tell({ state: 2, tili: 2, tiliMax: 5, tiliLeftTime: 3725 });
    page.ui.tab.onSelect(2);
    frame.tick();
    expect(field.ui.txtCnt.text).toBe('2/5（01:02:05后恢复1次）');
    vi.setSystemTime(Date.now() + 3_726_000);
    frame.tick(1000);
    frame.tick(1000);
    expect([said(), field.ui.txtCnt.text]).toEqual([['CG_PANEL_OPEN 2230  0'], '2/5']);
    vi.useRealTimers();
  });

  test('no replay of a team begins while a fight plays', () => {
    Object.assign(CombatManager, { combatData: { combatType: 1 } });
    CombatManager.CG_JJCTEAM_VIDEO('v');
    CombatManager.combatData = null;
    expect(said()).toEqual([]);
  });
});

test.each([
  ['00042', 42],
  ['99999999999999', 9_999_999_999_999],
  ['', 0],
  ['abc', 0],
  ['-5.7', 5],
])('a power of "%s" is %i', (text, power) => {
  expect(powerOf(text)).toBe(power);
});

test('the winners stand by rank: the captain, then the strongest', () => {
  const members = [900, 500, 1200].map((zhandouli, index) => {
    return { roleBase: { zhandouli }, isMaster: index === 1 ? 1 : 0 } as never;
  });
  expect(members.sort(byPower).map(({ roleBase }: TeamData['detailList'][0]) => roleBase.zhandouli)).toEqual([
    500, 1200, 900,
  ]);
});

test('the founder goes on typing while others found teams; his own one closes the dialog', () => {
  const dialog = showBlank(JjcTeamCreatePanel);
  dialog.ui.txtName.text = '逍遥';
  tap(dialog.ui.btnOK);
  expect(said()).toEqual(['CG_JJCTEAM_CREATE 逍遥 0 0']);
  tell({ state: 0, myTeamData: null });
  expect(dialog.isOpen).toBe(true);
  tell({ state: 1 });
  expect(dialog.isOpen).toBe(false);
});

test('a host that looks at names slowly lets nobody found two teams', () => {
  forgetRequests();
  const passes: (() => void)[] = [];
  const filter = vi.spyOn(PlatformData.cur, 'chatFilter').mockImplementation((text, pass) => {
    passes.push(() => pass(text));
  });
  const { txtName, btnOK } = showBlank(JjcTeamCreatePanel).ui;
  for (const name of ['逍遥', '扶摇']) {
    txtName.text = name;
    tap(btnOK);
  }
  for (const pass of passes) pass();
  tap(btnOK);
  filter.mockRestore();
  expect([passes.length, said()]).toEqual([2, ['CG_JJCTEAM_CREATE 扶摇 0 0']]);
});

test('after each decision the captain sees who still waits', () => {
  const { btnRefuse } = showBlank(JjcTeamApplyPanel).ui;
  tap(btnRefuse);
  expect(said()).toEqual(['CG_JJCTEAM_APPLY_AGREE  0', 'CG_JJCTEAM_APPLY_LIST']);
});

test('only the captain decides who may challenge, and the other settings go with it', () => {
  const dialog = showBlank(JjcTeamSetPanel);
  const { btnOpen, btnBan, btnOK } = dialog.ui;
  const show = (isMaster: boolean) => {
    dialog.show(2, isMaster);
    push('GC_JJCTEAM_SET_QUERY', { state: 0, zhandouli: 500, verify: 1, permit: 2 });
    frame.tick();
    said();
  };
  show(false);
  tap(btnOpen);
  expect([tips(), btnOpen.selected, btnBan.selected, btnOK.visible]).toEqual([
    ['仅队长可以操作哦'],
    false,
    true,
    false,
  ]);
  dialog.close();
  show(true);
  tap(btnOpen);
  // The answer to the second of two quick taps.
  push('GC_JJCTEAM_SET_QUERY', { state: 0, zhandouli: 500, verify: 1, permit: 2 });
  tap(btnOK);
  expect(said()).toEqual(['CG_JJCTEAM_SET 500 1 1']);
  expect(JjcTeamState.info.permit).toBe(1);
});
