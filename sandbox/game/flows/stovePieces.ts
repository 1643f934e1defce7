import type { Flow } from '../Player';
import { essenceOf, piecesOf } from '../world/furnace';

export const flow: Flow = {
  CG_FENJIE_ITEM_QUERY(player, { op, id, count }) {
    player.send('GC_FENJIE_ITEM_QUERY', { op, id, count, backList: piecesOf(player.world, [id], [count]) });
  },
  CG_FENJIE_ITEM_YJ_QUERY(player, { ids, counts }) {
    player.send('GC_FENJIE_ITEM_YJ_QUERY', { backList: piecesOf(player.world, ids, counts) });
  },
  CG_FENJIE_ITEM_DO(player, { ids, counts }) {
    const isThere = ids.every((id, index) => (player.world.item(id)?.cnt ?? 0) >= counts[index]);
    if (!isThere) return player.say('道具数量不足');
    const gain = piecesOf(player.world, ids, counts);
    ids.forEach((id, index) => {
      player.give(id, -counts[index]);
    });
    player.send('GC_FENJIE_ITEM_DO');
    player.win(gain);
  },

  CG_PET_SUIPIAN_FENJIE_QUERY(player, { type, id }) {
    player.send('GC_PET_SUIPIAN_FENJIE_QUERY', { type, id, getItem: essenceOf(player.world, type, id) });
  },
  CG_PET_SUIPIAN_FENJIE_DO(player, { type, id, nowCnt }) {
    if ((player.world.item(id)?.cnt ?? 0) < nowCnt) return player.say('道具数量不足');
    const gain = essenceOf(player.world, type, id);
    player.give(id, -nowCnt);
    player.send('GC_PET_SUIPIN_FENJIE_DO', { type });
    player.win([{ ...gain, cnt: gain.cnt * nowCnt }]);
  },
};
