/** A server that announces more than this has gone wrong. */
const LONGEST = 16 * 1024 * 1024;

/** Puts a message together that the server sends in parts. */
export class LongMessage {
  private bytes: Uint8Array<ArrayBuffer> | undefined;
  private filled = 0;

  /** The first part tells the whole length; a message that is still under way is given up. */
  start(length: number) {
    this.bytes = length <= LONGEST ? new Uint8Array(length) : undefined;
    this.filled = 0;
  }

  /** Takes a part, unless no message is under way or it doesn't fit. */
  add(part: Uint8Array) {
    if (!this.bytes || this.filled + part.length > this.bytes.length) return false;
    this.bytes.set(part, this.filled);
    this.filled += part.length;
    return true;
  }

  /** The whole message, once. */
  finish() {
    const whole = this.bytes;
    this.bytes = undefined;
    return whole?.buffer;
  }
}
