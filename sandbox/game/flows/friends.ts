import type { Flow, Player } from '../Player';

export const flow: Flow = {
  CG_FRIEND_AGREE: (player, { uuid }) => settle(player, [uuid], true),
  CG_FRIEND_REFUSE: (player, { uuid }) => settle(player, [uuid], false),
  CG_FRIEND_AGREE_ALL: (player) => settle(player, applicants(player), true),
  CG_FRIEND_REFUSE_ALL: (player) => settle(player, applicants(player), false),

  CG_FRIEND_DEL(player, { uuids }) {
    for (const uuid of uuids.split('|')) player.send('GC_FRIEND_DEL_NOTIFY', { uuid });
  },
};

/** Those that the list of requests shows. */
const applicants = ({ world }: Player) => world.roles.slice(1, 7).map(({ uuid }) => uuid);

function settle(player: Player, uuids: string[], isAgreed: boolean) {
  for (const uuid of uuids) {
    player.send('GC_FRIEND_REQUEST_DEL', { uuid });
    const roleBase = player.world.roles.find((role) => role.uuid === uuid);
    if (isAgreed && roleBase) player.send('GC_FRIEND_ADD', { friend: { roleBase } });
  }
}
