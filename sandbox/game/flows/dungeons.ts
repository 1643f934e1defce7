import type { Flow, Player } from '../Player';
import { dungeonDetails, progressOf } from '../world/dungeons';

export const reward = (player: Player, count = 1) => {
  const items = [101, 501, 202].slice(0, 3).map((id) => ({ ...player.world.item(id)!, cnt: 20 * count }));
  player.win(items);
};

/** Nothing is given twice. */
export function claim(player: Player, name: string) {
  const { claimed } = progressOf(player.world);
  if (claimed.has(name)) return player.say('奖励已领取');
  claimed.add(name);
  reward(player);
}

export const tell = <Name extends keyof typeof dungeonDetails>(player: Player, name: Name, asked = {}) =>
  player.send(name, dungeonDetails[name](player.world, asked) as never);

/** What changes something in the modes that are cleared stage by stage; all that is only asked answers itself. */
export const flow: Flow = {
  CG_FUBEN_SAODANG_ONEKEY(player, { fubenIDs, counts }) {
    const { sweeps } = progressOf(player.world);
    for (const fubenID of fubenIDs) sweeps[fubenID - 1] = 0;
    reward(
      player,
      counts.reduce((sum, count) => sum + count, 0),
    );
    tell(player, 'GC_FUBEN_SAODANG_QUERY');
    tell(player, 'GC_FUBEN_LIST');
  },
  CG_FUBEN_REWARD_GET(player, { fubenID, diff }) {
    claim(player, `chapter ${fubenID} ${diff}`);
    tell(player, 'GC_FUBEN_REWARD_QUERY', { fubenID });
    tell(player, 'GC_FUBEN_LIST');
  },
  CG_PATA_SAODANG(player) {
    claim(player, 'tower daily');
    tell(player, 'GC_PATA_SAODANG_QUERY');
  },
  CG_PATA_GET_REWARD(player, { lv }) {
    claim(player, `tower ${lv}`);
    tell(player, 'GC_PATA_REWARD_QUERY');
  },
  CG_CAMPTOWER_REWARD_GET(player, { campID, lv }) {
    claim(player, `camp ${campID} ${lv}`);
    tell(player, 'GC_CAMPTOWER_REWARD_QUERY', { campIDList: campID });
  },
  CG_CAMPTOWER_KUITAN_REFRESH(player) {
    progressOf(player.world).refreshes++;
    tell(player, 'GC_CAMPTOWER_KUITAN_QUERY');
  },
  CG_CAMPTOWER_KUITAN_DO(player) {
    const progress = progressOf(player.world);
    if (progress.peeks >= 3) return player.say('今日窥探次数已用完');
    progress.peeks++;
    reward(player);
    tell(player, 'GC_CAMPTOWER_KUITAN_QUERY');
  },
};
