/*
 * Paints the head without its hair: a skin-filled outline, shading clipped to it, then eyes,
 * brows, nose and mouth. Women and youths get one outline and set of features, the other builds a
 * second, while shading, nose and eyes come from shared helpers. The face is turned a little, so
 * the right-hand eye is the near, larger one, and nose and mouth sit left of x 0.
 */
import { blob, curve, glow, type Line, type Pen, type Point, stroke, vertical } from '../brush';
import { darken, fade, lighten, mix } from '../colour';
import type { Person } from './person';

const soft: Line = [
  38, -46, 45, -10, 43, 16, 36, 38, 18, 57, 1, 66, -8, 67, -20, 60, -33, 42, -40, 18, -39, -4, -42, -24, -34, -56, 4,
  -70,
];

const strong: Line = [
  39, -46, 46, -10, 45, 18, 39, 42, 22, 62, 4, 71, -9, 72, -23, 64, -36, 44, -42, 18, -40, -6, -43, -24, -35, -56, 4,
  -70,
];

/** The face looks a little to the left; its centre lies between the eyes. */
export function drawFace(pen: Pen, person: Person): void {
  const { skin } = person;
  const woman = person.build === 'woman' || person.build === 'youth';
  pen.save();
  // The breadth stretches x only and holds for the features too, so eyes and mouth keep their
  // place on a wider or narrower face.
  pen.scale(person.face.breadth, 1);
  pen.save();
  pen.beginPath();
  curve(pen, woman ? soft : strong, true);
  pen.fillStyle = skin;
  pen.fill();
  // The clip reuses the outline just filled. The shading needs it, as its rectangles are larger
  // than the face; the inner restore drops it again before the features are drawn.
  pen.clip();
  shade(pen, person, woman);
  pen.restore();
  if (woman) drawSoftFeatures(pen, person);
  else drawStrongFeatures(pen, person);
  pen.restore();
}

function shade(pen: Pen, { skin }: Person, woman: boolean): void {
  const shadow = mix(skin, '#a2543c', 0.45);
  glow(pen, -16, -6, 66, fade(lighten(skin, 0.7), 0.8), fade(skin, 0));
  const side = pen.createLinearGradient(12, 0, 50, 10);
  side.addColorStop(0, fade(shadow, 0));
  side.addColorStop(1, fade(shadow, 0.55));
  pen.fillStyle = side;
  pen.fillRect(-60, -80, 120, 160);
  // This gradient is fully clear from y -18 on, so the rectangle, which ends at -10, leaves no
  // visible edge across the face.
  pen.fillStyle = vertical(pen, -62, -18, fade(shadow, 0.75), fade(shadow, 0));
  pen.fillRect(-60, -80, 120, 70);
  const blush = woman ? '#e0786a' : '#c0664c';
  glow(pen, 25, 25, 20, fade(blush, woman ? 0.34 : 0.18), fade(blush, 0));
  glow(pen, -28, 25, 15, fade(blush, woman ? 0.34 : 0.18), fade(blush, 0));
}

function drawSoftFeatures(pen: Pen, person: Person): void {
  const ink = '#2a1c1c';
  const open = 8.8 * person.face.eyes;
  drawEye(pen, person, 17, 4, 13, open, 1);
  drawEye(pen, person, -23, 4, 10.4, open * 0.97, -1);
  stroke(pen, [5, -13, 18, -18.5, 32, -13], 3, fade(darken(person.hair, 0.15), 0.85), 'start');
  stroke(pen, [-13, -13, -24, -18, -35, -13], 2.8, fade(darken(person.hair, 0.15), 0.85), 'start');
  drawNose(pen, person.skin, 27);
  const lip = person.lip;
  // y grows downwards, so a bigger smile lifts the corners: a smile of 1 gives 41.4 instead of
  // 43.4. The middle of the lips stays put, which bends the mouth.
  const corner = 43.4 - person.face.smile * 2;
  blob(pen, [-17, corner, -12, 40.2, -8.5, 41.4, -5, 40.2, 3, corner, -7, 45], lip);
  blob(pen, [-16, corner + 0.4, -7, 44.6, 2, corner + 0.4, -2, 48, -7.5, 49.4, -12, 48], lighten(lip, 0.18));
  stroke(pen, [-18.5, corner - 0.3, -8, 44.8, 5, corner - 0.3], 1.5, fade(ink, 0.6));
  glow(pen, -7, 47, 3.5, 'rgba(255,245,235,.6)', 'rgba(255,245,235,0)');
}

