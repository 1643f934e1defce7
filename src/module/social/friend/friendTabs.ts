import { getLang } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { TabRow } from '../../comp/tabs/TabHost';
import { BLOCKED, FRIENDS, type FriendKind, Friends, REQUESTS, SUGGESTED } from './Friends';
import { hasHeart } from './friendRules';

const MOST_FRIENDS = 100;
const MOST_BLOCKED = 10;

/** What only some of the lists show beside their rows. */
export const extras = [
  'txtCount',
  'txtHeart',
  'btnQuick',
  'btnZheng',
  'btnDel',
  'boxSearch',
  'btnChange',
  'btnAddAll',
  'btnRefuseAll',
  'btnAgreeAll',
  'ckbRefuse',
] as const;
type Extra = (typeof extras)[number];

export interface FriendTab extends TabRow {
  kind: FriendKind;
  /** Asks for the list. */
  query(): void;
  /** In place of rows, if there are none. */
  empty(): string;
  count?(): string;
  shown: readonly Extra[];
  /** Only with rows. */
  shownWithRows?: readonly Extra[];
}

const friendCount = () => `${Friends.friends.length}/${MOST_FRIENDS}`;

export const canShareHearts = () => hasHeart(Friends.friends, Friends.state.received, Friends.state.mostReceived);

export const friendTabs: readonly FriendTab[] = [
  {
    label: '列表',
    kind: FRIENDS,
    red: canShareHearts,
    query: () => MsgSender.CG_FRIEND_LIST(),
    empty: () => '暂无好友信息',
    count: friendCount,
    shown: ['txtCount', 'txtHeart', 'btnZheng', 'btnDel'],
    shownWithRows: ['btnQuick'],
  },
  {
    label: '添加',
    kind: SUGGESTED,
    query: () => MsgSender.CG_FRIEND_RECOMMEND_LIST(),
    empty: () => (Friends.state.isFound ? '未搜索到该仙友' : '现时暂无仙友'),
    count: () => getLang('好友数量：') + friendCount(),
    shown: ['txtCount', 'boxSearch', 'btnChange', 'btnAddAll'],
  },
  {
    label: '申请',
    kind: REQUESTS,
    red: () => Friends.state.hasRequest,
    query: () => MsgSender.CG_FRIEND_REQUEST_LIST(),
    empty: () => '暂未获得好友申请',
    shown: ['ckbRefuse'],
    shownWithRows: ['btnRefuseAll', 'btnAgreeAll'],
  },
  {
    label: '黑名单',
    kind: BLOCKED,
    query: () => MsgSender.CG_FRIEND_BLACK_QUERY(),
    empty: () => '暂无黑名单信息',
    count: () => `${getLang('黑名单：')}${Friends.list(BLOCKED)?.length ?? 0}/${MOST_BLOCKED}`,
    shown: ['txtCount'],
  },
];
