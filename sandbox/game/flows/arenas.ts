import type { Flow, Player } from '../Player';
import { arenaDetails, arenasOf } from '../world/arenas';
import { claim } from '../world/gifts';
import { GOLD, JADE } from '../world/items';

const tell = <Name extends keyof typeof arenaDetails>(player: Player, name: Name) =>
  player.send(name, arenaDetails[name](player.world, {}) as never);

/** Turns the skipping of a kind of fight on or off. */
export function skip({ world }: Player, combatType: number, isQuick: number) {
  if (isQuick) arenasOf(world).skips.add(combatType);
  else arenasOf(world).skips.delete(combatType);
}

/** What changes something in the arena of points and on the ladder. */
export const flow: Flow = {
  CG_COMBAT_QUICK: (player, { combatType, isQuick }) => skip(player, combatType, isQuick),
  CG_JJC_TARGET_REFRESH(player) {
    arenasOf(player.world).refreshes++;
    tell(player, 'GC_JJC_QUERY');
  },
  CG_JJC_BOARD_MOBAI(player, { uuid }) {
    arenasOf(player.world).liked.add(uuid);
    tell(player, 'GC_JJC_QUERY');
  },
  CG_JJC_BOX_GET(player) {
    claim(player, 'arena box');
    tell(player, 'GC_JJC_QUERY');
  },
  CG_JJC_SET_QUICK(player, { isQuick }) {
    skip(player, 9, isQuick);
    player.send('GC_JJC_SET_QUICK', { isQuick });
  },
  CG_JJC_CHENGJIU_REWARD_GET(player, { id }) {
    claim(player, `arena points ${id}`);
    player.send('GC_JJC_CHENGJIU_REWARD_GET', { id, isRed: 0 });
  },

  CG_JJC_LADDER_REFRESH(player) {
    arenasOf(player.world).refreshes++;
    tell(player, 'GC_JJC_LADDER_QUERY');
  },
  CG_JJC_LADDER_BUYCNT(player) {
    const arenas = arenasOf(player.world);
    if (!arenas.buys) return player.say('今日购买次数已用完');
    if (!player.pay([{ id: JADE, cnt: 50 }])) return;
    arenas.buys--;
    arenas.tickets++;
    player.send('GC_JJC_LADDER_BUYCNT', { leftCnt: arenas.tickets, leftBuyCnt: arenas.buys, buyCost: 50 });
  },
  CG_JJC_LADDER_MOBAI(player, { rank }) {
    const { topList } = arenaDetails.GC_JJC_LADDER_QUERY(player.world).info;
    arenasOf(player.world).liked.add(topList[rank - 1].roleBase.uuid);
    const { topList: list } = arenaDetails.GC_JJC_LADDER_QUERY(player.world).info;
    player.send('GC_JJC_LADDER_MOBAI', { leftMobaiCnt: 2, topList: list });
  },
  CG_JJC_LADDER_SAODANG(player) {
    const arenas = arenasOf(player.world);
    if (arenas.tickets <= 0) return player.say('挑战次数不足');
    player.win([{ id: GOLD, cnt: 5000 * arenas.tickets }]);
    arenas.tickets = 0;
    tell(player, 'GC_JJC_LADDER_QUERY');
  },
  CG_JJC_LADDER_SET_QUICK(player, { isQuick }) {
    skip(player, 41, isQuick);
    player.send('GC_JJC_LADDER_SET_QUICK', { isQuick });
  },
};
