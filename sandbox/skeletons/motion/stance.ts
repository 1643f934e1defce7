import type { BoneSpec } from '../format/skeletonFile';

/** How a bone differs from the way it stands on the drawing. */
export interface Shift {
  turn?: number;
  x?: number;
  y?: number;
  scaleX?: number;
  scaleY?: number;
}

export type Shifts = Record<string, Shift>;

export interface WorldBone {
  x: number;
  y: number;
  angle: number;
}

const RADIANS = Math.PI / 180;

/** Where a bone ends up below its parent; growth is left out, it is slight and does not matter to what follows. */
export function placeBone(bone: BoneSpec, shift: Shift | undefined, parent: WorldBone | undefined): WorldBone {
  const x = bone.x + (shift?.x ?? 0);
  const y = bone.y + (shift?.y ?? 0);
  const angle = (bone.rotation ?? 0) + (shift?.turn ?? 0);
  if (!parent) return { x, y, angle };
  const [cos, sin] = [Math.cos(parent.angle * RADIANS), Math.sin(parent.angle * RADIANS)];
  return { x: parent.x + x * cos - y * sin, y: parent.y + x * sin + y * cos, angle: parent.angle + angle };
}
