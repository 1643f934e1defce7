import { PlayerStand } from '../comp/contest/PlayerStand';

/** One of the best, as the hall of honour names him. */
export class JjcGodHonorItem extends PlayerStand {}
