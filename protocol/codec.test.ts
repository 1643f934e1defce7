import { expect, test } from 'vitest';
import { MsgSender } from '../src/net/MsgSender';
import { areas } from '../src/net/wire/catalogue';
import { parseCatalogue } from './catalogue';
import { encode } from './codec';
import { fakeServer } from './fakeServer';

const { records, messages } = parseCatalogue(areas);

test('the catalogue is whole', () => {
  const ids = [...messages.values()].map((message) => message.id);
  const fromServer = [...messages.keys()].filter((name) => name.startsWith('GC_'));
  expect([messages.size - fromServer.length, fromServer.length, records.size]).toEqual([883, 1010, 559]);
  expect(new Set(ids).size).toBe(ids.length);
});

test('a slip in the catalogue is named by its line', () => {
  expect(() => parseCatalogue({ core: '# Core\n\n  1 CG_X(id int32)' })).toThrow('protocol/core.txt:3: "id int32"');
});

test('the server reads from each sender what it was called with', () => {
  const { sent } = fakeServer();
  sent.length = 0;
  const senders = MsgSender as unknown as Record<string, (...values: unknown[]) => void>;
  for (const { name, fields } of messages.values()) {
    if (!name.startsWith('CG_')) continue;
    const value = (type: string, index: number) => (type === 'string' ? `第${index}` : index + 0x60);
    const values = fields.map(({ type, form }, index) => {
      return form === 'list' ? [value(type, index), value(type, index + 1)] : value(type, index);
    });
    senders[name](...values);
    const expected = Object.fromEntries(fields.map((field, index) => [field.name, values[index]]));
    expect(sent.pop()).toEqual({ name, fields: expected });
  }
});

test('a misspelt field of a message is refused', () => {
  // @ts-expect-error the compiler sees it as well
  expect(() => encode('GC_MAIL_DEL', { uid: 'a' })).toThrow('GC_MAIL_DEL has no field uid');
});
