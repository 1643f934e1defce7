import type { Flow } from '../Player';
import {
  findGourd,
  gourdDetail,
  gourdDetails,
  gourdPrice,
  limitOf,
  nextLevel,
  qualityAttrs,
  statusOf,
} from '../world/gourds';

/** What became of the gourd. */
const [LEVELLED, ACTIVATED, REFINED] = [0, 1, 2];

/** What changes gourds; all that is only asked answers itself. */
export const flow: Flow = {
  CG_BAOYU_UP(player, { baoYuID, isMulti }) {
    const { world } = player;
    const gourd = findGourd(world, baoYuID);
    const status = statusOf(gourd);
    if (limitOf(world, gourd) || gourd.openDay > 12) return player.say('条件不足');
    if (gourd.lv === 60 || !player.pay([gourdPrice(world, gourd, isMulti === 1)])) return;
    const oldAttrs = qualityAttrs(gourd);
    gourd.lv = nextLevel(gourd, isMulti === 1);
    if (status === 2) {
      gourd.cap += 10;
      gourd.star++;
    }
    const kind = status === 1 ? ACTIVATED : status === 2 ? REFINED : LEVELLED;
    const detail = gourdDetail(world, gourd, isMulti === 1);
    player.send('GC_BAOYU_UP', { kind, detail, oldAttrs, newAttrs: qualityAttrs(gourd) });
    player.send('GC_BAOYU_MAIN_QUERY', gourdDetails.GC_BAOYU_MAIN_QUERY(world));
  },
};
