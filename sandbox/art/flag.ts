/*
 * Draws a clan's banner from its id: a coloured cloth with a golden crest, hanging from a rod with
 * a knob at each end. The random source is made anew inside draw, so repeated drawing picks the
 * same colour, crest and lower edge. The picture is laid out on 120 by 150 units and scaled to the
 * size asked for.
 */
import { contour, type Pen, stroke, vertical } from './brush';
import { darken, fade, lighten } from './colour';
import type { Drawing } from './drawing';
import { drawThing } from './icons';
import { Random } from './random';
import { gold, goldInk } from './style';

const colours = ['#a8443a', '#4f6c91', '#508769', '#7e558c', '#9d6b3e', '#3f3a44', '#2f6b70', '#b08c44'] as const;
const beasts = [
  'dragon-head',
  'tiger-head',
  'eagle-emblem',
  'sea-dragon',
  'wolf-head',
  'lion',
  'lotus',
  'yin-yang',
  'crossed-swords',
  'spiked-dragon-head',
  'griffin-symbol',
  'flame',
  'mountains',
  'deer-head',
  'fox-head',
  'sun',
  'moon',
  'snake-spiral',
] as const;

/** The banner of a clan: its number chooses cloth and crest. */
export function clanFlag(id: string): Drawing {
  return {
    width: 120,
    height: 150,
    draw(pen, width, height) {
      const random = new Random(`flag ${id}`);
      const colour = random.pick(colours);
      const crest = random.pick(beasts);
      const tails = random.chance(0.5);
      pen.scale(width / 120, height / 150);
      cloth(pen, tails);
      pen.save();
      pen.shadowColor = 'rgba(20,10,4,.55)';
      pen.shadowBlur = 5;
      pen.shadowOffsetY = 3;
      pen.fillStyle = vertical(pen, 14, 142, lighten(colour, 0.25), colour, darken(colour, 0.4));
      pen.fill();
      pen.restore();
      // Clips to the cloth path still on the pen after the fill, so the broad shaded folds stop at
      // its edge.
      pen.save();
      pen.clip();
      for (const x of [34, 62, 90]) stroke(pen, [x, 10, x + 5, 70, x - 3, 146], 15, fade(darken(colour, 0.6), 0.22));
      pen.restore();
      // The folds were stroked with paths of their own, so the cloth is traced again for its
      // border. The dark line of 4 under the gold one of 2.4 leaves 0.8 showing on each side.
      cloth(pen, tails);
      contour(pen, 4, goldInk);
      contour(pen, 2.4, gold.main);
      drawThing(pen, crest, 60, 64, 66, gold.main);
      pen.fillStyle = vertical(pen, 6, 18, gold.light, gold.dark);
      pen.fillRect(8, 7, 104, 9);
      for (const x of [8, 112]) {
        pen.beginPath();
        pen.arc(x, 11.5, 7, 0, Math.PI * 2);
        pen.fill();
      }
    },
  };
}

/**
 * Only sets the path; the caller fills, clips or strokes it. With tails the corners hang to 142
 * and the middle rises to 116; without them the corners stop at 112 and the middle comes to a
 * point at 142.
 */
function cloth(pen: Pen, tails: boolean): void {
  pen.beginPath();
  pen.moveTo(16, 14);
  pen.lineTo(104, 14);
  pen.lineTo(104, tails ? 142 : 112);
  pen.quadraticCurveTo(82, tails ? 122 : 126, 60, tails ? 116 : 142);
  pen.quadraticCurveTo(38, tails ? 122 : 126, 16, tails ? 142 : 112);
  pen.closePath();
}