function drawStrongFeatures(pen: Pen, person: Person): void {
  const open = 5.9 * person.face.eyes;
  drawEye(pen, person, 17, 3, 12.5, open, 1);
  drawEye(pen, person, -23, 3, 10, open * 0.97, -1);
  stroke(pen, [3, -7, 18, -15, 35, -17], 5.4, fade(darken(person.hair, 0.15), 0.85), 'start');
  stroke(pen, [-13, -7, -25, -14.5, -38, -15], 4.8, fade(darken(person.hair, 0.15), 0.85), 'start');
  drawNose(pen, person.skin, 29);
  const lip = mix(person.lip, person.skin, 0.45);
  blob(pen, [-18, 46, -12, 43.8, -8.5, 44.8, -4, 43.8, 5, 46, -7, 47.5], lip);
  blob(pen, [-14, 46.8, -7, 47.6, 1, 46.8, -6.5, 51.6], fade(lighten(lip, 0.14), 0.9));
  const corner = 46 - person.face.smile * 1.6;
  stroke(pen, [-19, corner, -8, 47.4, 6, corner - 0.4], 1.9, 'rgba(60,26,20,.75)');
}

function drawNose(pen: Pen, skin: string, tip: number): void {
  const line = mix(skin, '#7a3524', 0.6);
  stroke(pen, [-13, tip - 2, -14.5, tip + 1.5, -9, tip + 3.6], 1.8, fade(line, 0.75));
  stroke(pen, [-3, tip, -2, tip + 2.4, -5, tip + 3.4], 1.5, fade(line, 0.6));
  stroke(pen, [-10, 2, -9, 14, -12.6, tip - 4], 1.3, fade(line, 0.3));
  glow(pen, -11, tip - 5, 5, 'rgba(255,250,240,.55)', 'rgba(255,250,240,0)');
}

/** `side` is 1 for the near eye and -1 for the far one; the outer corner rises. */
function drawEye(pen: Pen, person: Person, x: number, y: number, half: number, open: number, side: number): void {
  // Multiplying x by `side` mirrors the eye: for side 1 the inner corner is at -half, for side -1
  // at +half.
  const inner: Point = [-half * side, 2.2];
  const outer: Point = [half * side, -2.6];
  const lid: Point[] = [inner, [-half * 0.45 * side, -open * 0.62], [half * 0.3 * side, -open * 0.82], outer];
  const under: Point[] = [outer, [half * 0.35 * side, open * 0.42], [-half * 0.4 * side, open * 0.5], inner];
  pen.save();
  pen.translate(x, y);
  pen.beginPath();
  // `under` repeats both corners, which `lid` already holds; slice(1, 3) takes just its two middle
  // points, so the closed curve has no doubled ones.
  curve(pen, [...lid, ...under.slice(1, 3)], true);
  pen.fillStyle = '#f7f0e6';
  pen.fill();
  pen.save();
  pen.clip();
  const iris = open * 0.86;
  // Not multiplied by `side`: both irises move 1.6 to the left, so the two eyes look the same way.
  const middle = -1.6;
  pen.fillStyle = vertical(pen, -iris, iris, darken(person.eyes, 0.75), person.eyes, lighten(person.eyes, 0.35));
  pen.beginPath();
  pen.arc(middle, -0.8, iris, 0, Math.PI * 2);
  pen.fill();
  pen.fillStyle = '#120c0c';
  pen.beginPath();
  pen.arc(middle, -1, iris * 0.45, 0, Math.PI * 2);
  pen.fill();
  pen.fillStyle = 'rgba(60,30,30,.35)';
  pen.fillRect(-half, -open - 1, half * 2, open * 0.62);
  pen.restore();
  pen.fillStyle = 'rgba(255,255,255,.95)';
  pen.beginPath();
  // The clip is gone by now, so the lids don't cut this glint. Math.max keeps its radius at 1 or
  // more: an opening of 5.7 would give 0.97.
  pen.arc(middle - 2, -3, Math.max(open * 0.17, 1), 0, Math.PI * 2);
  pen.fill();
  const wing: Point = [(half + 3.4) * side, -5.4];
  stroke(pen, [inner, lid[1] as Point, lid[2] as Point, outer, wing], 3.5, '#1d1414', 'middle');
  stroke(pen, [half * 0.9 * side, -1, half * 0.3 * side, open * 0.52], 1.2, 'rgba(70,35,30,.6)');
  stroke(
    pen,
    [-half * 0.6 * side, -open * 0.95, half * 0.3 * side, -open * 1.25, half * 1.05 * side, -open * 0.75],
    1,
    'rgba(110,55,45,.55)',
  );
  if (person.shadow) {
    // Multiply darkens what is already painted instead of covering it; the restore below also puts
    // the composite mode back.
    pen.globalCompositeOperation = 'multiply';
    glow(pen, half * 0.7 * side, -2, 10, fade(person.shadow, 0.45), fade(person.shadow, 0));
  }
  pen.restore();
}
