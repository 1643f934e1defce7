/*
 * Puts a person together as a list of layers from back to front. A layer names a bone, the area it
 * needs and a painter that works in the resting pose; those that must flex add a `bend`, a grid
 * with a function that shares a point out among bones. The weight functions blend from a firm bone
 * to looser ones with `rise`, and their shares are meant to add up to one. The look decides on
 * mantle, sleeves and armour, while the measures give the positions.
 */
import { contour, type Pen, type Point, stroke } from '../../art/brush';
import { fade, lighten } from '../../art/colour';
import { gold } from '../../art/style';
import type { Area, Layer, Weights } from '../rig/layers';
import { drawCloud, drawGroundShadow, drawSlash } from '../rig/ornaments';
import { rise } from '../rig/weights';
import { drawBodyArmour, drawShoulderGuard } from './armour';
import { drawCloseSleeve, drawHand, drawWideSleeve } from './arms';
import { drawGown } from './gown';
import { drawHairFall, drawHead, drawLids, drawLongBeard, drawPlumes } from './head';
import { drawLeg } from './legs';
import type { Look } from './look';
import { drawCape, drawScarf } from './mantle';
import type { Limbs, Measure } from './measure';
import { drawWeapon, weaponReach } from './weapons';

/** The pieces of a person from back to front. */
export function personLayers(look: Look, size: Measure, hemY: number): Layer[] {
  const { person } = look;
  const { neck, waist, eyes, headSize, hem, belt } = size;
  // A belt of 33 counts as normal build; a belt of 66 would double the widths of sleeves, guards
  // and legs.
  const wide = belt / 33;
  const headTop = eyes[1] - 180 * headSize;
  const headArea: Area = {
    left: -130 * headSize,
    right: 130 * headSize,
    top: headTop,
    bottom: eyes[1] + 190 * headSize,
  };
  // A roomy area shared by mantle, hair and plumes, from above the head to 40 below the ground.
  const room: Area = { left: -220, right: 220, top: headTop - 40, bottom: 40 };
  // Makes a rigid layer. Those that flex spread the result and add `bend`.
  const region = (name: string, bone: string, area: Area, paint: (pen: Pen) => void): Layer => ({
    name,
    bone,
    area,
    paint,
  });
  // The order is the overlap: far arm and legs lie behind the gown, the head covers the collar,
  // and the lids cover the face. The weapon comes just before the near arm, so the near hand
  // closes over the grip.
  return [
    region('shadow', 'ground', { left: -hem * 1.5, right: hem * 1.5, top: -hem * 0.4, bottom: hem * 0.4 }, (pen) =>
      drawGroundShadow(pen, hem),
    ),
    region('cloud', 'cloud', { left: -170, right: 170, top: -50, bottom: 70 }, drawCloud),
    {
      ...region('mantle', 'mantle1', room, (pen) => {
        if (look.mantle === 'cape') drawCape(pen, person, size);
        if (look.mantle === 'scarf') drawScarf(pen, person, size);
      }),
      bend: { columns: 5, rows: 6, weights: mantleWeights(size) },
    },
    {
      ...region('hair', 'head', room, (pen) => drawHairFall(pen, person, size, hairFall(size))),
      bend: { columns: 4, rows: 6, weights: hairWeights(size) },
    },
    region('plume', 'head', room, (pen) => drawPlumes(pen, person, size)),
    ...sleeve(look, size, 'F', size.far, -1, wide),
    legLayer(look, 'F', size.far, -1, wide),
    legLayer(look, 'N', size.near, 1, wide),
    {
      ...region('gown', 'chest', { left: -hem * 1.4, right: hem * 1.4, top: neck[1] - 12, bottom: 20 }, (pen) => {
        // `hemY` goes to the painter and to `gownWeights` alike, so that the cloth bends where it
        // was cut.
        drawGown(pen, person, size, hemY);
        if (person.armour) drawBodyArmour(pen, person, size);
      }),
      bend: { columns: 6, rows: 8, weights: gownWeights(size, hemY) },
    },
    {
      ...region('tail', 'tail', { left: -20, right: hem * 1.3, top: waist[1], bottom: 0 }, (pen) =>
        drawTail(pen, look, size),
      ),
      bend: {
        columns: 1,
        rows: 4,
        // The knot stays with the hip and the ends swing with the tail; both lines need the same
        // bounds, or the shares no longer add up to one.
        weights: (_, y) => ({
          hip: 1 - rise(y, waist[1] + 4, waist[1] + 40),
          tail: rise(y, waist[1] + 4, waist[1] + 40),
        }),
      },
    },
    {
      ...region('head', 'head', headArea, (pen) => drawHead(pen, person, size)),
      bend: { columns: 6, rows: 6, weights: headWeights(size) },
    },
    region('lids', 'head', headArea, (pen) => drawLids(pen, person, size)),
    {
      ...region('beard', 'head', headArea, (pen) => drawLongBeard(pen, person, size)),
      bend: {
        columns: 2,
        rows: 5,
        // The top of the beard holds to the head, and the change to its own bone lies between 50
        // and 100 head units below the eyes.
        weights: (_, y) => ({
          head: 1 - rise(y, eyes[1] + 50 * headSize, eyes[1] + 100 * headSize),
          beard: rise(y, eyes[1] + 50 * headSize, eyes[1] + 100 * headSize),
        }),
      },
    },
    weaponLayer(look, size),
    ...sleeve(look, size, 'N', size.near, 1, wide),
    {
      ...region(
        'slash',
        'slash',
        { left: -260, right: 260, top: (waist[1] + neck[1]) / 2 - 260, bottom: (waist[1] + neck[1]) / 2 + 260 },
        (pen) => {
          // Moves the origin to the middle of the torso, the same height around which the area
          // reaches 260 up and down. Neck -300 and waist -200 put it at -250.
          pen.translate(0, (waist[1] + neck[1]) / 2);
          drawSlash(pen, lighten(person.trim, 0.6));
        },
      ),
      light: true,
      density: 0.4,
    },
  ];
}

