import { getBitBool } from '../../../core/bits';
import { BagModel } from '../../../data/BagModel';
import type { PetBase, PetFightPos, PetListEntry } from '../../../net/wire/records';
import type { HeroStars } from '../../comp/star/HeroStars';

const ACTIVATED = 1;
const RED = 2;

export const isActivated = ({ status }: PetBase) => getBitBool(status, ACTIVATED);
export const hasRed = ({ status }: PetBase) => getBitBool(status, RED);

/** One of the divine kind, which has stages in place of levels and is linked to an ordinary one. */
export const isDivine = ({ faxiangLv }: PetBase) => faxiangLv >= 0;

/** How many fragments the player has of those that wake a pet. */
export const piecesOf = ({ activeCost }: PetListEntry) => (activeCost ? BagModel.getCountByID(activeCost.id) : 0);

/** Whether the player can wake it now. */
export const canWake = (entry: PetListEntry) => entry.activeCost !== null && piecesOf(entry) >= entry.activeCost.cnt;

function rankOf(entry: PetListEntry) {
  if (!entry.activeCost) return 1;
  return canWake(entry) ? 0 : 2;
}

/** Those that can be woken first, then those that the player has; the best of each in front. */
export function sortPets(list: readonly PetListEntry[]) {
  const ranked = list.map((entry) => ({ entry, pet: entry.petBase, rank: rankOf(entry) }));
  ranked.sort((a, b) => a.rank - b.rank || b.pet.color - a.pet.color || b.pet.id - a.pet.id);
  return ranked.map(({ entry }) => entry);
}

export const isInLineUp = ({ id }: PetBase, places: readonly PetFightPos[]) => places.some(({ pet }) => pet?.id === id);

/** Without a star there is a grey one. */
export function showStars(row: HeroStars, star: number) {
  row.data = star || 1;
  row.grey(star === 0);
}
