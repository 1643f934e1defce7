import { RewardRow } from '../../comp/feature/RewardRow';

/** A task of the book, as its scenes name it. */
export class GujianRewardItem extends RewardRow {}
