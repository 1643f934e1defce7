import { panels } from '../../../core/panel';
import { onFreshLogin } from '../../../data/freshLogin';
import { routes } from '../../../net/routes';
import type { ItemData, UnionWishInfo } from '../../../net/wire/records';
import { ChatStore } from './ChatStore';

/** What the members of the clan wish for, as the clan's chat shows it. */
export class ClanWishes {
  /** How often the player can still help without paying, and what helping once more costs. */
  static donateCnt = 0;
  static donateCost: ItemData | null = null;
  /** How often others have helped the player, and how often they can. */
  static curCnt = 0;
  static maxCnt = 0;
  /** What the player wishes for: two items, or none. */
  static wishItems: readonly ItemData[] = [];
  static notices: readonly UnionWishInfo[] = [];
  /** Whether the server has told of them. */
  static isKnown = false;
  /** Counts the changes. */
  static version = 0;

  static set(wishes: Partial<Omit<typeof ClanWishes, 'prototype' | 'set' | 'version'>>) {
    Object.assign(ClanWishes, wishes);
    ClanWishes.version++;
  }
}

onFreshLogin(() => ClanWishes.set({ isKnown: false, wishItems: [], notices: [] }));

/** The other messages about clans have nobody to go to yet. Whoever gives them a dispatch takes these along. */
export const wishRoutes = routes({
  GC_UNION_WISH_QUERY: (_source, ...wishes) => panels.ChatPanel.GC_UNION_WISH_QUERY(...wishes),
  GC_UNION_WISH_MSG_ADD() {
    panels.ChatPanel.GC_UNION_WISH_MSG_ADD();
    ChatStore.addRedCntWish();
  },
});
