import { host } from '../engine/host';
import { Global } from './Global';

/**
 * Resolves when the game's faces can show a text, or can't be had. Until then a canvas measures its characters wrongly,
 * and what it has measured it never measures again.
 */
export async function loadFaces(text: string) {
  const characters = [...new Set(text)].join('');
  await Promise.all([Global.font1, Global.font2].map((face) => host.loadFont(`24px "${face}"`, characters)));
}
