import { RewardRow } from '../../comp/feature/RewardRow';

/** An achievement in the war of clans, as its scenes name it. */
export class CBChengJiuItem extends RewardRow {}
