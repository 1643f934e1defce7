import { RewardRow } from '../comp/feature/RewardRow';

/** A task of a division, as its scene names it. */
export class KingWarRewardItem extends RewardRow {}
