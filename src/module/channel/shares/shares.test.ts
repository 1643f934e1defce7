import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Global } from '../../../core/Global';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { host } from '../../../engine/host';
import '../../yunying/YunyingDispatch';
import type { Goal } from '../../comp/feature/goals';
import { PlatformData } from '../PlatformData';
import { DouYinInvitePanel } from './DouYinInvitePanel';
import { WxCommunityClubPanel } from './WxCommunityClubPanel';

const { sent, push, sentNow } = fakeServer();
PlatformData.cur = new PlatformData();
const tabOf = (panelID: number) => ({ id: 5, panelID, name: '', red: 0 });
const hub = { close() {} } as never;

beforeEach(() => {
  Object.assign(Global, { GLOBAL_PF: '' });
  host.global.wx = undefined;
  sent.length = 0;
});

test('each reward for sharing is told by a bit, that of the day by the first', () => {
  const page = showBlank(DouYinInvitePanel);
  page.comeTo(hub, tabOf(2035));
  push('GC_DYSHARE_QUERY', {
    daBiaoNeed: [1, 3, 5],
    daBiaoItem: [{}, {}, {}],
    daBiaoGet: 2,
    nowCnt: 4,
    dyShareDailyCnt: 1,
  });
  const states = (page.ui.list.array as Goal[]).map(({ key, state }) => [key, state]);
  expect(states).toEqual([
    [0, 1],
    [2, 1],
    [3, 0],
    [1, 2],
  ]);
  sent.length = 0;
  page.ui.btnShare.emit('click');
  push('GC_DYSHARE_SHARE');
  expect(sentNow()).toEqual([['CG_DYSHARE_SHARE'], ['CG_PANEL_OPEN', 2035, '5', 0]]);
});

test('the club is asked about the player first, where there is one', () => {
  const page = showBlank(WxCommunityClubPanel);
  const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  const come = () => {
    page.comeTo(hub, tabOf(2114));
    return sentNow();
  };
  const plain = [['CG_PANEL_OPEN', 2114, '5', 0]];
  expect(come()).toEqual(plain);
  push('GC_SHARE_PLATFORM_GROUP_QUERY');
  Global.GLOBAL_PF = 'wx';
  type Answers = { success(club: object): void; fail(): void };
  host.global.wx = { getGameClubData: ({ success }: Answers) => success({ values: [1, 20, 300] }) };
  expect(come()).toEqual([['CG_SHARE_PLATFORM_GROUP_UPDATE', 1, 20, 300]]);
  push('GC_SHARE_PLATFORM_GROUP_QUERY');
  expect(page.isOpen).toBe(true);
  host.global.wx = { getGameClubData: ({ fail }: Answers) => fail() };
  expect([come(), tips.mock.calls]).toEqual([plain, [['开启授权才能够进行任务哦']]]);
});
