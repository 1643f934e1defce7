import { FloatTip } from '../../../core/ui/FloatTip';
import { RoleData } from '../../../data/RoleData';
import { MsgSender } from '../../../net/MsgSender';
import type { RoleBase } from '../../../net/wire/records';

/** Asks for a player's card, as a tap on any player does. `queryType` tells the server where he was tapped. */
export function openPlayerCard({ uuid, svrIndex }: Pick<RoleBase, 'uuid' | 'svrIndex'>, queryType = 0) {
  if (uuid === RoleData.data?.uuid) FloatTip.add('你不认识自己了吗？');
  else MsgSender.CG_ROLE_PLAYER_INFO(queryType, uuid, svrIndex);
}
