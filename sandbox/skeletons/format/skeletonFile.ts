/** What a skeleton file holds. The y axis grows upwards, turns are in degrees against the clock, times in seconds. */
export interface SkeletonFile {
  width: number;
  height: number;
  /** Parents before their children; the first one is the root. */
  bones: BoneSpec[];
  /** From back to front. */
  slots: SlotSpec[];
  parts: PartSpec[];
  actions: ActionSpec[];
}

export interface BoneSpec {
  name: string;
  parent?: string;
  x: number;
  y: number;
  rotation?: number;
  length?: number;
  scale?: readonly [x: number, y: number];
}

export interface SlotSpec {
  name: string;
  bone: string;
  /** What it shows while no action says otherwise. */
  shows?: string;
  additive?: boolean;
  color?: Color;
}

/** Red, green, blue and opacity from 0 to 1. */
export type Color = readonly [red: number, green: number, blue: number, alpha: number];

/** A picture that a slot can show; its name is also that of its place on the atlas. */
export type PartSpec = (RegionSpec | MeshSpec) & { slot: string; name: string };

export interface RegionSpec {
  kind: 'region';
  x: number;
  y: number;
  rotation: number;
  width: number;
  height: number;
}

export interface MeshSpec {
  kind: 'mesh';
  /** Places on the picture, 0 to 1, from its top left corner. */
  uvs: number[];
  triangles: number[];
  corners: Influence[][];
}

/** A corner's place as one bone sees it, and how much that bone counts. */
export interface Influence {
  bone: string;
  x: number;
  y: number;
  weight: number;
}

/** A time and the values of that moment. */
export type Key = readonly [time: number, ...values: number[]];

export interface BoneMotion {
  rotate?: Key[];
  translate?: Key[];
  scale?: Key[];
}

export interface SlotMotion {
  shows?: [time: number, part: string | null][];
  color?: Key[];
}

export interface ActionSpec {
  name: string;
  bones: Record<string, BoneMotion>;
  slots: Record<string, SlotMotion>;
}
