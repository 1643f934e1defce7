import { Sprite, Texture } from 'pixi.js';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { Page } from '../gallery/Page';
import { frame } from '../src/engine/frame';
import { Image } from '../src/engine/Image';
import { loader } from '../src/engine/loader';
import { Node } from '../src/engine/node';
import { stage } from '../src/engine/stage';
import { tap } from './setup/pointer';
import { fakeResources } from './setup/resources';
import { colorAt, openScreen, until } from './setup/screen';

/** "120.png" is a picture of that hue. */
fakeResources(async (address) => {
  const canvas = new OffscreenCanvas(150, 58);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = `hsl(${/\d+/.exec(address)} 80% 50%)`;
  pen.fillRect(0, 0, 150, 58);
  return (await canvas.convertToBlob()).arrayBuffer();
});

beforeAll(async () => {
  await openScreen();
  // Only `look` shows frames, in which no time passes.
  vi.spyOn(frame, 'display').mockReturnValue();
});

afterAll(() => {
  vi.restoreAllMocks();
});

/** More pictures than one draw call takes, with names, looks and masks. */
function open() {
  const page = stage.addChild(new Page()).setSize(720, 1280);
  for (let index = 0; index < 60; index++) {
    const image = page.add(`picture ${index}`, new Image(`${(index % 12) * 30}.png`));
    image.gray = index % 20 === 0;
    if (index % 20 === 1) image.mask = new Image('0.png').setPos(20, 20);
  }
  return page;
}

function look() {
  frame.tick(0);
  const { gl } = stage.renderer!;
  const { drawingBufferWidth: width, drawingBufferHeight: height } = gl;
  const pixels = new Uint8Array(width * height * 4);
  gl.readPixels(0, 0, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  return pixels;
}

/** What is decoded anew may differ by a shade. */
const isSame = (one: Uint8Array, other: Uint8Array) => one.every((value, index) => Math.abs(value - other[index]) < 3);

async function loseCard(meanwhile = async () => {}) {
  const { canvas, gl } = stage.renderer!;
  const comes = (event: string) => new Promise((done) => canvas.addEventListener(event, done, { once: true }));
  const card = gl.getExtension('WEBGL_lose_context')!;
  const [lost, restored] = [comes('webglcontextlost'), comes('webglcontextrestored')];
  card.loseContext();
  await lost;
  frame.tick(0);
  await meanwhile();
  await new Promise((done) => setTimeout(done));
  card.restoreContext();
  await restored;
}

test('after the graphics card was lost, open pages and new ones look as ever', async () => {
  const former = open();
  let before = look();
  await until(() => {
    const last = before;
    before = look();
    return !loader.isBusy && isSame(before, last);
  });
  await loseCard();
  await loseCard();
  await until(() => isSame(look(), before));
  former.destroy();
  const later = open();
  await until(() => isSame(look(), before));
  later.destroy();
});

test('what has no picture stays unseen after that', async () => {
  const ground = stage.addChild(new Node());
  ground.graphics.rect(0, 0, 100, 100, '#00ff00');
  ground.view.addChild(new Sprite(Texture.EMPTY)).setSize(100, 100);
  expect(colorAt(50, 50)).toEqual([0, 255, 0]);
  await loseCard();
  expect(colorAt(50, 50)).toEqual([0, 255, 0]);
  ground.destroy();
});

test('as long as the player sees nothing he presses nothing', async () => {
  const button = stage.addChild(new Node()).setPos(100, 100).setSize(100, 100);
  const onClick = vi.fn();
  button.on('click', onClick);
  await loseCard(() => tap(button));
  const { renderer } = stage;
  const place = { isPrimary: true, clientX: 150, clientY: 150 };
  const press = () => {
    for (const type of ['pointerdown', 'pointerup'])
      renderer!.canvas.dispatchEvent(new PointerEvent(type, { ...place, bubbles: true }));
  };
  // Without WebGL there is none at all.
  stage.renderer = undefined;
  press();
  stage.renderer = renderer;
  expect(onClick).not.toHaveBeenCalled();
  await tap(button);
  expect(onClick).toHaveBeenCalledOnce();
  button.destroy();
});
