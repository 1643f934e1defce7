import type { Point } from '../../art/brush';
import type { BoneSpec } from '../format/skeletonFile';

/** A bone by its place on the drawing: from its joint to its tip. The drawing's y grows downwards. */
export interface Joint {
  name: string;
  parent?: string;
  at: Point;
  /** Where the bone points; without it the bone lies as its parent does. */
  to?: Point;
  /** Grows everything on the bone; only for bones whose parts lie about their joint. */
  scale?: Point;
}

interface Placed {
  x: number;
  y: number;
  /** Against the clock, with y upwards. */
  angle: number;
  length: number;
  parent?: string;
}

const DEGREES = 180 / Math.PI;

/** The bones of a body as they stand on its drawing, before any action moves them. */
export class Rig {
  private readonly placed = new Map<string, Placed>();

  constructor(readonly joints: readonly Joint[]) {
    for (const { name, parent, at, to } of joints) {
      const above = parent === undefined ? undefined : this.get(parent);
      const angle = to ? Math.atan2(at[1] - to[1], to[0] - at[0]) * DEGREES : (above?.angle ?? 0);
      const length = to ? Math.hypot(to[0] - at[0], to[1] - at[1]) : 0;
      this.placed.set(name, { x: at[0], y: -at[1], angle, length, parent });
    }
  }

  get(name: string): Placed {
    const bone = this.placed.get(name);
    if (!bone) throw new Error(`The rig has no bone "${name}"`);
    return bone;
  }

  /** A point of the drawing as the bone sees it. */
  local(bone: string, [x, y]: Point): Point {
    const { x: left, y: up, angle } = this.get(bone);
    const [cos, sin] = [Math.cos(-angle / DEGREES), Math.sin(-angle / DEGREES)];
    const [dx, dy] = [x - left, -y - up];
    return [dx * cos - dy * sin, dx * sin + dy * cos];
  }

  specs(): BoneSpec[] {
    return this.joints.map(({ name, parent, at, scale }) => {
      const { angle, length } = this.get(name);
      if (parent === undefined) return { name, x: at[0], y: -at[1], rotation: angle, length, scale };
      const [x, y] = this.local(parent, at);
      return { name, parent, x, y, rotation: angle - this.get(parent).angle, length, scale };
    });
  }
}
