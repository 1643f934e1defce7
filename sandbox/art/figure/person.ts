/*
 * Turns an id into the complete description of a figure: build, colours, clothes, headgear,
 * backdrop and small traits of face and pose. Nothing is painted here; the result is plain data.
 * personOf makes one random source from the id, settles the folk, then the build, then the
 * clothes, and hands build and folk to lookOf for matching hair, ears, horns and armour. Fixed
 * entries for certain ids are laid over the drawn values at the end. The draws share one source,
 * so their order is part of the result: a draw added, removed or moved can change what comes after
 * it.
 */
import { Random } from '../random';

export type Build = 'woman' | 'man' | 'elder' | 'youth' | 'beast';
export type HairStyle = 'loops' | 'bun' | 'parted' | 'knot' | 'buns' | 'bald';
export type Headdress =
  'none' | 'crown' | 'pins' | 'phoenix' | 'helmet' | 'feathers' | 'lotus' | 'official' | 'flower' | 'band';
export type Ears = 'none' | 'fox' | 'round' | 'pointed';
export type Horns = 'none' | 'dragon' | 'ox';
export type Mark = 'none' | 'petal' | 'eye' | 'stripes' | 'flame';
export type Backdrop = 'halo' | 'moon' | 'flames' | 'ribbons' | 'rays' | 'pennants';

/** Everything that tells one figure from another. */
export interface Person {
  build: Build;
  skin: string;
  hair: string;
  eyes: string;
  lip: string;
  /** Colour painted round the eyes, '' for none. */
  shadow: string;
  hairStyle: HairStyle;
  headdress: Headdress;
  ears: Ears;
  horns: Horns;
  armour: boolean;
  mark: Mark;
  beard: boolean;
  fringe: boolean;
  cloth: string;
  lining: string;
  trim: string;
  backdrop: Backdrop;
  /** Small differences between faces; 1 is the common measure, a smile goes from 0 to 1. */
  face: { breadth: number; eyes: number; smile: number };
  /** Degrees; a slight tilt of the head gives life. */
  tilt: number;
  mirrored: boolean;
}

type Folk = 'heaven' | 'demon' | 'mortal';
/**
 * The order matters: personOf unpacks these by position into cloth, lining and trim.
 */
type Clothes = readonly [robe: string, lining: string, trim: string];

/** Colours that go well together. */
const wardrobes: Record<Folk, readonly Clothes[]> = {
  heaven: [
    ['#e6dfcf', '#51606b', '#9a7a45'],
    ['#a9bfc2', '#f2ecdd', '#4b6a78'],
    ['#c9d2c4', '#fbf5e6', '#6f8a72'],
    ['#d9c3b4', '#f6eee0', '#a0624f'],
    ['#b7a9c4', '#f3ecdf', '#6b5a86'],
    ['#dccb9c', '#fbf3dc', '#a5793a'],
  ],
  demon: [
    ['#5d4a63', '#c9a07a', '#a5535a'],
    ['#4a4644', '#a8573f', '#8b6b3d'],
    ['#7a3a36', '#d8b98a', '#b98a3f'],
    ['#3f5a5a', '#c7bda0', '#7fa08f'],
    ['#8a5a34', '#e0cfa4', '#5b3a2a'],
    ['#4c5a44', '#d5c79b', '#98803f'],
  ],
  mortal: [
    ['#7c9c93', '#f3ecdd', '#3d5a5a'],
    ['#b5674a', '#f3e7cf', '#7d5c30'],
    ['#8b93a6', '#f1ebdf', '#4a5570'],
    ['#b9a27c', '#f4ecd8', '#7a4a38'],
    ['#a86a70', '#f6ebe0', '#6d3a48'],
    ['#6f8068', '#efe7cf', '#a98345'],
  ],
};

/**
 * A build listed twice is simply more likely to be picked. Among demons, beast and woman hold two
 * of five places each and man holds one; youth stands only under mortal.
 */
const faces: Record<Folk, readonly Build[]> = {
  heaven: ['woman', 'man', 'woman', 'man', 'elder'],
  demon: ['beast', 'woman', 'man', 'beast', 'woman'],
  mortal: ['man', 'woman', 'youth', 'man', 'woman', 'elder'],
};

/**
 * Starting hair for heaven and mortal folk. An elder replaces it with grey and a beast with a
 * colour from the fur list.
 */
const inkHair = ['#2a2426', '#332a2a', '#29303a', '#3a2d28'] as const;
const demonHair = ['#2a2426', '#6a3a34', '#e2dbd4', '#4a3f5c', '#6f5134', '#39505a'] as const;
const fur = ['#8a6238', '#5a4b45', '#b98a4a', '#6b4a3a', '#9a9288'] as const;

