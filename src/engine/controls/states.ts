import { Rectangle, Texture } from 'pixi.js';

const split = new WeakMap<Texture, Map<number, readonly Texture[]>>();

/** The part of a picture between two heights. An atlas may have cut the picture's empty edges off. */
function band(texture: Texture, top: number, height: number) {
  const { source, frame, orig } = texture;
  const kept = texture.trim ?? new Rectangle(0, 0, orig.width, orig.height);
  const from = Math.max(kept.y, top);
  const seen = Math.max(0, Math.min(kept.y + kept.height, top + height) - from);
  return new Texture({
    source,
    frame: new Rectangle(frame.x, frame.y + from - kept.y, frame.width, seen),
    orig: new Rectangle(0, 0, orig.width, height),
    trim: texture.trim ? new Rectangle(kept.x, from - top, kept.width, seen) : undefined,
  });
}

/** Cuts a picture that shows a control's states one below the other into one picture a state. */
export function splitStates(texture: Texture, count: number): readonly Texture[] {
  if (count <= 1) return [texture];
  const known = split.get(texture) ?? new Map<number, readonly Texture[]>();
  split.set(texture, known);
  let states = known.get(count);
  if (!states) {
    const height = texture.orig.height / count;
    states = Array.from({ length: count }, (_, state) => band(texture, state * height, height));
    known.set(count, states);
  }
  return states;
}
