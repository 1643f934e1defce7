import { onFreshLogin } from '../../../data/freshLogin';
import { RoleData } from '../../../data/RoleData';
import { Emitter, type Listener } from '../../../engine/emitter';
import { ChatMsg } from '../../../net/wire/records';
import {
  type ChatRecord,
  getMiniHead,
  getMiniMsg,
  getMsg,
  getMsgByStr,
  getRealContent,
  miniColor,
  miniHead,
  repeatSeparator,
} from './chatMarkup';

const CHANNELS = 11;
const MOST = 50;

const byChannel = <Value>(make: () => Value) => Array.from({ length: CHANNELS }, make);

const events = new Emitter();

/** All that has been said lately, and how much of it the player has not seen. */
export class ChatStore {
  static readonly CHAT_SYSTEM = 0;
  static readonly CHAT_PUBLIC = 1;
  static readonly CHAT_CLAN = 2;
  /** What is said in a shared room. */
  static readonly CHAT_UNION = 3;
  static readonly CHAT_PRIVATE = 4;
  static readonly CHAT_SANJIE1 = 5;
  static readonly CHAT_SANJIE4 = 6;
  static readonly CHAT_SANJIE5 = 7;
  static readonly CHAT_ZHUTIAN = 8;
  static readonly CHAT_JJCGOD = 9;
  static readonly CHAT_XUMI = 10;

  /** A hero that somebody shows. */
  static readonly CHAT_JSON_TYPE_1 = 1;
  /** Leads to a panel: clans, red packets, teams, a game of hands. */
  static readonly CHAT_JSON_TYPE_2 = 2;
  /** Somebody looks for friends. */
  static readonly CHAT_JSON_TYPE_3 = 3;
  /** A fight that can be watched. */
  static readonly CHAT_JSON_TYPE_4 = 4;
  /** An item that somebody shows. */
  static readonly CHAT_JSON_TYPE_5 = 5;
  /** Tells of a player. */
  static readonly CHAT_JSON_TYPE_6 = 6;
  /** A throne needs protectors. */
  static readonly CHAT_JSON_TYPE_7 = 7;

  /** The labels of system lines by their `subType`. */
  static readonly sysHead = ['其他', '系统', '召唤', '占卜', '副本', '斗法', '养成', '活动', '门派', '召唤'];
  static readonly miniHead = miniHead;
  static readonly miniColor = miniColor;

  /** By channel, what came first in front. One more record than the limit is kept. */
  static readonly data: ChatRecord[][] = byChannel(() => []);
  static readonly chatMax = byChannel(() => MOST);
  /** By channel, what has come from others while the chat panel did not show it. */
  static readonly unread: number[] = byChannel(() => 0);
  /** Counts the changes of all lists. */
  static version = 0;
  /** How many of the player's own texts the server has taken. */
  static accepted = 0;

  static readonly getRealContent = getRealContent;
  static readonly repeatSeparator = repeatSeparator;
  static readonly getMsg = getMsg;
  static readonly getMsgByStr = getMsgByStr;
  static readonly getMiniMsg = getMiniMsg;
  static readonly getMiniHead = getMiniHead;

  /** All that the chat panel has for the player to read. */
  static get redCnt() {
    const { unread, CHAT_PUBLIC, CHAT_CLAN, CHAT_PRIVATE } = ChatStore;
    return unread[CHAT_PUBLIC] + unread[CHAT_CLAN] + unread[CHAT_PRIVATE];
  }

  /** A record of no channel is not kept. */
  static addChat(record: ChatRecord) {
    const list = ChatStore.data[record.channel];
    if (!list) return;
    if (list.length > ChatStore.chatMax[record.channel]) list.shift();
    list.push(record);
    ChatStore.version++;
  }

  static clear(channel: number) {
    ChatStore.data[channel] = [];
    ChatStore.version++;
  }

  /** Takes away what a player has said. Channels that begin with a broadcast are the server's. */
  static delUuidChat(uuid: string) {
    ChatStore.data.forEach((list, channel) => {
      if (!(list[0] instanceof ChatMsg)) return;
      ChatStore.data[channel] = list.filter(
        (record) => !(record instanceof ChatMsg) || record.roleBaseSend.uuid !== uuid,
      );
    });
    ChatStore.version++;
  }

  static addRedCnt(record: ChatRecord) {
    const isNews = !(record instanceof ChatMsg) || ChatStore.isFromOther(record);
    if (isNews && ChatStore.data[record.channel]) ChatStore.unread[record.channel]++;
  }

  static addRedCntWish() {
    ChatStore.unread[ChatStore.CHAT_CLAN]++;
  }

  /** Whether another player has said it. */
  static isFromOther(record: ChatRecord) {
    const own = RoleData.data;
    return record instanceof ChatMsg && own !== undefined && record.roleBaseSend.uuid !== own.uuid;
  }

  /** Whoever wants to hear of each record as it comes. */
  static on(caller: unknown, listener: (record: ChatRecord) => void) {
    events.on('chat', listener as Listener, caller);
  }

  static off(caller: unknown, listener: (record: ChatRecord) => void) {
    events.off('chat', listener as Listener, caller);
  }

  static event(record: ChatRecord) {
    events.emit('chat', record);
  }
}

onFreshLogin(() => {
  ChatStore.unread.fill(0);
  // Somebody else may come, of another clan.
  ChatStore.clear(ChatStore.CHAT_CLAN);
});