/** Well-known names of the old tales look as everybody expects. */
const famous: Record<string, Partial<Person>> = {
  1: {
    build: 'man',
    hair: '#2a2426',
    hairStyle: 'knot',
    headdress: 'crown',
    ears: 'none',
    horns: 'none',
    mark: 'none',
    armour: false,
    beard: false,
    cloth: '#7c9c93',
    lining: '#f3ecdd',
    trim: '#3d5a5a',
  },
  1001: { build: 'man', headdress: 'helmet', armour: true, beard: true, skin: '#dcae88' },
  1004: { build: 'elder', hair: '#e4dfd6', headdress: 'crown', backdrop: 'moon', cloth: '#e6dfcf' },
  1014: {
    build: 'man',
    hair: '#2a2426',
    headdress: 'crown',
    armour: true,
    mark: 'eye',
    trim: '#9aa3a8',
    cloth: '#4b5f74',
  },
  1015: { build: 'woman', hairStyle: 'loops', headdress: 'pins', backdrop: 'ribbons' },
  1016: { build: 'man', headdress: 'helmet', armour: true, beard: false, trim: '#a98a4a' },
  2001: { build: 'woman', hair: '#3a2a3a', mark: 'flame', shadow: '#7a3a6a', ears: 'none', headdress: 'phoenix' },
  2002: { build: 'beast', hair: '#c08a3e', ears: 'round', mark: 'stripes', armour: true, headdress: 'none' },
  2004: {
    build: 'beast',
    hair: '#3f3836',
    ears: 'round',
    horns: 'none',
    mark: 'none',
    armour: true,
    headdress: 'none',
  },
  2007: {
    build: 'beast',
    hair: '#d2b05a',
    beard: false,
    headdress: 'phoenix',
    ears: 'none',
    horns: 'none',
    backdrop: 'rays',
    cloth: '#8a6a2c',
  },
  2008: {
    build: 'beast',
    hair: '#4d7474',
    ears: 'round',
    horns: 'none',
    beard: true,
    headdress: 'none',
    cloth: '#35565a',
  },
  2014: {
    build: 'beast',
    hair: '#b9813f',
    skin: '#efc796',
    eyes: '#d89a2c',
    headdress: 'feathers',
    armour: true,
    ears: 'none',
    horns: 'none',
    mark: 'none',
    beard: false,
    cloth: '#b8862f',
    trim: '#a3462f',
    backdrop: 'flames',
  },
  3010: {
    build: 'man',
    hairStyle: 'bald',
    headdress: 'lotus',
    cloth: '#b1573a',
    trim: '#c9a455',
    beard: false,
    armour: false,
    backdrop: 'halo',
  },
  3013: {
    build: 'beast',
    skin: '#eebfa6',
    hair: '#5a4640',
    eyes: '#4a3a34',
    ears: 'round',
    horns: 'none',
    mark: 'none',
    headdress: 'none',
    beard: false,
    armour: false,
    cloth: '#4f5f70',
  },
  3014: { build: 'youth', hairStyle: 'buns', cloth: '#b5483f', trim: '#d2a24a', mark: 'petal', backdrop: 'flames' },
};

/** The figure that belongs to an id: its head, card and large picture all show the same person. */
export function personOf(id: string): Person {
  // The one source for the whole figure. It is passed on to folkOf and lookOf instead of being
  // made anew, so their draws continue the same sequence.
  const random = new Random(`person ${id}`);
  const folk = folkOf(id, random);
  // An id without an entry gets an empty object, so both the lookup of the build and the final
  // spread work without a further check.
  const known = famous[id] ?? {};
  // A fixed build has to be known before lookOf runs, because the look is drawn to suit it. Laid
  // on only at the end, a beast could keep the hair and skin drawn for an elder. With a fixed
  // build this pick is skipped, so the later draws move up by one.
  const build = known.build ?? random.pick(faces[folk]);
  // The three colours are picked as a set, never singly, to keep a combination that goes together.
  const [cloth, lining, trim] = random.pick(wardrobes[folk]);
  const look = lookOf(build, folk, random);
  // The fields are evaluated from top to bottom, so backdrop, breadth, eyes, smile, tilt and
  // mirrored are drawn in that order. Rearranging them would change existing figures. The backdrop
  // list depends on the armour in the drawn look: only armoured figures can draw pennants or
  // flames, and only unarmoured ones halo, moon or ribbons.
  const person: Person = {
    ...look,
    build,
    cloth,
    lining,
    trim,
    backdrop: random.pick(
      look.armour ? (['pennants', 'rays', 'flames'] as const) : (['halo', 'moon', 'ribbons', 'rays'] as const),
    ),
    face: {
      breadth: random.between(0.95, 1.04),
      eyes: random.between(0.88, 1.14),
      smile: random.next(),
    },
    tilt: random.between(-4, 4),
    mirrored: random.chance(0.5),
  };
  // The fixed values come last and win. For 2014 the drawn hair gives way to '#b9813f', while
  // smile and tilt, which its entry does not name, stay as drawn.
  return { ...person, ...known };
}

