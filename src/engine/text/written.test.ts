import { expect, test } from 'vitest';
import { stringFormat } from '../../net/reader';
import { HtmlText } from './HtmlText';
import { Label } from './Label';

const shown = ({ layout }: Label | HtmlText) => layout.texts.map(({ text }) => text).join('');

test.each(['<font size=99>', '&lt;b&gt; & "co"', '$$$1', "</span><br/>'"])(
  'a player called %s breaks no text of the server that names him, with markup or without',
  (name) => {
    const text = stringFormat(`恭喜{1}！||${name}`);
    const html = new HtmlText();
    html.html = text;
    expect([shown(new Label(text)), shown(html)]).toEqual([`恭喜${name}！`, `恭喜${name}！`]);
  },
);

test('what the server has coloured of its arguments has its colour', () => {
  const html = new HtmlText();
  html.html = stringFormat(`{1}获得{2}||</span><b>||<span color='#bd4b50' >$$$1神剑</span>x2`);
  const colors = html.layout.texts.map(({ text, style }) => [text, style.color]);
  expect(colors).toEqual([
    ['</span><b>获得', html.color],
    ['$$$1神剑', '#bd4b50'],
    ['x2', html.color],
  ]);
});

test('a name turns no other text round', () => {
  expect(shown(new Label('恭喜\u202e云中君获得十连'))).toBe('恭喜云中君获得十连');
});

/** In ms, for a busy machine. Work that grows with the square of the length takes several seconds. */
const MOST = 1000;

test.each([
  ['a name of 8,000 characters', '长a'.repeat(4000)],
  ['60,000 blanks', `上${' '.repeat(60_000)}下`],
  ['a text as long as the wire allows', '<b>好'.repeat(10_000)],
])('%s takes no time that can be felt', (_, text) => {
  const label = new Label();
  label.width = 120;
  label.fit = true;
  label.raw = true;
  const start = performance.now();
  label.text = text;
  expect(label.layout.width).toBeLessThanOrEqual(120.1);
  expect(performance.now() - start).toBeLessThan(MOST);
});
