/** Something that takes memory and can be had again. */
export interface Kept {
  readonly bytes: number;
  /** The frame of its last use. */
  readonly lastUse: number;
}

/**
 * What has to go for the rest to fit into `budget` bytes: the longest unused first, and nothing that is held. What is
 * held counts all the same; it may fill the budget alone.
 */
export function surplus<File extends Kept>(
  files: readonly File[],
  budget: number,
  isHeld: (file: File) => boolean,
): File[] {
  let total = files.reduce((sum, file) => sum + file.bytes, 0);
  if (total <= budget) return [];
  const idle = files.filter((file) => file.bytes && !isHeld(file)).sort((a, b) => a.lastUse - b.lastUse);
  return idle.filter(({ bytes }) => {
    if (total <= budget) return false;
    total -= bytes;
    return true;
  });
}
