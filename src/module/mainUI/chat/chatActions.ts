import { panels } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { ChatMsg } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { addFriend } from '../../comp/head/addFriend';
import { openPlayerCard } from '../../comp/head/openPlayerCard';
import type { Card } from './chatMarkup';

const text = (value: unknown) => String(value ?? '');

/** Opens what a record links to; one without a panel leads nowhere. */
export function openLinked(panelID: unknown, param: unknown) {
  if (Number(panelID) > 0) MsgSender.CG_PANEL_OPEN(Number(panelID), text(param));
}

/** What a tap on a structured record does, by its kind. */
const actions: Record<number, (record: ChatMsg, card: Card) => void> = {
  1: ({ roleBaseSend: { uuid, svrIndex } }, { heroUuid }) =>
    MsgSender.CG_HERO_SHARE_DATA(0, uuid, svrIndex, text(heroUuid)),
  2(_, { panelID, param }) {
    panels.HDEntrancePanel.close();
    openLinked(panelID, param);
  },
  3: ({ roleBaseSend: { uuid } }) => addFriend(uuid),
  4(_, { jjcTeamType, videoUuid, svrIndex }) {
    if (jjcTeamType) CombatManager.CG_JJCTEAM_VIDEO(text(videoUuid));
    else CombatManager.CG_COMBAT_VIDEO_REPEAT(text(videoUuid), Number(svrIndex) || 0);
  },
  5: ({ roleBaseSend: { uuid, svrIndex } }, { equipID, index }) =>
    MsgSender.CG_BAG_SHARE_DATA(uuid, svrIndex, `${text(equipID)}|${text(index)}`),
  6: ({ roleBaseSend }) => openPlayerCard(roleBaseSend),
  7: ({ roleBaseSend: { uuid } }, { id }) => MsgSender.CG_THRONE_HUFA_QUERY(Number(id), uuid),
};

/** Nothing for a plain text, and for what can't be read. */
export function actionOf(record: ChatMsg, card: Card | null): (() => void) | undefined {
  const action = card && actions[record.isJson];
  return action ? () => action(record, card) : undefined;
}
