import type { Face } from './measure';
import { seen } from './written';

/** How a stretch of text looks. */
export interface TextStyle extends Face {
  color: string;
  underline?: boolean;
  /** Its lines break only where they must. */
  noWrap?: boolean;
  /** Width of the outline; 0 for none. */
  stroke: number;
  strokeColor: string;
  /** Where a press on the text leads; "" is a link without a target. */
  link?: string;
}

/** What a text is made of, in reading order. */
export type Run =
  | { kind: 'text'; text: string; style: TextStyle }
  | { kind: 'break'; style: TextStyle }
  | { kind: 'image'; path: string; width: number; height: number; style: TextStyle };

/** The runs of a text without markup: its lines and the breaks between them. */
export function textRuns(text: string, style: TextStyle): Run[] {
  const runs: Run[] = [];
  text.split(/\r?\n/).forEach((line, index) => {
    if (index) runs.push({ kind: 'break', style });
    if (line) runs.push({ kind: 'text', text: seen(line), style });
  });
  return runs;
}
