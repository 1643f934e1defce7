/*
 * Settles from an id what a person wears and carries. The person found for the id gives build and
 * armour; these choose coat and mantle, while the weapon comes from the fixed table or from a draw
 * among those of the build. The weapon then decides the style, and so how the person moves.
 */
import { type Person, personOf } from '../../art/figure/person';
import { Random } from '../../art/random';
import type { Weapon } from './weapons';

/** How one carries what is in the hand. */
export type Carry = 'blade' | 'pole' | 'charm';

export interface Style {
  carry: Carry;
  /** Works wonders instead of striking. */
  casts: boolean;
}

export interface Look {
  person: Person;
  weapon: Weapon;
  style: Style;
  /** A gown to the ground hides the legs, a coat shows boots. */
  coat: boolean;
  wideSleeves: boolean;
  /** What hangs from the shoulders behind. */
  mantle: Mantle;
}

export type Mantle = 'none' | 'cape' | 'scarf';

/**
 * Being a full record, this needs an entry for every weapon. Carry and casting are separate: a
 * cane is held like a pole, yet works wonders.
 */
const styles: Record<Weapon, Style> = {
  none: { carry: 'charm', casts: true },
  sword: { carry: 'blade', casts: false },
  sabre: { carry: 'blade', casts: false },
  maces: { carry: 'blade', casts: false },
  spear: { carry: 'pole', casts: false },
  trident: { carry: 'pole', casts: false },
  cudgel: { carry: 'pole', casts: false },
  cane: { carry: 'pole', casts: true },
  fan: { carry: 'charm', casts: true },
  whisk: { carry: 'charm', casts: true },
  bow: { carry: 'charm', casts: true },
  rod: { carry: 'pole', casts: false },
};

/** What everybody expects in the hands of the well-known. */
const famous: Record<string, Weapon> = {
  1: 'sword',
  1001: 'maces',
  1004: 'whisk',
  1014: 'trident',
  1015: 'fan',
  1016: 'spear',
  2001: 'fan',
  2002: 'sabre',
  2004: 'spear',
  2007: 'trident',
  2008: 'sabre',
  2014: 'cudgel',
  3010: 'cane',
  3014: 'spear',
  7013: 'rod',
};

/**
 * Repeats weigh the draw: a sword fills two of a woman's four places.
 */
const byBuild: Record<Person['build'], readonly Weapon[]> = {
  woman: ['fan', 'sword', 'whisk', 'sword'],
  youth: ['spear', 'sword'],
  elder: ['whisk', 'cane', 'whisk'],
  man: ['sword', 'spear', 'sabre', 'fan'],
  beast: ['sabre', 'maces', 'spear'],
};

/**
 * Armour goes before build: a woman in armour gets coat and cape, one without gets gown, wide
 * sleeves and scarf.
 */
export function lookOf(id: string): Look {
  const person = personOf(id);
  const weapon = famous[id] ?? new Random(`weapon ${id}`).pick(byBuild[person.build]);
  const coat = person.armour || person.build === 'youth' || person.build === 'beast';
  const mantle = person.armour ? 'cape' : person.build === 'woman' ? 'scarf' : 'none';
  return { person, weapon, style: styles[weapon], coat, wideSleeves: !coat, mantle };
}
