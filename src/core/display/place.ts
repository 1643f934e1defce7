import type { Point, Rect } from '../../engine/geometry';
import type { Node } from '../../engine/node';
import type { Label } from '../../engine/text/Label';

/** Puts a picture and the text behind it into the middle of a width. */
export function setCenter1(width: number, picture: Node, text: Label, offset = 0) {
  const pictureWidth = picture.width * picture.scaleX;
  picture.x = (width - pictureWidth - text.textWidth) / 2 + offset;
  text.x = picture.x + pictureWidth;
}

/** Puts two texts side by side into the middle of a width. */
export function setCenter2(width: number, first: Label, second: Label) {
  first.x = (width - first.textWidth - second.textWidth) / 2;
  second.x = first.x + first.textWidth;
}

/** How far apart up to five places lie, by their number. */
const gaps = [0, 0, 150, 100, 90, 80];

/** Places one below the other round the middle of a box. More than five stand in two columns, the second aslant. */
export function getNumPos(box: Rect, count: number): Point[] {
  const middle = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  const second = box.x + Math.round((box.width * 2) / 3);
  return Array.from({ length: Math.max(0, count) }, (_, index) => {
    if (count <= 5) return { x: middle.x, y: middle.y + (index - (count - 1) / 2) * gaps[count] };
    const y = box.y + 10 + index * Math.floor(box.height / (count - 1));
    return { x: index % 2 ? second - count * index : middle.x, y };
  });
}

export function getLen(fromX: number, fromY: number, toX: number, toY: number) {
  return Math.hypot(toX - fromX, toY - fromY);
}

/** The direction from one point to another, in degrees. */
export function getAngle(fromX: number, fromY: number, toX: number, toY: number) {
  return (Math.atan2(toY - fromY, toX - fromX) * 180) / Math.PI;
}
