import { describe, expect, it } from 'vitest';
import { type LayoutOptions, layOut, linkAt } from './layout';
import { parseMarkup } from './markup';
import { type TextStyle, textRuns } from './runs';

const style: TextStyle = { font: 'x', fontSize: 20, color: '#fff', stroke: 0, strokeColor: '#000' };

/** The texts of the lines, runs parted by "|". */
function linesOf(markup: string, options: LayoutOptions) {
  const lines = new Map<number, string[]>();
  const { texts } = layOut(parseMarkup(markup, style), options);
  for (const { y, text } of texts) lines.set(y, [...(lines.get(y) ?? []), text]);
  return [...lines.values()].map((texts) => texts.join('|'));
}

describe('wrapping', () => {
  // Ideographs are 20 wide, all other characters 10.
  it.each([
    ['ideographs break anywhere', '恭喜玩家获得', 60, ['恭喜玩', '家获得']],
    ['a text fits into its own width', '恭喜玩家', 80, ['恭喜玩家']],
    ['words stay whole', 'fight the beast', 100, ['fight the', 'beast']],
    ['blanks at a break are dropped', 'ab   cd', 40, ['ab', 'cd']],
    ['blanks at the start indent', '   恭喜', 200, ['   恭喜']],
    ['closing marks never begin a line', '恭喜玩，家', 60, ['恭喜', '玩，家']],
    ['opening marks never end one', '恭喜（玩家', 60, ['恭喜', '（玩家']],
    ['marks keep to the span before them', '恭喜<b>玩</b>，家', 60, ['恭喜', '玩|，家']],
    ['a number is not parted by spans', '共<b>12</b>34次', 50, ['共', '12|34', '次']],
    [
      'what is to stay together does',
      `恭喜 <b style='white-space:nowrap'>玩家<i>+1</i></b> 得`,
      90,
      ['恭喜', '玩家|+1| 得'],
    ],
    ['hard blanks do not break', '恭喜&nbsp;玩', 50, ['恭', '喜\u00a0玩']],
    ['a word longer than the line is cut', 'abcdefgh', 30, ['abc', 'def', 'gh']],
    ['one character a line in a narrow column', '三界，AB', 20, ['三', '界', '，', 'AB']],
    ['even if the column is too narrow', '三界', 5, ['三', '界']],
    ['breaks in the text hold', '恭<br/>喜玩家', 40, ['恭', '喜玩', '家']],
  ])('%s', (_rule, markup, wrapWidth, lines) => {
    expect(linesOf(markup, { wrapWidth })).toEqual(lines);
  });

  it('fits a text of mixed marks and spacing into the width it reports', () => {
    for (const letterSpacing of [0, 5, -2]) {
      const runs = textRuns('【太极】（良品）“x100”，Lv.10 战力！', { ...style, letterSpacing });
      const { width, height } = layOut(runs);
      expect(layOut(runs, { wrapWidth: width }).height).toBe(height);
    }
  });
});

it('reports the size and aligns the lines within it', () => {
  const runs = textRuns('恭喜玩家\n获得', style);
  const placed = (options: LayoutOptions) => {
    const { width, height, texts } = layOut(runs, options);
    return [width, height, ...texts.map(({ x, y }) => `${x},${y}`)];
  };
  expect(placed({})).toEqual([80, 44, '0,0', '0,22']);
  expect(placed({ align: 'center', leading: 6 })).toEqual([80, 50, '0,0', '20,28']);
  expect(placed({ align: 'right', lineHeight: 30 })).toEqual([80, 60, '0,0', '40,30']);
  expect(layOut([])).toMatchObject({ width: 0, height: 0 });
  expect(layOut(textRuns('a\n\nb', style)).height).toBe(66);
});

it('gives a line the height of its largest part and sets all texts on one baseline', () => {
  const markup = "小<img src='a.png' width='60' height='60'/><span style='font-size:40px'>大</span>";
  for (const wrapWidth of [undefined, 120]) {
    const { width, height, texts, images } = layOut(parseMarkup(markup, style), { wrapWidth });
    expect([width, height]).toEqual([120, 60]);
    expect(texts.map(({ x }) => x)).toEqual([0, 80]);
    expect(texts[0].baseline).toBe(texts[1].baseline);
    expect(images[0]).toMatchObject({ x: 20, width: 60, imageHeight: 60 });
  }
});

it('finds the link under a point, on every line that it covers', () => {
  const layout = layOut(parseMarkup("去<a href='https://a.b'>公共频道</a>看", style), { wrapWidth: 60 });
  const hits = [
    [10, 10],
    [30, 10],
    [30, 30],
    [50, 30],
    [70, 10],
  ].map(([x, y]) => linkAt(layout, x, y));
  expect(hits).toEqual([undefined, 'https://a.b', 'https://a.b', undefined, undefined]);
});
