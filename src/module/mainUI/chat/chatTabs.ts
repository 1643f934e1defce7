import { getLang } from '../../../core/screen';
import { BlackList } from '../../../data/BlackList';
import { RoleData } from '../../../data/RoleData';
import { MsgSender } from '../../../net/MsgSender';
import { PaomaMsg, UnionWishInfo } from '../../../net/wire/records';
import type { TabRow } from '../../comp/tabs/TabHost';
import type { ChatEntry } from './ChatItem';
import { ChatStore } from './ChatStore';
import { ClanWishes } from './ClanWishes';
import { PrivateTalk } from './PrivateTalk';

const { CHAT_SYSTEM, CHAT_PUBLIC, CHAT_CLAN, CHAT_PRIVATE } = ChatStore;

const MOST = 50;

export interface ChatTab extends TabRow {
  /** What it shows, and where the player's texts go. */
  channel: number;
  /** The player can only read. */
  isSilent?: boolean;
  entries(): readonly ChatEntry[];
  /** Runs when the player turns to it. */
  enter?(): void;
}

const isSeen = (entry: ChatEntry) => entry instanceof PaomaMsg || !BlackList.has(entry.roleBaseSend.uuid);
const seen = (entries: readonly ChatEntry[]) => entries.filter(isSeen).slice(-MOST);
const said = (channel: number) => () => seen(ChatStore.data[channel]);

const unread = (channel: number) => () => ChatStore.unread[channel];

/** What the clan says and wishes for, in the order of time. A broadcast has none and stays behind what came before it. */
function clanTalk(): ChatEntry[] {
  let last = 0;
  const timed = [...ChatStore.data[CHAT_CLAN], ...ClanWishes.notices].map((entry) => {
    const isTimed = !(entry instanceof PaomaMsg);
    if (isTimed) last = entry instanceof UnionWishInfo ? entry.time : entry.sendTime;
    return { entry, time: last };
  });
  return timed.sort((one, other) => one.time - other.time).map(({ entry }) => entry);
}

/** The tabs of the chat. */
export const chatTabs: readonly ChatTab[] = [
  { label: '见闻', channel: CHAT_SYSTEM, isSilent: true, entries: said(CHAT_SYSTEM) },
  { label: '世界', channel: CHAT_PUBLIC, red: unread(CHAT_PUBLIC), entries: said(CHAT_PUBLIC) },
  {
    label: '门派',
    channel: CHAT_CLAN,
    lock: () => (RoleData.data?.unionUuid ? undefined : getLang('需要先加入门派')),
    red: unread(CHAT_CLAN),
    entries: () => seen(clanTalk()),
    enter: () => MsgSender.CG_UNION_WISH_QUERY(0),
  },
  {
    label: '私聊',
    channel: CHAT_PRIVATE,
    red: () => (PrivateTalk.isShown ? 0 : PrivateTalk.unread),
    entries: () => seen(PrivateTalk.records),
    enter: () => PrivateTalk.enter(),
  },
];
