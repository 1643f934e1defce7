import { ImageSource, Texture } from 'pixi.js';
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Rect } from '../src/engine/geometry';
import { Image } from '../src/engine/Image';
import type { ColorMatrix } from '../src/engine/looks';
import { Node } from '../src/engine/node';
import { stage } from '../src/engine/stage';
import { colorAt, openScreen } from './setup/screen';

const black = [0, 0, 0];
const red = [255, 0, 0];
const blue = [0, 0, 255];
/** Paints whatever is there blue. */
const bluePaint: ColorMatrix = [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 255, 0, 0, 0, 1, 0];

let root: Node;

beforeAll(async () => {
  await openScreen();
});

afterEach(() => root.destroy());

/** A red square of 200 x 200 in another node. */
function square(parent: Node, x = 0, y = 0) {
  const node = parent.addChild(new Node()).setPos(x, y);
  node.graphics.rect(0, 0, 200, 200, '#ff0000');
  return node;
}

function start() {
  root = stage.addChild(new Node());
  return root;
}

test('clips within each other show what lies in both, moved and scaled, and follow their rectangles', () => {
  const outer = start().addChild(new Node()).setPos(100, 100);
  outer.clip = new Rect(0, 0, 100, 100);
  const inner = square(outer, 50, 0).setScale(2);
  inner.clip = new Rect(0, 0, 200, 20);
  square(root, 400, 100);
  expect([colorAt(145, 120), colorAt(155, 120), colorAt(205, 120)]).toEqual([black, red, black]);
  expect([colorAt(155, 145), colorAt(450, 250)]).toEqual([black, red]);
  inner.clip.height = 30;
  outer.clip.width = 200;
  expect([colorAt(155, 145), colorAt(205, 120)]).toEqual([red, red]);
  inner.clip.width = -50;
  expect([colorAt(155, 120), colorAt(145, 120)]).toEqual([black, black]);
});

test('a look inside a clip is cut, and a clip inside a look is', () => {
  const cut = start().addChild(new Node());
  cut.clip = new Rect(0, 0, 100, 100);
  square(cut).filters = [bluePaint];
  const looking = root.addChild(new Node()).setPos(300, 0);
  looking.filters = [bluePaint];
  square(looking).clip = new Rect(0, 0, 100, 100);
  expect([colorAt(50, 50), colorAt(150, 50), colorAt(350, 50), colorAt(450, 50)]).toEqual([blue, black, blue, black]);
});

function dotPicture() {
  const canvas = new OffscreenCanvas(100, 100);
  const pen = canvas.getContext('2d')!;
  pen.fillRect(0, 0, 50, 100);
  return new Texture({ source: new ImageSource({ resource: canvas }) });
}

test('masks cut by shape or by what is opaque in a picture, and leave no trace', () => {
  const masked = square(start(), 100, 100);
  const disc = new Node();
  disc.graphics.circle(100, 100, 50, '#ffffff');
  const picture = new Image();
  picture.texture = dotPicture();
  const seen = () => [colorAt(120, 120), colorAt(180, 180), colorAt(180, 120)];
  masked.mask = disc;
  expect(seen()).toEqual([black, red, black]);
  masked.mask = picture;
  expect(seen()).toEqual([red, black, black]);
  masked.mask = null;
  expect(seen()).toEqual([red, red, red]);
  root.addChild(disc).setPos(400, 0);
  expect(colorAt(500, 100)).toEqual([255, 255, 255]);
  picture.destroy();
});
