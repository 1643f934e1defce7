/*
 * Puts the painters of a portrait onto the body. `placed` moves the pen to the eyes and scales it
 * to the head, so portrait painters and lids alike use coordinates with the eyes near the origin.
 * Back hair, plumes, beard and lids have functions of their own because they go on separate
 * layers, before or after the face.
 */
import { type Pen, type Point, stroke } from '../../art/brush';
import { darken, fade, mix } from '../../art/colour';
import { drawFace } from '../../art/figure/face';
import { drawBeard, drawBeastEars, drawFur, drawHorns, drawMark } from '../../art/figure/features';
import { drawBackHair, drawFrontHair } from '../../art/figure/hair';
import { drawHeaddress } from '../../art/figure/headdress';
import type { Person } from '../../art/figure/person';
import type { Measure } from './measure';

/** Runs a portrait's painter where the head of the body is. */
function placed(pen: Pen, { eyes, headSize }: Measure, paint: () => void): void {
  // Saving and restoring keeps the move and the scale from leaking into what is painted next.
  pen.save();
  pen.translate(eyes[0], eyes[1]);
  pen.scale(headSize, headSize);
  paint();
  pen.restore();
}

export function drawHead(pen: Pen, person: Person, size: Measure): void {
  placed(pen, size, () => {
    drawHorns(pen, person);
    drawFur(pen, person);
    drawFace(pen, person);
    drawMark(pen, person);
    drawBeastEars(pen, person);
    drawFrontHair(pen, person);
    // Feathers are left to `drawPlumes`, which tests for the opposite, so a headdress is painted
    // by just one of the two.
    if (person.headdress !== 'feathers') drawHeaddress(pen, person);
  });
}

export function drawPlumes(pen: Pen, person: Person, size: Measure): void {
  if (person.headdress === 'feathers') placed(pen, size, () => drawHeaddress(pen, person));
}

export function drawLongBeard(pen: Pen, person: Person, size: Measure): void {
  placed(pen, size, () => drawBeard(pen, person));
}

/** Hair down the back; `fall` shortens it for small bodies. */
export function drawHairFall(pen: Pen, person: Person, size: Measure, fall: number): void {
  placed(pen, size, () => {
    // Squeezes the height only, measured from the eyes: at `fall` 0.8 a strand 300 below them ends
    // at 240.
    pen.scale(1, fall);
    drawBackHair(pen, person);
  });
}

/** Closed lids that lie over the eyes for a blink, in sleep and in pain. */
export function drawLids(pen: Pen, person: Person, size: Measure): void {
  const lid = mix(person.skin, '#b5695a', 0.22);
  placed(pen, size, () => {
    // `side` turns the lash outwards. The right one runs from 3 to 31 with its tip at 34, the left
    // one from -11.5 to -34.5 with its tip at -37.5.
    for (const [x, half, side] of [
      [17, 14, 1],
      [-23, 11.5, -1],
    ] as const) {
      pen.beginPath();
      pen.ellipse(x, 3.5, half + 1, 10, 0, 0, Math.PI * 2);
      pen.fillStyle = lid;
      pen.fill();
      const lash: Point[] = [
        [x - half * side, 6],
        [x, 10.5],
        [x + half * side, 6],
        [x + (half + 3) * side, 3],
      ];
      stroke(pen, lash, 3.6, fade(darken(person.hair, 0.6), 0.95));
    }
  });
}
