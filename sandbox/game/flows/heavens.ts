import type { Flow } from '../Player';
import { dungeonDetails, progressOf } from '../world/dungeons';
import { claim, reward, tell } from './dungeons';

/** What the stars of the nine heavens bring. */
export const flow: Flow = {
  CG_MAGICSEA_STARREWARD_GET(player, { chapterID, shownChapterID }) {
    const open = dungeonDetails.GC_MAGICSEA_STARREWARD_QUERY(player.world, { chapterID }).rewards;
    for (const { id, state } of open)
      if (state === 1) progressOf(player.world).claimed.add(`heaven ${chapterID} ${id}`);
    reward(player);
    const { rewards } = dungeonDetails.GC_MAGICSEA_STARREWARD_QUERY(player.world, { chapterID });
    const isAllGet = rewards.every(({ state }) => state === 2) ? 1 : 0;
    player.send('GC_MAGICSEA_STARREWARD_GET', {
      chapterID,
      isAllGet,
      rewards,
      redChapterID: shownChapterID,
      redBits: 1,
    });
  },
  CG_MAGICSEA_DAYREWARD_GET(player) {
    claim(player, 'stars daily');
    tell(player, 'GC_MAGICSEA_DAYREWARD_LIST');
  },
};
