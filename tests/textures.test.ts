import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { frame } from '../src/engine/frame';
import { Image } from '../src/engine/Image';
import { loader } from '../src/engine/loader';
import { stage } from '../src/engine/stage';
import { textures } from '../src/engine/textures';
import { colorAt, openScreen, until } from './setup/screen';

const PATH = 'ui/red.png';
const BYTES = 64 * 64 * 4;

async function redPicture() {
  const canvas = new OffscreenCanvas(64, 64);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#f00';
  pen.fillRect(0, 0, 64, 64);
  return canvas.convertToBlob();
}

const drawnColor = () => colorAt(10, 10).join();
const [red, black] = ['255,0,0', '0,0,0'];
const file = () => textures.list().find(({ path }) => path === PATH);
const { read } = loader;
let image: Image;

beforeEach(async () => {
  loader.read = redPicture;
  await openScreen();
  image = stage.addChild(new Image(PATH));
  await until(() => image.texture);
});

afterEach(() => {
  image.destroy();
  loader.unload(PATH);
  loader.read = read;
});

test('a picture counts its last use, keeps only its file after its release, and comes back when it is drawn', async () => {
  expect(drawnColor()).toBe(red);
  expect(file()).toEqual({ path: PATH, lastUse: frame.count, bytes: BYTES });

  image.visible = false;
  const lastDrawn = frame.count;
  expect(drawnColor()).toBe(black);
  expect(file()).toEqual({ path: PATH, lastUse: lastDrawn, bytes: BYTES });
  textures.release(PATH);
  expect(file()).toMatchObject({ path: PATH, bytes: 0 });

  image.visible = true;
  expect([drawnColor(), textures.isAway(image.texture!)]).toEqual([black, true]);
  await until(() => drawnColor() === red);
  expect(textures.isAway(image.texture!)).toBe(false);
  expect(file()).toEqual({ path: PATH, lastUse: frame.count, bytes: BYTES });
});

test('what nodes on the stage show stays however small the budget is, also while it is hidden', () => {
  image.visible = false;
  textures.trim(0, stage.view, () => false);
  expect(file()).toMatchObject({ bytes: BYTES });
  image.removeSelf();
  textures.trim(0, stage.view, ({ path }) => path === PATH);
  expect(file()).toMatchObject({ bytes: BYTES });
  textures.trim(0, stage.view, () => false);
  expect(file()).toMatchObject({ bytes: 0 });
});

test('a picture that can not be decoded again comes from a fresh file', async () => {
  const plain = globalThis.createImageBitmap;
  const fault = vi.spyOn(globalThis, 'createImageBitmap').mockRejectedValueOnce(new Error('no memory'));
  const asked = vi.spyOn(loader, 'readPicture');
  textures.release(PATH);
  expect(drawnColor()).toBe(black);
  await until(() => drawnColor() === red);
  expect(asked).toHaveBeenCalledOnce();
  fault.mockRestore();
  expect(globalThis.createImageBitmap).toBe(plain);
});

test('a large picture goes to the graphics card in pieces, each into its place', async () => {
  const width = 400;
  const colors = ['255,0,0', '0,255,0', '0,0,255', '255,255,0', '0,255,255'];
  loader.read = async () => {
    const canvas = new OffscreenCanvas(width, colors.length * 240);
    const pen = canvas.getContext('2d')!;
    for (const [row, color] of colors.entries()) {
      pen.fillStyle = `rgb(${color})`;
      pen.fillRect(0, row * 240, width, 240);
    }
    return canvas.convertToBlob();
  };
  const large = stage.addChild(new Image('ui/large.png'));
  await until(() => large.texture);
  expect(colors.map((_, row) => colorAt(300, row * 240 + 10).join())).toEqual(colors);
  expect(colors.map((_, row) => colorAt(300, row * 240 + 230).join())).toEqual(colors);
  large.destroy();
  loader.unload('ui/large.png');
});
