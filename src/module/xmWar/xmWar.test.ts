import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { isFresh } from '../../core/ui/freshPages';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { RoleData } from '../../data/RoleData';
import { frame } from '../../engine/frame';
import { RoleBase, XmwarLogMemberInfo, XmwarLogUnionInfo, type XmwarMemberInfo } from '../../net/wire/records';
import type { LogList } from '../comp/feature/LogList';
import { clanLine, ownLine } from './warLines';
import { XmWarBfSelPanel } from './XmWarBfSelPanel';
import { XmWarCityItem } from './XmWarCityItem';
import { XmWarCityPanel } from './XmWarCityPanel';
import './XmWarDispatch';
import { XmWarEnd1Panel } from './XmWarEnd1Panel';
import { XmWarEnd2Panel } from './XmWarEnd2Panel';
import { XmWarLogPanel } from './XmWarLogPanel';
import { XmWarMapPanel } from './XmWarMapPanel';
import { BATTLE, DEPLOYMENT, garrisonShares, thirdSide, XmWarState } from './XmWarState';

const { sent, push, sentNow: said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
RoleData.data = Object.assign(new RoleBase(), { uuid: 'me', unionUuid: 'ours' });

/** The player is on side 2 and holds cities 1 and 2. */
const cities = [
  { id: 1, lv: 0, pos: 2 },
  { id: 2, lv: 2, pos: 2, state: 3, cnt: 2, maxCnt: 5 },
  { id: 3, lv: 1, pos: 1, state: 0 },
  { id: 4, lv: 2, pos: 3, state: 2 },
  { id: 5, lv: 0, pos: 1, state: 0 },
  { id: 6, lv: 10 },
];
const show = (state: number, post = 1) =>
  push('GC_XMWAR_MAP_QUERY', {
    ...{ state, list: cities, unionList: [{ unionName: 'a' }], item: { cnt: 10 }, nowCnt: 3, myPos: 2, post },
  });

afterEach(() => vi.clearAllMocks());

test.each([
  [4, 6, [1, 1 / 3]],
  [2, 6, [2 / 3, 0]],
  [0, 5, [0]],
  [0, 0, [0]],
])('%d teams of %d fill the bars by %o', (cnt, maxCnt, shares) => {
  const found = garrisonShares({ cnt, maxCnt });
  expect(found).toHaveLength(shares.length);
  for (const [index, share] of shares.entries()) expect(found[index]).toBeCloseTo(share);
});

describe('a city', () => {
  const page = showBlank(XmWarCityPanel);
  const member = (name: string, pos = 0) => ({ uuid: name, teamIndex: 1, pos, roleBase: { uuid: name, name } });
  const enter = (state: number, city: object, defendList: object[]) => {
    XmWarState.STATE = state;
    XmWarState.MYPOS = 2;
    XmWarMapPanel.getInstance().close();
    page.open();
    push('GC_XMWAR_CITY_QUERY', { city, defendList, item: {}, isQuick: 1 });
  };

  test('of others shows whom the two attackers have beaten', () => {
    enter(BATTLE, { id: 3, lv: 1, pos: 1 }, [member('a', 2), member('b', 3), member('c', 3), member('d')]);
    const { ui } = page;
    expect(thirdSide(1)).toBe(3);
    expect([ui.txtBeaten1.text, ui.txtBeaten2.text, ui.ckbSkip.selected]).toEqual(['1', '2', true]);
    expect([ui.btnAll.visible, ui.listSlots.array.length]).toEqual([false, 4]);
  });

  test('of the own clan has room for more', () => {
    enter(BATTLE, { id: 2, lv: 2, pos: 2, state: 3, maxCnt: 5 }, [member('a')]);
    expect([page.ui.btnAll.label, page.ui.listSlots.array.length]).toEqual(['一键驻守', 5]);
    enter(BATTLE, { id: 2, lv: 2, pos: 2, state: 1, maxCnt: 5 }, [member('a')]);
    expect([page.ui.btnAll.visible, page.ui.listTeams.array.length]).toEqual([false, 1]);
    const row = blankWidget(XmWarCityItem);
    row.setData({ id: 2, pos: 2 } as never, member('a') as never);
    frame.tick();
    sent.length = 0;
    row.ui.btnAct.emit('click');
    expect(said()[0]).toEqual(['CG_XMWAR_MEMBER_ON', 'a', 1, 2]);
  });

  test('can be garrisoned just as it is told anew, but not right after it has taken the place of another', () => {
    const city = { id: 2, lv: 2, pos: 2, state: 3, maxCnt: 5 };
    enter(BATTLE, city, []);
    frame.tick(400);
    const isResting = (id: number) => {
      push('GC_XMWAR_CITY_QUERY', { city: { ...city, id }, defendList: [], item: {} });
      frame.tick();
      return isFresh(page.ui.btnAll);
    };
    expect([isResting(2), isResting(4)]).toEqual([false, true]);
  });

  test('of others that nobody defends closes', () => {
    enter(BATTLE, { id: 3, lv: 1, pos: 1 }, []);
    expect(page.isOpen).toBe(false);
  });
});

describe('the map', () => {
  const map = showBlank(XmWarMapPanel);
  const touch = (id: number) => {
    const find = (node: typeof map.ui.boxMap): typeof node | undefined =>
      node.name === String(id) ? node : node.children.map(find).find((found) => found);
    find(map.ui.boxMap)!.emit('click');
  };
  beforeEach(() => {
    // The page of a city covers it.
    XmWarCityPanel.getInstance().close();
    map.open();
    sent.length = 0;
  });

  test('in the deployment only own cities open', () => {
    show(DEPLOYMENT);
    for (const id of [1, 2, 3, 6]) touch(id);
    expect(said()).toEqual([
      ['CG_XMWAR_CITY_QUERY', 1],
      ['CG_XMWAR_CITY_QUERY', 2],
    ]);
    expect(tips.mock.calls.flat()).toEqual(['敌方城池不可布防', '占领周边全部的6座城池可获大量金矿积分']);
  });

  test('in the battle camps open, and others are asked about first', () => {
    show(BATTLE);
    for (const id of [5, 4, 3]) touch(id);
    expect(said()).toEqual([['CG_XMWAR_CITY_QUERY', 5]]);
    expect(tips).toHaveBeenCalledExactlyOnceWith('暂不可进攻');
  });

  test('what can be done about a city goes with its fall', () => {
    show(BATTLE);
    touch(3);
    const isOffered = () => Reflect.get(map, 'action').onStage;
    expect(isOffered()).toBe(true);
    const list = cities.map((city) => (city.id === 3 ? { ...city, pos: 2, state: 3 } : city));
    push('GC_XMWAR_MAP_QUERY', { state: BATTLE, list, item: {}, myPos: 2, post: 1 });
    expect(isOffered()).toBe(false);
  });

  test('only leaders look for room', () => {
    show(BATTLE, 3);
    expect(map.ui.btnDeploy.visible).toBe(false);
    show(BATTLE);
    map.ui.btnDeploy.emit('click');
    expect(tips).not.toHaveBeenCalled();
  });
});

test('a team from another city is called only after a question', () => {
  const dialog = showBlank(XmWarBfSelPanel);
  const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
  dialog.show(2);
  const list = [
    { uuid: 'a', teamIndex: 1, cityID: 2, roleBase: { name: 'a' } },
    { uuid: 'b', teamIndex: 1, cityID: 3, cityName: '<c>', roleBase: { name: 'b', zhandouli: 5 } },
    { uuid: 'b', teamIndex: 2, roleBase: { name: 'b', zhandouli: 9 } },
  ];
  push('GC_XMWAR_MEMBER_QUERY', { list });
  const { btnOK, list: rows } = dialog.ui;
  expect((rows.array as XmwarMemberInfo[]).map(({ teamIndex }) => teamIndex)).toEqual([2, 1]);
  btnOK.emit('click');
  expect(tips).toHaveBeenCalledExactlyOnceWith('请先选择队伍');
  Reflect.set(dialog, 'selected', 'b1');
  sent.length = 0;
  btnOK.emit('click');
  expect(ask.mock.calls[0][1]).toContain('&lt;c&gt;');
  expect(said()).toEqual([]);
  ask.mock.calls[0][2]?.(true);
  expect(said()).toEqual([['CG_XMWAR_MEMBER_ON', 'b', 1, 2]]);
});

test('the end of a round: the clans by place, then the own one, then the map closes', () => {
  const [first, second] = [showBlank(XmWarEnd1Panel), showBlank(XmWarEnd2Panel)];
  first.close();
  second.close();
  const clan = (rank: number, unionUuid: string) => ({
    rank,
    jiFen: 5,
    union: { unionUuid, unionName: `${unionUuid}[S1]` },
  });
  const tip = (curRound: number) =>
    push('GC_XMWAR_COMBAT_UNION_TIP', {
      ...{ curRound, maxRound: 3, rank: [clan(3, 'x'), clan(1, 'ours'), clan(2, 'y')], holdCnt: 7 },
      roles: [{ type: 1, role: {} }],
    });
  tip(1);
  expect([first.isOpen, second.isOpen, first.ui.txtTitle.text]).toEqual([true, false, '第1轮结束']);
  tip(3);
  expect(first.ui.txtTitle.text).toBe('第1轮结束');
  panels.XmWarMapPanel.open();
  first.close();
  expect([second.isOpen, second.ui.txtTitle.text, second.ui.txtCities.text]).toEqual([
    true,
    '第一名',
    '累计占领城镇：7',
  ]);
  second.close();
  expect(panels.XmWarMapPanel.isOpen).toBe(false);
});

test.each([
  [clanLine, new XmwarLogUnionInfo(0, 1, '<a>|b|3|40'), '【&lt;a&gt;】占领了b当前占领城镇数量：3当前得分进度：40/m'],
  [clanLine, new XmwarLogUnionInfo(0, 3, 'a|<p>|c|d|q'), 'c【a】的&lt;p&gt;，进攻c，成功击败了【d】的q'],
  [clanLine, new XmwarLogUnionInfo(0, 9, ''), ''],
  [ownLine, new XmwarLogMemberInfo(0, 1, 0, 'a', 1, 20, 5), '进攻记录挑战a个人贡献：20(+5)'],
  [ownLine, new XmwarLogMemberInfo(0, 5, 2, 'a', 1, 0, 0, 'c'), '布防记录长老【a】将你的“队伍1”布防在c'],
  [ownLine, new XmwarLogMemberInfo(0, 6), ''],
] as [(log: never) => { html: string }, object, string][])('the log tells: %#', (write, log, text) => {
  expect(write(log as never).html.replace(/<[^>]*>/g, '')).toBe(text);
});

test('each tab of the log shows its own lines, and none that come too late', () => {
  const { ui } = showBlank(XmWarLogPanel);
  const log = ui.boxLog.children[0] as LogList;
  const tell = (name: 'GC_XMWAR_LOG_UNION' | 'GC_XMWAR_LOG_MEMBER') => {
    push(name, { list: [{ logType: 1 }] });
    frame.tick();
    return log.entries.length;
  };
  expect([tell('GC_XMWAR_LOG_MEMBER'), tell('GC_XMWAR_LOG_UNION')]).toEqual([0, 1]);
  ui.tab.selectedIndex = 1;
  expect([tell('GC_XMWAR_LOG_UNION'), tell('GC_XMWAR_LOG_MEMBER')]).toEqual([0, 1]);
});
