import type { Point } from '../../art/brush';
import type { Build } from '../../art/figure/person';

/**
 * Where the joints of a person lie on the drawing. The feet stand on y 0, heights are negative, and the figure
 * looks to the left: its near arm is on the right.
 */
export interface Measure {
  /** The middle between the eyes, and how large the head is against its portrait. */
  eyes: Point;
  headSize: number;
  neck: Point;
  waist: Point;
  hip: Point;
  near: Limbs;
  far: Limbs;
  /** Half the breadth of the shoulders, the waist and the hem of a long robe. */
  shoulders: number;
  belt: number;
  hem: number;
}

export interface Limbs {
  shoulder: Point;
  elbow: Point;
  hand: Point;
  thigh: Point;
  knee: Point;
  foot: Point;
}

interface Plan {
  head: number;
  leg: number;
  torso: number;
  neck: number;
  arm: number;
  broad: number;
  hem: number;
}

/** Small bodies with large heads for the field, tall ones for the hero pages. */
const plans = {
  field: { head: 0.95, leg: 158, torso: 130, neck: 14, arm: 126, broad: 1, hem: 68 },
  page: { head: 1.06, leg: 300, torso: 184, neck: 24, arm: 204, broad: 1.36, hem: 88 },
} satisfies Record<string, Plan>;

export type Form = keyof typeof plans;

const breadths: Record<Build, number> = { woman: 0.86, youth: 0.82, elder: 0.96, man: 1.04, beast: 1.14 };

export function measure(form: Form, build: Build): Measure {
  const { head, leg, torso, neck, arm, broad, hem } = plans[form];
  const wide = breadths[build] * broad;
  const tall = build === 'youth' ? 0.9 : build === 'beast' ? 1.04 : 1;
  const hipY = -leg * tall;
  const shoulderY = hipY - torso * tall;
  const neckY = shoulderY - neck;
  const limbs = (side: number): Limbs => {
    const x = side > 0 ? 39 * wide : -33 * wide;
    const drop = arm * tall;
    return {
      shoulder: [x, shoulderY + 8],
      elbow: [x + side * 14 * wide, shoulderY + 8 + drop * 0.47],
      hand: [x + side * 22 * wide, shoulderY + 8 + drop * 0.95],
      thigh: [side * 17 * wide, hipY + 6],
      knee: [side * 19 * wide, hipY * 0.5],
      foot: [side * 21 * wide, -10],
    };
  };
  return {
    eyes: [-3, neckY - 64 * head],
    headSize: head,
    neck: [3, neckY],
    waist: [1, hipY - torso * 0.28 * tall],
    hip: [1, hipY],
    near: limbs(1),
    far: limbs(-1),
    shoulders: 44 * wide,
    belt: 33 * wide,
    hem: hem * wide,
  };
}
