import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { Pen, Point } from '../../art/brush';
import type { Influence, PartSpec } from '../format/skeletonFile';
import type { Rig } from './Rig';

export interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** How much each bone carries a point of the drawing; the shares need not add up to 1. */
export type Weights = (x: number, y: number) => Record<string, number>;

/** One piece of the drawing that moves by itself, painted at its place on the whole drawing. */
export interface Layer {
  name: string;
  /** The slot it shows in; its own name unless given. */
  slot?: string;
  bone: string;
  area: Area;
  paint(pen: Pen): void;
  /** Adds its light to what lies beneath. */
  light?: boolean;
  /** Pixels for one of the drawing, where it differs from the rest of the body. */
  density?: number;
  /** Cloth and hair: a net of so many columns and rows that several bones pull at. */
  bend?: { columns: number; rows: number; weights: Weights };
}

export interface CutLayer {
  part: PartSpec;
  picture: Canvas;
}

/** Paints a layer, cuts it out and ties it to its bones. Nothing comes of a layer that stays empty. */
export function cutLayer(layer: Layer, rig: Rig, density: number, detail = 1): CutLayer | undefined {
  const { area } = layer;
  const sheet = createCanvas(
    Math.ceil((area.right - area.left) * density) + 2,
    Math.ceil((area.bottom - area.top) * density) + 2,
  );
  const pen = sheet.getContext('2d');
  pen.translate(1, 1);
  pen.scale(density, density);
  pen.translate(-area.left, -area.top);
  layer.paint(pen);
  const ink = inkOf(sheet);
  if (!ink) return undefined;
  const { left, top, width, height } = ink.box;
  const picture = createCanvas(width, height);
  picture.getContext('2d').drawImage(sheet, -left, -top);
  const box = {
    left: area.left + (left - 1) / density,
    top: area.top + (top - 1) / density,
    width: width / density,
    height: height / density,
  };
  const shared = { slot: layer.slot ?? layer.name, name: layer.name };
  if (layer.bend) return { picture, part: { ...shared, ...net(layer, rig, ink, box, detail) } };
  const [x, y] = rig.local(layer.bone, [box.left + box.width / 2, box.top + box.height / 2]);
  const rotation = -rig.get(layer.bone).angle;
  return { picture, part: { ...shared, kind: 'region', x, y, rotation, width: box.width, height: box.height } };
}

interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

interface Ink {
  box: Box;
  /** Whether any of the pixels in this part of the box is painted, in shares of the box. */
  within(left: number, top: number, right: number, bottom: number): boolean;
}

/** Light that ends sooner has an edge. */
const FAINT = 1;

function inkOf(sheet: Canvas): Ink | undefined {
  const { width, height } = sheet;
  const { data } = sheet.getContext('2d').getImageData(0, 0, width, height);
  const painted = (x: number, y: number) => data[(y * width + x) * 4 + 3] > FAINT;
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (!painted(x, y)) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = y;
    }
  }
  if (right < 0) return undefined;
  const box = { left, top, width: right - left + 1, height: bottom - top + 1 };
  const within: Ink['within'] = (fromX, fromY, toX, toY) => {
    const endX = Math.min(Math.ceil(toX * box.width) + 1, box.width);
    const endY = Math.min(Math.ceil(toY * box.height) + 1, box.height);
    for (let y = Math.max(Math.floor(fromY * box.height) - 1, 0); y < endY; y++) {
      for (let x = Math.max(Math.floor(fromX * box.width) - 1, 0); x < endX; x++) {
        if (painted(left + x, top + y)) return true;
      }
    }
    return false;
  };
  return { box, within };
}

/** A net over the picture without the meshes that hold no ink. */
function net({ bend, name }: Layer, rig: Rig, ink: Ink, box: Box, detail: number) {
  const { weights, ...finest } = bend as NonNullable<Layer['bend']>;
  const columns = Math.max(1, Math.round(finest.columns * detail));
  const rows = Math.max(1, Math.round(finest.rows * detail));
  const uvs: number[] = [];
  const corners: Influence[][] = [];
  const triangles: number[] = [];
  const known = new Map<number, number>();
  const corner = (column: number, row: number) => {
    const key = row * (columns + 1) + column;
    let index = known.get(key);
    if (index === undefined) {
      index = corners.length;
      known.set(key, index);
      const [u, v] = [column / columns, row / rows];
      uvs.push(u, v);
      corners.push(influences([box.left + u * box.width, box.top + v * box.height], weights, rig, name));
    }
    return index;
  };
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      if (!ink.within(column / columns, row / rows, (column + 1) / columns, (row + 1) / rows)) continue;
      const [a, b] = [corner(column, row), corner(column + 1, row)];
      const [c, d] = [corner(column + 1, row + 1), corner(column, row + 1)];
      triangles.push(a, b, c, c, d, a);
    }
  }
  return { kind: 'mesh' as const, uvs, triangles, corners };
}

const NOTHING = 0.01;

function influences(point: Point, weights: Weights, rig: Rig, layer: string): Influence[] {
  const shares = Object.entries(weights(...point)).filter(([, weight]) => weight > NOTHING);
  const sum = shares.reduce((total, [, weight]) => total + weight, 0);
  if (!sum) throw new Error(`No bone carries the layer "${layer}" at ${point}`);
  return shares.map(([bone, weight]) => {
    const [x, y] = rig.local(bone, point);
    return { bone, x, y, weight: weight / sum };
  });
}
