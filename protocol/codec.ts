import { areas } from '../src/net/wire/catalogue';
import type { ClientFields, ServerFields } from '../src/net/wire/messages';
import { type Field, parseCatalogue } from './catalogue';
import { fill, type Value, type Values } from './samples';

/** The other end of the wire, for the sandbox and for tests: makes server messages and reads client messages. */
const catalogue = parseCatalogue(areas);
const byID = new Map([...catalogue.messages.values()].map((message) => [message.id, message]));

/** Any part of a message or record; what is left out gets a sample value. */
export type Given<T> = T extends readonly (infer Entry)[]
  ? Given<Entry>[]
  : T extends object
    ? { [Name in keyof T]?: Given<T[Name]> }
    : T;

export type ClientMessage = {
  [Name in keyof ClientFields]: { name: Name; fields: ClientFields[Name] };
}[keyof ClientFields];

/** A whole server message as one frame. */
export function encode<Name extends keyof ServerFields>(name: Name, given?: Given<ServerFields[Name]>) {
  const { id, fields } = messageOf(name);
  const body: number[] = [];
  const values = complete(name, given) as unknown as Values;
  for (const field of fields) writeField(body, field, values[field.name]);
  return frame(id, body);
}

/** The fields of a server message, with samples for those that are not given. */
export function complete<Name extends keyof ServerFields>(name: Name, given?: Given<ServerFields[Name]>) {
  return fill(catalogue, messageOf(name), (given ?? {}) as Values) as unknown as ServerFields[Name];
}

/** The parts in which the server sends a long message. */
export function inParts(whole: ArrayBuffer, size = 30_000) {
  const { id } = messageOf('GC_AA_CONCAT');
  const message = new Uint8Array(whole, 2);
  const count = Math.max(2, Math.ceil(message.length / size));
  return Array.from({ length: count }, (_, index) => {
    const body = [index === 0 ? 0 : index === count - 1 ? 2 : 1];
    if (index === 0) writeNumber(body, 'int32', message.length - 2);
    return frame(id, [...body, ...message.subarray(index * size, (index + 1) * size)]);
  });
}

/** What the client has sent. */
export function decode(data: ArrayBuffer | Uint8Array): ClientMessage {
  const bytes = data instanceof Uint8Array ? data : new Uint8Array(data);
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const message = byID.get(view.getInt16(2));
  if (!message?.name.startsWith('CG_')) throw new Error(`${view.getInt16(2)} is no message of the client`);

  let at = 4;
  const read: Record<string, () => string | number> = {
    int8: () => view.getInt8((at += 1) - 1),
    int16: () => view.getInt16((at += 2) - 2),
    int32: () => view.getInt32((at += 4) - 4),
    float64: () => view.getFloat64((at += 8) - 8),
    string() {
      const length = view.getUint16(at);
      at += 2 + length;
      return readText(bytes.subarray(at - length, at));
    },
  };
  const fields = message.fields.map(({ name, type, form }) => {
    return [name, form === 'list' ? Array.from({ length: Number(read.int16()) }, read[type]) : read[type]()];
  });
  return { name: message.name, fields: Object.fromEntries(fields) } as ClientMessage;
}

function messageOf(name: string) {
  const message = catalogue.messages.get(name);
  if (!message) throw new Error(`No message is called ${name}`);
  return message;
}

const SIZES: Record<string, number> = { int8: 1, int16: 2, int32: 4, float64: 8 };

function writeField(body: number[], { type, form }: Field, value: Value) {
  if (form === 'list') {
    const entries = value as Value[];
    writeNumber(body, 'int16', entries.length);
    for (const entry of entries) writeOne(body, type, entry);
  } else if (form === 'optional') {
    body.push(value === null ? 0 : 1);
    if (value !== null) writeOne(body, type, value);
  } else {
    writeOne(body, type, value);
  }
}

function writeOne(body: number[], type: string, value: Value) {
  const record = catalogue.records.get(type);
  if (record) {
    for (const field of record.fields) writeField(body, field, (value as Values)[field.name]);
  } else if (type === 'string') {
    const text = textBytes(value as string);
    writeNumber(body, 'int16', text.length);
    for (const byte of text) body.push(byte);
  } else {
    writeNumber(body, type, value as number);
  }
}

const scratch = new DataView(new ArrayBuffer(8));

function writeNumber(body: number[], type: string, value: number) {
  const size = SIZES[type];
  if (type === 'float64') scratch.setFloat64(0, value);
  else scratch.setInt32(0, value << (32 - 8 * size));
  for (let index = 0; index < size; index++) body.push(scratch.getUint8(index));
}

function frame(id: number, body: number[]) {
  const bytes = new Uint8Array(4 + body.length);
  const view = new DataView(bytes.buffer);
  view.setInt16(0, body.length);
  view.setInt16(2, id);
  bytes.set(body, 4);
  return bytes.buffer;
}

/** UTF-8 for each 16-bit unit on its own. */
function textBytes(text: string) {
  const bytes: number[] = [];
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index);
    if (unit < 0x80) bytes.push(unit);
    else if (unit < 0x800) bytes.push(0xc0 | (unit >> 6), 0x80 | (unit & 0x3f));
    else bytes.push(0xe0 | (unit >> 12), 0x80 | ((unit >> 6) & 0x3f), 0x80 | (unit & 0x3f));
  }
  return bytes;
}

function readText(bytes: Uint8Array) {
  let text = '';
  for (let at = 0; at < bytes.length; ) {
    const size = bytes[at] < 0x80 ? 1 : bytes[at] < 0xe0 ? 2 : 3;
    let unit = size === 1 ? bytes[at] : bytes[at] & (size === 2 ? 0x1f : 0x0f);
    for (let next = 1; next < size; next++) unit = (unit << 6) | (bytes[at + next] & 0x3f);
    text += String.fromCharCode(unit);
    at += size;
  }
  return text;
}
