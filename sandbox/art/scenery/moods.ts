/** Light and colours of a landscape. */
export interface Mood {
  /**
   * Top to bottom. The tuple type holds a mood to exactly three tones, so a missing or fourth
   * colour fails to compile.
   */
  sky: readonly [top: string, middle: string, low: string];
  /** Mountains fade from `near` to `far` with distance. */
  near: string;
  far: string;
  mist: string;
  orb: string;
  /** Size of sun or moon as a share of the width. */
  orbSize: number;
  /**
   * Set by hand for each mood and not worked out from `sky`; here dusk, night and crimson are the
   * dark ones.
   */
  dark: boolean;
}

/**
 * `satisfies` checks each entry against `Mood` but keeps the literal keys. With an annotation of
 * `Record<string, Mood>` instead, `MoodName` would widen to plain `string` and a misspelt mood
 * would compile.
 */
export const moods = {
  dawn: {
    sky: ['#e3d3b8', '#f0dcc0', '#e9c9a6'],
    near: '#45423f',
    far: '#b3a392',
    mist: '#f6ead6',
    orb: '#cf6a4e',
    orbSize: 0.16,
    dark: false,
  },
  jade: {
    sky: ['#cfdccf', '#e6ebdc', '#d3dfce'],
    near: '#2c4644',
    far: '#9db5a9',
    mist: '#f0f4e8',
    orb: '#f7efcf',
    orbSize: 0.2,
    dark: false,
  },
  dusk: {
    sky: ['#5c5775', '#a98290', '#ecc79c'],
    near: '#2f2a3c',
    far: '#8f7b90',
    mist: '#efd3b4',
    orb: '#f3a36c',
    orbSize: 0.2,
    dark: true,
  },
  night: {
    sky: ['#17212f', '#2f4558', '#64808c'],
    near: '#121b26',
    far: '#4b6476',
    mist: '#9fb6bb',
    orb: '#f3ecd0',
    orbSize: 0.22,
    dark: true,
  },
  heaven: {
    sky: ['#d9bd85', '#f3e2b4', '#fbf2d8'],
    near: '#6b5233',
    far: '#cfb483',
    mist: '#fff8e6',
    orb: '#fffaf0',
    orbSize: 0.3,
    dark: false,
  },
  crimson: {
    sky: ['#2c1a1d', '#6e3a35', '#c98a5e'],
    near: '#1d1315',
    far: '#7a4740',
    mist: '#dca070',
    orb: '#e8694a',
    orbSize: 0.26,
    dark: true,
  },
  snow: {
    sky: ['#b9c4cb', '#dde3e5', '#eef0ee'],
    near: '#46525c',
    far: '#a9b5bd',
    mist: '#ffffff',
    orb: '#fbf6e6',
    orbSize: 0.15,
    dark: false,
  },
  ink: {
    sky: ['#d8cfb9', '#e9e1cd', '#e2d8c0'],
    near: '#37322e',
    far: '#aaa08e',
    mist: '#f2ebda',
    orb: '#b9523f',
    orbSize: 0.12,
    dark: false,
  },
} satisfies Record<string, Mood>;

/**
 * Follows the keys of `moods`, so a new entry there extends this union by itself.
 */
export type MoodName = keyof typeof moods;
/**
 * `Object.keys` is typed as `string[]`, hence the cast. The names come in the order in which they
 * are written above, so moving an entry changes its index.
 */
export const moodNames = Object.keys(moods) as MoodName[];
