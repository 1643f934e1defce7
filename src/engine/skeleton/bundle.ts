/** A skeleton file taken apart: the text that places the pictures on their pages, and the skeleton itself. */
export interface SkeletonBundle {
  /** Missing in a bare skeleton file, whose atlas is a file of its own. */
  atlas: string | undefined;
  skeleton: Uint8Array;
}

const MARK = 'SKA1';
const HEADER = 8;

/** "SKA1", the atlas text's length as a big-endian uint32, the text in UTF-8, then the skeleton. */
export function readBundle(bytes: Uint8Array): SkeletonBundle {
  const marked = bytes.length >= HEADER && [...MARK].every((char, index) => bytes[index] === char.charCodeAt(0));
  if (!marked) return { atlas: undefined, skeleton: bytes };
  const length = new DataView(bytes.buffer, bytes.byteOffset).getUint32(MARK.length);
  if (HEADER + length > bytes.length) throw new Error('The skeleton file ends within its atlas text');
  return {
    atlas: new TextDecoder().decode(bytes.subarray(HEADER, HEADER + length)),
    skeleton: bytes.subarray(HEADER + length),
  };
}
