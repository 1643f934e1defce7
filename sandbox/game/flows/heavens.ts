import type { Flow } from '../Player';
import { dungeonDetails } from '../world/dungeons';
import { claim, waits } from '../world/gifts';
import { tell } from './dungeons';

/** What the stars of the nine heavens bring. */
export const flow: Flow = {
  CG_MAGICSEA_STARREWARD_GET(player, { chapterID, shownChapterID }) {
    claim(player, `heaven ${chapterID}`);
    const { rewards } = dungeonDetails.GC_MAGICSEA_STARREWARD_QUERY(player.world, { chapterID });
    const isAllGet = rewards.every(({ state }) => state === 2) ? 1 : 0;
    player.send('GC_MAGICSEA_STARREWARD_GET', {
      chapterID,
      isAllGet,
      rewards,
      redChapterID: shownChapterID,
      redBits: waits(player.world, 'daily stars'),
    });
  },
  CG_MAGICSEA_DAYREWARD_GET(player) {
    claim(player, 'daily stars');
    tell(player, 'GC_MAGICSEA_DAYREWARD_LIST');
  },
};
