import type { Drawing } from '../drawing';

/** Pictures whose name fits the pattern are drawn by the painter; the groups of the pattern are its arguments. */
export type Rule = readonly [pattern: RegExp, paint: (...groups: string[]) => Drawing];

export function firstMatch(rules: readonly Rule[], name: string): Drawing | undefined {
  for (const [pattern, paint] of rules) {
    const match = pattern.exec(name);
    if (match) return paint(...match.slice(1).map((group) => group ?? ''));
  }
  return undefined;
}
