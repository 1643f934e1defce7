import { panels } from '../../../core/screen';
import { BlackList } from '../../../data/BlackList';
import { onFreshLogin } from '../../../data/freshLogin';
import { MsgSender } from '../../../net/MsgSender';
import { type ChatMsg, ChatPrivateInfo } from '../../../net/wire/records';
import { ChatStore } from './ChatStore';

const FOR_TAB = 0;
const FOR_COUNT = 1;

const MOST_PARTNERS = 5;
const MOST_RECORDS = 50;

/** The tab of private talks, as `CG_CHAT_QUERY` counts it. */
const TAB = 4;

/**
 * The private talks: who can be written to, and the one talk that is open. The server keeps them; they are asked for
 * when the player turns to them, and answers about anything else than what he looks at are dropped.
 */
export class PrivateTalk {
  /** Whom the player writes to; "" for nobody. */
  static curUUID = '';
  /** Nothing until the server has told. */
  static partners: readonly ChatPrivateInfo[] | undefined;
  static records: readonly ChatMsg[] = [];
  /** Counts the changes. */
  static version = 0;

  /** Whether the player looks at them. */
  static isShown = false;

  /** The open partner has said something since his talk was asked for. */
  private static hasHeard = false;
  /** Whose talk is to open first. */
  private static wanted = '';

  static get unread() {
    return ChatStore.unread[ChatStore.CHAT_PRIVATE];
  }
  static set unread(count: number) {
    ChatStore.unread[ChatStore.CHAT_PRIVATE] = count;
    PrivateTalk.version++;
  }

  /** The player turns to his talks. Until he or the list has chosen a partner, he writes to nobody. */
  static enter() {
    PrivateTalk.forget();
    PrivateTalk.isShown = true;
    MsgSender.CG_CHAT_PRIVATE_LIST(FOR_TAB);
  }

  static leave() {
    PrivateTalk.forget();
    PrivateTalk.isShown = false;
  }

  /** Asks for all of it anew; the open talk stays open if it is still there. */
  static refresh() {
    if (!PrivateTalk.isShown) return;
    PrivateTalk.wanted = PrivateTalk.curUUID;
    PrivateTalk.enter();
  }

  /** Asks how much is unread, for whoever shows that while the chat is closed. */
  static count() {
    MsgSender.CG_CHAT_PRIVATE_LIST(FOR_COUNT);
  }

  /** From here on the player writes to this partner. */
  static choose({ roleInfo: { uuid } }: ChatPrivateInfo) {
    const unread = PrivateTalk.partners?.find(({ roleInfo }) => roleInfo.uuid === uuid)?.unReadCnt ?? 0;
    PrivateTalk.unread -= unread;
    PrivateTalk.setUnread(uuid, () => 0);
    const isOther = uuid !== PrivateTalk.curUUID;
    if (isOther) {
      PrivateTalk.endTalk();
      PrivateTalk.curUUID = uuid;
      PrivateTalk.records = [];
    }
    // In the open talk, too, something may have been said while the line was down.
    if (isOther || unread) MsgSender.CG_CHAT_PRIVATE_READ(uuid);
  }

  /** The server has prepared a talk that the player wants to begin. */
  static begin(uuid: string) {
    PrivateTalk.wanted = uuid;
    MsgSender.CG_CHAT_QUERY(TAB);
  }

  static setPartners(purpose: number, list: readonly ChatPrivateInfo[]) {
    // A second answer doesn't turn him from whom he has chosen after the first.
    const wanted = PrivateTalk.wanted || PrivateTalk.curUUID;
    const isWanted = ({ roleInfo }: ChatPrivateInfo) => roleInfo.uuid === wanted;
    const others = list.filter(({ roleInfo }) => !BlackList.has(roleInfo.uuid));
    const partners = others.slice(0, MOST_PARTNERS);
    // Whom the player wants to talk to has a place, however many others there are.
    const last = others.slice(MOST_PARTNERS).find(isWanted);
    if (last) partners.splice(-1, 1, last);
    PrivateTalk.unread = partners.reduce((sum, { unReadCnt }) => sum + unReadCnt, 0);
    if (purpose !== FOR_TAB || !PrivateTalk.isShown) {
      panels.TiangongPanel.refreshRed(ChatStore.redCnt);
      return;
    }
    const first = partners.find(isWanted) ?? partners[0];
    PrivateTalk.wanted = '';
    PrivateTalk.partners = partners;
    if (first) return PrivateTalk.choose(first);
    PrivateTalk.curUUID = '';
    MsgSender.CG_FRIEND_LIST();
  }

  static setRecords(uuid: string, records: readonly ChatMsg[]) {
    if (!PrivateTalk.isShown || uuid !== PrivateTalk.curUUID) return;
    PrivateTalk.records = records.slice(-MOST_RECORDS);
    PrivateTalk.version++;
  }

  static add(record: ChatMsg) {
    const { roleBaseSend: sender, roleBaseRecv: receivers } = record;
    const { curUUID } = PrivateTalk;
    if (curUUID && (sender.uuid === curUUID || receivers[0]?.uuid === curUUID)) {
      PrivateTalk.setRecords(curUUID, [...PrivateTalk.records, record]);
      PrivateTalk.hasHeard ||= sender.uuid === curUUID;
    } else if (ChatStore.isFromOther(record)) {
      PrivateTalk.unread++;
      const { partners } = PrivateTalk;
      const isNew = !partners?.some(({ roleInfo }) => roleInfo.uuid === sender.uuid);
      if (partners && isNew && partners.length < MOST_PARTNERS) {
        PrivateTalk.partners = [...partners, new ChatPrivateInfo(sender)];
      }
      PrivateTalk.setUnread(sender.uuid, (count) => count + 1);
    }
  }

  private static setUnread(uuid: string, change: (count: number) => number) {
    PrivateTalk.partners = PrivateTalk.partners?.map((partner) =>
      partner.roleInfo.uuid === uuid ? new ChatPrivateInfo(partner.roleInfo, change(partner.unReadCnt)) : partner,
    );
    PrivateTalk.version++;
  }

  /** What the player has read as it came counts as unread until he asks for it. */
  private static endTalk() {
    if (PrivateTalk.hasHeard) MsgSender.CG_CHAT_PRIVATE_READ(PrivateTalk.curUUID);
    PrivateTalk.hasHeard = false;
  }

  private static forget() {
    PrivateTalk.endTalk();
    Object.assign(PrivateTalk, { curUUID: '', partners: undefined, records: [] });
    PrivateTalk.version++;
  }
}

onFreshLogin(() => PrivateTalk.leave());
