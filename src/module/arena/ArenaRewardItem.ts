import { TierRow } from '../comp/contest/TierRow';

/** The rows of the ladder's rewards, as its scene names them. */
export class ArenaRewardItem extends TierRow {}
