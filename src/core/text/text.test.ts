import { afterEach, describe, expect, it, vi } from 'vitest';
import { parseMarkup } from '../../engine/text/markup';
import {
  clanOf,
  esc,
  font,
  getChineseNum,
  getSortName,
  getStamp,
  getStamp2,
  numberToChinese,
  toChinesNum,
  toClockDate,
  toClockHMS,
  toClockHMS2,
  toClockHMSBefore,
  toClockMS,
  toDateTwo,
  toDayHour,
  toDayHour2,
  toPercent,
  txtNum,
} from '.';

describe('durations', () => {
  it.each([
    [toDateTwo, 90_061_000, '1天1时'],
    [toDateTwo, 3_661_000, '1时1分'],
    [toDateTwo, 61_000, '1分1秒'],
    [toDateTwo, 999, '0秒'],
    [toDayHour, 90_000, '1天1时'],
    [toDayHour, 3600, '1小时'],
    [toDayHour, 3599, '小于1小时'],
    [toDayHour2, 3600, '1小时'],
    [toDayHour2, 3660, '1小时1分'],
    [toDayHour2, 59, '0分钟'],
    [toClockMS, 3725, '2:05'],
    [toClockHMS, 59.9, '00:59'],
    [toClockHMS, 3600, '01:00:00'],
    [toClockHMS, 86400, '00:00'],
    [toClockHMS2, 360_000, '100:00:00'],
    [toClockHMSBefore, 86400, '1天前'],
    [toClockHMSBefore, 7200, '2小时前'],
    [toClockHMSBefore, 61, '1分钟前'],
    [toClockHMSBefore, 5, '5秒前'],
    [toClockHMSBefore, 0, ''],
  ])('%o of %d is %s', (format, duration, text) => {
    expect(format(duration)).toBe(text);
  });
});

it('writes a moment in nine ways', () => {
  const stamp = new Date(2025, 2, 5, 9, 7, 3).getTime() / 1000;
  expect([1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((mode) => toClockDate(stamp, mode))).toEqual([
    '09:07:03',
    '03/05 09:07:03',
    '2025-03-05',
    '3月5日',
    '2025-03-05 09:07:03',
    '09:07',
    '03月05日 09:07',
    '三月五日',
    '09:07:03',
    '',
  ]);
});

describe('stamps', () => {
  afterEach(() => vi.useRealTimers());

  it('lie ahead of now, and are -1 for no time at all', () => {
    vi.useFakeTimers({ now: 1000 });
    expect([getStamp(5), getStamp2(5), getStamp2(5, 3)]).toEqual([6000, 7000, 9000]);
    expect([getStamp(0), getStamp2(0), getStamp2(0, 3)]).toEqual([-1, -1, -1]);
  });
});

it('shortens counts without ever rounding up', () => {
  const texts = {
    0: '0',
    10000: '10000',
    10001: '1万',
    12345: '1.23万',
    99999: '9.99万',
    1000000: '100万',
    1234567: '123.4万',
    9999999: '999.9万',
    10000000: '1000万',
    12345678: '1234万',
    99999999: '9999万',
    100000000: '1亿',
    123456789: '1.234亿',
    1234567890: '12.34亿',
    12345678901: '123.4亿',
    123456789012: '1234亿',
    '-5': '-5',
  };
  for (const [value, text] of Object.entries(texts)) expect(txtNum(Number(value))).toBe(text);
  expect([toPercent(0.256), toPercent(0.256, 2)]).toEqual(['26%', '25.60%']);
});

it.each([
  [-3, '零', '零'],
  [0, '零', '零'],
  [7, '七', '七'],
  [10, '一十', '十'],
  [15, '一十五', '十五'],
  [20, '二十', '二十'],
  [101, '一百零一', '一百零一'],
  [110, '一百一十', '一百一十'],
  [1001, '一千零一', '一千零一'],
  [10000, '一万', '一万'],
  [10001, '一万零一', '一万零一'],
  [10010, '一万零一十', '一万零一十'],
  [11000, '一万一千', '一万一千'],
  [12345, '一万二千三百四十五', '一万二千三百四十五'],
  [20050, '二万零五十', '二万零五十'],
])('spells %d', (value, long, short) => {
  expect(toChinesNum(value)).toBe(long);
  expect(numberToChinese(value)).toBe(short);
  if (value < 100) expect(getChineseNum(value)).toBe(short);
});

it('builds markup that shows what players wrote as they wrote it', () => {
  expect(font('a', '#ff0000')).toBe("<span color='#ff0000' >a</span>");
  expect(font('a', '#ff0000', 24)).toBe("<span color='#ff0000' style = 'font-size:24px'>a</span>");
  const name = `<img src='x'/>&lt;"it's"`;
  const style = { font: 'x', fontSize: 20, color: '#fff', stroke: 0, strokeColor: '#000' };
  const runs = parseMarkup(font(esc(name), '#ff0000'), style);
  expect(runs).toMatchObject([{ text: name, style: { color: '#ff0000' } }]);
});

it('cuts long names between characters', () => {
  expect(['abcd', 'abcde', '😀😀😀😀😀'].map(getSortName)).toEqual(['abcd', 'abcd...', '😀😀😀😀...']);
});

it.each([
  ['长歌[S12]', '长歌', '[S12]'],
  ['[S12]长歌', '长歌', '[S12]'],
  ['[天]下[S12]', '[天]下', '[S12]'],
  ['长歌', '长歌', ''],
  ['[长歌]', '[长歌]', ''],
])('%s is %s of the server %s', (fullName, name, server) => {
  expect(clanOf(fullName)).toEqual({ name, server });
});
