import { Global } from '../../../core/Global';
import { controlsIn } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Label, type List } from '../../../engine/ui';
import type { AttrPair, XilianAttrZdl } from '../../../net/wire/records';

/** An attribute in words. */
export interface TextLine {
  name: string;
  value: string;
  color: string;
}

export const onPaper = '#5f5c56';

export const lineParts = { txtName: Label, txtValue: Label };

/** Shows names and values, a line each. The scene's rows have a `txtName` and a `txtValue`. */
export function showTextLines(list: List, lines: readonly TextLine[]) {
  list.renderHandler = (cell, _index, { name, value, color }: TextLine) => {
    const { txtName, txtValue } = controlsIn(cell, lineParts);
    set(txtName, { text: name, color });
    set(txtValue, { text: value, color });
  };
  list.array = lines;
}

export const attrLines = (attrs: readonly AttrPair[]): TextLine[] =>
  attrs.map(({ key, value }) => {
    return { name: AttrSet.getKey(key) ?? '', value: AttrSet.getValue(key, value), color: onPaper };
  });

/** What rerolling has brought, in the colours of its qualities. */
export const rerollLines = (attrs: readonly XilianAttrZdl[]): TextLine[] =>
  attrs.map(({ key, value, color }) => ({
    name: AttrSet.getKey(key) ?? '',
    value: AttrSet.getValue(key, value),
    color: Global.color[color] ?? onPaper,
  }));
