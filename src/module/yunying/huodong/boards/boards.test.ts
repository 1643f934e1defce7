import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../../protocol/fakeServer';
import { panels } from '../../../../core/screen';
import { showBlank } from '../../../../core/ui/testing';
import { MsgSender } from '../../../../net/MsgSender';
import { RoleBase } from '../../../../net/wire/records';
import { RankRow } from '../../../comp/rank/RankRow';
import '../../YunyingDispatch';
import '../ActivityDispatch';
import { lastTierOf, rankedOf, tierOf } from './boardRules';
import { CallRankPanel } from './CallRankPanel';
import { OpenServerRewardPanel } from './OpenServerRewardPanel';
import { TopupRankPanel } from './TopupRankPanel';

const { sent, push, sentNow } = fakeServer();

const place = { rank: 2, value: 30, needValue: 9, roleBase: null };
const player = Object.assign(new RoleBase(), { name: '云中君' });
const tier = (minRank: number, maxRank: number, items = [{ id: maxRank }]) => ({
  minRank,
  maxRank,
  needValue: 5,
  items,
});

beforeEach(() => {
  for (const board of [panels.CallRankPanel, panels.TopupRankPanel, panels.OpenServerRewardPanel]) board.close();
  sent.length = 0;
});

test.each([
  ['a player', { roleBase: player }, {}, { role: player, value: '30次' }],
  ['one who hides', { roleBase: player, isNoShow: 1 }, {}, { name: '神秘玩家', value: '30次' }],
  ['nobody', {}, { vacant: '达到{1}' }, { value: '达到9' }],
  ['a server', { svrName: '云海' }, { isServer: true }, { name: '云海', value: '30次' }],
  ['no server', {}, { isServer: true }, { name: '虚位以待', value: '' }],
])('a place is held by %s', (_, held, wording, shown) => {
  expect(rankedOf({ ...place, ...held }, { value: '{1}次', ...wording })).toMatchObject({ rank: 2, ...shown });
});

test('what a rank gets', () => {
  const tiers = [tier(0, 0), tier(1, 5), tier(3, 10)] as never;
  expect([0, 4, 11].map((rank) => tierOf(tiers, rank)?.items)).toEqual([undefined, [{ id: 5 }], undefined]);
  expect([0, 4, 11].map((rank) => lastTierOf(tiers, rank)?.items)).toEqual([[{ id: 0 }], [{ id: 10 }], undefined]);
});

test('the last one named for a place stands on the podium, and a tab without an event asks for the same one', () => {
  MsgSender.CG_PANEL_OPEN(2353, '');
  sent.length = 0;
  const topList = ['first', 'second'].map((name) => ({ rank: 1, roleBase: { name } }));
  push('GC_ABS_BOARD_QUERY', { info: { absID: 7, topList, tagIDs: [7, 0], isSvrBoard: 0, desc2: '{1}' } });
  const board = showBlank(CallRankPanel);
  const names = (stand: 'stand1' | 'stand2') => board.ui[stand].children.map((part) => 'text' in part && part.text);
  expect([board.isOpen, names('stand1').includes('second'), names('stand2').includes('虚位以待')]).toEqual([
    true,
    true,
    true,
  ]);
  sent.length = 0;
  board.ui.tab.onSelect(1);
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', 2353, '7', 0]]);
});

test('rewards may come before any ranking', () => {
  showBlank(OpenServerRewardPanel).close();
  MsgSender.CG_ABS_DABIAO_BOARD_REWARD(7, 1);
  push('GC_ABS_DABIAO_BOARD_REWARD', { listReward: [tier(1, 3)] });
  const board = OpenServerRewardPanel.getInstance();
  expect([board.isOpen, board.ui.list.array.length, board.ui.tab.owner.visible]).toEqual([true, 1, false]);
});

test('the board of the day asks as it has been opened, and again when the player hides', () => {
  const board = showBlank(TopupRankPanel);
  board.close();
  MsgSender.CG_SHARE_PLATFORM_BOARD_QUERY();
  const ranking = { dataRank: { list: [{ rank: 1, roleBase: player, isNoShow: 1 }], myData: { isNoShow: 1 } } };
  push('GC_SHARE_PLATFORM_BOARD_QUERY', ranking);
  expect([board.isOpen, board.ui.txtHead3.text, board.ui.ckbHide.selected]).toEqual([true, '分享数量', true]);
  sent.length = 0;
  board.ui.tab.selectFun!(0);
  for (const _tap of [1, 2]) board.ui.ckbHide.emit('click');
  push('GC_DAILYTOPUP_NOSHOW_SET', { checkHide: 0 });
  expect(sentNow()).toEqual([
    ['CG_SHARE_PLATFORM_BOARD_REWARD'],
    ['CG_DAILYTOPUP_NOSHOW_SET', 0],
    ['CG_SHARE_PLATFORM_BOARD_QUERY'],
  ]);
  board.close();
  MsgSender.CG_PANEL_OPEN(2026, '');
  push('GC_DAILYTOPUP_BOARD_QUERY', { dataReward: { rewards: [tier(1, 3)], myRank: 2 } });
  expect([board.isOpen, board.ui.txtHead2.text]).toEqual([true, '充值额度']);
});

test('beside rewards the player reads which ranks get them', () => {
  const own = vi.spyOn(RankRow.prototype, 'show');
  push('GC_DAILYTOPUP_BOARD_QUERY', { dataReward: { rewards: [tier(1, 3)], myRank: 2 } });
  showBlank(TopupRankPanel);
  expect(own.mock.lastCall?.[0]).toMatchObject({ rank: 1, last: 3 });
  push('GC_ABS_DABIAO_BOARD_QUERY', { info: { myData: { rank: 5 } } });
  push('GC_ABS_DABIAO_BOARD_REWARD', { listReward: [tier(4, 9)] });
  const { ui } = showBlank(OpenServerRewardPanel);
  expect([ui.txtRank.text, own.mock.lastCall?.[0].value]).toEqual(['5', '4-9']);
});

test.each([
  [3, 3],
  [4, 0],
])('on the board of summons, rank %i counts as %i where the first three get something', (myRank, rank) => {
  const own = vi.spyOn(RankRow.prototype, 'show');
  push('GC_ABS_BOARD_QUERY', { info: { absID: 7, rewards: [tier(1, 3)], myRank } });
  showBlank(CallRankPanel);
  expect(own.mock.lastCall?.[0].rank).toBe(rank);
});