/**
 * Reads the folk from the first digit of a four-character id and draws it otherwise. '2014' gives
 * demon without using a draw; '1' is too short and '4001' has no match, so both are drawn, with
 * mortal holding two of the four places.
 */
function folkOf(id: string, random: Random): Folk {
  const byNumber: Record<string, Folk> = { 1: 'heaven', 2: 'demon', 3: 'mortal' };
  const first = id.length === 4 ? byNumber[id.charAt(0)] : undefined;
  return first ?? random.pick(['heaven', 'mortal', 'mortal', 'demon'] as const);
}

/**
 * The part of a person that lookOf decides; the omitted fields are set in personOf. A new required
 * field in Person lands here too, and the compiler then asks for it in the plain look unless it is
 * added to this list.
 */
type Look = Omit<Person, 'build' | 'cloth' | 'lining' | 'trim' | 'backdrop' | 'face' | 'tilt' | 'mirrored'>;

function lookOf(build: Build, folk: Folk, random: Random): Look {
  const demon = folk === 'demon';
  // A full set of defaults, so a build needs to name only what differs. Skin, hair and eyes are
  // drawn here even when the build replaces them afterwards.
  const plain: Look = {
    skin: random.pick(['#f6dfcb', '#f3d8c0', '#f8e6d6']),
    hair: random.pick(demon ? demonHair : inkHair),
    eyes: demon
      ? random.pick(['#a03a4a', '#b9822c', '#4a7f6a', '#6a4a8a'])
      : random.pick(['#5a3a2a', '#4a4038', '#3f5360']),
    lip: '#b5483f',
    shadow: '',
    hairStyle: 'parted',
    headdress: 'none',
    ears: 'none',
    horns: 'none',
    armour: false,
    mark: 'none',
    beard: false,
    fringe: false,
  };
  // Functions rather than ready objects, so that only the chosen build takes draws from the shared
  // source.
  const looks: Record<Build, () => Partial<Look>> = {
    woman: () => ({
      shadow: random.pick(demon ? ['#a8324a', '#7a4a8a'] : ['#c9564a', '#c98a7a']),
      hairStyle: random.pick(['loops', 'bun', 'parted', 'bun']),
      headdress: random.pick(['pins', 'phoenix', 'flower', 'band', 'pins']),
      ears: demon ? random.pick(['fox', 'pointed', 'none']) : 'none',
      mark: random.pick(demon ? ['flame', 'petal'] : ['petal', 'none', 'none']),
      fringe: random.chance(0.6),
    }),
    // Headdress, armour and beard are picked together as one outfit so that they match; an outfit
    // without a hairStyle keeps 'parted' from the defaults. The chance of a beard under the helmet
    // is drawn while the list is being built, so it uses up a draw whichever outfit is picked.
    man: () => ({
      skin: random.pick(['#e9c7a6', '#efd2b6', '#e2bb98']),
      ...random.pick<Partial<Look>>([
        { hairStyle: 'knot', headdress: 'crown' },
        { hairStyle: 'knot', headdress: 'crown', armour: true },
        { headdress: 'helmet', armour: true, beard: random.chance(0.6) },
        { headdress: demon ? 'band' : 'official', beard: !demon },
        { headdress: 'band', fringe: true },
      ]),
      horns: demon ? random.pick(['dragon', 'ox', 'none']) : 'none',
      ears: demon ? 'pointed' : 'none',
    }),
    elder: () => ({
      skin: '#efd2b6',
      hair: random.pick(['#dcd8d0', '#c9c6c0']),
      hairStyle: 'knot',
      headdress: random.pick(['crown', 'official']),
      beard: true,
    }),
    youth: () => ({
      lip: '#c97a66',
      hairStyle: random.pick(['buns', 'knot']),
      headdress: random.pick(['band', 'none']),
      fringe: true,
      mark: random.pick(['petal', 'none']),
    }),
    // Ears, horns and mark are drawn apart from each other and without regard to folk, so a beast
    // may have both ears and horns, or neither.
    beast: () => ({
      skin: random.pick(['#d9ad84', '#c99c7a', '#b8947a']),
      hair: random.pick(fur),
      ears: random.pick(['round', 'fox', 'none']),
      horns: random.pick(['ox', 'dragon', 'none']),
      headdress: random.pick(['none', 'band', 'none']),
      mark: random.pick(['stripes', 'none', 'flame']),
      beard: random.chance(0.35),
      armour: random.chance(0.65),
    }),
  };
  return { ...plain, ...looks[build]() };
}
