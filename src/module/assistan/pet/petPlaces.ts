import type { CombatPetInfo, PetFightPos } from '../../../net/wire/records';

type Places = readonly PetFightPos[];

const isPlaced = (places: Places, id: number) => places.some(({ pet }) => pet?.id === id);

/** Those of the line-up first, then the best. */
export const petSort =
  (places: Places) =>
  ({ petBase: one }: CombatPetInfo, { petBase: other }: CombatPetInfo) =>
    Number(isPlaced(places, other.id)) - Number(isPlaced(places, one.id)) ||
    other.color - one.color ||
    one.order - other.order;

/** The place to begin with: the one that was chosen, else one that is empty. */
export function chosenPlace(places: Places, chosen: number) {
  if (places[chosen] && places[chosen].needLv <= 0) return chosen;
  const isOpen = ({ needLv }: PetFightPos) => needLv <= 0;
  const empty = places.findIndex((place) => isOpen(place) && !place.pet);
  return empty >= 0 ? empty : places.findIndex(isOpen);
}

/** Who can be on a place: whoever is there, and all who are nowhere. */
export function petsFor(place: PetFightPos | undefined, pets: readonly CombatPetInfo[], places: Places) {
  return pets.filter(({ petBase: { id } }) => place?.pet?.id === id || !isPlaced(places, id));
}

/** The pets by place, once this one has been put on a place or, if it is there, taken off. */
export const assign = (places: Places, index: number, id: number) =>
  places.map(({ pet }, place) => {
    const present = pet?.id ?? 0;
    if (place !== index) return present;
    return present === id ? 0 : id;
  });
