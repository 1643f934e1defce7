const long = '长a '.repeat(667);

/** For tests: what players may write to do harm, each with what others must see of it, its faces in braces. */
export const hostileTexts: [kind: string, text: string, seen?: string][] = [
  ['markup', '</span><font color="#f00" size="200">红</font><img src="ui/com/a.png"/><br/>&lt;'],
  ['a link', '<a href="javascript:alert(1)">点我</a> <a href="https://example.org">领奖</a>'],
  ["the formatter's signs", '你好||{1}|j|$$$1'],
  ['a text that the game translates', '确定'],
  ['2,000 characters', long, `${long.slice(0, 300)}…`],
  ['right to left', '\u202eשלום עולם مرحبا\u202c', 'שלום עולם مرحبا'],
  ['faces', '#05#好#99##5#', '{05}好#99##5#'],
  ['many lines', `上${'\n'.repeat(500)}下`, '上 下'],
];
