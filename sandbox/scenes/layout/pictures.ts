import { Texture, TextureSource } from 'pixi.js';
import { loader } from '../../../src/engine/loader';
import { drawingOf, shaped } from '../../art/paint';
import { usedPictures } from '../../resources/usage';

/** Gives the client every picture that a scene names: nothing to look at, but with its size. */
export async function keepPictureSizes() {
  const pictures = await usedPictures((path) => import(/* @vite-ignore */ `../../${path}`));
  for (const [path, size] of pictures) {
    if (!/\.(png|jpg)$/.test(path)) continue;
    const { width, height } = shaped(drawingOf(path), size);
    loader.keep(path, new Texture({ source: new TextureSource({ width, height }) }));
  }
}
