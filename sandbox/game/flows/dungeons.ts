import type { Flow, Player } from '../Player';
import { dungeonDetails, MOST_PEEKS, PEEK_PRICE, PEEKED, progressOf, sweep } from '../world/dungeons';
import { claim } from '../world/gifts';
import { JADE } from '../world/items';

export const tell = <Name extends keyof typeof dungeonDetails>(player: Player, name: Name, asked = {}) =>
  player.send(name, dungeonDetails[name](player.world, asked) as never);

/** What changes something in the modes that are cleared stage by stage; all that is only asked answers itself. */
export const flow: Flow = {
  CG_FUBEN_SAODANG_ONEKEY(player, { fubenIDs, counts }) {
    player.win(fubenIDs.flatMap((fubenID, index) => sweep(player, fubenID, counts[index])));
    tell(player, 'GC_FUBEN_SAODANG_QUERY');
    tell(player, 'GC_FUBEN_LIST');
  },
  CG_FUBEN_REWARD_GET(player, { fubenID, diff }) {
    claim(player, `chapter ${fubenID} ${diff}`);
    tell(player, 'GC_FUBEN_REWARD_QUERY', { fubenID });
    tell(player, 'GC_FUBEN_LIST');
  },
  CG_PATA_SAODANG(player) {
    claim(player, 'daily tower');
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
    const progress = progressOf(player.world);
    if (progress.refreshes && !player.pay([{ id: JADE, cnt: PEEK_PRICE }])) return;
    progress.refreshes++;
    tell(player, 'GC_CAMPTOWER_KUITAN_QUERY');
  },
  CG_CAMPTOWER_KUITAN_DO(player) {
    const progress = progressOf(player.world);
    if (progress.peeks >= MOST_PEEKS) return player.say('今日窥探次数已用完');
    progress.peeks++;
    player.win(PEEKED);
    tell(player, 'GC_CAMPTOWER_KUITAN_QUERY');
  },
};