/** How far the hair is drawn out, so that it ends above the ground. */
function hairFall({ eyes, headSize, hip }: Measure) {
  // Takes 320 head units as the full length and lets the hair end 40 below the hip. Eyes at -400,
  // hip at -200 and head size 1 give 240 / 320 = 0.75. The cap at 1 means that hair is never
  // stretched.
  return Math.min(1, (hip[1] - eyes[1] + 40) / (320 * headSize));
}

function hairWeights({ eyes, neck, waist }: Measure): Weights {
  return (_, y) => {
    const loose = rise(y, eyes[1] + 20, neck[1] + 30);
    const end = rise(y, neck[1] + 20, waist[1] + 20);
    // `end` divides only the loose part, so the three shares add up to one at any height: loose
    // 0.5 and end 0.2 give 0.5, 0.4 and 0.1.
    return { head: 1 - loose, hair1: loose * (1 - end), hair2: loose * end };
  };
}

function mantleWeights({ neck, waist, hip }: Measure): Weights {
  return (_, y) => {
    // The cape hangs from the chest, loosens on the way to the waist and passes to its second bone
    // further down.
    const loose = rise(y, neck[1] + 10, waist[1]);
    const end = rise(y, waist[1] - 20, hip[1] * 0.6);
    return { chest: 1 - loose, mantle1: loose * (1 - end), mantle2: loose * end };
  };
}

/** The face keeps its shape; only the locks beside it swing. */
function headWeights({ eyes, headSize }: Measure): Weights {
  return (x, y) => {
    const across = (x - eyes[0]) / headSize;
    const down = (y - eyes[1]) / headSize;
    // A product, so a point must lie both far enough to the side and below the eyes to swing.
    // Dividing by the head size first lets the same bounds fit any head.
    const loose = rise(Math.abs(across), 34, 46) * rise(down, 24, 120);
    return { head: 1 - loose, [across > 0 ? 'lockN' : 'lockF']: loose };
  };
}

function gownWeights({ waist, hip, hem }: Measure, hemY: number): Weights {
  return (x, y) => {
    const below = rise(y, waist[1] - 26, waist[1] + 12);
    // The shares add up to one only if `below` is complete before the skirt begins. Its band ends
    // at waist + 12 and this one starts at hip - 12, so the hip should lie at least 24 under the
    // waist.
    const skirt = rise(y, hip[1] - 12, hip[1] + (hemY - hip[1]) * 0.4);
    // Runs from -1 at the front edge to 1 at the back. With a hem of 100, x 30 gives 0.4, so the
    // skirt's part splits into 0.6 for the middle and 0.4 for the back.
    const side = Math.max(-1, Math.min(x / (hem * 0.75), 1));
    return {
      chest: 1 - below,
      hip: below * (1 - skirt),
      skirtF: skirt * Math.max(-side, 0),
      skirtM: skirt * (1 - Math.abs(side)),
      skirtB: skirt * Math.max(side, 0),
    };
  };
}

function legLayer({ person }: Look, side: 'N' | 'F', limbs: Limbs, near: number, wide: number): Layer {
  const { thigh, knee, foot } = limbs;
  return {
    name: `leg${side}`,
    bone: `leg${side}`,
    area: { left: foot[0] - 60, right: foot[0] + 50, top: thigh[1] - 16, bottom: 12 },
    paint: (pen) => drawLeg(pen, person, limbs, near, wide),
    bend: {
      columns: 2,
      rows: 7,
      weights: (_, y) => {
        // The knee bends over a band of 28, and the ankle band starts 12 above the foot. The
        // knee's band must end before that, or the shares add up to more than one.
        const shin = rise(y, knee[1] - 14, knee[1] + 14);
        const ankle = rise(y, foot[1] - 12, foot[1] - 2);
        return { [`leg${side}`]: 1 - shin, [`shin${side}`]: shin * (1 - ankle), [`foot${side}`]: ankle };
      },
    },
  };
}

