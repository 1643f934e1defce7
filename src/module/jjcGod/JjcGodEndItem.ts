import { PlayerStand } from '../comp/contest/PlayerStand';

/** One of the winners, as the news of them names him. */
export class JjcGodEndItem extends PlayerStand {}
