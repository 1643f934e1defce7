import { SessionStore } from '../../../data/SessionStore';
import type { FabaoDetail } from '../../../net/wire/records';

/** What the server has told of the player's treasures: presets, and those who ask for one, name them by id alone. */
export const knownTreasures = new SessionStore(({ faPaoBase }: FabaoDetail) => faPaoBase.id);
