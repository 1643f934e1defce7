import {
  ClippingAttachment,
  MeshAttachment,
  RegionAttachment,
  type Skeleton,
  SkeletonClipping,
  type Slot,
  type TextureAtlasRegion,
} from '@esotericsoftware/spine-core';
import type { BLEND_MODES, Texture } from 'pixi.js';
import type { PageTexture } from './PageTexture';

type Drawable = RegionAttachment | MeshAttachment;

/** Neighbouring parts of a figure that are drawn in one go: same page, same colour, same blending. */
export interface Batch {
  texture: Texture;
  blend: BLEND_MODES;
  /** 0xAABBGGRR */
  color: number;
  vertexStart: number;
  vertexCount: number;
  indexStart: number;
  indexCount: number;
}

const QUAD = [0, 1, 2, 2, 3, 0];
const BLENDS: readonly BLEND_MODES[] = ['normal', 'add', 'multiply', 'screen'];
/** What the clipper writes for each corner: place, colour and place on the page. */
const CLIPPED_SIZE = 8;

/**
 * The triangles of a figure in its present pose. Only places change from frame to frame; `shape` counts up when
 * anything else did, which is when a renderer has to look at the whole figure again.
 */
export class SkeletonMesh {
  positions = new Float32Array(128);
  uvs = new Float32Array(128);
  indices = new Uint16Array(192);
  readonly batches: Batch[] = [];
  batchCount = 0;
  vertexCount = 0;
  shape = 0;

  private indexCount = 0;
  private changed = false;
  /** The parts drawn the last time, in order: as long as they are the same, pages and triangles stand. */
  private readonly drawn: Drawable[] = [];
  private drawnCount = 0;
  /** Which of them have once had another colour than the part before: what fades must not change the shape each time. */
  private readonly apart: boolean[] = [];
  private clipper: SkeletonClipping | undefined;
  private scratch: number[] = [];

  update(skeleton: Skeleton) {
    this.changed = false;
    const former = { batches: this.batchCount, parts: this.drawnCount };
    this.batchCount = this.vertexCount = this.indexCount = this.drawnCount = 0;
    for (const slot of skeleton.drawOrder) {
      if (slot.bone.active) this.addSlot(skeleton, slot);
      this.clipper?.clipEndWithSlot(slot);
    }
    this.clipper?.clipEnd();
    if (this.changed || former.batches !== this.batchCount || former.parts !== this.drawnCount) this.shape++;
  }

  private addSlot(skeleton: Skeleton, slot: Slot) {
    const part = slot.getAttachment();
    if (part instanceof ClippingAttachment) {
      this.clipper ??= new SkeletonClipping();
      this.clipper.clipStart(slot, part);
    } else if (part instanceof RegionAttachment || part instanceof MeshAttachment) {
      this.remember(part);
      if (this.clipper?.isClipping()) this.addClipped(this.clipper, skeleton, slot, part);
      else this.addWhole(skeleton, slot, part);
    }
  }

  private remember(part: Drawable) {
    if (this.drawn[this.drawnCount] !== part) {
      this.changed = true;
      this.apart[this.drawnCount] = false;
    }
    this.drawn[this.drawnCount++] = part;
  }

  private addWhole(skeleton: Skeleton, slot: Slot, part: Drawable) {
    const isQuad = part instanceof RegionAttachment;
    const count = isQuad ? 4 : part.worldVerticesLength / 2;
    const triangles = isQuad ? QUAD : part.triangles;
    this.makeRoom(count, triangles.length);
    const batch = this.batchFor(skeleton, slot, part);
    placeCorners(slot, part, this.positions, this.vertexCount * 2);
    if (this.changed) {
      this.uvs.set(part.uvs, this.vertexCount * 2);
      for (let index = 0; index < triangles.length; index++) {
        this.indices[this.indexCount + index] = triangles[index] + this.vertexCount;
      }
    }
    this.take(batch, count, triangles.length);
  }

