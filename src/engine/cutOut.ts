import { Rectangle, Texture } from 'pixi.js';

/** A part of a picture as a picture of its own. An atlas may have cut the picture's clear edges off. */
export function cutOut({ source, frame, trim, orig }: Texture, part: Rectangle) {
  const kept = trim ?? new Rectangle(0, 0, orig.width, orig.height);
  const x = Math.max(kept.x, part.x);
  const y = Math.max(kept.y, part.y);
  const width = Math.max(0, Math.min(kept.x + kept.width, part.right) - x);
  const height = Math.max(0, Math.min(kept.y + kept.height, part.bottom) - y);
  return new Texture({
    source,
    frame: new Rectangle(frame.x + x - kept.x, frame.y + y - kept.y, width, height),
    orig: new Rectangle(0, 0, part.width, part.height),
    trim: trim ? new Rectangle(x - part.x, y - part.y, width, height) : undefined,
  });
}
