/*
 * Turns markup into runs with parseMarkup and compares them, written in a compact notation, with
 * the text expected. One table holds input that must be read without a warning, the next holds
 * input that must still give something usable and warn once. The last tests compare timings
 * instead of results, so they may be retried. The tests share one base style and one silenced
 * console spy.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { layOut } from './layout';
import { parseMarkup } from './markup';
import type { TextStyle } from './runs';

const style: TextStyle = { font: 'x', fontSize: 20, color: '#ffffff', stroke: 0, strokeColor: '#000000' };

const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
// Clears the recorded calls but keeps the silencing; otherwise a warning from one case would count
// in the next.
beforeEach(() => {
  warn.mockClear();
});

/** Each run as its text and what sets it apart from the text around: "获得{#ff0000 24 u}". */
function read(markup: string) {
  return parseMarkup(markup, style)
    .map((run) => {
      if (run.kind === 'break') return '/';
      const { color, fontSize, bold, italic, underline, link } = run.style;
      // The order here is the order in the expected strings. An empty link still counts, so a
      // blank href reads as "u ->".
      const marks = [
        color !== style.color && color,
        fontSize !== style.fontSize && fontSize,
        bold && 'b',
        italic && 'i',
        underline && 'u',
        link !== undefined && `->${link}`,
      ].filter(Boolean);
      const text = run.kind === 'image' ? `[${run.path} ${run.width}x${run.height}]` : run.text;
      return marks.length ? `${text}{${marks.join(' ')}}` : text;
    })
    .join('');
}

it.each([
  ["<span color='#ff0000' >a</span>", 'a{#ff0000}'],
  ["获得<span color='#508769' style = 'font-size:24px'>x1</span>个", '获得x1{#508769 24}个'],
  ["击败(<font color='#74C79A'>3</font>/10)波", '击败(3{#74c79a}/10)波'],
  ['<FONT SIZE=30 COLOR=red>a</FONT>', 'a{#ff0000 30}'],
  ["<span color='#00ff00' >甲<span color='#0000ff' >乙</span>丙</span>", '甲{#00ff00}乙{#0000ff}丙{#00ff00}'],
  ['是否重置？<br/>挂机<br>收益', '是否重置？/挂机/收益'],
  ['【&nbsp;3&nbsp;阶】&lt;&#65;&amp;&#x4e00;&gt; &foo;', '【\u00a03\u00a0阶】<A&一> &foo;'],
  ["<a style='color:#2e9420;' href=' '>公共频道</a>", '公共频道{#2e9420 u ->}'],
  ["<a href='http://a.b/?c=1&amp;d=2'>甲</a>", '甲{u ->http://a.b/?c=1&d=2}'],
  ['<b>粗<i>斜</i></b><u>线</u>', '粗{b}斜{b i}线{u}'],
  ["说<img src='emoji/01.png' width='36' height='36'/>", '说[emoji/01.png 36x36]'],
  ["<img style='width:22px;height:20px' src='a/b .png'>", '[a/b .png 22x20]'],
  ['前<p>甲</p>\n<p>乙</p><div>丙<br/></div>后', '前/甲/乙/丙/后'],
  ['一\n二', '一/二'],
  ['\u200c今日奖励', '\u200c今日奖励'],
  ['<h1 onclick="alert(1)">甲</h1><!-- x -->', '甲'],
  ['3 < 5 <3 >', '3 < 5 <3 >'],
  ["<span color='#ff0000>甲</span>", '甲{#ff0000}'],
])('reads %s', (markup, runs) => {
  expect(read(markup)).toBe(runs);
  expect(warn).not.toHaveBeenCalled();
});

it.each([
  ["<span color='#ff0000'>甲", '甲{#ff0000}'],
  ['甲</span>乙', '甲乙'],
  ['<b>甲<i>乙</b>丙', '甲{b}乙{b i}丙'],
  ['甲<span color=', '甲<span color='],
  ["<a href='javascript:x()'>甲</a><img src='https://a.b/c.png'/></b>", '甲{u ->}'],
  ["<img src='../c.png'/><img src='//a.b/c.png'/><img src='a\\b.png'/>甲", '甲'],
])('shows what it can of %s and says so', (markup, runs) => {
  expect(read(markup)).toBe(runs);
  // The parser only sets a flag and warns at its end, so three refused images still give one
  // warning.
  expect(warn).toHaveBeenCalledTimes(1);
});

it('keeps sizes within what can be drawn', () => {
  // 99999 is cut to 200. -5 is not above zero, so b keeps the outer size of 20 and gets no mark.
  expect(read("<font size='99999'>a</font><font size='-5'>b</font>")).toBe('a{200}b');
  // A width of 1e9 is cut to 1000; "x" is no number, so the height falls back to the font size,
  // 20.
  expect(read("<img src='a' width='1e9' height='x'/>")).toBe('[a 1000x20]');
});

/** How much longer 40 pieces take as one text than one by one: 40 times where time grows with the square. */
function costOfLength(work: (many: number) => void) {
  const timeFor = (pieces: number) => {
    const start = performance.now();
    // Both timings handle 40,000 repeats in total: one text of 40,000, or 40 texts of 1,000.
    for (let piece = 0; piece < pieces; piece++) work(40_000 / pieces);
    return performance.now() - start;
  };
  // At least 1 ms is assumed, so that a tiny divisor can't inflate the ratio.
  return timeFor(1) / Math.max(timeFor(40), 1);
}

/** A busy machine can hold up either of the two; not every time. */
const patient = { retry: 9 };

it.each([
  '<',
  '<a',
  '<a "',
  `<a '<b "`,
  '<b>',
  '<b></i>',
  '</b>',
  '&',
  '&a',
  '<a x=',
  ' ',
  'a ',
  '<br',
  "'",
  '，',
  '恭',
])('takes time in proportion for any number of %j', patient, (part) => {
  const read = (many: number) => layOut(parseMarkup(part.repeat(many), style), { wrapWidth: 300 });
  // Even growth gives about 1 and quadratic growth about 40, so 10 leaves room for noise.
  expect(costOfLength(read)).toBeLessThan(10);
});

it.each(['a', ' ', 'a ', "a='", '=', '/', '"a'])('and for a tag full of %j', patient, (part) => {
  // The repeats sit inside a single tag, which puts the load on the search for its end and on the
  // reading of attributes.
  expect(costOfLength((many) => parseMarkup(`<a ${part.repeat(many)}>`, style))).toBeLessThan(10);
});
