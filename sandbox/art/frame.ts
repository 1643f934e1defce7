/*
 * Draws three kinds of window frame: a heavy one for dialogs, a dark one for tips and a light one
 * for rows. Each function returns a size, a grid string and a draw function that works from the
 * width and height it is given. They build inwards from the edge: a filled ground first, then
 * thinner lines at growing insets, then any corner ornaments on top.
 */
import { contour, type Pen, stroke } from './brush';
import { darken, fade, lighten, mix } from './colour';
import type { Drawing } from './drawing';
import { cloudCurl, inCorners, meander, notched, rounded } from './shapes';
import { gold, goldInk, type MaterialName, materials } from './style';

/**
 * dialogFrame reads only the ground. The other two also read opacity and trim, each with its own
 * defaults.
 */
interface FrameLook {
  ground: MaterialName;
  opacity?: number;
  /** Colour of the trim; gold when left out. */
  trim?: string;
}

/** The large window of a dialog: a lacquered border with golden corner caps round an even ground. */
export function dialogFrame({ ground }: FrameLook): Drawing {
  return {
    width: 260,
    height: 260,
    grid: '90,90,90,90',
    draw(pen, width, height) {
      const material = materials[ground];
      const border = materials.lacquer;
      pen.save();
      pen.shadowColor = 'rgba(15,8,4,.6)';
      pen.shadowBlur = 10;
      pen.shadowOffsetY = 3;
      notched(pen, 8, 7, width - 16, height - 16, 14);
      pen.fillStyle = border.dark;
      pen.fill();
      // Drops the shadow settings, so that the golden lines and the ground that follow cast none.
      pen.restore();
      notched(pen, 8, 7, width - 16, height - 16, 14);
      contour(pen, 2, gold.dark);
      notched(pen, 10.5, 9.5, width - 21, height - 21, 13);
      contour(pen, 1, fade(gold.light, 0.75));
      ground_(pen, material, 18, 17, width - 36, height - 36);
      // The border and ground sit 1 above the middle, leaving room for the shadow below. Passing
      // height - 2 centres the ornaments on them: at 260 the ground runs from y 17 to 241, and its
      // middle, 129, is half of 258.
      inCorners(pen, width, height - 2, 29, () => meander(pen, 30, fade(material.line, 0.85), 2));
      innerLine(pen, width, height - 2, 29, 36, fade(material.line, 0.7));
      // The caps come last because they lie over the border and the ends of its lines.
      inCorners(pen, width, height - 2, 7, () => cornerCap(pen));
    },
  };
}

/**
 * Fills a panel and darkens it towards its edges with an inner shadow. The clip keeps out a stroke
 * drawn just outside the panel, so only its blurred shadow falls inside.
 */
function ground_(
  pen: Pen,
  material: (typeof materials)[MaterialName],
  x: number,
  y: number,
  width: number,
  height: number,
): void {
  pen.save();
  notched(pen, x, y, width, height, 12);
  pen.fillStyle = material.main;
  pen.fill();
  pen.clip();
  pen.shadowColor = fade(darken(material.dark, 0.35), 0.9);
  pen.shadowBlur = 26;
  pen.lineWidth = 8;
  pen.strokeStyle = material.dark;
  notched(pen, x - 4, y - 4, width + 8, height + 8, 12);
  pen.stroke();
  pen.restore();
  // The current path is now the enlarged one, so the panel is traced again for its golden line.
  notched(pen, x, y, width, height, 12);
  contour(pen, 2, gold.main);
}

/** Straight lines between the corner ornaments. */
function innerLine(pen: Pen, width: number, height: number, inset: number, gap: number, colour: string): void {
  // Four separate lines in one path, stroked together. With inset 29 and gap 36 in a width of 260,
  // the upper one runs from x 65 to 195 and leaves the corners free.
  pen.beginPath();
  pen.moveTo(inset + gap, inset);
  pen.lineTo(width - inset - gap, inset);
  pen.moveTo(inset + gap, height - inset);
  pen.lineTo(width - inset - gap, height - inset);
  pen.moveTo(inset, inset + gap);
  pen.lineTo(inset, height - inset - gap);
  pen.moveTo(width - inset, inset + gap);
  pen.lineTo(width - inset, height - inset - gap);
  contour(pen, 1.4, colour);
}

