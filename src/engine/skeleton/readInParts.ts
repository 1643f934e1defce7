import {
  type Animation,
  BinaryInput,
  type SkeletonBinary,
  type SkeletonData,
  StringSet,
} from '@esotericsoftware/spine-core';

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

/** What a timeline keeps of its moments, and the names of what it moves. */
interface Track {
  frames: Float32Array;
  curves?: Float32Array;
  propertyIds?: string[];
}

/**
 * Puts all moments of an animation into one array. Each of its hundreds of timelines has two small ones of its own, which
 * take several times the memory of what is in them. The names are for the runtime's mixer, which nobody uses.
 */
function pack(animation: Animation) {
  const tracks = animation.timelines as unknown as Track[];
  const length = tracks.reduce((sum, { frames, curves }) => sum + frames.length + (curves?.length ?? 0), 0);
  const all = new Float32Array(length);
  let end = 0;
  const take = (part: Float32Array) => {
    all.set(part, end);
    return all.subarray(end, (end += part.length));
  };
  for (const track of tracks) {
    track.frames = take(track.frames);
    if (track.curves) track.curves = take(track.curves);
    track.propertyIds = undefined;
  }
  animation.timelineIds = new StringSet();
  return animation;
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
    data.animations.push(pack(readAnimation.call(reader, input, next, data)));
  }
  return data;
}
