import { Rectangle, type Texture } from 'pixi.js';
import { cutOut } from '../cutOut';

const split = new WeakMap<Texture, Map<number, readonly Texture[]>>();

/** Cuts a picture that shows a control's states one below the other into one picture a state. */
export function splitStates(texture: Texture, count: number): readonly Texture[] {
  if (count <= 1) return [texture];
  const known = split.get(texture) ?? new Map<number, readonly Texture[]>();
  split.set(texture, known);
  let states = known.get(count);
  if (!states) {
    const { width } = texture.orig;
    const height = texture.orig.height / count;
    states = Array.from({ length: count }, (_, state) =>
      cutOut(texture, new Rectangle(0, state * height, width, height)),
    );
    known.set(count, states);
  }
  return states;
}