  /** What a clipping shape leaves of a part has new corners in every frame. */
  private addClipped(clipper: SkeletonClipping, skeleton: Skeleton, slot: Slot, part: Drawable) {
    const isQuad = part instanceof RegionAttachment;
    const triangles = isQuad ? QUAD : part.triangles;
    placeCorners(slot, part, this.scratch, 0);
    clipper.clipTriangles(this.scratch, 0, triangles, triangles.length, part.uvs, slot.color, slot.color, false);
    const { clippedVertices, clippedTriangles } = clipper;
    const count = clippedVertices.length / CLIPPED_SIZE;
    this.changed = true;
    this.makeRoom(count, clippedTriangles.length);
    const batch = this.batchFor(skeleton, slot, part);
    for (let corner = 0; corner < count; corner++) {
      const from = corner * CLIPPED_SIZE;
      const to = (this.vertexCount + corner) * 2;
      this.positions[to] = clippedVertices[from];
      this.positions[to + 1] = clippedVertices[from + 1];
      this.uvs[to] = clippedVertices[from + 6];
      this.uvs[to + 1] = clippedVertices[from + 7];
    }
    clippedTriangles.forEach((corner, index) => {
      this.indices[this.indexCount + index] = corner + this.vertexCount;
    });
    this.take(batch, count, clippedTriangles.length);
  }

  private take(batch: Batch, vertices: number, indices: number) {
    batch.vertexCount += vertices;
    batch.indexCount += indices;
    this.vertexCount += vertices;
    this.indexCount += indices;
  }

  /** The batch that the part goes on, or a new one behind it. */
  private batchFor(skeleton: Skeleton, slot: Slot, part: Drawable): Batch {
    const { texture } = (part.region as TextureAtlasRegion).page.texture as PageTexture;
    const blend = BLENDS[slot.data.blendMode];
    const color = colorOf(skeleton, slot, part);
    const last = this.batchCount ? this.batches[this.batchCount - 1] : undefined;
    if (last && last.texture === texture && last.blend === blend) {
      const place = this.drawnCount - 1;
      this.apart[place] ||= last.color !== color;
      if (!this.apart[place]) return last;
    }
    const { vertexCount: vertexStart, indexCount: indexStart } = this;
    const batch = (this.batches[this.batchCount++] ??= {} as Batch);
    if (batch.vertexStart !== vertexStart || batch.texture !== texture || batch.blend !== blend) this.changed = true;
    // Field by field: this runs for every part of every figure in each frame, and makes nothing to be collected.
    batch.texture = texture;
    batch.blend = blend;
    batch.color = color;
    batch.vertexStart = vertexStart;
    batch.indexStart = indexStart;
    batch.vertexCount = 0;
    batch.indexCount = 0;
    return batch;
  }

  private makeRoom(vertices: number, indices: number) {
    const places = (this.vertexCount + vertices) * 2;
    if (places > this.positions.length) {
      this.positions = grown(this.positions, new Float32Array(places * 2));
      this.uvs = grown(this.uvs, new Float32Array(places * 2));
    }
    const corners = this.indexCount + indices;
    if (corners > this.indices.length) this.indices = grown(this.indices, new Uint16Array(corners * 2));
  }
}

function placeCorners(slot: Slot, part: Drawable, places: ArrayLike<number>, offset: number) {
  const target = places as number[];
  if (part instanceof RegionAttachment) part.computeWorldVertices(slot.bone, target, offset, 2);
  else part.computeWorldVertices(slot, 0, part.worldVerticesLength, target, offset, 2);
}

function colorOf({ color: all }: Skeleton, { color: own }: Slot, { color: inner }: Drawable): number {
  const red = all.r * own.r * inner.r * 255;
  const green = all.g * own.g * inner.g * 255;
  const blue = all.b * own.b * inner.b * 255;
  const alpha = all.a * own.a * inner.a * 255;
  return ((alpha << 24) | (blue << 16) | (green << 8) | red) >>> 0;
}

function grown<T extends Float32Array | Uint16Array>(from: T, to: T): T {
  to.set(from);
  return to;
}
