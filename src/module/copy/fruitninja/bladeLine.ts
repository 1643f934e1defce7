import type { Point } from '../../../engine/geometry';

/** So many of the last places of the blade are known, and so many points are laid through them. */
export const KNOWN = 18;
export const POINTS = 20;

/** A smooth line through numbers, at a place between two of them. */
function smooth(values: readonly number[], place: number) {
  const at = (index: number) => values[Math.min(Math.max(index, 0), values.length - 1)];
  const from = Math.floor(place);
  const share = place - from;
  const slope = (index: number) => (at(index + 1) - at(index - 1)) / 2;
  const [square, cube] = [share ** 2, share ** 3];
  return (
    (2 * cube - 3 * square + 1) * at(from) +
    (cube - 2 * square + share) * slope(from) +
    (3 * square - 2 * cube) * at(from + 1) +
    (cube - square) * slope(from + 1)
  );
}

/** The line that a blade has drawn through these places, the latest first. */
export function bladeLine(places: readonly Point[]): Point[] {
  if (!places.length) return [];
  const [xs, ys] = [places.map(({ x }) => x), places.map(({ y }) => y)];
  return Array.from({ length: POINTS }, (_, index) => {
    const place = (index / POINTS) * KNOWN;
    return { x: smooth(xs, place), y: smooth(ys, place) };
  });
}
