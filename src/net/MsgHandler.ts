import { receive } from './dispatch';
import { outside, type SocketListener } from './install';
import {
  array,
  float64,
  int8,
  int16,
  int32,
  optional,
  radix36,
  SEPARATOR,
  string,
  stringFormat,
  uint32,
} from './reader';

const kinds = { int: int32, uint: uint32, double: float64, short: int16, byte: int8, radix36 };

function unknownKind(): never {
  throw new Error('error');
}

/** The server's messages on their way in, as the host page sees them too. */
export const MsgHandler = {
  SEPARATOR,
  /** Stands for `SEPARATOR` inside the JSON of chat messages. */
  SEPARATOR_JSON: '|j|',

  onConnect: (account: string) => outside.connection.onConnect(account),
  onFailed: (readyState: number) => outside.connection.onFailed(readyState),
  onError: (readyState: number) => outside.connection.onError(readyState),
  onClose: (readyState: number) => outside.connection.onClose(readyState),
  onMessage: (event: { data: ArrayBuffer }) => receive(event.data),
  onMessageM: (event: { data: ArrayBuffer }) => receive(event.data),

  readByte: int8,
  readShort: int16,
  readInt: int32,
  readUint: uint32,
  readDouble: float64,
  readString: string,
  readRadix36: radix36,
  readArray: (kind: keyof typeof kinds) => array<number | string>(kinds[kind] ?? unknownKind),
  readArrayObj: <T>(record: { readData(): T }) => array(record.readData),
  readNullableObj: <T>(record: { readData(): T }) => optional(record.readData),
  stringFormat,
} satisfies SocketListener & Record<string, unknown>;
