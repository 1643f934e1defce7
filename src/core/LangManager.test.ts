import { afterEach, describe, expect, it, test } from 'vitest';
import { install, installed } from '../engine/install';
import { getLang, type LangArg, LangManager } from './LangManager';
import { getChineseNum, numberToChinese, toChinesNum } from './text';

const before = { ...installed };

afterEach(() => {
  LangManager.init('cn');
  LangManager.initText();
  install(before);
});

const pack = {
  lang: {
    点击空白处关闭: 'Tap to close',
    良品: 'Fine',
    '{1}{2}阶': 'Tier {2}, {1}',
    空: '',
    七: 7,
    '{1}击败{2}': '{1} beat {2}',
  },
};

test('numbers that a language has no words for are shown in digits', () => {
  LangManager.init('en');
  LangManager.initText({
    lang: { '零,一,二,三,四,五,六,七,八,九': '0,I,II,III,IV,V,VI,VII,VIII,IX', 一: '1', 三: '3' },
  });
  expect([3, 10, 30].map(numberToChinese)).toEqual(['III', '10', '30']);
  expect([3, 10, 12].map(toChinesNum)).toEqual(['3', '10', '12']);
  expect([3, 10, 12].map(getChineseNum)).toEqual(['3', '10', '12']);
});

describe('texts', () => {
  it.each<[string, string, string, LangArg[]?]>([
    ['a whole text', '点击空白处关闭', 'Tap to close'],
    ['a text that is not quite the same', '点击空白处关闭 ', '点击空白处关闭 '],
    ['an empty translation', '空', '空'],
    ['what a table has made a number', '七', '7'],
    ['the arguments too', '{1}{2}阶', 'Tier 3, Fine', ['良品', 3]],
    ['names that every object has', '{1}击败{2}', 'constructor beat __proto__', ['constructor', '__proto__']],
    ['a place that occurs twice', '{1}/{1}', '0.5/0.5', [0.5]],
    ['a place without an argument', '{3}', '', [1, 2]],
    ['an argument without a value', '剩余：{1}次', '剩余：次', [undefined]],
    ['what only looks like a place', '{10}{0}{a}', '{10}{0}{a}', [1]],
    ['signs with a meaning in replacements', '{1}', '$&', ['$&']],
  ])('translates %s', (_what, text, translation, args) => {
    LangManager.init('en');
    LangManager.initText(pack);
    expect(getLang(text, args)).toBe(translation);
  });

  it('leaves Chinese as it is and only fills it in', () => {
    LangManager.initText(pack);
    expect(getLang('良品')).toBe('良品');
    expect(getLang('剩余：{1}次', [5])).toBe('剩余：5次');
  });

  it('does without a pack', () => {
    LangManager.init('en');
    LangManager.initText({});
    expect(getLang('良品')).toBe('良品');
  });
});

it('lets the engine load and show everything in the language', () => {
  const paths = ['ui/cn/login.atlas', 'http://a.b/res/image/cn/loading/1.jpg', 'ui/com/common.atlas'];
  LangManager.init('cn');
  expect(paths.map(installed.resolvePath)).toEqual(paths);
  LangManager.init('en');
  LangManager.initText(pack);
  expect(paths.map(installed.resolvePath)).toEqual([
    'ui/en/login.atlas',
    'http://a.b/res/image/en/loading/1.jpg',
    'ui/com/common.atlas',
  ]);
  expect(installed.translate('良品')).toBe('Fine');
  expect(LangManager.getUIPath('emoji/1.png')).toBe('ui/en/emoji/1.png');
});
