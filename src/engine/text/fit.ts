import { type LayoutOptions, layOut, lineHeightOf, type TextLayout } from './layout';
import type { Run } from './runs';

/** How small a text may get: to this share of its size, but not below the size that can be read. */
const LEAST_SHARE = 0.75;
const LEAST_SIZE = 15;
const STEP = 0.05;

/** Widths are sums of fractions. */
const TOLERANCE = 0.01;

/** `whole` texts, such as counts, get as small as they must and lose nothing. */
export type Fit = boolean | 'whole';

interface Room {
  width: number;
  /** Counts for texts that wrap. */
  height: number;
}

function shrink(runs: readonly Run[], share: number, least = LEAST_SIZE): Run[] {
  return runs.map((run) => {
    const { fontSize } = run.style;
    const smaller = Math.max(Math.floor(fontSize * share), Math.min(fontSize, least));
    return { ...run, style: { ...run.style, fontSize: smaller } };
  });
}

function linesOf(runs: readonly Run[]) {
  const lines: Run[][] = [[]];
  for (const run of runs) {
    lines.at(-1)!.push(run);
    if (run.kind === 'break') lines.push([]);
  }
  return lines;
}

/** Takes characters and images from the end of a line until "…" has room behind the rest. */
function shorten(line: readonly Run[], width: number): Run[] {
  const fits = (runs: readonly Run[]) => layOut(runs).width <= width + TOLERANCE;
  const end = line.at(-1)?.kind === 'break' ? line.slice(-1) : [];
  const kept = end.length ? line.slice(0, -1) : line.slice();
  if (fits(kept)) return [...line];
  for (let last = kept.pop(); last; last = kept.pop()) {
    const characters = last.kind === 'text' ? [...last.text] : [];
    while (characters.length) {
      characters.pop();
      const cut: Run[] = [...kept, { kind: 'text', text: `${characters.join('').trimEnd()}…`, style: last.style }];
      if (fits(cut)) return [...cut, ...end];
    }
  }
  return end;
}

/**
 * Lays a text out so that it stays in its room: as it is, or smaller, or as small as can be read and ending in "…".
 * One that wraps only gets smaller, since what is left out of it would be missed.
 */
export function layOutWithin(room: Room, runs: readonly Run[], options: LayoutOptions, fit: Fit): TextLayout {
  const wraps = options.wrapWidth !== undefined;
  const fits = ({ width, height }: TextLayout) =>
    width <= room.width + TOLERANCE && (!wraps || height <= room.height + TOLERANCE);
  let layout = layOut(runs, options);
  if (fits(layout) || !runs.length) return layout;
  // A smaller line stays level with those beside it.
  const lineHeight = Math.max(options.lineHeight ?? 0, lineHeightOf(runs[0].style.fontSize));
  const smaller = wraps ? options : { ...options, lineHeight };
  if (fit === 'whole' && !wraps) return layOut(shrink(runs, room.width / layout.width, 1), smaller);
  for (let share = 1 - STEP; share > LEAST_SHARE - STEP / 2; share -= STEP) {
    layout = layOut(shrink(runs, share), smaller);
    if (fits(layout)) return layout;
  }
  if (wraps) return layout;
  const shortened = linesOf(shrink(runs, LEAST_SHARE)).flatMap((line) => shorten(line, room.width));
  return layOut(shortened, smaller);
}
