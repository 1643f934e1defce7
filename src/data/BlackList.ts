import { onFreshLogin } from './freshLogin';

const blocked = new Set<string>();

/** The players that the player has blocked: whatever they say stays unseen. */
export const BlackList = {
  /** Counts the changes. */
  version: 0,

  has: (uuid: string) => blocked.has(uuid),

  /** Takes the whole list. */
  set(uuids: readonly string[]) {
    blocked.clear();
    for (const uuid of uuids) blocked.add(uuid);
    BlackList.version++;
  },

  add(uuid: string) {
    blocked.add(uuid);
    BlackList.version++;
  },

  delete(uuid: string) {
    blocked.delete(uuid);
    BlackList.version++;
  },
};

onFreshLogin(() => BlackList.set([]));
