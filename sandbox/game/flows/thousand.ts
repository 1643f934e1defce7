import type { Flow, Player } from '../Player';
import { resultOf } from '../world/summons';
import { drawGroup, KEPT, thousandDetails, thousandOf } from '../world/thousand';

const tell = (player: Player) =>
  player.send('GC_THOUSAND_DRAW_QUERY', thousandDetails.GC_THOUSAND_DRAW_QUERY(player.world));

/** Groups of heroes, of which the player keeps one. A fifth one waits until he has replaced another, or draws on. */
export const flow: Flow = {
  CG_THOUSAND_DRAW_DRAWCARD(player) {
    const state = thousandOf(player.world);
    if (state.left <= 0) return player.say('召唤次数不足');
    state.left--;
    const group = drawGroup(player.world);
    state.groups[Math.min(state.groups.length, KEPT)] = group;
    player.send('GC_THOUSAND_DRAW_DRAWCARD_LIST', { results: group.map(resultOf) });
    tell(player);
  },
  CG_THOUSAND_DRAW_TIHUAN(player, { id }) {
    const { groups } = thousandOf(player.world);
    if (groups.length <= KEPT) return player.say('没有可替换的结果');
    groups[id - 1] = groups.pop()!;
    tell(player);
  },
  CG_THOUSAND_DRAW_RESULT_QUERY(player, { id }) {
    const group = thousandOf(player.world).groups[id - 1] ?? [];
    player.send('GC_THOUSAND_DRAW_RESULT_LIST', { results: group.map(resultOf) });
  },
  CG_THOUSAND_DRAW_GET(player, { id }) {
    const state = thousandOf(player.world);
    if (state.claimed) return player.say('已领取');
    state.claimed = id;
    player.send('GC_THOUSAND_DRAW_GET', { id: 0, fenjieList: [] });
    player.send('GC_THOUSAND_DRAW_GET_LIST', { results: state.groups[id - 1].map(resultOf) });
    tell(player);
  },
};
