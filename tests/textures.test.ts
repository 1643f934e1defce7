import { expect, test } from 'vitest';
import { frame } from '../src/engine/frame';
import { Image } from '../src/engine/Image';
import { loader } from '../src/engine/loader';
import { stage } from '../src/engine/stage';
import { textures } from '../src/engine/textures';
import { colorAt, openScreen, until } from './setup/screen';

const PATH = 'ui/red.png';

async function redPicture() {
  const canvas = new OffscreenCanvas(64, 64);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#f00';
  pen.fillRect(0, 0, 64, 64);
  return (await canvas.convertToBlob()).arrayBuffer();
}

const drawnColor = () => colorAt(10, 10);
const file = () => textures.list().find(({ path }) => path === PATH);

test('a picture counts its last use, and comes back in the frame that draws it after its release', async () => {
  const { read } = loader;
  loader.read = redPicture;
  await openScreen();
  const image = stage.addChild(new Image(PATH));
  await until(() => image.texture);
  expect(drawnColor()).toEqual([255, 0, 0]);
  expect(file()).toEqual({ path: PATH, lastUse: frame.count, destroyed: false });

  image.visible = false;
  const lastDrawn = frame.count;
  expect(drawnColor()).toEqual([0, 0, 0]);
  expect(file()).toEqual({ path: PATH, lastUse: lastDrawn, destroyed: false });
  textures.release(PATH);
  expect(file()).toMatchObject({ path: PATH, destroyed: true });

  image.visible = true;
  expect(drawnColor()).toEqual([255, 0, 0]);
  expect(file()).toEqual({ path: PATH, lastUse: frame.count, destroyed: false });
  image.destroy();
  loader.unload(PATH);
  loader.read = read;
});
