/** Writes numbers and texts the way the skeleton format reads them: big-endian, whole numbers in as few bytes as fit. */
export class BinaryWriter {
  private bytes = new Uint8Array(4096);
  /**
   * Looks at the same buffer as `bytes`, so the two have to be replaced together; `length` counts
   * only the bytes in use.
   */
  private view = new DataView(this.bytes.buffer);
  private length = 0;

  byte(value: number) {
    this.need(1);
    this.view.setUint8(this.length++, value);
  }

  flag(value: boolean) {
    this.byte(value ? 1 : 0);
  }

  short(value: number) {
    this.need(2);
    this.view.setUint16(this.length, value);
    this.length += 2;
  }

  int32(value: number) {
    this.need(4);
    this.view.setInt32(this.length, value | 0);
    this.length += 4;
  }

  float(...values: number[]) {
    this.need(values.length * 4);
    for (const value of values) {
      this.view.setFloat32(this.length, value);
      this.length += 4;
    }
  }

  /** A whole number from 0 on, seven bits a byte. */
  count(value: number) {
    let rest = value;
    // The high bit says that more follows, lowest seven bits first: 300 becomes 172 and 2.
    for (; rest > 127; rest >>>= 7) this.byte((rest & 127) | 128);
    this.byte(rest);
  }

  text(value: string | null) {
    // One is added to the length in UTF-8 bytes, so null is 0 and an empty text is 1.
    if (value === null) return this.count(0);
    const encoded = new TextEncoder().encode(value);
    this.count(encoded.length + 1);
    this.raw(encoded);
  }

  raw(bytes: Uint8Array) {
    this.need(bytes.length);
    this.bytes.set(bytes, this.length);
    this.length += bytes.length;
  }

  finish() {
    // A copy without the unused tail, which later writes cannot change.
    return this.bytes.slice(0, this.length);
  }

  private need(more: number) {
    if (this.length + more <= this.bytes.length) return;
    // Doubling keeps copying rare; a single large piece gets just the room it needs.
    const larger = new Uint8Array(Math.max(this.bytes.length * 2, this.length + more));
    larger.set(this.bytes);
    this.bytes = larger;
    this.view = new DataView(larger.buffer);
  }
}
