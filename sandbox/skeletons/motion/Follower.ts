import type { BoneSpec } from '../format/skeletonFile';
import type { WorldBone } from './stance';

/** Hair, cloth or a tail: a bone that nobody moves, it follows what it hangs on. */
export interface Follow {
  bone: string;
  /** Swings a second when plucked. */
  pace: number;
  /** 1 comes to rest without a swing, below that it swings out. */
  damping: number;
  /** How far it gives in to its weight: 0 keeps its shape, 1 always hangs down. */
  weight: number;
  /** How much the air holds it back. */
  air: number;
  /** It lies on the ground rather than hang through it. */
  lies?: boolean;
  /** Further turn asked of it, such as a skirt's by the knee in it. */
  guide?: (turns: Record<string, number>) => number;
}

const RADIANS = Math.PI / 180;
const FARTHEST = 85;
/** Chosen so that an `air` of 1 lets long hair stream in a run. */
const DRAG = 9;

export class Follower {
  private angle: number | undefined;
  private speed = 0;
  private former: WorldBone | undefined;

  constructor(
    readonly follow: Follow,
    private readonly bone: BoneSpec,
  ) {}

  /** Moves on by `time` seconds and tells the bone's turn against its parent's. `at` is where it hangs. */
  step(at: WorldBone, time: number, wind: number, guide: number): number {
    const { pace, damping, weight, air } = this.follow;
    const shape = at.angle + (this.bone.rotation ?? 0) + guide;
    const rest = shape + shortTurn(-90 - shape) * weight;
    this.angle ??= rest;
    const before = this.former ?? at;
    this.former = at;
    const blow = [wind - (at.x - before.x) / time, -(at.y - before.y) / time];
    const across = [-Math.sin(this.angle * RADIANS), Math.cos(this.angle * RADIANS)];
    const push = (DRAG * air * (blow[0] * across[0] + blow[1] * across[1])) / Math.max(this.bone.length ?? 0, 30);
    const tension = (pace * Math.PI * 2) ** 2;
    const force = tension * (rest - this.angle) - 2 * damping * Math.sqrt(tension) * this.speed + push / RADIANS;
    this.speed += force * time;
    this.angle += this.speed * time;
    const off = this.angle - shape;
    if (Math.abs(off) > FARTHEST) {
      this.angle = shape + Math.sign(off) * FARTHEST;
      this.speed *= -0.2;
    }
    if (this.follow.lies) this.stayAboveGround(at);
    return this.angle - at.angle - (this.bone.rotation ?? 0);
  }

  private stayAboveGround(at: WorldBone) {
    const length = this.bone.length ?? 0;
    if (at.y + Math.sin((this.angle ?? 0) * RADIANS) * length >= 0 || at.y <= 0) return;
    const flat = -Math.asin(Math.min(at.y / length, 1)) / RADIANS;
    const leftwards = Math.cos((this.angle ?? 0) * RADIANS) < 0;
    const turns = Math.round((this.angle ?? 0) / 360) * 360;
    this.angle = turns + (leftwards ? -180 - flat : flat);
    this.speed = 0;
  }
}

function shortTurn(degrees: number) {
  return degrees - Math.round(degrees / 360) * 360;
}