function sleeve(look: Look, size: Measure, side: 'N' | 'F', limbs: Limbs, near: number, wide: number): Layer[] {
  const { person } = look;
  const { shoulder, elbow, hand } = limbs;
  const area: Area = { left: hand[0] - 90, right: hand[0] + 90, top: shoulder[1] - 40, bottom: hand[1] + 60 };
  const [dx, dy] = [hand[0] - shoulder[0], hand[1] - shoulder[1]];
  const length = Math.hypot(dx, dy);
  const weights: Weights = (x, y) => {
    // How far along the arm a point lies, 0 at the shoulder and 1 at the hand. For shoulder (0, 0)
    // and hand (0, 100), the point (10, 50) gives 0.5.
    const along = ((x - shoulder[0]) * dx + (y - shoulder[1]) * dy) / length ** 2;
    // The distance off that line, positive to the right of a hanging arm: 10 for the same point.
    // This is the opposite sign to `off` in the arm painters.
    const behind = ((x - shoulder[0]) * dy - (y - shoulder[1]) * dx) / length;
    const fore = rise(along, 0.36, 0.58);
    // Only the hanging back corner of a wide sleeve comes loose, where a point is both behind the
    // arm and past its upper part. A close sleeve gives its sleeve bone no share.
    const loose = look.wideSleeves ? rise(behind, 10, 44) * rise(along, 0.4, 0.95) : 0;
    return { [`arm${side}`]: 1 - fore, [`fore${side}`]: fore * (1 - loose), [`sleeve${side}`]: fore * loose };
  };
  // The hand comes first, so the sleeve's end lies over the wrist.
  const layers: Layer[] = [
    {
      name: `hand${side}`,
      bone: `fore${side}`,
      area,
      paint: (pen) => drawHand(pen, person, limbs, near, size.headSize * 1.05),
    },
    {
      name: `arm${side}`,
      bone: `arm${side}`,
      area,
      paint: (pen) => (look.wideSleeves ? drawWideSleeve : drawCloseSleeve)(pen, person, limbs, near, wide),
      bend: { columns: look.wideSleeves ? 4 : 2, rows: 6, weights },
    },
  ];
  // The guard is added last, over the sleeve, and has no bend: it turns stiffly with the upper
  // arm.
  if (person.armour) {
    layers.push({
      name: `guard${side}`,
      bone: `arm${side}`,
      area: { ...area, bottom: elbow[1] + 40 },
      paint: (pen) => drawShoulderGuard(pen, person, limbs, near, wide),
    });
  }
  return layers;
}

function weaponLayer({ weapon, person }: Look, { near, headSize }: Measure): Layer {
  // The middle of the fist, reached with the same 1.1 as in `drawHand`, so that the grip sits in
  // the hand.
  const [x, y] = [
    near.elbow[0] + (near.hand[0] - near.elbow[0]) * 1.1,
    near.elbow[1] + (near.hand[1] - near.elbow[1]) * 1.1,
  ];
  const { up, down, side } = weaponReach;
  // Long weapons grow with their bearer, what is held before the chest keeps to the size of the head.
  const isLong = near.shoulder[1] < -400 && !['fan', 'whisk', 'maces'].includes(weapon);
  // Heights are negative, so below -400 means a shoulder more than 400 above the ground. Such a
  // body gets a fixed 1.42 for a long weapon, whatever its head size, while a fan on it keeps to
  // `headSize`.
  const grown = isLong ? 1.42 : headSize;
  return {
    name: 'weapon',
    bone: 'weaponN',
    area: {
      left: x - side * 1.7 * grown,
      right: x + side * 1.7 * grown,
      top: y - up * grown,
      bottom: y + down * grown,
    },
    paint: (pen) => {
      // The weapon's painter takes the grip as its origin; the area above is laid around the same
      // point and scale.
      pen.translate(x, y);
      pen.scale(grown, grown);
      drawWeapon(pen, weapon, person.trim);
    },
  };
}

/** The ends of the sash and a pendant, which swing with every step. */
function drawTail(pen: Pen, { person, coat }: Look, { belt, waist, hip }: Measure): void {
  // With both coat and armour the layer stays in the list but paints nothing.
  if (coat && person.armour) return;
  // The ends stop at 0.46 of the hip's height above the ground: a hip at -200 gives -92.
  const end = hip[1] * 0.46;
  const from: Point = [belt * 0.52, waist[1] + 10];
  for (const [to, width, tone] of [
    [belt * 0.98, 15, person.trim],
    [belt * 0.7, 13, lighten(person.trim, 0.25)],
  ] as const) {
    const line: Point[] = [from, [(from[0] + to) / 2 + 4, (from[1] + end) / 2], [to, end]];
    // A dark stroke 5 wider goes under the coloured one and leaves an outline of 2.5 on each side.
    stroke(pen, line, width + 5, fade('#2a1c16', 0.9), 'end');
    stroke(pen, line, width, tone, 'end');
  }
  // The pendant comes after the strips and hides the point where both begin.
  pen.beginPath();
  pen.arc(from[0], from[1] + 4, 7, 0, Math.PI * 2);
  pen.fillStyle = gold.main;
  pen.fill();
  contour(pen, 2.4, '#4a331c');
}
