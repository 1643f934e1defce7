/*
 * Paints small ornaments from fills, soft glows and strokes laid over each other, so the order of
 * painting decides what stays visible. The caller places the pen first: shadow, cloud and crescent
 * lie about its origin, and the curl takes its own centre. The cloud borrows the curl for its
 * rolled lines.
 */
import { glow, type Pen, type Point, stroke } from '../../art/brush';
import { fade } from '../../art/colour';

export function drawGroundShadow(pen: Pen, radius: number): void {
  pen.save();
  pen.scale(1, 0.24);
  glow(pen, 0, 0, radius * 1.25, 'rgba(24,18,16,.5)', 'rgba(24,18,16,0)');
  pen.restore();
}

/** The little cloud that immortals ride on. */
export function drawCloud(pen: Pen): void {
  const puffs = [
    [-104, 14, 30],
    [-62, 2, 40],
    [-8, -4, 48],
    [50, 0, 42],
    [100, 12, 32],
    [-30, 22, 44],
    [30, 24, 46],
  ] as const;
  // Every puff is painted dark and 4 wider before any is painted light. Done puff by puff, dark
  // rims would cut across the inside of the cloud.
  for (const [extra, tone] of [
    [4, '#7f8a92'],
    [0, '#f4f1e8'],
  ] as const) {
    for (const [x, y, radius] of puffs) {
      pen.beginPath();
      pen.arc(x, y, radius + extra, 0, Math.PI * 2);
      pen.fillStyle = tone;
      pen.fill();
    }
  }
  for (const [x, y, radius] of puffs)
    glow(pen, x, y + radius * 0.5, radius, 'rgba(150,166,178,.5)', 'rgba(150,166,178,0)');
  for (const [x, y, radius] of puffs.slice(0, 5)) curl(pen, x, y, radius * 0.72, 'rgba(98,112,124,.75)', 4.5);
}

/** The bright trail of a blow: a crescent from above the head to before the feet. */
export function drawSlash(pen: Pen, tint: string): void {
  const crescent = (outer: number, inset: number, tone: string, blur: number) => {
    pen.save();
    pen.shadowColor = tint;
    pen.shadowBlur = blur;
    pen.beginPath();
    pen.arc(0, 0, outer, Math.PI * 1.62, Math.PI * 0.66, true);
    // A more negative inset pulls the inner edge outwards: halfway along, the three crescents are
    // about 72, 60 and 48 thick.
    pen.quadraticCurveTo(
      -outer * 1.06 + inset,
      outer * 0.1,
      Math.cos(Math.PI * 1.62) * outer,
      Math.sin(Math.PI * 1.62) * outer,
    );
    pen.fillStyle = tone;
    pen.fill();
    pen.restore();
  };
  crescent(204, -36, fade(tint, 0.26), 24);
  crescent(206, -62, fade(tint, 0.4), 8);
  crescent(208, -88, 'rgba(255,252,240,.9)', 0);
}

/** The rolled line of old bronzes: clouds, manes and flames are drawn with it. */
export function curl(pen: Pen, x: number, y: number, radius: number, colour: string, width: number): void {
  const line = Array.from({ length: 13 }, (_, step): Point => {
    // Twelve steps of 0.24π turn the line almost one and a half rounds, while its reach shrinks to
    // 0.184 of the radius.
    const angle = Math.PI * (0.9 + step * 0.24);
    const reach = radius * (1 - step * 0.068);
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
  });
  stroke(pen, line, width, colour, 'start');
}
