import type { Container } from 'pixi.js';
import type { Point } from './geometry';

/** A point of a container's own coordinates, seen from its parent. */
export function toParent(view: Container, { x, y }: Point): Point {
  const scaledX = (x - view.pivot.x) * view.scale.x;
  const scaledY = (y - view.pivot.y) * view.scale.y;
  if (!view.rotation) return { x: view.x + scaledX, y: view.y + scaledY };
  const cos = Math.cos(view.rotation);
  const sin = Math.sin(view.rotation);
  return { x: view.x + scaledX * cos - scaledY * sin, y: view.y + scaledX * sin + scaledY * cos };
}

/** The other way; a container of scale 0 holds no point. */
export function fromParent(view: Container, point: Point): Point {
  let x = point.x - view.x;
  let y = point.y - view.y;
  if (view.rotation) {
    const cos = Math.cos(view.rotation);
    const sin = Math.sin(view.rotation);
    [x, y] = [x * cos + y * sin, y * cos - x * sin];
  }
  return { x: x / view.scale.x + view.pivot.x, y: y / view.scale.y + view.pivot.y };
}

/** How a node must stand for its origin and the pixels to the right of and below it to lie at these points. */
export function placeFrom(origin: Point, right: Point, below: Point) {
  const [rightX, rightY] = [right.x - origin.x, right.y - origin.y];
  const [belowX, belowY] = [below.x - origin.x, below.y - origin.y];
  const side = rightX * belowY - rightY * belowX < 0 ? -1 : 1;
  return {
    x: origin.x,
    y: origin.y,
    scaleX: side * Math.hypot(rightX, rightY),
    scaleY: Math.hypot(belowX, belowY),
    rotation: (Math.atan2(side * rightY, side * rightX) * 180) / Math.PI,
  };
}
