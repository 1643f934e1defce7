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

/** Keeps as many characters and images from the beginning of a line as leave room for "…" behind them. */
function shorten(line: readonly Run[], width: number): Run[] {
  const fits = (runs: readonly Run[]) => layOut(runs).width <= width + TOLERANCE;
  const end = line.at(-1)?.kind === 'break' ? line.slice(-1) : [];
  const whole = end.length ? line.slice(0, -1) : line;
  if (fits(whole)) return [...line];
  let [least, most] = [-1, whole.reduce((sum, run) => sum + sizeOf(run), 0) - 1];
  while (least < most) {
    const middle = Math.ceil((least + most) / 2);
    if (fits(beginningOf(whole, middle))) least = middle;
    else most = middle - 1;
  }
  return least < 0 ? end : [...beginningOf(whole, least), ...end];
}

const sizeOf = (run: Run) => (run.kind === 'text' ? [...run.text].length : 1);

/** So many characters and images of a line, and "…". */
function beginningOf(line: readonly Run[], size: number): Run[] {
  const kept: Run[] = [];
  let left = size;
  for (const run of line) {
    if (run.kind === 'text' && sizeOf(run) > left) {
      return [...kept, { ...run, text: `${[...run.text].slice(0, left).join('').trimEnd()}…` }];
    }
    if (left === 0) return [...kept, { kind: 'text', text: '…', style: run.style }];
    kept.push(run);
    left -= sizeOf(run);
  }
  return kept;
}

/** More than any line of the screen shows. */
const MOST = 500;

/** Spares the work on what nobody will see of a text that somebody has made endless. */
const seenOf = (runs: readonly Run[]) =>
  runs.map((run) => (run.kind === 'text' && run.text.length > MOST ? { ...run, text: run.text.slice(0, MOST) } : run));

/**
 * Lays a text out so that it stays in its room: as it is, or smaller, or as small as can be read and ending in "…".
 * One that wraps only gets smaller, since what is left out of it would be missed.
 */
export function layOutWithin(room: Room, given: readonly Run[], options: LayoutOptions, fit: Fit): TextLayout {
  const wraps = options.wrapWidth !== undefined;
  const runs = wraps ? given : seenOf(given);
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
