import { type Animation, BinaryInput, type SkeletonBinary, type SkeletonData } from '@esotericsoftware/spine-core';

/** What the format's reader keeps to itself; package.json pins it. */
interface Reader {
  readSkin(input: BinaryInput, ...rest: unknown[]): unknown;
  readAnimation(input: BinaryInput, name: string, data: SkeletonData): Animation;
}

/** Where a reader is. */
type Place = Pick<BinaryInput, 'strings'> & { index: number };

/** Remembers the last two numbers that are read. */
function watchNumbers(input: BinaryInput) {
  const numbers = [0, 0];
  input.readInt = (isPositive) => {
    const number = BinaryInput.prototype.readInt.call(input, isPositive);
    numbers.push(number);
    numbers.shift();
    return number;
  };
  return numbers;
}

/**
 * Reads a skeleton, with a pause before each of its animations: they come last in the file, and all of them together would
 * hold up a frame of a slow phone.
 */
export function* readInParts(binary: SkeletonBinary, bytes: Uint8Array): Generator<void, SkeletonData> {
  const reader = binary as unknown as Reader;
  const { readSkin, readAnimation } = reader;
  let numbers: number[] | undefined;
  let first: Parameters<typeof readAnimation> | undefined;
  reader.readSkin = (input, ...rest) => {
    numbers ??= watchNumbers(input);
    return readSkin.call(reader, input, ...rest);
  };
  reader.readAnimation = (...values) => {
    first = values;
    throw first;
  };
  try {
    return binary.readSkeletonData(bytes);
  } catch (fault) {
    if (!first || fault !== first) throw fault;
  }
  const [{ strings, index }, name, data] = first as unknown as [Place, string, SkeletonData];
  const input = new BinaryInput(bytes, strings, index);
  // The last number was the length of the first name.
  const [count] = numbers!;
  while (data.animations.length < count) {
    yield;
    const next = data.animations.length ? input.readString()! : name;
    data.animations.push(readAnimation.call(reader, input, next, data));
  }
  return data;
}