/**
 * Drawn for the upper left corner, with its origin at the inset; inCorners takes care of the
 * placing.
 */
function cornerCap(pen: Pen): void {
  pen.beginPath();
  pen.moveTo(-2, 12);
  pen.quadraticCurveTo(-3, -3, 12, -2);
  pen.lineTo(52, -2);
  pen.quadraticCurveTo(46, 9, 34, 10);
  pen.quadraticCurveTo(26, 20, 14, 16);
  pen.quadraticCurveTo(20, 26, 10, 34);
  pen.quadraticCurveTo(9, 46, -2, 52);
  pen.closePath();
  const metal = pen.createLinearGradient(0, 0, 36, 36);
  metal.addColorStop(0, gold.light);
  metal.addColorStop(0.45, gold.main);
  metal.addColorStop(1, gold.dark);
  pen.fillStyle = metal;
  pen.fill();
  contour(pen, 1.4, goldInk);
  stroke(pen, [44, 2, 28, 3, 14, 6, 7, 14, 4, 28, 2, 44], 2, fade(goldInk, 0.6));
  pen.beginPath();
  pen.arc(10, 10, 3.2, 0, Math.PI * 2);
  pen.fillStyle = '#a8443a';
  pen.fill();
  pen.strokeStyle = goldInk;
  pen.stroke();
}

/** A dark window for tips, with a fine golden line and cloud curls in its corners. */
export function tipFrame({ ground, opacity = 0.95, trim = gold.main }: FrameLook): Drawing {
  return {
    width: 170,
    height: 150,
    grid: '36,48,41,44',
    draw(pen, width, height) {
      const material = materials[ground];
      // The three outlines nest at 2, 4.5 and 9.5. Width and height shrink by twice the inset, and
      // the radius falls from 10 to 8 to 5 so that the curves stay close to parallel.
      rounded(pen, 2, 2, width - 4, height - 4, 10);
      // Opacity applies to the ground alone; the lines and curls keep their own strength.
      pen.fillStyle = fade(mix(material.main, material.dark, 0.4), opacity);
      pen.fill();
      contour(pen, 2.4, darken(trim, 0.3));
      rounded(pen, 4.5, 4.5, width - 9, height - 9, 8);
      contour(pen, 1, fade(lighten(trim, 0.4), 0.7));
      rounded(pen, 9.5, 9.5, width - 19, height - 19, 5);
      contour(pen, 1, fade(trim, 0.35));
      inCorners(pen, width, height, 8, () => cloudCurl(pen, 25, fade(lighten(trim, 0.2), 0.9)));
    },
  };
}

/** A quiet box for a row of a list or a part of a page. */
export function rowFrame({ ground, opacity = 1, trim }: FrameLook): Drawing {
  return {
    width: 120,
    height: 100,
    grid: '24,24,24,24',
    draw(pen, width, height) {
      const material = materials[ground];
      // Without a trim, a row takes the line colour of its own material.
      const line = trim ?? material.line;
      rounded(pen, 1.5, 1.5, width - 3, height - 4, 8);
      pen.save();
      // The shadow fades along with the box: an opacity of 0.5 halves its strength to 0.14. The
      // box ends 2.5 above the lower edge to leave it some room.
      pen.shadowColor = fade('#2a1c10', 0.28 * opacity);
      pen.shadowBlur = 3;
      pen.shadowOffsetY = 1.5;
      pen.fillStyle = fade(mix(material.main, material.light, 0.5), opacity);
      pen.fill();
      pen.restore();
      contour(pen, 1.6, fade(line, 0.75));
      notched(pen, 5.5, 5.5, width - 11, height - 12, 6);
      contour(pen, 1, fade(line, 0.4));
    },
  };
}
