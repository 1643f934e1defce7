import { Global } from '../../../core/Global';
import { getLang } from '../../../core/screen';
import { BR, font, greenColor, SPACE } from '../../../core/text';
import { AttrSet } from '../../../data/AttrSet';
import type { XilianAttr, YufuInfo } from '../../../net/wire/records';
import { MOST_LINES } from './yufuRules';

export const EMPTY_LINE = '空属性';
export const emptyColor = '#868583';

export const colorOf = (quality: number) => Global.color[quality] ?? emptyColor;

/** The main attributes with what strengthening adds: behind the value or, where two tips stand side by side, below it. */
export function baseLines({ attrs, qianghuaAttrs }: YufuInfo, isNarrow: boolean) {
  const lines = attrs.map(({ key, value }, index) => {
    const bonus = qianghuaAttrs[index]?.value;
    const total = `${AttrSet.getKey(key) ?? ''}：${AttrSet.getValue(key, value + (bonus ?? 0))}`;
    if (bonus === undefined) return total;
    const added = font(getLang('(强化+{1})', [bonus]), greenColor);
    return total + (isNarrow ? BR + SPACE.repeat(10) : SPACE.repeat(2)) + added;
  });
  return isNarrow ? lines.join(BR) : lines.map((line) => line + BR).join('');
}

/** The rerolled lines, and the places that are still free. */
export function rerolledLines(lines: readonly XilianAttr[]) {
  const texts = Array.from({ length: MOST_LINES }, (_, index) => {
    const line = lines[index];
    return line ? font(AttrSet.toString(line), colorOf(line.color)) : getLang(EMPTY_LINE);
  });
  return texts.join(BR);
}
