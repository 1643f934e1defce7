/** The whole look in one place: every painter takes its colours and materials from here. */

/** The game's quality colours, by quality number. */
export const quality = [
  '#9F9C91',
  '#9F9C91',
  '#508769',
  '#4F6C91',
  '#7E558C',
  '#9D6B3E',
  '#D45D55',
  '#BD942D',
  '#AE3539',
] as const;

export const ink = '#2c2622';
export const gold = { light: '#f4e6b8', main: '#c8a662', dark: '#7d5c30' };
/** Lines round golden things. */
export const goldInk = '#4a331c';

/** A ground that text can stand on, with its edge and the line that runs inside it. */
export interface Material {
  light: string;
  main: string;
  dark: string;
  line: string;
}

export const materials = {
  paper: { light: '#f0e8d4', main: '#e6dcc3', dark: '#cfc09b', line: '#a58d5f' },
  silk: { light: '#e4dcc8', main: '#d8cdb3', dark: '#bfb08c', line: '#9b8660' },
  slate: { light: '#cfcabb', main: '#bfb9a8', dark: '#a49d8a', line: '#857e6c' },
  lacquer: { light: '#4b423b', main: '#37302b', dark: '#241f1c', line: '#a3844e' },
  jade: { light: '#86a995', main: '#55796a', dark: '#2f4a42', line: '#c9c08e' },
  amber: { light: '#cd9152', main: '#a56a3a', dark: '#6d4126', line: '#ecd39a' },
  cinnabar: { light: '#bf6a5c', main: '#984540', dark: '#622a2a', line: '#e6bf8f' },
  brass: { light: '#d6b76b', main: '#b08c44', dark: '#745623', line: '#f6e9b9' },
  azure: { light: '#8ba7bf', main: '#566f8c', dark: '#32445c', line: '#cfd3bf' },
  violet: { light: '#a58db3', main: '#705a82', dark: '#443553', line: '#d8c7b0' },
  iron: { light: '#a09c93', main: '#7a766e', dark: '#4c4945', line: '#c9c3b2' },
} satisfies Record<string, Material>;

export type MaterialName = keyof typeof materials;

/** The camps of the war for the cities by their numbers, each with its roofs; 0 is nobody's, 5 the same on small maps. */
export const warCamps: readonly (readonly [material: MaterialName, roofs: number])[] = [
  ['iron', 4],
  ['brass', 2],
  ['jade', 0],
  ['cinnabar', 5],
  ['azure', 1],
  ['iron', 4],
];
