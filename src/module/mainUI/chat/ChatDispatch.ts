import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { BlackList } from '../../../data/BlackList';
import { RoleData } from '../../../data/RoleData';
import { routes } from '../../../net/routes';
import type { ChatMsg } from '../../../net/wire/records';
import { ChatStore } from './ChatStore';
import { cardOf, getRollText } from './chatMarkup';
import { MarqueeShow } from './MarqueeShow';
import { PrivateTalk } from './PrivateTalk';

const { CHAT_PRIVATE, CHAT_JSON_TYPE_2 } = ChatStore;

/** Files what is said. Whoever shows it follows the store, or listens to its event. */
export const ChatDispatch = routes({
  // Everybody's talk

  /** The first record tells which channel begins anew. */
  GC_CHAT_LIST(list) {
    const channel = list[0]?.channel;
    if (channel !== undefined && channel !== CHAT_PRIVATE && ChatStore.data[channel]) ChatStore.clear(channel);
    for (const record of list) ChatStore.addChat(record);
  },
  GC_CHAT: {
    shows(record) {
      if (BlackList.has(record.roleBaseSend.uuid)) return;
      ChatStore.addChat(record);
      if (record.channel === CHAT_PRIVATE) PrivateTalk.add(record);
      else ChatStore.addRedCnt(record);
      if (!isKnownPacket(record)) light(record);
      ChatStore.event(record);
    },
    // What the player shares, or whom he looks for, is told to everybody.
    answers: ['CG_COMBAT_VIDEO_SHARE', 'CG_JJCTEAM_PAOMA', 'CG_THRONE_HUFA_RECRUIT'],
    unasked: true,
  },
  GC_CHAT_OK() {
    ChatStore.accepted++;
  },
  GC_CHAT_RECORD_DEL(uuid) {
    ChatStore.delUuidChat(uuid);
    PrivateTalk.refresh();
  },
  GC_CHAT_BAN_LIST: [],

  // Broadcasts

  GC_CHAT_PAOMA_LIST(list) {
    for (const record of list) ChatStore.addChat(record);
  },
  GC_CHAT_PAOMA(record) {
    ChatStore.addChat(record);
    ChatStore.addRedCnt(record);
    if (record.isRoll === 1 && !panels.ClanMJPanel.inStage()) {
      const text = getRollText(record);
      if (text) MarqueeShow.show(text);
    }
    ChatStore.event(record);
  },

  // Private talk

  GC_CHAT_PRIVATE(record) {
    if (BlackList.has(record.roleBaseSend.uuid)) return;
    light(record);
    PrivateTalk.add(record);
  },
  GC_CHAT_PRIVATE_LIST: (purpose, list) => PrivateTalk.setPartners(purpose, list),
  GC_CHAT_PRIVATE_READ: (uuid, records) => PrivateTalk.setRecords(uuid, records),
  GC_CHAT_PRIVATE_DELETE: [],
  GC_CHAT_HUIMIAN: (uuid) => PrivateTalk.begin(uuid),
  GC_CHAT_QUERY: { opens: 'ChatPanel' },

  GC_CHAT_QUICK_LIST: { opens: 'ChatQuickPanel' },
  GC_ROLE_PLAYER_INFO: { shows: (player) => panels.RoleInfoPanel.playHeroShow(player) },
});

/** Tells the main screen of what others say. */
function light(record: ChatMsg) {
  if (ChatStore.isFromOther(record)) panels.TiangongPanel.addChat(true);
}

/** The clan's red packets have a dot of their own. */
function isKnownPacket(record: ChatMsg) {
  const leadsThere = record.isJson === CHAT_JSON_TYPE_2 && Number(cardOf(record)?.panelID) === PanelId.PANEL_ID_1014;
  return leadsThere && RoleData.isRedbag;
}
