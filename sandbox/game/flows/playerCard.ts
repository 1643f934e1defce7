import type { Flow, Player } from '../Player';
import { circleOf } from '../world/friends';
import { helpersOf } from '../world/lineUps';
import { serverNames } from '../world/names';
import { rosterOf } from '../world/roster';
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
    const { defenceList, backup, rankList } = lineUpOf(player, uuid);
    const playdata = {
      ...{ type: queryType, roleBase: friend.roleBase, unionName: friend.unionName, svrName: serverNames[0] },
      ...{ defenceList, rankList, baceupList: backup },
      param: circleOf(player.world).friends.has(uuid) ? FRIEND : STRANGER,
    };
    player.send('GC_ROLE_PLAYER_INFO', { playdata });
  },
};

/** Some of his heroes are among the best of the server. */
function lineUpOf({ world }: Player, uuid = world.me.uuid) {
  const { heroes } = rosterOf(world).find(({ role }) => role.uuid === uuid) ?? rosterOf(world)[0];
  return { defenceList: heroes, rankList: [1, 0, 12, 3, 0, 86], backup: helpersOf(world) };
}
