import { beforeEach, describe, expect, test, vi } from 'vitest';
import { complete, encode, inParts } from '../../protocol/codec';
import { addDecoders, addHandler } from './dispatch';
import { install } from './install';
import { MsgHandler } from './MsgHandler';
import { startReading } from './reader';
import { decoders } from './wire/decoders';
import type { Messages } from './wire/messages';
import { AttrPair, EquipData, ItemData } from './wire/records';

const names = Object.values(decoders).map(([name]) => name);
const received: [name: string, fields: unknown[]][] = [];
const receive = (data: ArrayBuffer) => MsgHandler.onMessage({ data });
const frame = (hex: string) => new Uint8Array(Buffer.from(hex.replaceAll(' ', ''), 'hex')).buffer;

addDecoders(decoders);
for (const name of names) {
  if (name !== 'GC_REPORT') addHandler(name, (...fields: Messages[typeof name]) => received.push([name, fields]));
}

beforeEach(() => {
  received.length = 0;
  install({ getLang: (text) => text });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

describe('frames', () => {
  test.each([
    ['as the server sends them', '00 07 00 0C 00 00 03 E9 00 01 31'],
    ['with a wrong length', '00 00 00 0C 00 00 03 E9 00 01 31'],
    ['with bytes left over', '00 07 00 0C 00 00 03 E9 00 01 31 FF FF'],
  ])('%s', (_, hex) => {
    receive(frame(hex));
    expect(received).toEqual([['GC_PANEL_OPEN', [1001, '1']]]);
  });

  test.each([
    ['empty', ''],
    ['without an id', '00 07 00'],
    ['cut in a number', '00 07 00 0C 00 00 03'],
    ['cut in a text', '00 07 00 0C 00 00 03 E9 00 03 31'],
    ['unknown', '00 00 04 C7'],
    ['of the client', '00 00 00 D7'],
    ['without a handler', '00 02 04 B8 00 00'],
  ])('%s: dropped, and the next one is read', (_, hex) => {
    receive(frame(hex));
    expect(received).toEqual([]);
    receive(frame('00 00 03 7C'));
    expect(received).toEqual([['GC_RECONNECT', []]]);
  });

  test('each message comes out as it went in', () => {
    for (const name of names.filter((name) => name !== 'GC_REPORT')) {
      received.length = 0;
      receive(encode(name));
      expect(received).toEqual([[name, Object.values(complete(name))]]);
    }
  });

  test('an item with all of its parts', () => {
    const item = { cnt: 2 ** 40, equip: {}, suipian: {}, shouhun: {}, campStarInfo: {}, yufu: {}, longhun: {} };
    receive(encode('GC_ITEM_ROLL', { item }));
    const [, [found]] = received[0];
    expect(found).toBeInstanceOf(ItemData);
    expect((found as ItemData).equip).toBeInstanceOf(EquipData);
    expect(found).toEqual(complete('GC_ITEM_ROLL', { item }).item);
  });
});

describe('values', () => {
  test.each<[string, string, () => unknown, unknown]>([
    ['a byte with its sign', 'FF', MsgHandler.readByte, -1],
    ['a short with its sign', 'FF FE', MsgHandler.readShort, -2],
    ['a number without a sign', 'FF FF FF FF', MsgHandler.readUint, 4294967295],
    ['a number as text', '00 00 00 47', MsgHandler.readRadix36, '1z'],
    ['no number as text', '00 00 00 00', MsgHandler.readRadix36, ''],
    ['one character', '00 03 E4 BD A0', MsgHandler.readString, '你'],
    ['one character of two units', '00 06 ED A0 BD ED B8 80', MsgHandler.readString, '😀'],
    ['a character cut by the end of its text', '00 02 E4 BD', () => MsgHandler.readString().length, 1],
    ['a list', '00 02 00 05 FF FF', () => MsgHandler.readArray('short'), [5, -1]],
    ['a list of less than nothing', '80 00', () => MsgHandler.readArray('int'), []],
    ['no record', '00', () => MsgHandler.readNullableObj(AttrPair), null],
    ['a record', 'FF 00 01 40 00 00 00 00 00 00 00', () => MsgHandler.readNullableObj(AttrPair), new AttrPair(1, 2)],
  ])('%s', (_, hex, read, value) => {
    startReading(frame(`${hex} 2A`));
    expect(read()).toEqual(value);
    expect(MsgHandler.readByte()).toBe(42);
  });

  test('a text as long as texts can be', () => {
    const text = '中a'.repeat(16_000);
    receive(encode('GC_BROADCAST', { text }));
    expect(received[0][1][2]).toBe(text);
  });

  test.each([
    ['{1} gets {2}||Bob||3', 'Bob gets 3'],
    ['{1} and {2}||x', 'x and '],
    ['{0}{10}||x', '{0}{10}'],
    ['abc||', 'abc'],
    ['{1}', '{1}'],
    ['{1}||{1}', '{1}'],
    ['', ''],
  ])('the text "%s"', (text, shown) => {
    expect(MsgHandler.stringFormat(text)).toBe(shown);
  });

  test('template and arguments are translated one by one, an empty text never', () => {
    const getLang = vi.fn((text: string) => ({ '{1}胜利': '{1} wins', 红方: 'Red' })[text] ?? text);
    install({ getLang });
    expect(MsgHandler.stringFormat('{1}胜利||红方')).toBe('Red wins');
    expect(MsgHandler.stringFormat('红方')).toBe('Red');
    getLang.mockClear();
    MsgHandler.stringFormat('');
    expect(getLang).not.toHaveBeenCalled();
  });
});

describe('long messages', () => {
  const whole = encode('GC_MAIL_DEL', { uuid: 'a'.repeat(100) });
  const [first, middle, last] = inParts(whole, 40);
  const other = encode('GC_MAIL_GET', { uuid: 'b' });
  const uuids = () => received.map(([, [uuid]]) => uuid);

  test('come together, whatever arrives between their parts', () => {
    for (const part of [first, other, middle, last]) receive(part);
    expect(uuids()).toEqual(['b', 'a'.repeat(100)]);
  });

  test('are handed on once', () => {
    for (const part of [first, middle, last, last, last]) receive(part);
    expect(received).toHaveLength(1);
  });

  test('start anew with a new first part', () => {
    for (const part of [first, middle, first, middle, last]) receive(part);
    expect(received).toHaveLength(1);
  });

  test('take no part that is not theirs', () => {
    for (const part of [middle, last, first, middle, middle, last]) receive(part);
    expect(received).toHaveLength(1);
  });

  test('that end early read zeros', () => {
    receive(frame('00 00 00 02 00 00 00 00 09 00 43 00 05 61'));
    receive(frame('00 00 00 02 02'));
    expect(uuids()).toEqual(['a\0\0\0\0']);
  });

  test('of an absurd length take no memory', () => {
    receive(frame('00 00 00 02 00 FF FF FF FF 00 43 00 00'));
    receive(frame('00 00 00 02 02'));
    expect(received).toEqual([]);
  });
});

/** A million by hand: `FUZZ=1000000 npx vitest run --project unit src/net/MsgHandler`. */
test('no broken frame throws, hangs or reaches a handler half read', { timeout: 600_000 }, () => {
  const runs = Number(process.env.FUZZ ?? 20_000);
  const whole = names.map((name) => new Uint8Array(encode(name)));
  const frames = [...whole, ...inParts(whole[0].buffer, 9).map((part) => new Uint8Array(part))];
  const fieldCounts = new Map(names.map((name) => [name as string, Object.keys(complete(name)).length]));
  let seed = 1;
  const random = (below: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  Error.stackTraceLimit = 0;

  for (let run = 0; run < runs; run++) {
    received.length = 0;
    const index = random(frames.length);
    const original = frames[index];
    // A part that is too short leaves zeros in its message, as the server means it.
    const isCut = index < whole.length && random(2) === 0;
    if (isCut) {
      receive(original.slice(0, random(original.length)).buffer);
      if (received.length > 0) expect.fail(`run ${run}: a cut ${received[0][0]} was handed on`);
      continue;
    }
    const broken = original.slice();
    for (let count = 1 + random(4); count > 0; count--) broken[random(broken.length)] = random(256);
    receive(broken.buffer);
    for (const [name, fields] of received) {
      if (fields.length !== fieldCounts.get(name) || fields.includes(undefined))
        expect.fail(`run ${run}: half a ${name}`);
    }
  }
});
