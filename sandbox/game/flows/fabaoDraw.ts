import type { Flow } from '../Player';
import { drawn, NEEDED, vaultDetails, vaultOf, wishesOf } from '../world/vault';

const TICKET = 503;

export const flow: Flow = {
  CG_TIANZUNDRAW_DO(player, { kind }) {
    const { world } = player;
    const count = kind === 1 ? 1 : 10;
    if (!player.pay([{ id: TICKET, cnt: count }])) return;
    const vault = vaultOf(world);
    const items = drawn(world, count);
    vault.drawn += count;
    const isCertain = vault.drawn >= NEEDED;
    const wish = wishesOf(world)[vault.wish - 1];
    const extraItem = isCertain ? (wish.item ?? { ...world.item(wish.icon)!, cnt: 1 }) : null;
    if (isCertain) vault.drawn -= NEEDED;
    player.giveAll(extraItem ? [...items, extraItem] : items);
    player.send('GC_TIANZUNDRAW_DO', { kind, items, extraItem });
    player.send('GC_TIANZUNDRAW_QUERY', vaultDetails.GC_TIANZUNDRAW_QUERY(world));
  },
  CG_TIANZUNDRAW_SELECT_DO(player, { nowType }) {
    vaultOf(player.world).wish = nowType;
    player.send('GC_TIANZUNDRAW_SELECT_DO', { index: nowType });
  },
  CG_TIANZUNDRAW_SELECT_2_DO(player, { itemsIndex }) {
    vaultOf(player.world).pool = itemsIndex;
    player.send('GC_TIANZUNDRAW_SELECT_2_DO', { indexes: itemsIndex });
    player.send('GC_TIANZUNDRAW_SELECT_QUERY', vaultDetails.GC_TIANZUNDRAW_SELECT_QUERY(player.world));
  },
};
