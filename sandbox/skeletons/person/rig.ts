/*
 * Lays out the bones of a person at rest. Joints are given in coordinates of the drawing, not
 * relative to their parents, and each parent stands in the list before its children. The names are
 * a contract: the poses look up arms, forearms and weapons by them and send their turns to them.
 */
import type { Point } from '../../art/brush';
import { type Joint, Rig } from '../rig/Rig';
import type { Limbs, Measure } from './measure';

/** How far the hem of a gown lies from the ground. */
export function personRig(size: Measure, hemY: number): Rig {
  const { hip, waist, neck, eyes, headSize: head, belt, hem } = size;
  // Offsets on the portrait start between the eyes and grow with the head: 20 up at a head size of
  // 0.95 is 19 on the drawing.
  const face = (x: number, y: number): Point => [eyes[0] + x * head, eyes[1] + y * head];
  // The top of a skirt bone spreads with the belt and its end with the hem, so a wide hem slants
  // the outer two.
  const skirt = (name: string, from: number, to: number): Joint => ({
    name,
    parent: 'hip',
    at: [belt * from, hip[1] - 6],
    to: [hem * to, hemY],
  });
  // `body` and `hip` share one point but not one task: the first takes the spin, the second tilt
  // and shift. The slash hangs on `body`, so it spins along but stays put when the hip sinks.
  return new Rig([
    { name: 'root', at: [0, 0] },
    { name: 'ground', parent: 'root', at: [0, 0] },
    { name: 'figure', parent: 'root', at: [0, 0] },
    { name: 'cloud', parent: 'figure', at: [0, 0] },
    { name: 'body', parent: 'figure', at: hip },
    { name: 'slash', parent: 'body', at: [0, (waist[1] + neck[1]) / 2] },
    { name: 'hip', parent: 'body', at: hip, to: waist },
    { name: 'chest', parent: 'hip', at: waist, to: neck },
    { name: 'head', parent: 'chest', at: neck, to: face(0, -20) },
    { name: 'hair1', parent: 'head', at: face(8, 6), to: [12, neck[1] + 30] },
    { name: 'hair2', parent: 'hair1', at: [12, neck[1] + 30], to: [14, waist[1] + 50] },
    { name: 'lockN', parent: 'head', at: face(45, 16), to: face(47, 150) },
    { name: 'lockF', parent: 'head', at: face(-44, 16), to: face(-44, 140) },
    { name: 'beard', parent: 'head', at: face(-6, 50), to: face(-2, 170) },
    { name: 'plume', parent: 'head', at: face(2, -76), to: face(2, -170) },
    { name: 'mantle1', parent: 'chest', at: [4, neck[1] + 16], to: [8, waist[1]] },
    { name: 'mantle2', parent: 'mantle1', at: [8, waist[1]], to: [14, hip[1] * 0.3] },
    ...arm('N', size.near, 1),
    ...arm('F', size.far, -1),
    ...leg('N', size.near),
    ...leg('F', size.far),
    skirt('skirtF', -0.8, -0.75),
    skirt('skirtM', 0, 0),
    skirt('skirtB', 0.85, 0.8),
    { name: 'tail', parent: 'hip', at: [belt * 0.5, waist[1] + 8], to: [belt * 0.8, hip[1] * 0.45] },
  ]);
}

/**
 * The sleeve starts halfway down the forearm and trails to the right, behind the figure: 34 on the
 * near side, where `back` is 1, and 13.6 on the far side, where -1 is raised to 0.4.
 */
function arm(side: 'N' | 'F', { shoulder, elbow, hand }: Limbs, back: number): Joint[] {
  const middle: Point = [(elbow[0] + hand[0]) / 2, (elbow[1] + hand[1]) / 2];
  return [
    { name: `arm${side}`, parent: 'chest', at: shoulder, to: elbow },
    { name: `fore${side}`, parent: `arm${side}`, at: elbow, to: hand },
    { name: `sleeve${side}`, parent: `fore${side}`, at: middle, to: [hand[0] + 34 * Math.max(back, 0.4), hand[1] + 8] },
    { name: `weapon${side}`, parent: `fore${side}`, at: gripOf(elbow, hand), to: [hand[0], hand[1] - 100] },
  ];
}

/** The middle of the closed hand, a little beyond the wrist. */
function gripOf(elbow: Point, hand: Point): Point {
  // A factor above 1 runs past the hand: a forearm of 60 puts the grip 6 beyond it.
  return [elbow[0] + (hand[0] - elbow[0]) * 1.1, elbow[1] + (hand[1] - elbow[1]) * 1.1];
}

/**
 * The foot points level to the left, where the figure looks, so that a toe turn of 0 can mean a
 * flat sole.
 */
function leg(side: 'N' | 'F', { thigh, knee, foot }: Limbs): Joint[] {
  return [
    { name: `leg${side}`, parent: 'hip', at: thigh, to: knee },
    { name: `shin${side}`, parent: `leg${side}`, at: knee, to: foot },
    { name: `foot${side}`, parent: `shin${side}`, at: foot, to: [foot[0] - 30, foot[1]] },
  ];
}
