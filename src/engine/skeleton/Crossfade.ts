import type { Skeleton } from '@esotericsoftware/spine-core';

/** Place, turn, scale and shear of a bone. */
const VALUES = 7;

/** Leads a body from the pose it was in to that of its new action, bone by bone. */
export class Crossfade {
  private from = new Float32Array(0);
  private duration = 0;
  private elapsed = 0;

  get running() {
    return this.elapsed < this.duration;
  }

  /** Remembers the present pose; 0 ms lets the new one stand at once. */
  begin({ bones }: Skeleton, duration: number) {
    this.duration = duration;
    this.elapsed = 0;
    if (!duration) return;
    if (!this.from.length) this.from = new Float32Array(bones.length * VALUES);
    bones.forEach((bone, index) => {
      const { x, y, rotation, scaleX, scaleY, shearX, shearY } = bone;
      this.from.set([x, y, rotation, scaleX, scaleY, shearX, shearY], index * VALUES);
    });
  }

  advance(elapsed: number) {
    this.elapsed += elapsed;
  }

  apply({ bones }: Skeleton) {
    if (!this.running) return;
    const share = this.elapsed / this.duration;
    const keep = 1 - share * share * (3 - 2 * share);
    bones.forEach((bone, index) => {
      const at = index * VALUES;
      bone.x += (this.from[at] - bone.x) * keep;
      bone.y += (this.from[at + 1] - bone.y) * keep;
      bone.rotation += shortTurn(this.from[at + 2] - bone.rotation) * keep;
      bone.scaleX += (this.from[at + 3] - bone.scaleX) * keep;
      bone.scaleY += (this.from[at + 4] - bone.scaleY) * keep;
      bone.shearX += (this.from[at + 5] - bone.shearX) * keep;
      bone.shearY += (this.from[at + 6] - bone.shearY) * keep;
    });
  }
}

/** The same turn the short way round, in degrees. */
function shortTurn(degrees: number) {
  return degrees - Math.round(degrees / 360) * 360;
}
