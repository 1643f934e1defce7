import { expect, test, vi } from 'vitest';
import { frame } from '../src/engine/frame';
import { Image } from '../src/engine/Image';
import { loader } from '../src/engine/loader';
import { stage } from '../src/engine/stage';
import { textures } from '../src/engine/textures';

const PATH = 'ui/red.png';

async function redPicture() {
  const canvas = new OffscreenCanvas(64, 64);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#f00';
  pen.fillRect(0, 0, 64, 64);
  return (await canvas.convertToBlob()).arrayBuffer();
}

/** The colour near the upper left corner, after a frame. */
function drawnColor() {
  frame.tick();
  const { gl } = stage.renderer!;
  const color = new Uint8Array(4);
  gl.readPixels(10, gl.drawingBufferHeight - 10, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, color);
  return [...color];
}

test('a picture counts its last use, and comes back in the frame that draws it after its release', async () => {
  loader.read = redPicture;
  stage.open({ width: 720, height: 1280, scaleMode: 'fixedWidth', preserveDrawingBuffer: true });
  const image = stage.addChild(new Image(PATH));
  await vi.waitUntil(() => stage.renderer && image.texture);
  expect(drawnColor()).toEqual([255, 0, 0, 255]);
  expect(textures.list()).toEqual([{ path: PATH, lastUse: frame.count, destroyed: false }]);

  image.visible = false;
  const lastDrawn = frame.count;
  expect(drawnColor()).toEqual([0, 0, 0, 255]);
  expect(textures.list()).toEqual([{ path: PATH, lastUse: lastDrawn, destroyed: false }]);
  textures.release(PATH);
  expect(textures.list()).toMatchObject([{ path: PATH, destroyed: true }]);

  image.visible = true;
  expect(drawnColor()).toEqual([255, 0, 0, 255]);
  expect(textures.list()).toEqual([{ path: PATH, lastUse: frame.count, destroyed: false }]);
});
