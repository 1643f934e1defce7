/*
 * Opens panels over one another on a real screen and judges them by the colours drawn at two
 * points, then by what is left over after many rounds. Scenes and pictures come from `makeFile`,
 * so each colour tells which panel is on top. Both tests share the panel instances and the screen:
 * the second begins with the ground and the dialog that the first has left open.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { Global } from '../src/core/Global';
import { panel } from '../src/core/panel';
import { FloatTip } from '../src/core/ui/FloatTip';
import { PanelManager } from '../src/core/ui/PanelManager';
import { frame } from '../src/engine/frame';
import { Image } from '../src/engine/Image';
import { element } from '../src/engine/scene/builder';
import { timers } from '../src/engine/timers';
import { tweens } from '../src/engine/tweens';
import { fakeResources } from './setup/resources';
import { colorAt, openScreen, until } from './setup/screen';

const picture = (skin: string, x: number, y: number, width: number, height: number) =>
  element('View', { width: 720, height: 1280 }, element('Image', { var: 'img', skin, x, y, width, height }));

/**
 * The dialog's picture spans x 200 to 520 and y 500 to 800, so of the points in `seen`, (360, 780)
 * is on it and (20, 20) beside it.
 */
const scenes: Record<string, unknown> = {
  'ground.scene': picture('blue.png', 0, 0, 720, 1280),
  'dialog.scene': picture('red.png', 200, 500, 320, 300),
  'cover.scene': picture('lime.png', 0, 0, 720, 1280),
};

/** A picture has the colour that it is called by. */
async function makeFile(address: string) {
  if (address in scenes) return new TextEncoder().encode(JSON.stringify(scenes[address])).buffer;
  const [, color] = /^(\w+)\.png$/.exec(address) ?? [];
  // `lost.png` would match the pattern, so it is refused by name; this is what makes `Broken`
  // fail, whose scene itself can be loaded.
  if (!color || color === 'lost') throw new Error('There is no such file.');
  const canvas = new OffscreenCanvas(8, 8);
  const context = canvas.getContext('2d')!;
  context.fillStyle = color;
  context.fillRect(0, 0, 8, 8);
  return (await canvas.convertToBlob()).arrayBuffer();
}

const controls = { img: Image };
class Ground extends panel({ scene: 'ground.scene', full: true, controls }) {}
class Dialog extends panel({ scene: 'dialog.scene', dialog: true, mask: 0.5, controls }) {}
class Cover extends panel({ scene: 'cover.scene', full: true, controls }) {}
class Broken extends panel({ scene: 'cover.scene', res: ['lost.png'], full: true, loading: true, controls }) {}

const [ground, dialog, cover, broken] = [Ground, Dialog, Cover, Broken].map((made) => made.getInstance());

fakeResources(makeFile);

beforeAll(async () => {
  await openScreen();
  PanelManager.init();
});

afterAll(() => {
  PanelManager.clear();
  Global.uiroot.removeSelf();
});

/** The colours beside the dialog and on it. */
const seen = () =>
  [colorAt(20, 20), colorAt(360, 780)].map((color) => color.map((part) => Math.round(part / 64)).join(''));

test('panels lie over each other, and one that can not be loaded leaves them as they were', async () => {
  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  ground.open();
  await until(() => seen().join() === '004,004');
  dialog.open();
  // `seen` divides each part by 64 and rounds: 255 gives 4, so plain blue is 004. Under the mask
  // of 0.5 blue falls to about 128, which gives 2, while the red above the mask stays 400.
  await until(() => seen().join() === '002,400');
  broken.open();
  await until(() => !broken.isOpen);
  expect(tip).toHaveBeenCalledOnce();
  expect(seen()).toEqual(['002', '400']);
  cover.open();
  await until(() => seen().join() === '040,040');
  cover.close();
  expect(seen()).toEqual(['002', '400']);
  tip.mockRestore();
});

test('200 openings and closings leave nothing behind', async () => {
  const { gl } = (await openScreen()) as { gl: WebGL2RenderingContext };
  const made = vi.spyOn(gl, 'createTexture');
  const gone = vi.spyOn(gl, 'deleteTexture');
  // Textures are counted from the moment of spying, so the number means something only in
  // comparison with another one.
  const left = () => ({
    textures: made.mock.calls.length - gone.mock.calls.length,
    timers: timers.list().length,
    tweens: tweens.count,
    nodes: Global.uiLayer.children.length + dialog.children.length,
  });
  // Each round ends with all three panels open, so the counts are taken in the same state every
  // time.
  const round = () => {
    for (const shown of [cover, dialog, ground]) shown.close();
    for (const shown of [ground, dialog, cover]) shown.open();
    frame.tick(100);
  };
  // One round goes ahead of the count, so what is made only once is already in `before` and
  // doesn't pass for a leak.
  round();
  const before = left();
  for (let time = 0; time < 200; time++) round();
  expect(left()).toEqual(before);
  made.mockRestore();
  gone.mockRestore();
});
