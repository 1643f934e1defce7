/** The longest frame that the server takes. */
const SIZE = 1024;
const HEADER = 4;

const bytes = new Uint8Array(SIZE);
const view = new DataView(bytes.buffer);
let at = HEADER;

export function begin() {
  at = HEADER;
}

// Bytes past the end fall into nothing; `finish` sees by the position that the frame is too long.

export function int8(value: number) {
  bytes[at++] = value;
}

export function int16(value: number) {
  bytes[at++] = value >> 8;
  bytes[at++] = value;
}

export function int32(value: number) {
  bytes[at++] = value >> 24;
  bytes[at++] = value >> 16;
  bytes[at++] = value >> 8;
  bytes[at++] = value;
}

export function float64(value: number) {
  if (at + 8 <= SIZE) view.setFloat64(at, value);
  at += 8;
}

/** Each 16-bit unit stands on its own in 1 to 3 bytes, so a character beyond U+FFFF takes 6. */
export function string(given: string) {
  // Host pages may hand over a number, or nothing, for a text.
  const value = String(given ?? '');
  const start = at;
  at += 2;
  for (let index = 0; index < value.length; index++) {
    const unit = value.charCodeAt(index);
    if (unit < 0x80) {
      bytes[at++] = unit;
    } else if (unit < 0x800) {
      bytes[at++] = 0xc0 | (unit >> 6);
      bytes[at++] = 0x80 | (unit & 0x3f);
    } else {
      bytes[at++] = 0xe0 | (unit >> 12);
      bytes[at++] = 0x80 | ((unit >> 6) & 0x3f);
      bytes[at++] = 0x80 | (unit & 0x3f);
    }
  }
  const end = at;
  at = start;
  int16(end - start - 2);
  at = end;
}

export function array(values: readonly number[], write: (value: number) => void) {
  int16(values.length);
  for (const value of values) write(value);
}

/** The frame, or nothing when its fields don't fit. */
export function finish(id: number): ArrayBuffer | undefined {
  const end = at;
  if (end > SIZE) return undefined;
  at = 0;
  int16(end - HEADER);
  int16(id);
  return bytes.buffer.slice(0, end);
}
