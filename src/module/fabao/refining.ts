import type { AttrPair } from '../../net/wire/records';

/** How long the bar of a stage is at each of its levels. */
export const barWidths = [1, 54, 100, 146, 191, 237, 283, 329, 374, 420, 488];

/** The way from each stage to the next one, beginning with the first. */
const wayLengths = [114, 137, 124, 218, 150, 109, 126];

const LEVELS = 10;

/** How much of each way is lit; the ways beyond are dark. */
export const litWays = (stage: number, level: number) =>
  wayLengths.slice(0, stage).map((length, index) => (index === stage - 1 ? (length * level) / LEVELS : length));

/** The attributes after a step that adds to some of them. */
export function raised(attrs: readonly AttrPair[], gains: readonly AttrPair[]): AttrPair[] {
  const gainOf = (key: number) => gains.find((gain) => gain.key === key)?.value ?? 0;
  return attrs.map(({ key, value }) => ({ key, value: value + gainOf(key) }));
}
