import { all, once, panels, type Ui } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { RoleBase, RolePlayerInfo } from '../../../net/wire/records';
import { addFriend } from '../../comp/head/addFriend';

/** What the player can do about somebody else. */
export const playerButtons = all(Button, 'btnAdd', 'btnChat', 'btnSpar', 'btnBlock');

/** How a player stands to us. This one is none: the server has made him up. */
const RESIDENT = 3;

/** They act on whoever is shown when they are tapped. */
export function bindPlayerButtons(ui: Ui<typeof playerButtons>, shown: () => RolePlayerInfo | undefined) {
  const withPlayer = (act: (role: RoleBase) => void) => () => {
    const info = shown();
    if (info?.param === RESIDENT) FloatTip.add('目标为原住民，无法进行此操作');
    else if (info) act(info.roleBase);
  };
  const add = withPlayer(({ uuid }) => addFriend(uuid));
  once(ui.btnAdd, add);
  const chat = withPlayer(({ uuid }) => MsgSender.CG_CHAT_HUIMIAN(uuid));
  once(ui.btnChat, chat, 'GC_CHAT_HUIMIAN');
  const block = withPlayer(({ uuid }) => MsgSender.CG_FRIEND_BLACK_ADD(uuid));
  once(ui.btnBlock, block, 'GC_FRIEND_BLACK_ADD');
  ui.btnSpar.onClick = withPlayer(({ uuid, svrIndex }) =>
    panels.CombatReady.show(CombatType.COMBAT_TYPE6, `${uuid}|${svrIndex}`),
  );
}
