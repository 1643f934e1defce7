import { controlsIn } from '../../../core/screen';
import { HtmlText, Image, type List } from '../../../engine/ui';

export interface MarkedLine {
  html: string;
  /** It counts now, and looks like it. */
  isOn: boolean;
}

interface LineLook {
  /** Of lines that count, and of all others. */
  marks: readonly [on: string, off: string];
  colors: readonly [on: string, off: string];
}

export const markedLine = { imgMark: Image, txtDesc: HtmlText };

/** Shows what each step brings, a line each: a mark and a text. The scene's rows have an `imgMark` and a `txtDesc`. */
export function showLines(list: List, lines: readonly MarkedLine[], { marks, colors }: LineLook) {
  list.renderHandler = (cell, _index, line: MarkedLine) => {
    const { imgMark, txtDesc } = controlsIn(cell, markedLine);
    const look = line.isOn ? 0 : 1;
    imgMark.skin = marks[look];
    txtDesc.color = colors[look];
    txtDesc.html = line.html;
  };
  list.array = lines;
}
