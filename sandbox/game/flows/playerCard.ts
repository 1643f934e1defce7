import type { Flow, Player } from '../Player';
import { circleOf } from '../world/friends';
import { serverNames } from '../world/names';
import { known } from './friends';

/** How a player stands to whoever looks at his card. */
const [STRANGER, FRIEND] = [0, 1];

export const flow: Flow = {
  CG_ROLE_COMBATHERO_QUERY(player) {
    const { defenceList: heroID, ...others } = lineUpOf(player);
    player.send('GC_ROLE_COMBATHERO_QUERY', { heroID, playerAccount: `1-${player.account}`, ...others });
  },
  CG_ROLE_PLAYER_INFO(player, { queryType, uuid }) {
    const friend = known(player, uuid);
    if (!friend) return player.say('找不到该玩家');
    const { defenceList, backup, rankList } = lineUpOf(player);
    const playdata = {
      ...{ type: queryType, roleBase: friend.roleBase, unionName: friend.unionName, svrName: serverNames[0] },
      ...{ defenceList, rankList, baceupList: backup },
      param: circleOf(player.world).friends.has(uuid) ? FRIEND : STRANGER,
    };
    player.send('GC_ROLE_PLAYER_INFO', { playdata });
  },
};

/** The first heroes; some of them are among the best of the server. */
const lineUpOf = ({ world: { heroes } }: Player) => ({
  defenceList: heroes.slice(0, 6),
  rankList: [1, 0, 12, 3, 0, 86],
  backup: heroes.slice(6, 9),
});
