import {
  BlendMode,
  BoneData,
  ClippingAttachment,
  RegionAttachment,
  SkeletonData,
  Skin,
  SlotData,
  TextureAtlas,
} from '@esotericsoftware/spine-core';
import { ImageSource, Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { PageTexture } from '../src/engine/skeleton/PageTexture';
import { Skeleton } from '../src/engine/skeleton/Skeleton';
import { SkeletonTemplate } from '../src/engine/skeleton/SkeletonTemplate';
import { stage } from '../src/engine/stage';
import { colorAt, openScreen } from './setup/screen';

const SIDE = 100;

/**
 * A grey square and its light, whose lower left corner is the origin; `shape` is what a clipping part leaves of them.
 */
function squareTemplate({ shape, parts = ['square', 'light'] }: { shape?: number[]; parts?: string[] } = {}) {
  const canvas = new OffscreenCanvas(SIDE, SIDE);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#666';
  pen.fillRect(0, 0, SIDE, SIDE);
  const atlas = new TextureAtlas(`page.png\nsize:${SIDE},${SIDE}\nsquare\nbounds:0,0,${SIDE},${SIDE}\n`);
  const texture = new Texture({ source: new ImageSource({ resource: canvas }) });
  atlas.pages[0].setTexture(new PageTexture({ width: SIDE, height: SIDE }, texture));
  const part = new RegionAttachment('square');
  const region = atlas.findRegion('square')!;
  region.renderObject = region;
  part.setRegion(region);
  Object.assign(part, { x: SIDE / 2, y: SIDE / 2, width: SIDE, height: SIDE });
  part.updateOffset();
  const data = new SkeletonData();
  const bone = new BoneData(0, 'root', null as never);
  const skin = new Skin('default');
  data.bones = [bone];
  data.slots = ['clip', 'square', 'light'].map((name, index) => new SlotData(index, name, bone));
  for (const slot of data.slots) if (parts.includes(slot.name)) slot.attachmentName = 'square';
  for (const slot of data.slots) slot.blendMode = slot.name === 'light' ? BlendMode.Additive : BlendMode.Normal;
  for (const slot of [1, 2]) skin.setAttachment(slot, 'square', part);
  if (shape) {
    const clip = new ClippingAttachment('clip');
    Object.assign(clip, { endSlot: data.slots[2], vertices: shape, worldVerticesLength: shape.length });
    data.slots[0].attachmentName = 'clip';
    skin.setAttachment(0, 'clip', clip);
  }
  data.defaultSkin = skin;
  data.skins = [skin];
  return new SkeletonTemplate(data);
}

const brightnessAt = (x: number, y: number) => colorAt(x, y)[0];

test('a figure stands on its place, adds its light, follows its parents, and is cut by its clipping part', async () => {
  await openScreen();
  const whole = stage.addChild(new Skeleton(squareTemplate())).setPos(100, 300);
  const half = stage
    .addChild(new Skeleton(squareTemplate({ shape: [0, 0, 0, SIDE, SIDE / 2, SIDE, SIDE / 2, 0] })))
    .setPos(400, 300);
  // Two layers of 0x66, the upper one added.
  expect(brightnessAt(150, 250)).toBe(0xcc);
  expect(brightnessAt(150, 310)).toBe(0);
  expect([brightnessAt(425, 250), brightnessAt(475, 250)]).toEqual([0xcc, 0]);

  whole.alpha = 0.5;
  half.scaleX = -1;
  expect(Math.abs(brightnessAt(150, 250) - 0x66)).toBeLessThan(3);
  expect([brightnessAt(375, 250), brightnessAt(325, 250)]).toEqual([0xcc, 0]);
  half.visible = false;
  expect(brightnessAt(375, 250)).toBe(0);
  whole.destroy();
  half.destroy();
});

test('light takes no draw call of its own, and a look on the figure keeps it', async () => {
  const { gl } = (await openScreen()) as { gl: WebGL2RenderingContext };
  const calls = vi.spyOn(gl, 'drawElements');
  const figures = [['square', 'light'], ['light']].map((parts, index) => {
    return stage.addChild(new Skeleton(squareTemplate({ parts }))).setPos(100 + index * 200, 300);
  });
  expect([brightnessAt(150, 250), brightnessAt(350, 250)]).toEqual([0xcc, 0x66]);
  // One for each of the two frames.
  expect(calls).toHaveBeenCalledTimes(2);
  for (const figure of figures) figure.gray = true;
  const seen = [brightnessAt(150, 250), brightnessAt(350, 250)];
  expect(seen.map((value, index) => Math.abs(value - [0xcc, 0x66][index]) < 4)).toEqual([true, true]);
  for (const figure of figures) figure.destroy();
  calls.mockRestore();
});
